using System.Globalization;

namespace Quorvin.Dialog;

/// What all schools have found together, what that has brought, and what comes next.
public sealed class CollectingMobilizationEventDialog : DialogBase<CollectingMobilizationEventDialog>
{
    [Layout] readonly Text titleText = null!, updateTime = null!, myCount = null!, totalCount = null!, beforeCutText = null!, nextRemainCountText = null!,
        finishTimeText = null!;
    [Layout] readonly GiftableObjectIcon itemIcon = null!;
    [Layout] readonly Gauge progressBar = null!;
    [Layout] readonly SceneObject currentRewards = null!, beforeCutMask = null!, rewardIcon = null!, nextReward = null!, thanks = null!;
    [Layout] readonly ScrollView nextRewards = null!;
    [Layout] readonly Button closeButton = null!, announcementButton = null!, eventButton = null!;

    public override void Load()
    {
        closeButton.OnOneClick(Close);
        announcementButton.OnOneClick(() =>
            MatchEventDetailsDialog.ShowSpecifiedAnnouncement((uint)(Player.CollectingMobilisation.Current?.announcementId ?? 0)));
        eventButton.OnOneClick(GoThere);
    }

    public override void Show()
    {
        if (Player.CollectingMobilisation.Current is not { } current)
        {
            Close();
            return;
        }
        titleText.Value = Localize.I.Format(current.ChapterInHolding ? "CollectingMobilisationInHolding" : "CollectingMobilisationFinish",
            current.LastChapterInfo?.ChapterMaster?.title.Replace('\n', ' ') ?? "");
        updateTime.Value = Localize.I.Format("CollectingMobilisationCurrentRewardUpdateTime", current.LastUpdateAt);
        itemIcon.SetGiftItem(current.itemType, current.itemId, 0);
        myCount.Value = $"{current.amount:N0}";
        myCount.Colour = Theme.Colour(current.BeforeCut ? "danger.text" : "ink.text");
        totalCount.Value = $"{current.totalAmount:N0}";
        beforeCutMask.Active = current.BeforeCut;
        beforeCutText.Value = Localize.I.Format(current.ChapterInHolding
            ? "CollectingMobilisationBeforeCutFormatInDialog"
            : "CollectingTooFew", current.amountOfCuts);
        (progressBar.Value, nextRemainCountText.Value) = (current.ShareOfNext(), current.WordsOfNext());
        finishTimeText.Value = Localize.I.Format("CollectingMobilisationFinishTimeAnnounce",
            current.ChapterEndAt.ToString("M/d (ddd) HH:mm", CultureInfo.GetCultureInfo(Localize.I.Get("ClassNewsCulture"))));
        eventButton.Object.Active = current.CurrentChapterInfo != null;
        foreach (var reward in current.CurrentRewards ?? []) AddReward(reward, currentRewards);
        thanks.Active = current.HasAll;
        foreach (var set in current.NextRewards ?? [])
        {
            var line = nextReward.Copy(nextRewards.Content!.Object);
            line.Active = true;
            line.Find("amount")!.Get<Text>()!.Value = Localize.I.Format("CollectingMobilisationTotalRewardAmount", $"{set.requireAmount:N0}");
            foreach (var reward in set.rewards) AddReward(reward, line.Find("rewards")!);
        }
    }

    void AddReward(CollectingMobilisation.CollectingMobilisationRewardSet.Reward reward, SceneObject row)
    {
        var icon = rewardIcon.Copy<GiftableObjectIcon>(row);
        icon.Object.Active = true;
        icon.SetGiftItem(reward.giftableType, reward.giftableId, reward.quantity);
    }

    static void GoThere()
    {
        if (Player.CollectingMobilisation.Current?.CurrentChapterInfo?.ChapterMaster is { } chapter)
            OrivelleStairTopSceneProxy.ChangeScene(OrivelleStairTopScene.Argument.To(chapter), SceneOption.ForceClearHistory);
    }
}
