/*
 * Opens the year map, waits for its chapter view, and replaces the chapter's details with invented
 * progress before switching to the stages. Games and Stories build those stages from the master
 * rows of the same chapter, while the names of the schools come from the server's own table.
 */
using System.Collections;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Model.OrivelleStairs;
using Quorvin.Scene;
using Quorvin.Scene.Stair;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// The map of the first chapter, with the first games won.
static class StageMap
{
    const uint Chapter = 1001101;

    /// <summary>
    /// The first game's opponent; later rows count up from it, so the third game gets school 103.
    /// </summary>
    const int FirstSchool = 101;

    public static IEnumerator Enter(int won)
    {
        ServerConstants.Read();
        Player.TutorialProgress.Set(new() { finished = true });
        YearMap.Enter(2);
        OrivelleStairTopScene? scene;
        // Checks again each frame, because the scene, the view inside it and its readiness can
        // each come later.
        while ((scene = SceneManager.I.CurrentScene as OrivelleStairTopScene) == null
            || scene.Canvas.Object.InChildren<ChapterView>() is not { IsReady: true }) yield return null;
        var context = scene.Canvas.Object.InChildren<ChapterView>()!.CurrentContext;
        (context.currentSelectedChapter, context.currentChapterDetail) = (Chapter, new() { stages = [.. Games(won), .. Stories()] });
        scene.ChangeViewMode(OrivelleStairTopScene.RootViewMode.Stage);
    }

    /// <summary>
    /// With won = 2, the rows 0 and 1 are cleared, row 2 is new with state 0, and the rows from 3
    /// on have state 1. The order of the table's rows decides which games count as won.
    /// </summary>
    static IEnumerable<Model.OrivelleStairs.Stage> Games(int won)
    {
        var schools = new GameContent(GameServer.FindAssets(), Endings.Language).Table<School>();
        return Master.OrivelleStairsGameStage.Where(row => row.chapterId == Chapter).Select((row, i) => new Model.OrivelleStairs.Stage
        {
            stageId = (uint)row.id,
            titlePrefix = row.titlePrefix,
            school = schools.Get(FirstSchool + i)!.name,
            schoolSuffix = schools.Get(FirstSchool + i)!.suffix,
            state = i > won ? 1 : 0,
            cleared = i < won,
            isNew = i == won,
        });
    }

    /// The opening was read, and the ending is locked.
    static IEnumerable<Model.OrivelleStairs.Stage> Stories() => Master.OrivelleStairsStoryStage.Where(row => row.chapterId == Chapter)
        .Select((row, i) => new Model.OrivelleStairs.Stage
    {
        stageId = (uint)row.id,
        titlePrefix = row.titlePrefix,
        stageType = StageType.Story,
        state = i,
        cleared = i == 0,
    });
}
