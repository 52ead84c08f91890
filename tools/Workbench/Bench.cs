/*
 * Opens a screen by its name and reports its frame times, along with processor time, allocations,
 * compiled methods and collections. Run measures in FrameDone: it waits until IsThere recognizes
 * the screen, lets the warm-up pass, and then collects into Frames until the time is up. Closing
 * the window ends window.Run, after which the report is printed. KeepMoving provides movement in
 * the meantime, and All goes through a fixed list of screens.
 */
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

/// Measures the frame times of a screen in a window without vertical synchronization.
static class Bench
{
    const double WarmUp = 1;        // until the first pictures are drawn
    const double HomeTime = 16;     // the time from the title to a screen of the whole game
    /// <summary>
    /// Run gives up after this many seconds. It has to stay above the longest fixed wait in
    /// IsThere, which is 3 * HomeTime, or 48 s.
    /// </summary>
    const double LongestWay = 120;
    static readonly string[] Typical =
        ["Home 12", "Scene/Widgets", "Scene/LongList", "Members", "Match",
            "Duel", "Duel HomeRunConfirmedDrop", "Steps 3", "Stages 5", "Tactics", "Crests", "Scouted 1010011,1020022,1010023,1080023"];

    /// Runs each measurement in a separate process, because the start counts, too.
    public static int All()
    {
        int failed = 0;
        // The results are merged with |=, so a screen that fails does not keep the later ones from
        // being measured, yet the total is no longer 0.
        foreach (var name in Typical) failed |= AsPlayed.Run("bench", name, "5");
        return failed;
    }

    public static int Run(string name, double seconds)
    {
        var world = new World();
        // Begun before the window is created, so that the two can overlap; the result has to be
        // awaited before Stage.Open.
        var ready = HeadStart.Begin(name);
        using var window = new GameWindow(name, world, waitForScreen: false);
        ready.Wait();
        Stage.Open(name, playsItself: true);
        KeepMoving(name, world);
        double? arrived = null;
        double start = 0, begun = 0;
        var frames = new Frames();
        window.FrameDone += () =>
        {
            double worked = ThreadTime.Now - begun;
            // Posted instead of set here, so that the time the thread spends before the world runs
            // the action does not count as work of the next frame.
            world.Post(() => begun = ThreadTime.Now);
            // Counted from the start of the process, so the start of the runtime and the opening
            // of the window are included.
            if (world.Frame == 1) start = (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds;
            if (arrived == null && IsThere(name, world)) arrived = world.RealTime;
            if (arrived == null && world.RealTime > LongestWay) window.Close();
            // If a screen arrives at 16 s and 5 s are wanted, frames are added from 17 s to about
            // 22 s.
            if (arrived == null || world.RealTime < arrived + WarmUp) return;
            frames.Add(window.FrameTime, worked);
            if (world.RealTime > arrived + WarmUp + seconds) window.Close();
        };
        window.Run();
        // Happens if the screen did not arrive in time. Sum must not be reached then, because it
        // divides by Count.
        if (frames.Count == 0)
        {
            Console.WriteLine($"{name} was not there after {LongestWay} s");
            return 1;
        }
        Console.WriteLine($"{name[(name.LastIndexOf('/') + 1)..].ToLowerInvariant()} {frames.Sum()}, started in {start:0.00} s");
        return 0;
    }

    /// The measured frames, and the resources that the program has used since the first one.
    sealed class Frames
    {
        /// <summary>
        /// Room for 1,048,576 values each, so that the lists do not have to grow while the
        /// allocated bytes are being counted.
        /// </summary>
        readonly List<double> times = new(1 << 20), works = new(1 << 20);
        long bytes, compiled;
        int collections;
        TimeSpan work;

        public int Count => times.Count;

        public void Add(double time, double worked)
        {
            // The starting values are read with the first measured frame, which keeps loading and
            // warm-up out of the differences in Sum.
            if (Count == 0)
            {
                (bytes, work) = (GC.GetAllocatedBytesForCurrentThread(), Process.GetCurrentProcess().TotalProcessorTime);
                (compiled, collections) = (JitInfo.GetCompiledMethodCount(currentThread: true), GC.CollectionCount(0));
            }
            times.Add(time);
            works.Add(worked);
        }

        /// <summary>
        /// Has to be called on the thread that called Add, because bytes and methods are counted
        /// per thread. Bytes and the work of all cores are averages per frame, while methods and
        /// collections are totals.
        /// </summary>
        public string Sum()
        {
            long used = (GC.GetAllocatedBytesForCurrentThread() - bytes) / Count;
            var cores = (Process.GetCurrentProcess().TotalProcessorTime - work) / Count;
            long methods = JitInfo.GetCompiledMethodCount(currentThread: true) - compiled;
            int collected = GC.CollectionCount(0) - collections;
            // Sorting makes the percentiles a matter of indexes, but afterwards an index no longer
            // stands for the same frame in both lists.
            times.Sort();
            works.Sort();
            // With 200 frames, the median is at index 100 and the 99 % value at 198, just before
            // the slowest at 199. A single frame gives index 0 for both.
            int middle = Count / 2, last = Count * 99 / 100;
            return $"{times[middle]:0.0} ms, 99 % {times[last]:0.0} ms, slowest {times[^1]:0} ms, "
                + $"work of its thread {works[middle]:0.0} ms, 99 % {works[last]:0.0} ms, "
                + $"work of all cores {cores.TotalMilliseconds:0.0} ms, {used} bytes, {methods} methods compiled, {collected} collections";
        }
    }

    // Some screens are reached through the whole game.
    static bool IsThere(string name, World world) => name.Split(' ')[0] switch
    {
        "Album" or "Fields" or "Home" or "Town" => world.RealTime > HomeTime,
        "Event" => world.RealTime > 3 * HomeTime,
        "Duel" => Context.Sequence?.DramaViewEnable == true || world.Scenes.Find<BallisticAnimation>() != null,
        "League" => world.Scenes.Find<LeagueMatchScene>() != null,
        "Tournament" => world.Scenes.Find<CompetitionTopBaseView>() is { Object.ActiveInTree: true },
        _ => true,
    };

    /// Simulates input for screens that would otherwise be static.
    static void KeepMoving(string name, World world)
    {
        if (world.Scenes.Find<ScrollListPool>() is { } list) KeepScrolling(list, world);
        switch (name.Split(' ')[0])
        {
            case "Steps" or "Stages" or "Trust": YearMap.KeepMoving(world); break;
            case "Tactics": TacticsBoard.KeepMoving(world); break;
            case "Crests": CrestRing.KeepDropping(world); break;
            case "Photos": PhotoWall.KeepScrolling(world); break;
            case "Album": Album.KeepSwiping(world); break;
            case "Journey": JourneyMap.KeepScrolling(world); break;
        }
    }

    // Scrolls as slowly as a reader.
    static void KeepScrolling(ScrollListPool list, World world)
    {
        // Attached before the count is set, so that the first rows get their titles, too; row 0
        // shows 1. The factor Delta below keeps the speed at 60 units per second at any frame
        // rate.
        list.OnShow += (row, item) => item.Find("title")!.Get<Text>()!.Value = $"{row + 1}";
        list.SetItemCount(10_000);
        var content = list.Get<ScrollView>()!.Content!;
        world.Callbacks.Add(() => content.Position += new Vector2(0, 60 * world.Delta));
    }
}
