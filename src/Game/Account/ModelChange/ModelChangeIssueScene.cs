/*
 * Guards the way out of the preparation: the back key and Leave share one check before the player
 * may go.
 */
namespace Quorvin.Scene;

/// Prepares the move to another device.
[TipsTag("common")]
[SceneManifest("ModelChangeIssue", LoadingScreenType = LoadingScreen.ScreenType.OpaqueWithTips)]
public sealed class ModelChangeIssueScene : SceneBase<ModelChangeIssueScene>
{
    [Layout] readonly ModelChangeIssueView modelChangeIssueView = null!;

    public override void SceneBackKeyDelegate() => Leave(base.SceneBackKeyDelegate);

    /// <summary>
    /// True for each mode but these two, so a new page that takes input has to be added here.
    /// </summary>
    bool IsLeaveImmediately() => modelChangeIssueView.CurrentViewMode is not (ModelChangeIssueView.ViewMode.Input or ModelChangeIssueView.ViewMode.CodeAuth);

    public override void Leave(Action go)
    {
        if (IsLeaveImmediately()) go();
        else AccountDialogs.AskToLeave("DataTakeoverError", go);
    }
}
