/*
 * Holds the master data of a trophy: texts, image id and rarity.
 */
namespace Quorvin.Model.Master;

[MasterTable("trophies")]
public class Trophy : MasterRecord
{
    public string title = "";
    public int imageId;
    public string tournamentTitle = "";
    public int rarity;
    public string description = "";
}
