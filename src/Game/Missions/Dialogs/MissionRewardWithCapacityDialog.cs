namespace Quorvin.Dialog;

/// What the player has just received, with more room among it.
public sealed class MissionRewardWithCapacityDialog : RewardDialog<MissionRewardWithCapacityDialog, IEnumerable<GiftableReward>>
{
    [Layout] readonly CapacityRewardList capacities = null!;

    public override void Show(IEnumerable<GiftableReward> received)
    {
        var all = GiftableReward.Merge(received).ToLookup(CapacityRewardList.IsMeant);
        rewards.Show(all[false]);
        capacities.Show(all[true]);
    }

    /// The button to skip what comes before lies there.
    protected override void OnTapBeside() { }
}
