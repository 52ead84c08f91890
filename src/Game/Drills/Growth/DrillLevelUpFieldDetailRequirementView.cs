/*
 * Splits the costs into items, which go to the icons, and club budget, which is shown beside what
 * the player holds. The level-up menu and the confirm dialog both use it, and each Refresh
 * replaces the previous costs.
 */
using DrillFieldLevelupRequirement = Quorvin.Model.Master.DrillFieldLevelupRequirement;

namespace Quorvin.Scene.Drill;

/// The cost of a field's next level. Missing items are red.
public sealed class DrillLevelUpFieldDetailRequirementView : Component
{
    [Layout] readonly List<GiftableObjectIconWithObtainingRouteAndAmount> requiredItems = [];
    [Layout] readonly SceneObject clubBudget = null!;
    [Layout] readonly Text requiredClubBudget = null!, heldClubBudget = null!;

    public void Refresh(List<DrillFieldLevelupRequirement> costs)
    {
        List<DrillFieldLevelupRequirement> items = [.. costs.GetItems()];
        // The icons come from the layout and aren't multiplied, so a surplus is logged.
        if (items.Count > requiredItems.Count) Log.Error($"Only {requiredItems.Count} of {items.Count} needed items are shown");
        requiredItems.Fill(items, (icon, item) => icon.Show(item.resourceType, item.resourceId, item.amount));
        var budget = costs.GetClubBudget();
        clubBudget.Active = budget is { amount: > 0 };
        requiredClubBudget.Value = $"{budget?.amount:N0}";
        heldClubBudget.Value = $"{Player.User.User?.clubBudget:N0}";
        // The pattern also fails on null, so a level that costs no budget keeps the gray.
        var color = budget is { Fully: false } ? TextSetting.FontColor.Red : TextSetting.FontColor.Gray2;
        requiredClubBudget.Color = TextSetting.I.GetFontColorSetting(color)!.color;
    }
}
