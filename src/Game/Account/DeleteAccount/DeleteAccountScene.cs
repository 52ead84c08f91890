namespace Quorvin.Scene;

/// The player gives up his school.
[TipsTag("common")]
[SceneManifest("DeleteAccount", ClearHistory = true, LoadingScreenType = LoadingScreen.ScreenType.OpaqueWithTips)]
public sealed class DeleteAccountScene : SceneBase<DeleteAccountScene>
{
    [Layout] readonly DeleteAccountView deleteAccountView = null!;

    public override void SceneBackKeyDelegate() => CheckLeaveScene(base.SceneBackKeyDelegate);

    bool IsLeaveImmediately() => deleteAccountView.CurrentViewMode is DeleteAccountView.ViewMode.Manual or DeleteAccountView.ViewMode.Complete;

    void CheckLeaveScene(Action leaveAction)
    {
        if (IsLeaveImmediately()) leaveAction();
        else AccountDialogs.AskToLeave("DeleteAccountError", leaveAction);
    }
}
