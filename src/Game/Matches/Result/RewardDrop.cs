namespace Quorvin.Scene.MatchResult;

/// The last panel of a result: what was found, and the ways on.
public sealed class RewardDrop : Component
{
    [Layout] readonly SceneObject panel = null!, found = null!;
    [Layout] readonly DropItemView dropItemView = null!;
    [Layout] readonly ButtonTeamImprove teamImproveButton = null!;
    [Layout] readonly ButtonAwakening awakeningButton = null!;
    [Layout] readonly ButtonRematch rematchButton = null!;
    [Layout] readonly ButtonRecordDetail recordButton = null!;
    [Layout] readonly ButtonCommon[] buttons = [];

    /// Hears where the best way on leads after a defeat.
    public Action<string, bool>? OnAdvice { set => teamImproveButton.OnAdvice = value; }

    public void ShowDropReward() => panel.Active = true;

    public void SetDropReward(MatchResultScene.Argument argument)
    {
        found.Active = argument.Mode.ShowsFinds;
        dropItemView.Set(argument);
        teamImproveButton.Set(argument);
        awakeningButton.Set(argument);
        rematchButton.Set(argument);
        recordButton.Set(argument);
    }

    public void SetActiveButtonGroup(bool active)
    {
        foreach (var button in buttons) button.Interactable = active;
    }
}
