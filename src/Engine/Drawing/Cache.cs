namespace Quorvin.Engine;

/// A cache that lives as long as the program, and is trimmed with each new screen.
public abstract class Cache
{
    static readonly List<Cache> All = [];

    protected Cache()
    {
        lock (All) All.Add(this);
    }

    /// <param name="thoroughly">Also drops what is usually kept for the next screens.</param>
    public static void TidyAll(bool thoroughly = false)
    {
        Cache[] all;
        lock (All) all = [.. All];      // a cache that is being filled may create another one
        foreach (var cache in all) cache.Tidy(thoroughly);
    }

    protected abstract void Tidy(bool thoroughly);
}
