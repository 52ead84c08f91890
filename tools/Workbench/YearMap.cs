using System.Collections;
using Quorvin.Engine;
using Quorvin.Manager;
using Quorvin.Model.OrivelleStairs;
using Quorvin.Scene;

namespace Quorvin.Workbench;

/// The map of the year, with the first chapters open.
static class YearMap
{
    public static IEnumerator Enter(int open)
    {
        yield return null;
        OrivelleStairTopScene.ChangeScene(new() { apiCache = new() { chapters = new() { chapters = [.. Master.OrivelleStairsChapter.Select((row, i) => Make(row.id, i, open))] } } });
    }

    static Chapter Make(int id, int place, int open) => new()
    {
        chapterId = (uint)id,
        state = place < open ? 0 : 1,
        unlocked = place < open,
        flag = place < open - 1 ? ChapterFlag.IsClear : ChapterFlag.IsNew,
        clearStars = place < open - 1 ? 2u : 0,
        clearStarExists = 3,
    };

    /// Wanders over the whole year and back.
    public static void KeepMoving(World world) => world.Callbacks.Add(() =>
    {
        if (world.Scenes.Active.Roots.Select(root => root.Find("lane")).FirstOrDefault(found => found != null) is { } lane)
            lane.Rect.Position = lane.Rect.Position with { X = -1440 + 1440 * MathF.Cos((float)world.Time * 0.4f) };
    });
}
