namespace Quorvin.Scene;

/// The account is deleted, and the game restarts at the title.
public sealed class DeleteAccountViewComplete : Component
{
    [Layout] readonly CommonHeader commonHeader = null!;
    [Layout] readonly Button completeButton = null!;

    protected override void OnCreated()
    {
        commonHeader.Object.Active = false;
        completeButton.OnOneClick(() => TitleScene.ChangeScene());
    }
}
