/*
 * Shows the price and size of the roster's next extension and requests it from the server. Show()
 * fills in the texts from the player's data and offers either the confirm button or the purchase
 * of stars. A press on confirm goes to Validate, which checks the capacity again and calls Request
 * only below the maximum. Success opens the result dialog and runs the callback, an error shows a
 * message, and this dialog closes in either case.
 */
namespace Quorvin.Scene;

/// Offers more room for cards, for gems.
public sealed class CapacityExtensionConfirmDialog : DialogBase<CapacityExtensionConfirmDialog, Action?>
{
    /// These refusals need no more than the server's message.
    static readonly List<Reason> HandlingErrorCodes = [Reason.AtLimit];

    [Layout] readonly Text requireStarText = null!, possessionStarsText = null!, capacityText = null!;
    [Layout] readonly Button actOnSpecifiedCommercialTransactionsButton = null!, cancelButton = null!, confirmButton = null!, purchaseStarButton = null!;

    /// <summary>
    /// May be null, and then nothing more happens after an extension.
    /// </summary>
    Action? extended;

    static Model.Constants.CharacterCapacity Rules => SharedConstants.I.user.characterCapacity;

    public override void Load()
    {
        cancelButton.OnOneClick(Close);
        confirmButton.OnOneClick(Validate);
        purchaseStarButton.OnOneClick(() =>
        {
            // The star count is filled in only by Show, so a dialog left open would keep the old
            // number after a purchase.
            Close();
            StarTexts.Buy();
        });
        actOnSpecifiedCommercialTransactionsButton.OnOneClick(() => ActOnSpecifiedCommercialTransactionsDialog.Open(new()
        {
            amountOfServicesProvided = Localize.I.Get("ActOnSpecifiedCommercialTransactions12_6CapacityExtensionConfirmAmountOfServicesProvided"),
            sellingPrice = 1,
        }));
    }

    /// <param name="callback">Runs after the room has grown.</param>
    public override void Show(Action? callback) => extended = callback;

    public override void Show()
    {
        if (Player.User.Data?.user is not { } user) return;
        int next = Rules.After(user.characterCapacity);
        // The text names the gain, not the new total: from 100 to 110 it says 10.
        requireStarText.Value = Localize.I.Format("CharaExtensionConfirmBody", Rules.starRequired, next - user.characterCapacity);
        capacityText.Value = Localize.I.Format("CharaExtensionConfirmQuotaFromTo", user.characterCapacity, next);
        possessionStarsText.Value = StarTexts.Of(user.Star);
        // Exactly one of these two buttons is visible. A player who has just the required number
        // can confirm.
        confirmButton.Object.Active = user.Star >= Rules.starRequired;
        purchaseStarButton.Object.Active = user.Star < Rules.starRequired;
    }

    // The roster may have been extended elsewhere since the dialog opened.
    void Validate()
    {
        // Without user data the capacity counts as 0, which is below any positive maximum.
        int capacity = Player.User.Data?.user?.characterCapacity ?? 0;
        if (capacity < Rules.max)
        {
            Request();
            return;
        }
        CapacityExtensionCancelledDialog.Open(capacity);
        Close();
    }

    void Request() => NetworkManager.I.Connect(new(new UserCharacterCapacityTask())
    {
        OnSuccess = () =>
        {
            Close();
            CapacityExtensionResultDialog.Open();
            // Runs last, after this dialog has closed and the result dialog has been opened.
            extended?.Invoke();
        },
        OnError = error =>
        {
            Close();
            NetworkManager.ShowApiErrorDialog(error, HandlingErrorCodes);
        },
    });
}
