using System.Runtime;

namespace Quorvin.Engine;

/// Calls the garbage collector when the program has grown, because only the collector finds unused pictures, and doesn't know how
/// much memory they take.
public sealed class MemoryWatch
{
    const double Interval = 2, SecondLook = 12, TidyInterval = 30;
    const long Much = 420L << 20, TooMuch = 470L << 20, FarTooMuch = 570L << 20, Growth = 24 << 20, MostHoles = 24 << 20;

    /// In the smallest window. Larger ones need more.
    const long Most = 610L << 20;

    double next, nextTidy, nextStop, again = double.PositiveInfinity;
    long left;      // after the last collection
    bool called;

    /// Compacts the managed memory if it has many holes. This takes several frames, so nothing on the screen may be moving.
    public static bool CloseHoles()
    {
        if (GC.GetGCMemoryInfo().FragmentedBytes <= MostHoles) return false;
        Compact();
        return true;
    }

    static void Compact()
    {
        GCSettings.LargeObjectHeapCompactionMode = GCLargeObjectHeapCompactionMode.CompactOnce;
        World.Current.Sound.PlayThrough(static () => GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true));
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
        called = grown || looksAgain || Prints.Released > Growth;
        if (!called) return;
        // On a busy computer, released pictures would stay for seconds, while the next ones already arrive. One long frame is better.
        bool stops = now >= nextStop && memory > Most * Math.Max(1, World.Current.PixelScale);
        if (stops) nextStop = now + TidyInterval;
        // Pictures that were still being created or finalized have to be checked once more.
        again = grown ? now + SecondLook : double.PositiveInfinity;
        // The last screen has left pictures behind, and so does a long match.
        if (grown && now >= nextTidy || (grown || looksAgain) && memory > FarTooMuch)
        {
            nextTidy = now + TidyInterval;
            // Keeps the pictures on the screen, which may have been drawn long ago, but are needed as soon as something moves in
            // front of them.
            foreach (var item in World.Current.DrawList.Items) item.Prepare();
            Picture.Tidy();
            if (memory > TooMuch) Cache.TidyAll(thoroughly: stops);
        }
        Prints.Released = 0;
        if (stops) Compact();
        else GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }
}
