using Element = Quorvin.Model.Enum.Element;

namespace Quorvin.Scene;

/// Which materials the list shows, and from which end. The player's preferences keep it.
public sealed class MaterialItemListOrder
{
    const string PrefsString = "MaterialCharacterList.Filter", SortOrderDesc = "MaterialCharacterList.Desc";

    /// In the order of the stored bits. A set bit hides what it stands for.
    static readonly RarityEnum[] rarities = [RarityEnum.N, RarityEnum.R, RarityEnum.SR, RarityEnum.SSR];
    static readonly Element[] elements = [Element.Flower, Element.Butterfly, Element.Wind, Element.Moon];

    public HashSet<RarityEnum> HiddenRarities { get; private set; } = [];
    public HashSet<Element> HiddenElements { get; private set; } = [];

    public static bool Descending
    {
        get => Preferences.GetInt(SortOrderDesc, 1) == 1;
        set => Preferences.SetInt(SortOrderDesc, value ? 1 : 0);
    }

    public int FilterCount => HiddenRarities.Count + HiddenElements.Count;

    public void LoadPrefs()
    {
        int hidden = Preferences.GetInt(PrefsString);
        HiddenRarities = [.. rarities.Where((_, bit) => (hidden & 1 << bit) != 0)];
        HiddenElements = [.. elements.Where((_, bit) => (hidden & 16 << bit) != 0)];
    }

    public void Save(HashSet<RarityEnum> hiddenRarities, HashSet<Element> hiddenElements)
    {
        (HiddenRarities, HiddenElements) = (hiddenRarities, hiddenElements);
        Preferences.SetInt(PrefsString, rarities.Index().Where(rarity => hiddenRarities.Contains(rarity.Item)).Sum(rarity => 1 << rarity.Index)
            + elements.Index().Where(element => hiddenElements.Contains(element.Item)).Sum(element => 16 << element.Index));
    }

    public bool Shows(CharacterMaterial material) => !HiddenRarities.Contains(material.Rarity) && !HiddenElements.Contains(material.CharacterMaster!.Element);

    public static List<MaterialListItem> Sort(IEnumerable<MaterialListItem> items)
    {
        var sorted = items.OrderBy(item => item.MaterialData.GetSortOrder());
        return Descending
            ? [.. sorted.ThenByDescending(item => item.MaterialData.CharacterMaster!.sellStuffCharacter)
                .ThenByDescending(item => item.MaterialData.characterId)]
            : [.. sorted.ThenBy(item => item.MaterialData.CharacterMaster!.sellStuffCharacter).ThenBy(item => item.MaterialData.characterId)];
    }
}
