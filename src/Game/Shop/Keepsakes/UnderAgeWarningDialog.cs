namespace Quorvin.Dialog;

/// Whoever is young is asked once more. It costs nothing all the same.
public sealed class UnderAgeWarningDialog : QuestionDialog<UnderAgeWarningDialog, UnderAgeWarningDialog.Argument>
{
    /// <param name="balance">What the player may still pay this month.</param>
    public sealed record Argument(int balance);

    [Layout] readonly Text balanceText = null!;

    public override void Show(Argument argument) => balanceText.Value = Localize.I.Format("ShopRealCurrency", argument.balance);
}
