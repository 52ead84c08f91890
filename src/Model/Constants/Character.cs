namespace Quorvin.Model.Constants;

public class Character
{
    public int skillSlotBase; // of a card of the lowest rarity
    public List<string> rarities = []; // "n" to "ur"; a card stores the index
    public IntParameterByRarity levelMax = new();
    public Combine combine = new();
    public IntParameterByRarity redoExcessCost = new();
    public HallOfFame hallOfFame = new();

    public int GetMaxLevel(RarityEnum rarity, bool isHallOfFame) => isHallOfFame ? hallOfFame.levelMax : levelMax.Of(rarity);
}
