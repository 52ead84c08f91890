/*
 * Shows the registered birth month and the amount billed for the month. Both are read again at
 * each Show, so a birthday registered in between appears the next time.
 */
namespace Quorvin.Dialog;

/// The monthly price limits by age. They never matter, because everything is free.
public sealed class AgeLimitationWarningDialog : DialogBase<AgeLimitationWarningDialog>
{
    [Layout] readonly Text registeredBirthday = null!, monthlyBilling = null!;
    [Layout] readonly Button okButton = null!;

    public override void Load() => okButton.OnOneClick(Close);

    public override void Show()
    {
        // The day is left out; without a birthday a text for unregistered players stands instead.
        registeredBirthday.Value = PurchaseAgeLimitManager.Birthday is { } birthday
            ? Localize.I.Format("AgeLimitationWarningDialogYearMonth", birthday.Year, birthday.Month)
            : Localize.I.Get("AgeLimitationWarningDialogUnregistered");
        // Missing user data counts as 0.
        monthlyBilling.Value = Localize.I.Format("AgeLimitationWarningDialogPaidAmount", Player.User.User?.monthlyBilling ?? 0);
    }
}
