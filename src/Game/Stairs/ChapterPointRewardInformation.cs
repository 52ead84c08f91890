using Quorvin.Model.Master;

namespace Quorvin.Scene.Stair;

/// How many cheers are missing for a chapter's next reward. Hidden when there is none.
public sealed class ChapterPointRewardInformation : Component
{
    [Layout] readonly SceneObject nextRewardContent = null!, bonusAnimation = null!;
    [Layout] readonly Text nextRewardPointText = null!;
    [Layout] readonly GiftableObjectIcon rewardIcon = null!;
    [Layout] readonly Button rewardButton = null!;

    Argument? argument;

    public sealed record Argument(int TotalPoint, uint ChapterId, bool IsBonusPeriod)
    {
        /// The rewards that are available now. Some are available only during the chapter's bonus period.
        internal List<OrivelleStairsPointReward> Rewards =>
            [.. Master.OrivelleStairsPointReward.Where(row => row.chapterId == ChapterId && (IsBonusPeriod || !row.isBonus))
                .OrderBy(row => row.requireTotalPoint).ThenBy(row => row.id)];

        /// Null when all rewards have been reached.
        internal OrivelleStairsPointReward? Next => Rewards.Find(row => row.requireTotalPoint > TotalPoint);
    }

    protected override void OnCreated()
    {
        rewardButton.OnOneClick(ShowList);
        rewardIcon.RegisterItemDetailPopup();
        rewardIcon.Get<Button>()!.OnOneClick(ShowList);
    }

    void ShowList() => StairMatchPointRewardListDialog.Open(argument!);

    public void Set(Argument argument)
    {
        this.argument = argument;
        var next = argument.Next;
        rewardButton.Object.Active = nextRewardContent.Active = next != null;
        bonusAnimation.Active = next != null && argument.Rewards.Exists(row => row.isBonus);
        if (next == null) return;
        nextRewardPointText.Value = Localize.I.Format("ChapterPointNext", next.requireTotalPoint - argument.TotalPoint);
        rewardIcon.SetGiftItem(next.giftableType, next.giftableId, next.quantity);
    }
}
