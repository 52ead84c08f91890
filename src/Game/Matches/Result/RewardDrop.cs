namespace Quorvin.Scene.MatchResult;

/// The last panel of a result: the rewards, and the buttons that lead on.
public sealed class RewardDrop : Component
{
    [Layout] readonly SceneObject panel = null!, found = null!;
    [Layout] readonly DropItemView dropItemView = null!;
    [Layout] readonly ButtonTeamImprove teamImproveButton = null!;
    [Layout] readonly ButtonAwakening awakeningButton = null!;
    [Layout] readonly ButtonRematch rematchButton = null!;
    [Layout] readonly ButtonNext nextButton = null!;
    [Layout] readonly ButtonRecordDetail recordButton = null!;
    [Layout] readonly ButtonCommon[] buttons = [];

    public void ShowDropReward() => panel.Active = true;

    public void SetDropReward(MatchResultScene.Argument argument)
    {
        found.Active = argument.Mode.ShowsFinds;
        dropItemView.Set(argument);
        awakeningButton.Set(argument);
        rematchButton.Set(argument);
        recordButton.Set(argument);
    }

    /// <param name="done">Called when a step that makes the team stronger was done on this screen.</param>
    public void ShowWayOn(MatchResultScene.Argument argument, WayOn way, Action done)
    {
        teamImproveButton.Set(argument, way.Step, done);
        (teamImproveButton.IsAdvised, rematchButton.IsAdvised, nextButton.IsAdvised) =
            (way.Best == WayOn.Way.Improve, way.Best == WayOn.Way.Again, way.Best == WayOn.Way.Next);
    }

    public void SetActiveButtonGroup(bool active)
    {
        foreach (var button in buttons) button.Interactable = active;
    }
}
