/*
 * Plays the stories, reports them to the server and updates the map with what they unlock.
 * ReadStory decides, with a dialog if there is something to choose, between one story
 * (TransitScene, then TransitDirarorev), a series (ScanReadDirarorev), the next match or staying
 * on the map. Both ways of reading collect the server's answers in a StairStoryStage and hand it
 * to ShowWhatIsNew. That fetches the chapter again before it shows rewards, stars and unlocked
 * stages, and then leads on to the next stage.
 */
using System.Collections;
using Quorvin.Dirarorev.Data;
using Quorvin.Model.OrivelleStairs;
using static Quorvin.Dialog.StairStoryStageDetailDialog;

namespace Quorvin.Scene.Stair;

// The stories between the games: reading them, their rewards, and what they unlock.
public sealed partial class StageView
{
    /// <param name="comesByItself">The story opens automatically, so a dialog announces it.</param>
    IEnumerator ReadStory(Stage stage, bool comesByItself = false)
    {
        // The open, unread stories from this one onwards. With 12, 14 and 17 unread, choosing 14
        // gives 14 and 17. A story that is already cleared isn't in its own list.
        List<Stage> unread = [.. Stages.Where(other => other is { stageType: StageType.Story, IsOpen: true, cleared: false } && other.stageId >= stage.stageId)
            .OrderBy(other => other.stageId)];
        var answer = StoryStageReadState.Normal;
        // Stays null unless the story opened by itself, so the dialog offers to play on only when
        // there is a match to go to.
        var match = comesByItself && !LeadsToClubRoom ? Road.MatchBehind(stage) : null;
        // If there are no further stories, the player has nothing to choose.
        if (comesByItself || !stage.cleared && unread.Count > 1)
        {
            // Preset, so that a dialog closed without an answer counts as cancelled.
            answer = StoryStageReadState.Cancel;
            yield return StairStoryStageDetailDialog.Ask(new(stage, CanScanRead: unread.Count > 1, CanPlayOn: match != null), read => answer = read);
        }
        if (answer == StoryStageReadState.Normal) TransitScene(stage, enabledSimplePresentation: false);
        else if (answer == StoryStageReadState.Scan) yield return ScanReadDirarorev(unread);
        else if (answer == StoryStageReadState.PlayOn) Choose(match!, stageSymbols.GetValueOrDefault(match!.stageId));
        else if (answer == StoryStageReadState.Cancel && LeadsToClubRoom) MyPageScene.ChangeScene();
        else chart.ReturnToEnd(UnlockAutoMoveDuration);
    }

    /// It counts as read only at its end.
    IEnumerator TransitDirarorev(Stage stage)
    {
        if (PrepareDirarorev(stage) is not { } drama) yield break;
        // Two separate conditions: finished is set by the drama's end, reported by the server's
        // success. A story that was broken off is not reported, and without a report nothing new
        // is shown.
        bool finished = false, reported = false;
        drama.FinishCallback = () => finished = true;
        var result = new StairStoryStage();
        // A player who has tapped through the story may still be tapping, which must not open it again.
        using (new PreventInputScene(CurrentContext.ownerScene))
        {
            yield return DirarorevMainScene.PlayOver(drama);
            if (finished) yield return ReportAsRead(stage, result, () => reported = true);
        }
        if (reported) yield return ShowWhatIsNew(stage, result);
    }

    /// Plays one story after another until the player stops. The rewards are shown together at the end.
    IEnumerator ScanReadDirarorev(List<Stage> stories)
    {
        // Shared by the whole series: each report is merged into it, so three stories end in one
        // display of rewards.
        var result = new StairStoryStage();
        Stage? last = null;
        foreach (var story in stories)
        {
            // The first story needs no question, since the player has just chosen to read on. For
            // later ones the answer must set this to true, otherwise the series stops.
            bool goesOn = last == null;
            if (!goesOn)
                yield return OkCancelDialog.Ask(new()
                {
                    title = Localize.I.Get("StairStoryScanReadTitle"),
                    description = Localize.I.Format("StairStoryScanReadBody", story.titlePrefix, story.title),
                    backKeyEnable = false,
                    okButton = OkCancelDialog.ButtonParameter.Submit(Localize.I.Get("Yes")),
                    cancelButton = OkCancelDialog.ButtonParameter.Cancel(Localize.I.Get("No")),
                }, answer => goesOn = answer);
            if (!goesOn || PrepareDirarorev(story) is not { } drama) break;
            bool reported = false;
            // Reported before it is played, unlike a single story, so breaking off the drama
            // doesn't undo it. If the report fails, the story isn't played and last stays at the
            // one before.
            yield return ReportAsRead(story, result, () => reported = true);
            if (!reported) break;
            last = story;
            if (stageSymbols.TryGetValue(story.stageId, out var symbol))
                yield return Play([new MovePin(symbol, AttachPin), new AutoMoveTo(chart, symbol.CachedTransform, 0)]);
            using (new PreventInputScene(CurrentContext.ownerScene)) yield return DirarorevMainScene.PlayOver(drama);
        }
        // Null if not even the first story could be prepared and reported. Otherwise the map
        // continues from the last story reported, even if the player declined the next one.
        if (last != null) yield return ShowWhatIsNew(last, result);
    }

    static DirarorevParameter? PrepareDirarorev(Stage stage)
    {
        // Needs two entries in the master data, the story stage and its episode. If either is
        // missing, the callers get null and don't play anything.
        if (Master.OrivelleStairsStoryStage.Get((int)stage.stageId) is { } story && Master.Episode.Get(story.episodeId) is { } episode)
            return new() { File = episode.scriptName, EnableSkipAll = true };
        Log.Error($"The story of stage {stage.stageId} doesn't exist");
        return null;
    }

    static IEnumerator ReportAsRead(Stage stage, StairStoryStage result, Action reported)
    {
        var task = new StairStoryStageTask((int)stage.stageId);
        return NetworkManager.I.RequestSerialAsync(new(task)
        {
            OnSuccess = () =>
            {
                // Merged before the callback runs, because the callers rely on a complete result
                // once their flag is set.
                result.MergeStageForScan(task.StairStoryStage!);
                reported();
            },
            OnError = NetworkManager.TellRefusal,
        });
    }

    IEnumerator ShowWhatIsNew(Stage readStage, StairStoryStage result)
    {
        if (result is { rewards.Count: 0, nextStages.Count: 0 })
        {
            // The story was read before.
            yield return Play(WayToInterest(AutoMoveDuration));
            TellPlace();
            yield break;
        }
        // This map is up to date, but the map of the year isn't.
        CurrentContext.forceSceneChange = true;
        // Replaces currentChapterDetail, so Stages and Road below already describe the state after
        // reading.
        using (new PreventInputScene(CurrentContext.ownerScene)) yield return FetchChapter();
        if (result.rewards.Count > 0)
            yield return StairStoryStageFirstRewardDialog.Ask(
                [.. result.rewards.Select(reward => new MatchReward(reward.giftableType, reward.giftableId, reward.quantity))]);
        // Newly opened stages are marked as waiting in the update below, and the unlock events
        // then reveal them one by one.
        HashSet<uint> opened = [.. result.nextStages.Select(next => next.nextStageId)];
        foreach (var stage in Stages)
            if (stageSymbols.TryGetValue(stage.stageId, out var symbol)) symbol.UpdateStatus(stage, waitForUnlock: opened.Contains(stage.stageId));
        var (stars, notice) = InOrder(CreateDisplayClearStarsOperation());
        if (stars != null) yield return Play([stars]);
        // Fills the roads that end at a new stage. If 14 was opened, the road from 12 to 14 is
        // filled and the one from 14 to 17 isn't touched.
        foreach (var ((_, to), road) in connectors)
            if (opened.Contains(to)) road.ProgressValue = 1;
        var unlocks = CreateUnlockOperations(opened, movePinEnable: notice == null);
        yield return PlayLocked(unlocks);
        if (GoesBack()) yield break;
        // The order decides what wins: a notice comes before a press made during the events, a
        // press before the following stage, and scrolling to a stage of interest is the last
        // resort.
        if (notice != null) yield return Play([notice]);
        else if (pressed != null) Choose(pressed, stageSymbols[pressed.stageId]);
        else if (FollowerOf(readStage) is { } follower) yield return GoOnTo(follower, isInSight: unlocks.Count > 0);
        else yield return Play(WayToInterest(AutoMoveDuration));
        TellPlace();
    }

    IEnumerator FetchChapter()
    {
        var (detail, chapters, stars) = (new StairChapterDetailTask(currentChapterId), new StairGetUnlockedChaptersCacheTask(),
            new StairGetObtainClearStarCacheTask(currentChapterId));
        // One request with five tasks, so the callback sees the chapter, its stars and the
        // unlocked chapters together. On failure the callback doesn't run and the old detail stays
        // in use.
        return NetworkManager.I.RequestSerialAsync(new(detail, chapters, stars, new UserTask(), new ItemsTask())
        {
            OnSuccess = () =>
            {
                Cache.AddChapterDetailCache(currentChapterId, CurrentContext.currentChapterDetail = detail.ChapterDetail!, stars.ClearStars);
                Cache.unlockedChaptersCache = chapters.UnlockedChapters;
                // The stars are bits: 1 and 4 combine to 5, and a star contained in both values
                // isn't counted twice.
                if (CurrentChapter is { } chapter) infoHeader.HeaderClearStars.UpdateClearStars(chapter.clearStars | stars.ClearStars);
            },
        });
    }
}
