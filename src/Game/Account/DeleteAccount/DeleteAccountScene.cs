namespace Quorvin.Scene;

/// The player gives up his school.
[TipsTag("common")]
[SceneManifest("DeleteAccount", LoadingScreenType = LoadingScreen.ScreenType.OpaqueWithTips)]
public sealed class DeleteAccountScene : SceneBase<DeleteAccountScene>
{
    [Layout] readonly DeleteAccountView deleteAccountView = null!;

    public override void SceneBackKeyDelegate() => Leave(base.SceneBackKeyDelegate);

    public override void Leave(Action go)
    {
        switch (deleteAccountView.CurrentViewMode)
        {
            case DeleteAccountView.ViewMode.Manual: go(); break;
            case DeleteAccountView.ViewMode.Complete: TitleScene.ChangeScene(); break;      // there is no school to go back to
            default: AccountDialogs.AskToLeave("DeleteAccountError", go); break;
        }
    }
}
