namespace Quorvin.Engine;

/// Something that is kept as long as the program runs, and gets lighter with each new screen.
public abstract class Cache
{
    static readonly List<Cache> All = [];

    protected Cache()
    {
        lock (All) All.Add(this);
    }

    public static void TidyAll()
    {
        Cache[] all;
        lock (All) all = [.. All];      // whoever is filling one of them may be about to make another
        foreach (var cache in all) cache.Tidy();
    }

    protected abstract void Tidy();
}
