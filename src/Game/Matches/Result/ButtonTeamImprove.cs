namespace Quorvin.Scene.MatchResult;

/// Without a victory: what makes the team stronger most right now.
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

    /// <param name="done">A step that was taken here makes way for the next one.</param>
    /// <param name="leave">Without it the result is a screen.</param>
    public void Set(MatchResultScene.Argument argument, TeamStep? step, Action done, Action<Action>? leave = null)
    {
        Object.Active = step != null && !argument.RestoreGame;
        if (step == null) return;
        (this.argument, this.step, this.done, this.leave) = (argument, step, done, leave);
        words.Value = step.Gain > 0 ? Localize.I.Format("MatchResultBestStep", step.Title, step.Gain) : step.Title;
    }

    /// From there she comes back for revenge.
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
