/*
 * Works out what trust steps cost in points and materials, and whether the player can pay. One Of
 * prices a single step, the other adds up the prices of several, and IsValid compares the result
 * with the girl's trust points and the player's materials.
 */
using Quorvin.Model;
using Quorvin.Model.Master;

namespace Quorvin.Scene.CharacterTrustDetail.TrustPanelSection;

/// The price of trust steps.
public sealed class PanelOpenRequirements
{
    public int TrustPoint { get; init; }

    /// Empty unless a new rank begins.
    public List<TrustRankMaterialRequirement>? MaterialRequirements { get; init; }

    /// The player can pay for it.
    public bool IsValid(int profileId) => Player.CharacterProfiles.GetOrCreateByProfileId(profileId).trustPoint >= TrustPoint
        && (MaterialRequirements
            ?? []).TrueForAll(material => GiftableTypeHelper.GetAmount(material.GiftableType, material.itemTrustRankMaterialId) >= material.amount);

    /// <summary>
    /// Level 1 begins a rank, so only that step costs materials; the others get null, which IsValid
    /// and the total treat as none.
    /// </summary>
    public static PanelOpenRequirements Of(TrustGrowthCurve step) =>
        new() { TrustPoint = step.requirePoint, MaterialRequirements = step.level == 1 ? [.. Master.TrustRankMaterialRequirement.GetByRank(step.rank)] : null };

    /// The total of all steps, with equal materials combined.
    public static PanelOpenRequirements Of(IEnumerable<TrustGrowthCurve> steps)
    {
        // Steps that need 3 and 5 of one material become a single entry of 8, so IsValid tests the
        // whole amount at once.
        PanelOpenRequirements[] each = [.. steps.Select(Of)];
        return new()
        {
            TrustPoint = each.Sum(step => step.TrustPoint),
            MaterialRequirements =
            [
                .. each.SelectMany(step => step.MaterialRequirements ?? []).GroupBy(material => material.itemTrustRankMaterialId)
                    .Select(same => new TrustRankMaterialRequirement { itemTrustRankMaterialId = same.Key, amount = same.Sum(material => material.amount) }),
            ],
        };
    }
}
