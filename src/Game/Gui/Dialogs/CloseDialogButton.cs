namespace Quorvin.GUI;

/// Makes the button beside it close the dialog around it without an answer.
public sealed class CloseDialogButton : Component
{
    protected override void OnCreated() => Get<Button>()!.OnOneClick(() => DialogManager.CloseDialog(Object.InParents<DialogBase>()));
}
