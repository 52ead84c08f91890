/*
 * Tells the player how many of the day's matches were exchanged and, if there was a reward, what
 * it was. Show builds the text from the argument, and the OK button closes the dialog with false
 * as its result.
 */
namespace Quorvin.Dialog;

/// The matches left today were exchanged for a reward, because they would bring no points.
public sealed class CompetitionCountTradeDialog : DialogBase<CompetitionCountTradeDialog, CompetitionCountTradeDialog.Argument, bool>
{
    /// <param name="Type">The next stage.</param>
    public sealed record Argument(CompetitionRankingType Type, int RemainMatchCount, MatchReward? Reward)
    {
        /// <summary>
        /// Empty without a reward, and also when no master item matches its type and id.
        /// </summary>
        public string RewardName => Reward == null ? "" : Item.GetMasterItem(Item.GetItemType(Reward.giftableType), Reward.giftableId)?.title ?? "";
    }

    [Layout] readonly Text descriptionText = null!;
    [Layout] readonly Button okButton = null!;

    protected override void OnCreated() => okButton.OnOneClick(() => Close(false));

    public override void Show(Argument argument)
    {
        // Every type other than Area gets the text for the national stage.
        string stage = Localize.I.Get(argument.Type == CompetitionRankingType.Area ? "CompetitionAreaLocal" : "CompetitionAreaNational");
        descriptionText.Value = Localize.I.Format("CompetitionMatchCountConvertMessage", stage, argument.RemainMatchCount);
        // The sentence about the reward is appended only if there is one, so the first message
        // must make sense alone.
        if (argument.Reward is { } reward)
            descriptionText.Value += Localize.I.Format("CompetitionMatchCountConvertReward", argument.RewardName,
                GiftableTypeHelper.AmountOf(reward.giftableType, reward.quantity));
    }
}
