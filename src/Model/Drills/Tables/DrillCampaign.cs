/*
 * Maps a row of the campaign table: a schedule's id and a bonus coefficient.
 */
namespace Quorvin.Model.Master;

[MasterTable("drill_campaigns")]
public class DrillCampaign : MasterRecord
{
    public int scheduleId;
    public int bonusCoefficient;
}
