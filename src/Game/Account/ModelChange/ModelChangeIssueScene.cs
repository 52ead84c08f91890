namespace Quorvin.Scene;

/// Prepares the move to another device.
[TipsTag("common")]
[SceneManifest("ModelChangeIssue", ClearHistory = true, LoadingScreenType = LoadingScreen.ScreenType.OpaqueWithTips)]
public sealed class ModelChangeIssueScene : SceneBase<ModelChangeIssueScene, ModelChangeIssueScene.Argument>
{
    public sealed record Argument
    {
        public bool fromHelp;
    }

    [Layout] readonly ModelChangeIssueView modelChangeIssueView = null!;

    Argument? argument;

    protected override void SceneStart(Argument? argument) => this.argument = argument;

    public override void SceneBackKeyDelegate() => Leave(BackScene);

    bool IsLeaveImmediately() => modelChangeIssueView.CurrentViewMode is not (ModelChangeIssueView.ViewMode.Input or ModelChangeIssueView.ViewMode.CodeAuth);

    public override void Leave(Action go)
    {
        if (IsLeaveImmediately()) go();
        else AccountDialogs.AskToLeave("DataTakeoverError", go);
    }

    void BackScene()
    {
        if (argument is { fromHelp: true }) OtherScene.ChangeScene(new());
        else base.SceneBackKeyDelegate();
    }
}
