/*
 * Holds the filter of the material list and packs it into one saved integer, with rarities in the
 * lowest four bits and elements in the next four. LoadPrefs unpacks that integer into the two
 * hidden sets, and Save replaces the sets and writes it again. A new instance hides nothing until
 * one of them runs. The sort direction is static and goes straight to the preferences.
 */
using Element = Quorvin.Model.Enum.Element;

namespace Quorvin.Scene;

/// Which materials the list shows, and its sort direction. Saved in the player's preferences.
public sealed class MaterialItemListOrder
{
    const string PrefsString = "MaterialCharacterList.Filter", SortOrderDesc = "MaterialCharacterList.Desc";

    /// In the order of the saved bits. A set bit hides the materials with that value.
    static readonly RarityEnum[] Rarities = [RarityEnum.N, RarityEnum.R, RarityEnum.SR, RarityEnum.SSR];
    /// <summary>
    /// The index is the bit, so a changed order would give saved filters another meaning.
    /// </summary>
    static readonly Element[] Elements = [Element.Flower, Element.Butterfly, Element.Wind, Element.Moon];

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
        HiddenRarities = [.. Rarities.Where((_, bit) => (hidden & 1 << bit) != 0)];
        // The shift binds tighter than the &. With 66 saved, 2 hides R and 64, which is 16 << 2,
        // hides Wind.
        HiddenElements = [.. Elements.Where((_, bit) => (hidden & 16 << bit) != 0)];
    }

    public void Save(HashSet<RarityEnum> hiddenRarities, HashSet<Element> hiddenElements)
    {
        (HiddenRarities, HiddenElements) = (hiddenRarities, hiddenElements);
        // Each value has a bit of its own, so the sum equals a bitwise or.
        Preferences.SetInt(PrefsString, Rarities.Index().Where(rarity => hiddenRarities.Contains(rarity.Item)).Sum(rarity => 1 << rarity.Index)
            + Elements.Index().Where(element => hiddenElements.Contains(element.Item)).Sum(element => 16 << element.Index));
    }

    public bool Shows(CharacterMaterial material) => !HiddenRarities.Contains(material.Rarity) && !HiddenElements.Contains(material.CharacterMaster!.Element);

    public static List<MaterialListItem> Sort(IEnumerable<MaterialListItem> items)
    {
        // This key ascends in both directions; Descending only turns the order among items that
        // tie on it.
        var sorted = items.OrderBy(item => item.MaterialData.GetSortOrder());
        return Descending
            ? [.. sorted.ThenByDescending(item => item.MaterialData.CharacterMaster!.sellStuffCharacter)
                .ThenByDescending(item => item.MaterialData.characterId)]
            : [.. sorted.ThenBy(item => item.MaterialData.CharacterMaster!.sellStuffCharacter).ThenBy(item => item.MaterialData.characterId)];
    }
}
