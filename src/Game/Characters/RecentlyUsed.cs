namespace Quorvin.Characters;

/// Keeps what was asked for lately. When there is too much of it, or it has grown too heavy, the older half goes.
sealed class RecentlyUsed<TKey, TValue>(int most, Func<TValue, long> weigh, long heaviest) where TKey : notnull
{
    readonly Dictionary<TKey, Entry> entries = [];
    long uses, tidied;

    public TValue Get(TKey key, Func<TKey, TValue> make)
    {
        if (!entries.TryGetValue(key, out var entry))
        {
            if (entries.Count >= most || entries.Values.Sum(e => weigh(e.Value)) > heaviest)
                foreach (var (old, _) in entries.OrderBy(e => e.Value.LastUse).Take(entries.Count / 2).ToArray()) entries.Remove(old);
            entries[key] = entry = new(make(key));
        }
        entry.LastUse = ++uses;
        return entry.Value;
    }

    /// Lets the oldest go until the rest weighs no more, but nothing that was asked for since the last call.
    public void Tidy(long weight)
    {
        foreach (var (key, entry) in entries.OrderByDescending(e => e.Value.LastUse).ToArray())
            if ((weight -= weigh(entry.Value)) < 0 && entry.LastUse <= tidied) entries.Remove(key);
        tidied = uses;
    }

    sealed class Entry(TValue value)
    {
        public TValue Value { get; } = value;
        public long LastUse { get; set; }
    }
}
