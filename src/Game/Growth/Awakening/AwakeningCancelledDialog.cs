namespace Quorvin.Dialog;

/// A girl who becomes the rarest begins anew, so she can't be needed in the line-up.
public sealed class AwakeningCancelledDialog : DialogBase<AwakeningCancelledDialog>
{
    [Layout] readonly Button submitButton = null!, cancelButton = null!;

    public override void Load()
    {
        submitButton.OnOneClick(() =>
        {
            OrderFormationScene.ChangeScene();
            Close();
        });
        cancelButton.OnOneClick(Close);
    }
}
