/*
 * Stores the allowed rarities as a bit mask, and whether high ones come first, for AutoTraining to
 * read.
 */
using Quorvin.Model;

namespace Quorvin.Scene.CharacterTraining;

/// Which materials the automatic selection can use, and which it prefers. Saved in the player's preferences.
public static class AutoSelectBearFilterUtil
{
    const string RarityFilterKey = "AutoSelectBearFilter.Rarity", PriorityFilterKey = "AutoSelectBearFilter.Priority";

    static readonly RarityEnum[] TargetRarity = [RarityEnum.N, RarityEnum.R, RarityEnum.SR, RarityEnum.SSR];

    /// <summary>
    /// Must stay below TargetRarity, because static fields are initialized in textual order.
    /// </summary>
    static readonly int DefaultFilter = BitsOf(TargetRarity);

    public static List<RarityEnum> RarityFilter
    {
        get
        {
            int stored = Preferences.GetInt(RarityFilterKey, DefaultFilter);
            if (stored < 0 || stored > DefaultFilter) stored = DefaultFilter;       // an invalid value
            // The result follows the order of TargetRarity, which ForPotential needs for its
            // running totals. A stored 0 is valid and allows nothing.
            return [.. TargetRarity.Where(rarity => (stored & 1 << (int)rarity) != 0)];
        }
        set => Preferences.SetInt(RarityFilterKey, BitsOf(value));
    }

    public static bool HighRarityPrior
    {
        get => Preferences.GetInt(PriorityFilterKey, 1) == 1;
        set => Preferences.SetInt(PriorityFilterKey, value ? 1 : 0);
    }

    /// <summary>
    /// Distinct matters because the bits are added: R twice would give 2 + 2 = 4, the bit of SR.
    /// </summary>
    static int BitsOf(IEnumerable<RarityEnum> rarities) => rarities.Distinct().Sum(rarity => 1 << (int)rarity);
}
