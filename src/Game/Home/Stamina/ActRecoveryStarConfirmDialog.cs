/*
 * Shows the price beside the player's gems and sends the recovery on consent. Load connects the
 * buttons, and Show fills in the texts.
 */
namespace Quorvin.Dialog;

/// Asks for a confirmation before gems are spent.
public sealed class ActRecoveryStarConfirmDialog : DialogBase<ActRecoveryStarConfirmDialog>
{
    [Layout] readonly Text message = null!, starCountText = null!;
    [Layout] readonly Button actRecoveryButton = null!, cancelButton = null!, actOnSpecifiedCommercialTransactionsButton = null!;

    public override void Load()
    {
        // Close is passed on to Send, which calls it after success and error alike, before it
        // opens the next dialog. Until then this one stays open.
        actRecoveryButton.OnOneClick(() => ActRecoveryRequest.Send(UserRecoveryActTask.ResourceType.Star, Close));
        cancelButton.OnOneClick(Close);
        actOnSpecifiedCommercialTransactionsButton.OnOneClick(() => ActOnSpecifiedCommercialTransactionsDialog.Open(new()
        {
            amountOfServicesProvided = Localize.I.Get("ActOnSpecifiedCommercialTransactions12_6ActRecoveryStarConfirmAmountOfServicesProvided"),
            sellingPrice = SharedConstants.I.user.starForRecoverAct,
        }));
    }

    public override void Show()
    {
        message.Value = Localize.I.Format("ActRecoveryConsumeStar", SharedConstants.I.user.starForRecoverAct);
        // Empty while no player is loaded.
        starCountText.Value = Player.User.User?.StarText ?? "";
    }
}
