using Quorvin.Scene;
using Quorvin.Scene.CharacterTrustDetail.TrustPanelSection;

namespace Quorvin.Dialog.CharacterTrustDetail;

/// What steps of trust cost: materials, trust points, or both.
public sealed class TrustPrice : Component
{
    [Layout] readonly SceneObject points = null!;
    [Layout] readonly Text owned = null!, required = null!;

    List<GiftableObjectIconWithObtainingRouteAndAmount> Materials => field ??= Object.AllInChildren<GiftableObjectIconWithObtainingRouteAndAmount>(inactive: true);

    /// <param name="trustPoint">What the player has, where it matters.</param>
    public void Show(PanelOpenRequirements requirements, int? trustPoint)
    {
        foreach (var (i, slot) in Materials.Index())
        {
            slot.Object.Active = i < requirements.MaterialRequirements?.Count;
            if (slot.Object.Active && requirements.MaterialRequirements![i] is { } material) slot.Show(material.GiftableType, material.itemTrustRankMaterialId, material.amount);
        }
        points.Active = requirements.TrustPoint > 0;
        required.Value = $"{requirements.TrustPoint}";
        owned.Value = trustPoint is not { } own ? "" : own < requirements.TrustPoint ? Localize.I.Format("TrustPointNotEnoughFormat", own) + "/" : $"{own}/";
    }
}
