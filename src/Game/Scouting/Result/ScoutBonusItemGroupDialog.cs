/*
 * Turns the freebies of a draw into rewards: Show formats the title, converts each ScoutFreebie to
 * a GiftableReward, hands the list to Reveal, and takes the notice from the same list.
 */
namespace Quorvin.Dialog;

/// What came along with a draw.
public sealed class ScoutBonusItemGroupDialog : RewardDialog<ScoutBonusItemGroupDialog, ScoutBonusItemGroupDialog.Argument>
{
    public sealed record Argument(string title, List<ScoutFreebie> bonusItems);

    [Layout] readonly Text titleText = null!, notice = null!;

    public override void Show(Argument argument)
    {
        titleText.Value = Localize.I.Format("ScoutFreebiesTitleSuffix", argument.title);
        List<GiftableReward> freebies = argument.bonusItems.ConvertAll(item => new GiftableReward(item.giftableType, item.giftableId, item.amount));
        Reveal(freebies);
        notice.Value = ItemDescription.UseOfNew(freebies);
    }
}
