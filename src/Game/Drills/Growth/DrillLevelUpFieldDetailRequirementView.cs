using DrillFieldLevelupRequirement = Quorvin.Model.Master.DrillFieldLevelupRequirement;

namespace Quorvin.Scene.Drill;

/// What the next level of a field costs. Whatever is missing is red.
public sealed class DrillLevelUpFieldDetailRequirementView : Component
{
    [Layout] readonly List<GiftableObjectIconWithObtainingRouteAndAmount> requiredItems = [];
    [Layout] readonly SceneObject clubBudget = null!;
    [Layout] readonly Text requiredClubBudget = null!;

    public void Refresh(List<DrillFieldLevelupRequirement> costs)
    {
        List<DrillFieldLevelupRequirement> items = [.. costs.GetItems()];
        if (items.Count > requiredItems.Count) Log.Error("必要なアイテムが5個以上です、5個以上はUIで表示できません");
        foreach (var (i, icon) in requiredItems.Index())
        {
            icon.Object.Active = i < items.Count;
            if (icon.Object.Active) icon.Show(items[i].resourceType, items[i].resourceId, items[i].amount);
        }
        var budget = costs.GetClubBudget();
        clubBudget.Active = budget is { amount: > 0 };
        requiredClubBudget.Value = $"{budget?.amount:N0}";
        requiredClubBudget.Colour = TextSetting.I.GetFontColorSetting(budget is { Fully: false } ? TextSetting.FontColor.Red : TextSetting.FontColor.Gray2)!.color;
    }
}
