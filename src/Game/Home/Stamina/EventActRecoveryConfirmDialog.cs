/*
 * Closes with true only when the player agrees to pay; cancelling, going back and leaving to buy
 * gems give false. Load connects the buttons, while Show writes the texts and offers either
 * payment or purchase, depending on her gems.
 */
namespace Quorvin.Dialog;

/// Offers to restore the day's games on an event stage for gems. True to pay; the caller sends the request.
public sealed class EventActRecoveryConfirmDialog : DialogBase<EventActRecoveryConfirmDialog, EventLimit, bool>
{
    [Layout] readonly Text body = null!, tryCount = null!, resetCount = null!, stockResetCount = null!, starAmount = null!;
    [Layout] readonly SceneObject shortageStarWarningText = null!;
    [Layout] readonly Button useStarButton = null!, purchaseStarButton = null!, cancelButton = null!, actOnSpecifiedCommercialTransactionsButton = null!;

    /// <summary>
    /// Set by Show and read by a handler from Load at the time of the tap, so the handler always
    /// uses the stage shown last.
    /// </summary>
    EventLimit limit = null!;

    public override void Load()
    {
        cancelButton.OnOneClick(OnBackEvent);
        actOnSpecifiedCommercialTransactionsButton.OnOneClick(() => ActOnSpecifiedCommercialTransactionsDialog.Open(new()
        {
            amountOfServicesProvided = Localize.I.Format("ActOnSpecifiedCommercialTransactions12_6EventActRecoveryConfirmAmountOfServicesProvided",
                limit.gameStageRecoverPlayCount),
            sellingPrice = limit.gameStageRecoverRequireStarCount,
        }));
        useStarButton.OnOneClick(() => Close(true));
        purchaseStarButton.OnOneClick(() =>
        {
            // Buying gems isn't consent to spend them, so the answer is false.
            StarTexts.Buy();
            Close(false);
        });
    }

    protected override void OnBackEvent() => Close(false);

    public override void Show(EventLimit limit)
    {
        this.limit = limit;
        body.Value = Localize.I.Format("EventActRecoveryConfirmDialogBody", limit.gameStageRecoverRequireStarCount);
        tryCount.Value = Localize.I.Format("EventActRecoveryConfirmDialogTryCount", limit.gameStageRecoverPlayCount);
        resetCount.Value = Localize.I.Format("EventActRecoveryConfirmDialogResetCount", limit.todayRecoverCount);
        stockResetCount.Value = $"{limit.remainingRecoverCount}";
        // Without a player the limit's texts are filled in, but the buttons keep their state.
        if (Player.User.User is not { } user) return;
        starAmount.Value = user.StarText;
        // Exactly the price is enough: at a price of 5, 5 gems show the use button, and 4 show the
        // purchase button with the warning.
        useStarButton.Object.Active = user.Star >= limit.gameStageRecoverRequireStarCount;
        purchaseStarButton.Object.Active = shortageStarWarningText.Active = !useStarButton.Object.Active;
    }
}
