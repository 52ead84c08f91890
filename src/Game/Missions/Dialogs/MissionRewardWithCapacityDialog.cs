namespace Quorvin.Dialog;

/// Shows new rewards, including added capacity.
public sealed class MissionRewardWithCapacityDialog : RewardDialog<MissionRewardWithCapacityDialog, IEnumerable<GiftableReward>>
{
    [Layout] readonly CapacityRewardList capacities = null!;

    public override void Show(IEnumerable<GiftableReward> received)
    {
        var all = GiftableReward.Merge(received).ToLookup(CapacityRewardList.IsMeant);
        rewards.Show(all[false]);
        capacities.Show(all[true]);
    }

    /// The button to skip the previous animation was in the same place.
    protected override void OnTapBeside() { }
}
