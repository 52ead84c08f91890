/*
 * Shows the price of a trust step beside the player's points and, on OK, sends the request for it.
 * The argument is the one of TrustRankUpLevelUpDialog, so texts, price and kind of growth follow
 * the same rules there and here. The dialog closes with true only from the request's success
 * callback, and with false on cancel or back.
 */
namespace Quorvin.Dialog.CharacterTrustDetail;

/// Asks once more before trust grows, and lets it. True when it has.
public sealed class TrustRankUpLevelUpConfirmDialog : DialogBase<TrustRankUpLevelUpConfirmDialog, TrustRankUpLevelUpDialog.Argument, bool>
{
    [Layout] readonly Text titleText = null!, descriptionText = null!;
    [Layout] readonly TrustPrice price = null!;
    [Layout] readonly Button okButton = null!, cancelButton = null!;

    TrustRankUpLevelUpDialog.Argument argument = null!;

    public override void Load()
    {
        okButton.OnOneClick(Grow);
        cancelButton.OnOneClick(OnBackEvent);
    }

    protected override void OnBackEvent() => Close(false);

    public override void Show(TrustRankUpLevelUpDialog.Argument argument)
    {
        this.argument = argument;
        titleText.Value = Localize.I.Get($"TrustGrowConfirm{argument.RaiseType}Title");
        descriptionText.Value = Localize.I.Get($"TrustGrowConfirm{argument.RaiseType}Description");
        price.Show(argument.TotalRequirements, Player.CharacterProfiles.GetOrCreateByProfileId(argument.ProfileId).trustPoint);
    }

    void Grow()
    {
        // The request names only the target step by its curve id, even when the price adds up
        // several steps. The curve must have an entry for that rank and level.
        var step = Master.TrustGrowthCurve.GetTrustGrowthCurve(argument.ProfileId, argument.GrowthTo.Rank, argument.GrowthTo.Level)!;
        NetworkManager.I.Connect(new(new TrustGrowTask(argument.ProfileId, step.id, argument.IsRankUp)) { OnSuccess = () => Close(true) });
    }
}
