/*
 * Holds a campaign's bonus and end; endAt is unsigned, so comparing it with Drill.startedAt needs
 * a cast.
 */
namespace Quorvin.Model;

public class DrillCampaign
{
    public int bonusCoefficient;
    public ulong endAt; // Unix seconds
}
