/*
 * Puts one question before a link replaces this device's school: the link button runs the caller's
 * action, cancel only closes. ZELLLinkCheckDialog passes its link request as that action.
 */
using Quorvin.Model.Auth;

namespace Quorvin.Dialog;

/// Shows the school that this device is about to lose.
public sealed class ZELLLinkConfirmationDialog : DialogBase<ZELLLinkConfirmationDialog, ZELLLinkConfirmationDialog.Argument>
{
    public sealed record Argument(PreLinks PreLinks, Action onSubmit);

    [Layout] readonly Button cancelButton = null!, linkButton = null!;
    [Layout] readonly Text confirmText = null!;

    Argument argument = null!;

    protected override void OnCreated()
    {
        cancelButton.OnOneClick(Close);
        // Reads argument at the click, so a handler registered once serves whatever Show stored
        // last.
        linkButton.OnOneClick(() =>
        {
            argument.onSubmit();
            Close();
        });
    }

    public override void Show(Argument argument)
    {
        this.argument = argument;
        confirmText.Value = argument.PreLinks.Summary("AccountLinkConfirmBody");
    }
}
