/*
 * Holds one row of the epithets table: its texts, images, rarity and text visibility.
 */
namespace Quorvin.Model.Master;

[MasterTable("epithets")]
public class Epithet : MasterRecord
{
    public string title = "";
    public int imageId;
    public string badgeImage = "";
    public int rarity;
    public string description = "";
    public bool textVisible;
}
