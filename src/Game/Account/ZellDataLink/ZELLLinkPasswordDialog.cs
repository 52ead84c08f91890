/*
 * Displays the credentials that ZellDataLinkInAdvanceView passes when its reissue button is
 * clicked.
 */
namespace Quorvin.Dialog;

/// Shows the number and password to enter on the other platform.
public sealed class ZELLLinkPasswordDialog : DialogBase<ZELLLinkPasswordDialog, ZELLLinkPasswordDialog.Argument>
{
    public sealed record Argument(string UserId, string Password);

    [Layout] readonly Button closeButton = null!;
    [Layout] readonly Text userId = null!, password = null!;

    protected override void OnCreated() => closeButton.OnOneClick(Close);

    public override void Show(Argument argument)
    {
        // Both texts change together; with an empty password neither is written, not even the user
        // id.
        if (argument.Password != "") (userId.Value, password.Value) = (argument.UserId, argument.Password);
    }
}
