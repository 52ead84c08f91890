/*
 * Folds the links one after another into one fielder and one pitcher suitability, each step
 * starting from the result so far, and hands both to the layout part that draws them.
 */
namespace Quorvin.Scene;

/// The positions that links add.
public sealed class LinkEffectPositionComponent : Component
{
    [Layout] readonly DefenseSuitabilityDetail positions = null!;

    public void Set(params IReadOnlyList<MemorialLink> links)
    {
        FielderSuitability fielder = new();
        PitcherSuitability pitcher = new();
        // The rarest cards play both positions.
        foreach (var link in links)
        {
            // A link without a character adds nothing here.
            if (link.LinkCharacter is not { } partner) continue;
            if (partner.Rarity > RarityEnum.SSR || partner.IsPitcher()) pitcher = LinkEffectUtility.GetPitcherSuitabilityWithStar(link, pitcher);
            if (partner.Rarity > RarityEnum.SSR || !partner.IsPitcher()) fielder = LinkEffectUtility.GetFielderSuitabilityWithStar(link, fielder);
        }
        positions.Set(fielder, pitcher);
    }
}
