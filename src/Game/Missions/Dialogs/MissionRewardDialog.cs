using Quorvin.Model;

namespace Quorvin.Dialog;

/// What the player has just received.
public sealed class MissionRewardDialog : RewardDialog<MissionRewardDialog, IEnumerable<GiftableReward>>
{
    public override void Show(IEnumerable<GiftableReward> received) => rewards.Show(GiftableReward.Merge(received));
}
