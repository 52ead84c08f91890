namespace Quorvin.Characters;

/// A cache of recently used values. When it holds too many or grows too heavy, the oldest are dropped until a quarter is free.
/// Thread-safe. A dropped value that is still in use, such as a picture on the screen, can still be found.
/// <param name="heaviest">The maximum weight of all values in the smallest window.</param>
sealed class RecentlyUsed<TKey, TValue>(int most, Func<TValue, long> weigh, long heaviest) : Cache where TKey : notnull where TValue : class?
{
    const int ShareAtRest = 3, ShareNotWeighed = 128;

    readonly Dictionary<TKey, Entry> entries = [];
    readonly Dictionary<TKey, WeakReference<TValue>> gone = [];
    long uses, tidied;
    int notWeighed;

    long Weight => entries.Values.Sum(entry => weigh(entry.Value));
    long Heaviest => (long)(heaviest * Math.Clamp(MathF.Pow(World.Current?.PixelScale ?? 1, 2), 1, 4));

    public TValue Get(TKey key, Func<TKey, TValue> make)
    {
        lock (entries)
        {
            if (!entries.TryGetValue(key, out var entry))
            {
                if (entries.Count >= most || IsTooHeavy()) MakeRoom();
                entries[key] = entry = new(key, gone.Remove(key, out var held) && held.TryGetTarget(out var value) ? value : make(key));
            }
            entry.LastUse = ++uses;
            return entry.Value;
        }
    }

    // Checked only now and then: weighing a thousand values for each new one would take longer than a frame.
    bool IsTooHeavy()
    {
        if (++notWeighed <= entries.Count / ShareNotWeighed) return false;
        notWeighed = 0;
        return Weight > Heaviest;
    }

    void MakeRoom() => LetGo(uses, entries.Count - most * 3L / 4, Weight - Heaviest * 3 / 4);

    /// Called for a new screen: drops values that were not used since the last call, the oldest first, until a third of the weight is left.
    protected override void Tidy(bool thoroughly)
    {
        lock (entries)
        {
            LetGo(tidied, tooMany: 0, thoroughly ? long.MaxValue : Weight - Heaviest / ShareAtRest);
            tidied = uses;
            foreach (var (key, held) in gone)
                if (!held.TryGetTarget(out _)) gone.Remove(key);
        }
    }

    void LetGo(long usedUntil, long tooMany, long tooHeavy)
    {
        foreach (var entry in entries.Values.Where(entry => entry.LastUse <= usedUntil).OrderBy(entry => entry.LastUse).ToArray())
        {
            if (tooMany <= 0 && tooHeavy <= 0) return;
            entries.Remove(entry.Key);
            gone[entry.Key] = new(entry.Value);
            tooMany--;
            tooHeavy -= weigh(entry.Value);
        }
    }

    sealed class Entry(TKey key, TValue value)
    {
        public TKey Key { get; } = key;
        public TValue Value { get; } = value;
        public long LastUse { get; set; }
    }
}
