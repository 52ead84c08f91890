namespace Quorvin.Characters;

/// Keeps what was asked for lately. When there is too much of it, or it has grown too heavy, the older half goes.
sealed class RecentlyUsed<TKey, TValue>(int most, Func<TValue, long>? weigh = null, long heaviest = 0) where TKey : notnull
{
    readonly Dictionary<TKey, Entry> entries = [];
    long uses;

    public TValue Get(TKey key, Func<TKey, TValue> make)
    {
        if (!entries.TryGetValue(key, out var entry))
        {
            if (entries.Count >= most || weigh is not null && entries.Values.Sum(e => weigh(e.Value)) > heaviest)
                foreach (var (old, _) in entries.OrderBy(e => e.Value.LastUse).Take(entries.Count / 2).ToArray()) entries.Remove(old);
            entries[key] = entry = new(make(key));
        }
        entry.LastUse = ++uses;
        return entry.Value;
    }

    sealed class Entry(TValue value)
    {
        public TValue Value { get; } = value;
        public long LastUse { get; set; }
    }
}
