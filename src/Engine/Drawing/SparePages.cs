namespace Quorvin.Engine;

/// Large pieces of memory, kept for the next picture of their size. Returning memory to the system stops all cores, and getting
/// it again costs more than drawing the picture.
static class SparePages
{
    const int Most = 12 << 20;

    static readonly List<(nint Memory, int Bytes)> waiting = [];
    static int sum;

    /// 0 if there is none.
    public static nint Take(int bytes)
    {
        lock (waiting)
            for (int i = waiting.Count - 1; i >= 0; i--)
                if (waiting[i].Bytes == bytes) return Remove(i);
        return 0;
    }

    public static void Keep(nint memory, int bytes)
    {
        lock (waiting)
        {
            waiting.Add((memory, bytes));
            sum += bytes;
            while (sum > Most) GiveBackOldest();
        }
    }

    public static void Tidy()
    {
        lock (waiting)
            while (waiting.Count > 0) GiveBackOldest();
    }

    static void GiveBackOldest()
    {
        int bytes = waiting[0].Bytes;
        Pixels.UnmapPages(Remove(0), bytes);
    }

    static nint Remove(int at)
    {
        var (memory, bytes) = waiting[at];
        waiting.RemoveAt(at);
        sum -= bytes;
        return memory;
    }
}
