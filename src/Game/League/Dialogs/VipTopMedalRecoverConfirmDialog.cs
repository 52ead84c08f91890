/*
 * Asks for confirmation before gems are spent on a higher medal limit. Show fills in the offer,
 * while ShowStars follows the player's gems and decides between paying and buying more. Only a
 * successful request in Submit closes the dialog with true; canceling gives false.
 */
namespace Quorvin.Dialog;

/// Offers to raise this week's limit of platinum medals for gems. True when the player has paid.
public sealed class VipTopMedalRecoverConfirmDialog : DialogBase<VipTopMedalRecoverConfirmDialog, VipTopMedalStatus, bool>
{
    [Layout] readonly Button recoveryButton = null!, starPurchaseButton = null!, cancelButton = null!, actOnSpecifiedCommercialTransactionsButton = null!;
    [Layout] readonly Text message = null!, remainStarNumText = null!, recoverableMedalNumLimitText = null!;
    [Layout] readonly SceneObject alertText = null!;

    static Model.Constants.VipTopMedal Rules => SharedConstants.I.leagueMatch.vipTopMedal;

    protected override void OnCreated()
    {
        recoveryButton.OnOneClick(Submit);
        cancelButton.OnOneClick(() => Close(false));
        starPurchaseButton.OnOneClick(DialogUtil.ShowPurchaseStarDialog);
        actOnSpecifiedCommercialTransactionsButton.OnOneClick(() => ActOnSpecifiedCommercialTransactionsDialog.Open(new()
        {
            amountOfServicesProvided = Localize.I.Get("ActOnSpecifiedCommercialTransactions12_6VipTopMedalRecoverConfirmAmountOfServicesProvided"),
            sellingPrice = Rules.requireStarNumForRecovery,
        }));
        // Gems can be bought while this dialog is open, so the count and the buttons follow the
        // user data.
        Watch(() => Player.User.User, ShowStars);
    }

    public override void Show(VipTopMedalStatus medals)
    {
        // The amount offered is capped by the weekly limit: with a limit of 100 and 40 still
        // recoverable, the message says 40.
        message.Value = Localize.I.Format("LeagueMatchVipTopMedalLimitRecoveryConsumeStar", Rules.requireStarNumForRecovery,
            Math.Min(Rules.medalNumLimitWeekly, medals.recoverableMedalNumLimit));
        recoverableMedalNumLimitText.Value = $"{medals.recoverableMedalNumLimit}";
    }

    void ShowStars(User? user)
    {
        int needed = Rules.requireStarNumForRecovery, held = user?.Star ?? 0;
        remainStarNumText.Value = Localize.I.Format("ShopStarCount", held);
        // Exactly the needed number is enough. The two conditions are opposites, so one of the two
        // buttons is always shown. Missing user data counts as 0 gems.
        recoveryButton.Object.Active = held >= needed;
        starPurchaseButton.Object.Active = alertText.Active = held < needed;
    }

    void Submit() => NetworkManager.I.Connect(new(new LeagueMatchRecoverVipTopMedalLimitTask()) { OnSuccess = () => Close(true) });
}
