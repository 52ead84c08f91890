/*
 * Presents the given rewards as icons under iconRoot.
 */
namespace Quorvin.Dialog;

/// The player has discovered all endings and receives these rewards.
public sealed class AdventureEndingCompleteRewardReceivedDialog : DialogBase<AdventureEndingCompleteRewardReceivedDialog, IEnumerable<GiftableReward>>
{
    [Layout] readonly Button closeButton = null!;
    [Layout] readonly GiftableObjectIcon giftableObjectIconOrigin = null!;
    [Layout] readonly SceneObject iconRoot = null!;

    protected override void OnCreated() => closeButton.OnOneClick(Close);

    public override void Show(IEnumerable<GiftableReward> rewards)
    {
        // Each icon is a copy of giftableObjectIconOrigin from the layout. Merging comes first, so
        // the number of icons follows the merged entries, not the rewards passed in.
        foreach (var reward in GiftableReward.Merge(rewards)) giftableObjectIconOrigin.Object.Copy<GiftableObjectIcon>(iconRoot).SetGiftItem(reward);
    }
}
