namespace Quorvin.Dialog;

/// A girl who becomes the rarest begins anew, so she can't be needed in the line-up.
public sealed class AwakeningCancelledDialog : DialogBase<AwakeningCancelledDialog, ulong>
{
    [Layout] readonly Button submitButton = null!, cancelButton = null!;

    ulong girl;

    public override void Show(ulong argument) => girl = argument;

    public override void Load()
    {
        submitButton.OnOneClick(() =>
        {
            OrderFormationScene.ChangeScene(new() { leavingId = girl });
            Close();
        });
        cancelButton.OnOneClick(Close);
    }
}
