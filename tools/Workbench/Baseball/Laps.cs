/*
 * Starts the whole game, enters one fixed stage with automatic laps on, and ends when enough
 * matches are counted. Play hands the coroutine Begin to WholeGame, and Begin sets the
 * preferences, fetches chapter and stage, and opens the confirmation scene with them.
 */
using System.Collections;
using Quorvin.Engine;
using Quorvin.Manager;
using Quorvin.Match;
using Quorvin.Scene;
using Quorvin.Scene.MatchSetting;
using Quorvin.Network;

namespace Quorvin.Workbench.Baseball;

/// Plays the first match again and again, as fast as a player could.
static class Laps
{
    /// <summary>
    /// Bits 13, 14 and 15 are set, 57344 in all.
    /// </summary>
    const int Fastest = 3 << 13 | 1 << 15;
    const uint Chapter = 1001101, Stage = 1001101101;

    public static void Play(int matches)
    {
        GameDefine.isDebugBuild = true;
        WholeGame.Play("Laps", Begin(), () => MatchAutomaticLapsPlaying.MatchCount >= matches);
    }

    /// <summary>
    /// As an iterator, it runs nothing until it is first advanced, so isDebugBuild is already set
    /// by then.
    /// </summary>
    static IEnumerator Begin()
    {
        yield return WholeGame.ComeHome();
        Preferences.SetInt("GamePreference", Fastest);
        new MatchStopSetting { SimpleStopTiming = SimpleStopTiming.NoStop }.SavePrefs();
        MatchFocusSetting.FocusEnable = false;
        MatchPreference.IsAutomaticLapsPlayingMatch = true;
        var (chapter, match) = (new StairChapterDetailTask(Chapter), new StairGameStageTask(Stage));
        // Both results are null until this request is done.
        yield return NetworkManager.I.RequestSerialAsync(new(chapter, match));
        var (detail, game) = (chapter.ChapterDetail!, match.StairGameStage!);
        var way = new OrivelleStairTopScene.Argument { stairArgument = new() { chapterId = Chapter },
            apiCache = new() { stageDetailCaches = { [Stage] = game } } };
        MatchConfirmationScene.ChangeScene(MatchConfirmationArgumentUtil.Create(detail.stages.Find(stage => stage.stageId == Stage)!,
            game, Chapter, detail, way));
    }
}
