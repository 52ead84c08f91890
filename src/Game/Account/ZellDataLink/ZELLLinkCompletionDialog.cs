namespace Quorvin.Dialog;

/// The title goes on with the linked school.
public sealed class ZELLLinkCompletionDialog : DialogBase<ZELLLinkCompletionDialog>
{
    [Layout] readonly Button okButton = null!;

    protected override void OnCreated() => okButton.OnOneClick(TitleScene.ChangeTitleWithClearPlayerModel);

    protected override void OnBackEvent() => TitleScene.ChangeTitleWithClearPlayerModel();
}
