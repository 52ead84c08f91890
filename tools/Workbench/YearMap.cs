/*
 * Opens the map of the year with made-up chapter progress, and can keep it scrolling.
 */
using Quorvin.Engine;
using Quorvin.Manager;
using Quorvin.Model.OrivelleStairs;
using Quorvin.Scene;
using Quorvin.Scene.Stair;

namespace Quorvin.Workbench;

/// The map of the year with the first chapters unlocked.
static class YearMap
{
    public static void Enter(int open)
    {
        OrivelleStairTopScene.ChangeScene(
            new() { apiCache = new() { chapters = new() { chapters = [.. Master.OrivelleStairsChapter.Select((row, i) => Make(row.id, i, open))] } } });
    }

    /// <summary>
    /// With 3 open, places 0 and 1 are cleared with two stars, place 2 is unlocked but new, and the
    /// rest are locked.
    /// </summary>
    static Chapter Make(int id, int place, int open) => new()
    {
        chapterId = (uint)id,
        state = place < open ? 0 : 1,
        unlocked = place < open,
        flag = place < open - 1 ? ChapterFlag.IsClear : ChapterFlag.IsNew,
        clearStars = place < open - 1 ? 2u : 0,
        clearStarExists = 3,
    };

    /// Scrolls over the whole map and back.
    public static void KeepMoving(World world) => world.Callbacks.Add(() =>
    {
        if (world.Scenes.Find<TimelineChart>() is not { } chart) return;
        var (lane, reach) = (chart.Object.Find("lane")!.Rect, chart.MinPosition / 2);
        // Swings between 0 and MinPosition, as reach is half of it: the cosine gives 0 at 1 and
        // twice the reach at -1.
        lane.Position = lane.Position with { X = reach - reach * MathF.Cos((float)world.Time * 0.4f) };
    });
}
