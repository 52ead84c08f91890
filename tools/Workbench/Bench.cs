using System.Diagnostics;
using System.Numerics;
using System.Runtime;
using Quorvin.Engine;
using Quorvin.GUI;
using Quorvin.Match;
using Quorvin.Match.AtBatDrama;
using Quorvin.Scene;
using Quorvin.Scene.Competition;

namespace Quorvin.Workbench;

/// Measures a screen in a window that does not wait for the display.
static class Bench
{
    const double WarmUp = 1;        // the first pictures are still being made
    const double HomeTime = 16;     // from the title to a screen of the whole game
    const double LongestWay = 120;
    static readonly string[] Typical =
        ["Home 12", "Scene/Widgets", "Scene/LongList", "Members", "Match",
            "Duel", "Duel HomeRunConfirmedDrop", "Steps 3", "Stages 5", "Tactics", "Crests", "Scouted 1010011,1020022,1010023,1080023"];

    /// Each in a program of its own, since the start counts, too.
    public static int All()
    {
        int failed = 0;
        foreach (var name in Typical) failed |= AsPlayed.Run("bench", name, "5");
        return failed;
    }

    public static int Run(string name, double seconds)
    {
        var world = new World();
        var ready = HeadStart.Begin(name);
        using var window = new GameWindow(name, world, waitForScreen: false);
        ready.Wait();
        Stage.Open(name, playsItself: true);
        if (world.Scenes.Find<ScrollListPool>() is { } list) KeepScrolling(list, world);
        if (name.Split(' ')[0] is "Steps" or "Stages" or "Trust") YearMap.KeepMoving(world);
        if (name == "Tactics") TacticsBoard.KeepMoving(world);
        if (name == "Crests") CrestRing.KeepDropping(world);
        if (name.StartsWith("Photos")) PhotoWall.KeepScrolling(world);
        if (name.StartsWith("Album")) Album.KeepSwiping(world);
        if (name.StartsWith("Journey")) JourneyMap.KeepScrolling(world);
        double? arrived = null;
        List<double> times = new(1 << 20), works = new(1 << 20);
        double start = 0, begun = 0;
        long bytes = 0, compiled = 0;
        int collections = 0;
        var work = TimeSpan.Zero;
        window.FrameDone += () =>
        {
            double worked = ThreadTime.Now - begun;
            world.Post(() => begun = ThreadTime.Now);
            if (world.Frame == 1) start = (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds;
            if (arrived == null && IsThere(name, world)) arrived = world.RealTime;
            if (arrived == null && world.RealTime > LongestWay) window.Close();
            if (arrived == null || world.RealTime < arrived + WarmUp) return;
            if (times.Count == 0)
            {
                (bytes, work) = (GC.GetAllocatedBytesForCurrentThread(), Process.GetCurrentProcess().TotalProcessorTime);
                (compiled, collections) = (JitInfo.GetCompiledMethodCount(currentThread: true), GC.CollectionCount(0));
            }
            times.Add(window.FrameTime);
            works.Add(worked);
            if (world.RealTime > arrived + WarmUp + seconds) window.Close();
        };
        window.Run();
        if (times.Count == 0)
        {
            Console.WriteLine($"{name} was not there after {LongestWay} s");
            return 1;
        }
        bytes = (GC.GetAllocatedBytesForCurrentThread() - bytes) / times.Count;
        work = (Process.GetCurrentProcess().TotalProcessorTime - work) / times.Count;
        (compiled, collections) = (JitInfo.GetCompiledMethodCount(currentThread: true) - compiled, GC.CollectionCount(0) - collections);
        times.Sort();
        works.Sort();
        string title = name[(name.LastIndexOf('/') + 1)..].ToLowerInvariant();
        int middle = times.Count / 2, last = times.Count * 99 / 100;
        Console.WriteLine($"{title} {times[middle]:0.0} ms, 99 % {times[last]:0.0} ms, slowest {times[^1]:0} ms, "
            + $"work of its thread {works[middle]:0.0} ms, 99 % {works[last]:0.0} ms, "
            + $"work of all cores {work.TotalMilliseconds:0.0} ms, {bytes} bytes, "
            + $"{compiled} methods compiled, {collections} collections, started in {start:0.00} s");
        return 0;
    }

    // Some lead through the whole game.
    static bool IsThere(string name, World world) => name.Split(' ')[0] switch
    {
        "Album" or "Fields" or "Home" or "Town" => world.RealTime > HomeTime,
        "Event" => world.RealTime > 3 * HomeTime,
        "Duel" => Context.Sequence?.DramaViewEnable == true || world.Scenes.Find<BallisticAnimation>() != null,
        "League" => world.Scenes.Find<LeagueMatchScene>() != null,
        "Tournament" => world.Scenes.Find<CompetitionTopBaseView>() is { Object.ActiveInTree: true },
        _ => true,
    };

    // As slowly as one reads it.
    static void KeepScrolling(ScrollListPool list, World world)
    {
        list.OnShow += (row, item) => item.Find("title")!.Get<Text>()!.Value = $"{row + 1}";
        list.SetItemCount(10_000);
        var content = list.Get<ScrollView>()!.Content!;
        world.Callbacks.Add(() => content.Position += new Vector2(0, 60 * world.Delta));
    }
}
