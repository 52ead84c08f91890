using static Quorvin.Scene.OrivelleStairTopScene;

namespace Quorvin.Scene;

/// The steps, or a chapter with one of its stages: "match/1001101/1001101103", and for festivals "matchevent".
static class StairPlaces
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter()
    {
        Places.Add(new("match",
            path => Go(path, (chapter, stage) => new() { stairArgument = new() { chapterId = chapter, stageId = stage, fromSceneUtility = true } })));
        Places.Add(new("matchevent",
            path => Go(path, (chapter, stage) => new() { eventArgument = new() { chapterId = chapter, stageId = stage, fromSceneUtility = true } }))
            { Rank = () => SharedConstants.I.orivelleStairs.festivalRank });
    }

    /// Opens a chapter and selects one of its games.
    public static void Open(Model.Master.OrivelleStairsChapter chapter, int stage = 0) => SceneUtility.ChangeSceneByPath(PathTo(chapter, stage));

    /// The same when only the game is known.
    public static void OpenGame(uint stage) =>
        Open(Manager.Master.OrivelleStairsChapter.Get(Manager.Master.OrivelleStairsGameStage.Get((int)stage)!.chapterId)!, (int)stage);

    public static string PathTo(Model.Master.OrivelleStairsChapter chapter, int stage = 0) =>
        $"{(chapter.IsFestival ? "matchevent" : "match")}/{chapter.id}/{stage}";

    static void Go(ViewPath path, Func<uint, uint, Argument> lead)
    {
        if (path.Int(1) is not { } chapter)
        {
            OrivelleStairTopSceneProxy.ChangeScene();
            return;
        }
        var argument = lead((uint)chapter, (uint)(path.Int(2) ?? 0));
        argument.rootViewMode = RootViewMode.Stage;
        OrivelleStairTopSceneProxy.ChangeScene(argument, SceneOption.ForceClearHistory);
    }
}
