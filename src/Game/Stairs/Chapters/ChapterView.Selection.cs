/*
 * Handles what the player chooses on the chapter map and what the map announces. BindSelection has
 * to run before the other paths, because it creates the selection that symbols, dialogs and the
 * opening queue hand chapters to. A tap on a locked chapter leads to its unlock condition instead,
 * from the ApiCache or the server. The buttons for bonuses and missing stars are derived from the
 * cached chapters when their Show methods run.
 */
using System.Collections;
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

// The selection of a chapter, and the announcements of the map.
public sealed partial class ChapterView
{
    const float UnlockDelay = 0.6f, BringIntoSight = 0.35f;

    readonly OperationQueue operationsQueue = new();
    ChapterSelection selection = null!;
    /// <summary>
    /// True from the tap on a locked chapter until the message has ended or the request has failed.
    /// Meanwhile, taps on locked chapters do nothing.
    /// </summary>
    bool isShowUnlockCondition;
    /// <summary>
    /// The latest start among the new arrivals with a bonus, or null without any. ShowBonusList
    /// records it as seen.
    /// </summary>
    int? latestBonusBalloonStartAt;

    [Layout] readonly ChapterDetailOverlay chapterDetailOverlay = null!;
    [Layout] readonly UnlockConditionAnimation unlockConditionAnimation = null!;
    [Layout] readonly Button characterChapterSelectButton = null!, buttonBonusListOn = null!, missingStars = null!;
    [Layout] readonly SceneObject bonusListNewArrivalBalloon = null!;

    ApiCache Cache => CurrentContext.apiCache;

    /// Chapters whose games are won, but which still have a star to win.
    IEnumerable<KeyValuePair<uint, ChapterSymbol>> Unfinished => chapters.Where(chapter => Cache.GetChapterResponse(chapter.Key) is { IsCleared: true }
        && Master.OrivelleStairsChapter.Get((int)chapter.Key) is { IsFestival: false });

    void BindSelection()
    {
        selection = new(this, () => CurrentContext, OrivelleStairTopScene.RootViewMode.Chapter, chapterDetailOverlay);
        chapterDetailOverlay.OnChapterStartClicked = selection.ShowStageView;
        buttonBonusListOn.OnOneClick(() => Run(ShowBonusList()));
        missingStars.OnOneClick(() =>
        {
            // Last throws on an empty sequence, so this relies on ShowMissingStars hiding the
            // button when no chapter is unfinished.
            var (chapter, symbol) = Unfinished.Last();
            Tell(chapter, symbol);
        });
        characterChapterSelectButton.OnOneClick(() => StairCharacterChapterSelectDialog.Open(new(CurrentContext, selection.Enter)));
    }

    void OnSymbolClicked(uint chapterId)
    {
        // A chapter that isn't in the cache also goes to Enter, since the pattern matches only a
        // chapter known to be locked.
        if (Cache.GetChapterResponse(chapterId) is not { IsLocked: true }) selection.Enter(chapterId);
        else if (!isShowUnlockCondition) ShowUnlockCondition(chapterId);
    }

    /// Shows the details of a chapter beside the map.
    void Tell(uint chapterId, ISymbol symbol) =>
        selection.Choose(chapterId, symbol, () => chart.BringIntoSight(symbol.CachedTransform, BringIntoSight));

    void ShowUnlockCondition(uint chapterId)
    {
        isShowUnlockCondition = true;
        // A cached condition of type None doesn't count as known and is requested again.
        if (Cache.unlockConditionsCache.TryGetValue(chapterId, out var known) && known.ConditionType != UnlockCondition.UnlockConditionType.None)
        {
            Tell(known);
            return;
        }
        var task = new StairChapterUnlockConditionTask(chapterId);
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () => Tell(Cache.unlockConditionsCache[chapterId] = task.UnlockCondition?.unlockCondition ?? new()),
            OnError = error =>
            {
                // Without this, a failed request would block the unlock conditions of all
                // chapters, because the callback of Fire is never reached.
                isShowUnlockCondition = false;
                NetworkManager.TellRefusal(error);
            },
        });
    }

    void Tell(UnlockCondition condition) => unlockConditionAnimation.Fire(condition.Message, () => isShowUnlockCondition = false);

    IEnumerator ShowBonusList()
    {
        var chapters = Cache.GetBonusChapters();
        Dictionary<uint, ChapterDetail> details = [];
        // The details arrive through the callback while this waits, so the dialog must not be
        // opened earlier.
        yield return ChapterDetails.Fetch(Cache, chapters.Select(chapter => chapter.chapterId), found => details = found);
        StairMatchChapterBonusListDialog.Open(new(chapters, details, selection.Enter));
        bonusListNewArrivalBalloon.Active = false;
        if (latestBonusBalloonStartAt is { } seen) BonusListHelper.SetNotifiedLog(seen);
    }

    void ShowMissingStars()
    {
        int missing = Unfinished.Count();
        missingStars.Object.Active = missing > 0;
        missingStars.Object.Find<Text>("label").Value = Localize.I.Format("StairStarsMissing", missing);
    }

    void ShowBonusListNewArrivalBalloon()
    {
        // Can only hide the button: one that is already inactive stays so even if there are bonus
        // chapters.
        buttonBonusListOn.Object.Active &= Cache.GetBonusChapters().Count > 0;
        // The cast to a nullable type makes Max return null for an empty sequence instead of
        // throwing.
        latestBonusBalloonStartAt = Cache.GetBonusChapters().Where(chapter => chapter.IsNewArrival).Select(chapter => (int?)chapter.startAt).Max();
        // A comparison with null is false, so the balloon stays hidden without new arrivals. If
        // 1000 was the last start seen, 1000 shows no balloon and 1001 does.
        bonusListNewArrivalBalloon.Active = latestBonusBalloonStartAt > BonusListHelper.LatestNotifiedNewArrivalChapterStartAt;
    }

    IEnumerator ExecuteInitialOperations()
    {
        if (Cache.unlockedChaptersCache.Count > 0) operationsQueue.Add(new UnlockChapters(CurrentContext, UnlockDelay, selection.Enter));
        // The place is logged only after the queued announcements have ended.
        yield return operationsQueue.Run();
        TellPlace();
    }

    // Writes to the log where scripts that play the game have to press next.
    void TellPlace()
    {
        var open = chapters.Where(chapter => chapter.Value.IsOpened && Master.OrivelleStairsChapter.Get((int)chapter.Key) is { IsFestival: false });
        // Without an open chapter, LastOrDefault gives a pair whose Value is null, the pattern
        // fails and nothing is logged.
        if (open.LastOrDefault().Value is { Rect.Middle: var place }) Log.Info($"Chapter {place.X:0},{place.Y:0}");
    }
}
