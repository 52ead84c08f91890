namespace Quorvin.Scene.MatchResult;

/// The last panel of a result: what was found, and the ways on.
public sealed class RewardDrop : Component
{
    [Layout] readonly SceneObject panel = null!;
    [Layout] readonly DropItemView dropItemView = null!;
    [Layout] readonly ButtonRecordDetail buttonRecordDetail = null!;
    [Layout] readonly ButtonCommon[] buttons = [];

    public void ShowDropReward(bool shown) => panel.Active = shown;

    public void SetDropReward(MatchResultScene.Argument argument)
    {
        dropItemView.Set(argument);
        buttonRecordDetail.Set(argument);
    }

    public void SetActiveButtonGroup(bool active)
    {
        foreach (var button in buttons) button.Interactable = active;
    }
}
