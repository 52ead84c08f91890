namespace Quorvin.Scene;

/// All is gone, and the title begins anew.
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
