/*
 * Maps a row of orivelle_stairs_series, which adds just a name.
 */
namespace Quorvin.Model.Master;

[MasterTable("orivelle_stairs_series")]
public class OrivelleStairsSeries : MasterRecord
{
    public string name = "";
}
