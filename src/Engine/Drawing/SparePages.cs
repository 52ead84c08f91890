namespace Quorvin.Engine;

/// Large pieces of memory, kept for the next picture of their size. Returning memory to the system stops all cores, and getting
/// it again costs more than drawing the picture.
static class SparePages
{
    const int Most = 12 << 20;

    static readonly List<(nint Memory, int Bytes)> Waiting = [];
    static int sum;

    /// 0 if there is none.
    public static nint Take(int bytes)
    {
        lock (Waiting)
            for (int i = Waiting.Count - 1; i >= 0; i--)
                if (Waiting[i].Bytes == bytes) return Remove(i);
        return 0;
    }

    public static void Keep(nint memory, int bytes)
    {
        lock (Waiting)
        {
            Waiting.Add((memory, bytes));
            sum += bytes;
            while (sum > Most) GiveBackOldest();
        }
    }

    public static void Tidy()
    {
        lock (Waiting)
            while (Waiting.Count > 0) GiveBackOldest();
    }

    static void GiveBackOldest()
    {
        int bytes = Waiting[0].Bytes;
        Pixels.UnmapPages(Remove(0), bytes);
    }

    static nint Remove(int at)
    {
        var (memory, bytes) = Waiting[at];
        Waiting.RemoveAt(at);
        sum -= bytes;
        return memory;
    }
}
