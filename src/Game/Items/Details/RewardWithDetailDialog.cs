/*
 * Wraps the reward view in a dialog and answers its selections: choosing a reward marks its
 * button, unmarks the others and fills in the description.
 */
namespace Quorvin.Dialog;

/// Shows the rewards of a square on a journey.
public sealed class RewardWithDetailDialog : DialogBase<RewardWithDetailDialog, IEnumerable<GiftableReward>, bool>
{
    [Layout] readonly RewardWithDetailView rewardWithDetailView = null!;
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated() => closeButton.OnOneClick(() => Close(false));

    public override void Show(IEnumerable<GiftableReward> rewards)
    {
        // Must be set before the view's Show, which selects the first reward at once and would
        // otherwise reach no handler.
        rewardWithDetailView.OnSelect = OnSelectIconButton;
        rewardWithDetailView.Show(rewards, isFirstItemSelectOnShow: true);
    }

    void OnSelectIconButton(GiftableReward clickedReward)
    {
        foreach (var button in rewardWithDetailView.ActiveIconButtons) button.SetSelected(button.Reward == clickedReward);
        rewardWithDetailView.ShowDetail(clickedReward);
    }
}
