namespace Quorvin.Dialog;

/// Whoever is young is asked once more. It costs nothing all the same.
public sealed class UnderAgeWarningDialog : DialogBase<UnderAgeWarningDialog, UnderAgeWarningDialog.Argument, bool>
{
    /// <param name="balance">What the player may still pay this month.</param>
    public sealed record Argument(int balance);

    [Layout] readonly Text balanceText = null!;
    [Layout] readonly Button cancelButton = null!, okButton = null!;

    public override void Load()
    {
        cancelButton.OnOneClick(() => Close(false));
        okButton.OnOneClick(() => Close(true));
    }

    protected override void OnBackEvent() => Close(false);

    public override void Show(Argument argument) => balanceText.Value = Localize.I.Format("ShopRealCurrency", argument.balance);
}
