/*
 * Leads a selected stage to its match or story. ShowMatchStageDetail gets the match detail from
 * the cache or the server, opens the detail dialog and passes the answer to TransitScene.
 * TransitScene checks the entry conditions and whether the stage has closed, then runs the story
 * or requests the detail once more for StartMatch. StartMatch opens the simple presentation over
 * the map or changes to the confirmation scene. Refusals end in a dialog, and for a closed stage
 * the whole scene is loaded again.
 */
using System.Collections;
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

// The steps from selecting a stage to its match.
public sealed partial class StageView
{
    IEnumerator ShowMatchStageDetail(Stage stage)
    {
        if (!Cache.stageDetailCaches.ContainsKey(stage.stageId))
            yield return RequestStageDetail(stage, match => Cache.stageDetailCaches[stage.stageId] = match, TellThatStageHasClosed);
        // The request fills the entry only on success, so after a failure the coroutine ends here
        // without opening the dialog.
        if (!Cache.stageDetailCaches.TryGetValue(stage.stageId, out var detail)) yield break;
        StairStageDetailOverlayDialog.Result? result = null;
        yield return StairStageDetailOverlayDialog.OpenAsObservableWithCheckSkip(new()
        {
            stage = stage,
            matchDetail = detail,
            isStrongestToBeat = Road.IsStrongestToBeat(stage),
            dailySkipFreeTicket = CurrentContext.currentChapterDetail?.skipFreeTicket,
            eventLimit = CurrentChapter?.limit,
            StairSceneArgument = CurrentContext.ownerScene.CreateArgument(),
        }).Awaited(answer => result = answer);
        if (result != null)
        {
            TransitScene(result.stage, result.selectSimplePresentation);
            yield break;
        }
        // A press beside the panel may have been meant for another stage, which must not move until then.
        yield return null;
        yield return null;
        // If another stage was chosen during these two frames, or a dialog has opened, the chart
        // is left to them.
        if (DialogManager.FrontDialog == null && stage == currentSelectedStage) chart.ReturnToEnd(UnlockAutoMoveDuration);
    }

    static IEnumerator RequestStageDetail(Stage stage, Action<MatchDetail> found, Action<ErrorResponse> refused)
    {
        // Not an iterator itself: the task is created as soon as the method is called, and the
        // caller must yield the returned request. The result is read from the task inside the
        // success callback.
        var task = new StairGameStageTask(stage.stageId);
        return NetworkManager.I.RequestSerialAsync(new(task) { OnSuccess = () => found(task.StairGameStage!), OnError = refused });
    }

    void TellThatStageHasClosed(ErrorResponse error)
    {
        // An error that was already shown gets no second dialog, and then the scene isn't reloaded
        // either. A callback can't yield, hence Run.
        if (!error.Shown) Run(TellAndReopen("StageExpiredDialogTitle", error.errorMessage));
    }

    /// The cached data is outdated.
    static IEnumerator TellAndReopen(string titleKey, string words)
    {
        AudioManager.I.PlaySe(Sound.Refusal);
        yield return OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get(titleKey), description = words, okButton = new() { text = Localize.I.Get("Ok") }, cancelButton = null,
        });
        OrivelleStairTopSceneProxy.ChangeScene();
    }

    /// Starts a stage if its conditions are met.
    void TransitScene(Stage stage, bool enabledSimplePresentation)
    {
        // The retry callback repeats this method without the simple presentation. It is null if
        // that is already off, so a retry can't offer itself again.
        if (!StageEntry.IsOpen(stage.orivelleStairsGameStageRequireResourceId, stage.resourceAmount,
            enabledSimplePresentation ? null : () => TransitScene(stage, false), bringsMembers: stage.stageType == StageType.Match, WayToEarn(stage)))
        {
            chart.ReturnToEnd(UnlockAutoMoveDuration);
            return;
        }
        string? closed = Cache.GetStageStatus(currentChapterId, stage) switch
        {
            ApiCache.StageStatus.BonusClosed => "StairStageBonusExpired",
            ApiCache.StageStatus.ChapterClosed => "StairChapterExpired",
            _ => null,
        };
        if (closed != null)
        {
            // The title key also builds the key of the text: StairChapterExpired leads to
            // StairChapterExpiredBody.
            Run(TellAndReopen(closed, Localize.I.Get($"{closed}Body")));
            return;
        }
        // Must be stored before the stage starts: on the way back, FollowerOfLast and the unlock
        // events read it to find where the player was.
        Context.lastSelectedStageBeforeMatch = stage.stageId;
        if (stage.stageType == StageType.Story) Run(TransitDirarorev(stage));
        // Loaded again, since the opponent may have changed.
        else Run(RequestStageDetail(stage, match => StartMatch(stage, match, enabledSimplePresentation), NetworkManager.TellRefusal));
    }

    // The last earlier match that doesn't need the missing item.
    Action? WayToEarn(Stage stage) => Stages.TakeWhile(other => other != stage).LastOrDefault(other => other.stageType == StageType.Match
        && other.orivelleStairsGameStageRequireResourceId != stage.orivelleStairsGameStageRequireResourceId) is { } before
        ? () => Choose(before, stageSymbols.GetValueOrDefault(before.stageId)) : null;

    void StartMatch(Stage stage, MatchDetail match, bool enabledSimplePresentation)
    {
        if (enabledSimplePresentation)
        {
            StairMatchSimplePresentationDialog.Open(new(currentChapterId, CurrentContext.currentChapterDetail!, stage, match, Cache));
            return;
        }
        // Null for a stage without a custom icon entry, and then both music names are passed as
        // null.
        var custom = currentLayout.CustomStageIconDictionary.GetValueOrDefault(stage.stageId);
        MatchConfirmationScene.ChangeScene(MatchConfirmationArgumentUtil.Create(stage, match, currentChapterId, CurrentContext.currentChapterDetail!,
            CurrentContext.ownerScene.CreateArgument(), custom?.confirmationBgmName, custom?.matchBgmName));
    }
}
