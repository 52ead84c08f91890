namespace Quorvin.Model.Master;

/// A title that the player can wear.
[MasterTable("epithets")]
public class Epithet : MasterRecord
{
    public string title = "";
    public int imageId;
    public string badgeImage = ""; // an item that symbolizes it
    public int rarity; // starts at 1
    public string description = "";
    public bool textVisible;

    public RarityEnum Rarity => (RarityEnum)Math.Clamp(rarity - 1, (int)RarityEnum.N, (int)RarityEnum.SSR);

    /// The two girls that it is about, if any.
    public BuddyLevelEpithet? Pair => Manager.Master.BuddyLevelEpithet.FirstOrDefault(row => row.epithetId == id);
}
