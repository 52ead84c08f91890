/*
 * Guards the way out of the deletion. The back key and Leave share one check, which asks the
 * player first while the address or the code is being entered and lets her go at once otherwise.
 */
namespace Quorvin.Scene;

/// Here the player deletes her school.
[TipsTag("common")]
[SceneManifest("DeleteAccount", LoadingScreenType = LoadingScreen.ScreenType.OpaqueWithTips)]
public sealed class DeleteAccountScene : SceneBase<DeleteAccountScene>
{
    [Layout] readonly DeleteAccountView deleteAccountView = null!;

    public override void SceneBackKeyDelegate() => Leave(base.SceneBackKeyDelegate);

    bool IsLeaveImmediately() => deleteAccountView.CurrentViewMode is DeleteAccountView.ViewMode.Manual or DeleteAccountView.ViewMode.Complete;

    public override void Leave(Action go)
    {
        if (IsLeaveImmediately()) go();
        else AccountDialogs.AskToLeave("DeleteAccountError", go);
    }
}
