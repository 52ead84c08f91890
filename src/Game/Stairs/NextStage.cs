/*
 * Finds the player's next match and opens its confirmation scene, registered as the place "match".
 * Find loads the chapter list, picks a chapter and loads its detail; the public Open then picks
 * the stage, loads its match and changes the scene. Each request must succeed before the next
 * step, otherwise the sequence ends without changing the scene.
 */
using System.Collections;
using Quorvin.Model;
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene;

/// The match that comes next for this player: on the first stage that isn't cleared, or else on the last.
public static class NextStage
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("match", _ => Open()));

    public static void Open() => World.Current.Sequences.Run(Find());

    static IEnumerator Find()
    {
        var pages = Enumerable.Range(1, StairChapterSeriesTask.PageDenominator).Select(page => new StairChapterSeriesTask(page)).ToList();
        // Only OnSuccess sets this, so after a failed request it is still false and the sequence
        // stops. It is reset before the second request.
        bool answered = false;
        yield return NetworkManager.I.RequestSerialAsync(new(pages.ToList<ApiTask>()) { OnSuccess = () => answered = true });
        if (!answered) yield break;
        var chapters = new Chapters { chapters = [.. pages.SelectMany(page => page.Chapters?.chapters ?? [])] };
        var open = chapters.chapters.FindAll(chapter => chapter.IsOpened);
        // Takes the first open chapter with neither the clear nor the complete flag. If all open
        // ones have such a flag, the last is used; if none is open, nothing happens.
        if ((open.Find(chapter => (chapter.flag & (ChapterFlag.IsClear | ChapterFlag.IsComplete)) == 0) ?? open.LastOrDefault()) is not { } chapter) yield break;

        var detail = new StairChapterDetailTask(chapter.chapterId);
        answered = false;
        yield return NetworkManager.I.RequestSerialAsync(new(detail) { OnSuccess = () => answered = true });
        if (answered) yield return Open(chapter.chapterId, detail.ChapterDetail!, new() { stairArgument = new() { chapterId = chapter.chapterId }, apiCache = new() { chapters = chapters } });
    }

    /// <param name="way">Leads back from the match.</param>
    public static IEnumerator Open(uint chapter, ChapterDetail detail, OrivelleStairTopScene.Argument way)
    {
        // Only stages of type Match with state 0 are candidates.
        var stages = detail.stages.FindAll(stage => stage is { stageType: StageType.Match, state: 0 });
        if ((stages.Find(stage => !stage.cleared) ?? stages.LastOrDefault()) is not { } next) yield break;
        var match = new StairGameStageTask(next.stageId);
        bool answered = false;
        yield return NetworkManager.I.RequestSerialAsync(new(match) { OnSuccess = () => answered = true });
        if (!answered) yield break;
        // The caller must supply an apiCache. The match is stored there so that the way back
        // carries it along.
        way.apiCache!.stageDetailCaches[next.stageId] = match.StairGameStage!;
        MatchConfirmationScene.ChangeScene(MatchConfirmationArgumentUtil.Create(next, match.StairGameStage!, chapter, detail, way));
    }
}
