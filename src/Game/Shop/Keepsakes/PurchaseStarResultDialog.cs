namespace Quorvin.Scene;

/// Shows the contents of the new keepsakes, and the new number of gems.
public sealed class PurchaseStarResultDialog : RewardDialog<PurchaseStarResultDialog, PurchaseStarResultDialog.Argument>
{
    public sealed record Argument(IEnumerable<GiftableReward> received, int currentStars);

    [Layout] readonly Text notice = null!;

    public override void Show(Argument argument)
    {
        Reveal(GiftableReward.Merge(argument.received));
        notice.Value = Localize.I.Format("ShopPurchaseStarResult", argument.currentStars);
    }
}
