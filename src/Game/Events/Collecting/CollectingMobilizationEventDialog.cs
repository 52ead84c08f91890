/*
 * Lays out the current search when the dialog is shown: the wanted item, the place, the school's
 * own progress and the total of all schools. AddStep then builds one line per reward set by
 * copying two layout templates, step for the line and reward for the gifts in it. Some texts come
 * in two versions, depending on whether the chapter is still running.
 */
using System.Globalization;

namespace Quorvin.Dialog;

/// What all schools are searching for, where, how much is missing, and the rewards.
public sealed class CollectingMobilizationEventDialog : DialogBase<CollectingMobilizationEventDialog>
{
    [Layout] readonly Text wanted = null!, whereFound = null!, finishTimeText = null!, myCount = null!, needed = null!, ownShare = null!, totalCount = null!,
        updateTime = null!;
    [Layout] readonly GiftableObjectIcon itemIcon = null!;
    [Layout] readonly Gauge ownProgress = null!;
    [Layout] readonly SceneObject step = null!, reward = null!;
    [Layout] readonly ScrollView steps = null!;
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
        // Without a current search there is nothing to describe, so the dialog closes before any
        // text is filled.
        if (Player.CollectingMobilisation.Current is not { } current)
        {
            Close();
            return;
        }
        itemIcon.SetGiftItem(current.itemType, current.itemId, 0);
        wanted.Value = Localize.I.Format(current.ChapterInHolding ? "CollectingWanted" : "CollectingWantedOver", current.Thing);
        // A title may contain line breaks, which become spaces so that it fits into the sentence.
        whereFound.Value = Localize.I.Format(current.ChapterInHolding ? "CollectingWhere" : "CollectingWhereOver",
            current.LastChapterInfo?.ChapterMaster?.title.Replace('\n', ' ') ?? "");
        finishTimeText.Value = Localize.I.Format("CollectingMobilisationFinishTimeAnnounce",
            current.ChapterEndAt.ToString("M/d (ddd) HH:mm", CultureInfo.GetCultureInfo(Localize.I.Get("ClassNewsCulture"))));
        (myCount.Value, needed.Value) = ($"{current.amount:N0}", $"/ {current.amountOfCuts:N0}");
        // The cast keeps the division from dropping the fraction, and the cap holds the gauge at
        // full: 150 found of 100 needed gives 1.5 and shows 1.
        ownProgress.Value = Math.Min(1, (float)current.amount / current.amountOfCuts);
        ownShare.Value = current.WordsOfOwnShare;
        ownShare.Color = Theme.Color(current.BeforeCut ? "ink.text" : "success.text");
        totalCount.Value = $"{current.totalAmount:N0}";
        updateTime.Value = Localize.I.Format("CollectingMobilisationCurrentRewardUpdateTime", current.LastUpdateAt);
        // The button is offered only when there is a chapter to go to. GoThere looks the chapter
        // up again when it is pressed.
        eventButton.Object.Active = current.CurrentChapterInfo != null;
        foreach (var set in current.rewardSets ?? []) AddStep(set, current);
    }

    void AddStep(CollectingMobilisation.CollectingMobilisationRewardSet set, CollectingMobilisation current)
    {
        var line = step.Copy(steps.Content!.Object);
        line.Active = true;
        // Steps open on the total of all schools, not on the player's own amount. With 5000
        // required and 3200 found, the step is closed and 1800 are missing.
        bool open = set.requireAmount <= current.totalAmount;
        line.Find<Text>("amount").Value = $"{set.requireAmount:N0}";
        line.Find("open")!.Active = open;
        line.Find<Text>("missing").Value = open ? "" : Localize.I.Format("CollectingMissing", $"{set.requireAmount - current.totalAmount:N0}");
        foreach (var gift in set.rewards)
        {
            var part = reward.Copy(line.Find("rewards")!);
            part.Active = true;
            part.InChildren<GiftableObjectIcon>()!.SetGiftItem(gift.giftableType, gift.giftableId, 0);
            part.Find<Text>("quantity").Value = GiftableTypeHelper.AmountOf(gift.giftableType, gift.quantity);
        }
    }

    static void GoThere()
    {
        if (Player.CollectingMobilisation.Current?.CurrentChapterInfo?.ChapterMaster is { } chapter) StairPlaces.Open(chapter);
    }
}
