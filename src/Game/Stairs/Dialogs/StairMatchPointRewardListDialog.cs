/*
 * Lists a chapter's rewards in reverse order, with those of the bonus above a divider and the
 * regular ones below it. Show rebuilds all rows through CreateRow, which marks those already
 * reached, and then scrolls to the player's progress one frame later.
 */
using System.Collections;
using Quorvin.Model.Master;
using Quorvin.Scene.Stair;

namespace Quorvin.Dialog;

/// All rewards that a chapter gives for cheers.
public sealed class StairMatchPointRewardListDialog : DialogBase<StairMatchPointRewardListDialog, ChapterPointRewardInformation.Argument>
{
    [Layout] readonly Text totalPointText = null!;
    [Layout] readonly SceneObject bonusOccurring = null!, dividerLine = null!;
    [Layout] readonly MatchListDialogLine line = null!;
    [Layout] readonly ScrollView list = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(Close);

    SceneObject Rows => list.Content!.Object;

    public override void Show(ChapterPointRewardInformation.Argument argument)
    {
        Rows.DestroyChildren();
        int most = argument.IsBonusPeriod ? SharedConstants.I.orivelleStairs.chapterProgressMaxPoint
            : Master.OrivelleStairsPointReward.GetMaxRewardPoint((int)argument.ChapterId);
        // Only the displayed total is capped: 1,200 with a maximum of 1,000 reads "1,000". The
        // rows compare with the real total.
        totalPointText.Value = $"{Math.Min(most, argument.TotalPoint):N0}";
        // The lookup keeps the reversed order within each group, and gives an empty group when
        // there is no bonus.
        var rewards = argument.Rewards.AsEnumerable().Reverse().ToLookup(row => row.isBonus);
        bonusOccurring.Active = rewards[true].Any();
        foreach (var row in rewards[true]) CreateRow(row, argument.TotalPoint);
        if (bonusOccurring.Active) dividerLine.Copy(Rows);
        foreach (var row in rewards[false]) CreateRow(row, argument.TotalPoint);
        // The share of rows reached, measured from the bottom: 3 of 10 gives 0.3. The divider
        // counts as a row. Without the cast, the division would drop the fraction.
        Run(ShowNext((float)argument.Rewards.Count(row => argument.TotalPoint >= row.requireTotalPoint) / Rows.Children.Count));
    }

    // The most valuable ones are at the top, so the next one may be far below.
    IEnumerator ShowNext(float reached)
    {
        yield return null;
        list.NormalizedPosition = new(0, reached);
    }

    void CreateRow(OrivelleStairsPointReward reward, int totalPoint)
    {
        var row = line.Object.Copy<MatchListDialogLine>(Rows);
        row.SetText($"{reward.requireTotalPoint:N0}", GiftableTypeHelper.TitleWithAmount(reward.giftableType, reward.giftableId, reward.quantity));
        row.SetReward(reward.giftableType, reward.giftableId);
        // The count already includes this row, and the divider if there is one.
        row.SetColor(Rows.Children.Count);
        row.SetAcquiredIconActive(totalPoint >= reward.requireTotalPoint);
        row.SetBonusIconActive(reward.isBonus);
    }
}
