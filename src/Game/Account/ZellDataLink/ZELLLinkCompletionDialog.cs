namespace Quorvin.Dialog;

/// The game continues with the linked school from the title.
public sealed class ZELLLinkCompletionDialog : DialogBase<ZELLLinkCompletionDialog>
{
    [Layout] readonly Button okButton = null!;

    protected override void OnCreated() => okButton.OnOneClick(TitleScene.ChangeTitleWithClearPlayerModel);

    protected override void OnBackEvent() => TitleScene.ChangeTitleWithClearPlayerModel();
}
