namespace Quorvin.Engine;

/// A cache that lives as long as the program, and is trimmed with each new screen.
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
        lock (All) all = [.. All];      // a cache that is being filled may create another one
        foreach (var cache in all) cache.Tidy();
    }

    protected abstract void Tidy();
}
