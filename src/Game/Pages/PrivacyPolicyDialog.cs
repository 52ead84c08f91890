/*
 * Shows the privacy policy in a dialog: opening it starts the page's load, and the button closes
 * it.
 */
namespace Quorvin.Dialog;

public sealed class PrivacyPolicyDialog : DialogBase<PrivacyPolicyDialog>
{
    [Layout] readonly PrivacyPolicyQKLComponent page = null!;
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated() => closeButton.OnOneClick(Close);

    public override void Show() => page.Show();
}
