namespace Quorvin.Scene.MatchResult;

/// Without a victory: what makes the team stronger most right now.
public sealed class ButtonTeamImprove : ButtonCommon
{
    [Layout] readonly Text words = null!;

    MatchResultScene.Argument argument = null!;
    TeamStep step = null!;
    Action done = null!;

    protected override void OnCreated() => button.OnOneClick(() =>
    {
        if (step.LeadsAway) Lead();
        else step.Take(done);
    });

    /// <param name="done">A step that was taken here makes way for the next one.</param>
    public void Set(MatchResultScene.Argument argument, TeamStep? step, Action done)
    {
        Object.Active = step != null && !argument.RestoreGame;
        if (step == null) return;
        (this.argument, this.step, this.done) = (argument, step, done);
        words.Value = step.Gain > 0 ? Localize.I.Format("MatchResultBestStep", step.Title, step.Gain) : step.Title;
    }

    /// From there she comes back for revenge.
    void Lead() => SceneManager.I.CurrentScene!.Leave(() =>
    {
        SceneManager.I.ReturnBy(() => argument.Mode.GoOn(argument));
        step.Take(() => { });
    });
}
