namespace Quorvin.Dialog;

/// The player can move to another device now.
public sealed class ModelChangeCompletionDialog : DialogBase<ModelChangeCompletionDialog>
{
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated() => closeButton.OnOneClick(Close);
}
