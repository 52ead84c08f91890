/*
 * Fills a fixed set of material slots and a trust point field from the requirements of one or more
 * steps.
 */
using Quorvin.Scene.CharacterTrustDetail.TrustPanelSection;

namespace Quorvin.Dialog.CharacterTrustDetail;

/// The cost of trust steps: materials, trust points, or both.
public sealed class TrustPrice : Component
{
    [Layout] readonly SceneObject tpLayoutElement = null!;
    [Layout] readonly Text tp = null!;

    /// <summary>
    /// Found once and then kept. Inactive slots are included because Show itself turns slots off.
    /// </summary>
    List<GiftableObjectIconWithObtainingRouteAndAmount> Materials =>
        field ??= Object.AllInChildren<GiftableObjectIconWithObtainingRouteAndAmount>(inactive: true);

    /// <param name="trustPoint">The player's points, for the comparison.</param>
    public void Show(PanelOpenRequirements requirements, int? trustPoint)
    {
        foreach (var (i, slot) in Materials.Index())
        {
            // With two materials, slots 0 and 1 are active and the rest are hidden. Without a
            // material list the comparison is false, which hides them all.
            slot.Object.Active = i < requirements.MaterialRequirements?.Count;
            if (slot.Object.Active && requirements.MaterialRequirements![i] is { } material)
                slot.Show(material.GiftableType, material.itemTrustRankMaterialId, material.amount);
        }
        tpLayoutElement.Active = requirements.TrustPoint > 0;
        tp.Value = trustPoint is { } own ? NeededAmount.Write(own, requirements.TrustPoint) : $"{requirements.TrustPoint:N0}";
    }
}
