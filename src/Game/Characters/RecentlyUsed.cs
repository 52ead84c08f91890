namespace Quorvin.Characters;

/// Keeps what was asked for lately. When there is too much of it, or it has grown too heavy, the oldest go until a quarter is free.
sealed class RecentlyUsed<TKey, TValue>(int most, Func<TValue, long>? weigh = null, Func<long>? heaviest = null) where TKey : notnull
{
    readonly Dictionary<TKey, Entry> entries = [];
    long uses;

    long Weight => weigh == null ? 0 : entries.Values.Sum(entry => weigh(entry.Value));
    long Heaviest => heaviest?.Invoke() ?? 0;

    public TValue Get(TKey key, Func<TKey, TValue> make)
    {
        if (!entries.TryGetValue(key, out var entry))
        {
            if (entries.Count >= most || Weight > Heaviest) MakeRoom();
            entries[key] = entry = new(make(key));
        }
        entry.LastUse = ++uses;
        return entry.Value;
    }

    void MakeRoom()
    {
        long tooMany = entries.Count - most * 3L / 4, tooHeavy = Weight - Heaviest * 3 / 4;
        foreach (var (key, entry) in entries.OrderBy(entry => entry.Value.LastUse).ToArray())
        {
            if (tooMany <= 0 && tooHeavy <= 0) return;
            entries.Remove(key);
            tooMany--;
            tooHeavy -= weigh?.Invoke(entry.Value) ?? 0;
        }
    }

    sealed class Entry(TValue value)
    {
        public TValue Value { get; } = value;
        public long LastUse { get; set; }
    }
}
