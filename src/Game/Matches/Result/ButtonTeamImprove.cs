namespace Quorvin.Scene.MatchResult;

/// After a draw or a defeat: the best way to make the team stronger now.
public sealed class ButtonTeamImprove : ButtonCommon
{
    [Layout] readonly Text words = null!;

    MatchResultScene.Argument argument = null!;
    TeamStep step = null!;
    Action done = null!;
    Action<Action>? leave;

    protected override void OnCreated() => button.OnOneClick(() =>
    {
        if (step.LeadsAway) Lead();
        else step.Take(done);
    });

    /// <param name="done">Called when a step was done on this screen, so that the next one can be shown.</param>
    /// <param name="leave">By default, the result is left like any screen.</param>
    public void Set(MatchResultScene.Argument argument, TeamStep? step, Action done, Action<Action>? leave = null)
    {
        Object.Active = step != null && !argument.RestoreGame;
        if (step == null) return;
        (this.argument, this.step, this.done, this.leave) = (argument, step, done, leave);
        words.Value = step.Gain > 0 ? Localize.I.Format("MatchResultBestStep", step.Title, step.Gain) : step.Title;
    }

    /// From there the player can return for another match.
    void Lead()
    {
        if (leave == null) SceneManager.I.CurrentScene!.Leave(Go);
        else leave(Go);
    }

    void Go()
    {
        SceneManager.I.ReturnBy(() => argument.Mode.ReturnStronger(argument));
        step.Take(() => { });
    }
}
