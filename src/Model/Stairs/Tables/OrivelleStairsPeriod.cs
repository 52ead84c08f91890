/*
 * Maps a row of orivelle_stairs_periods, which ties a period text to a seriesId.
 */
namespace Quorvin.Model.Master;

[MasterTable("orivelle_stairs_periods")]
public class OrivelleStairsPeriod : MasterRecord
{
    public string period = "";
    public int seriesId;
}
