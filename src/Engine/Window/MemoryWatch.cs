using System.Runtime;

namespace Quorvin.Engine;

/// Calls the collector when the program has grown: it is the one that finds pictures nobody holds any more, and knows little of what they take.
public sealed class MemoryWatch
{
    const double Interval = 2, SecondLook = 12, TidyInterval = 30;
    const long Much = 420L << 20, TooMuch = 470L << 20, FarTooMuch = 570L << 20, Growth = 24 << 20, MostHoles = 24 << 20;

    double next, nextTidy, again = double.PositiveInfinity;
    long left;      // after the last collection
    bool called;

    /// Closes the holes in the managed memory once there are many. That takes several frames, so nobody must be seen moving.
    public static bool CloseHoles()
    {
        if (GC.GetGCMemoryInfo().FragmentedBytes <= MostHoles) return false;
        GCSettings.LargeObjectHeapCompactionMode = GCLargeObjectHeapCompactionMode.CompactOnce;
        World.Current.Sound.PlayThrough(static () => GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true));
        return true;
    }

    internal void Look(double now)
    {
        if (World.Current.StillUntil > now) CloseHoles();
        if (now < next) return;
        next = now + Interval;
        if (called) SystemHeap.Trim();
        long memory = Environment.WorkingSet;
        if (called) left = memory;
        else left = Math.Min(left, memory);
        if (memory > FarTooMuch) SparePages.Tidy();
        bool grown = memory > Math.Max(Much, left + (memory > TooMuch ? Growth / 2 : Growth));
        bool looksAgain = now >= again;
        called = grown || looksAgain || Picture.Released > Growth;
        if (!called) return;
        // What was still in the making, or on its way out, has to be looked for once more.
        again = grown ? now + SecondLook : double.PositiveInfinity;
        // The screen before has left pictures behind, and so does a long match.
        if (grown && now >= nextTidy || (grown || looksAgain) && memory > FarTooMuch)
        {
            nextTidy = now + TidyInterval;
            // What is on the screen may have been drawn long ago, and will be again as soon as something moves in front of it.
            foreach (var item in World.Current.DrawList.Items) item.Prepare();
            Picture.Tidy();
            if (memory > TooMuch) Cache.TidyAll();
        }
        Picture.Released = 0;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }
}
