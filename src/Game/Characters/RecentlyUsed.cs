namespace Quorvin.Characters;

/// Keeps what was asked for lately. When there is too much of it, or it has grown too heavy, the oldest go until a quarter is free.
/// Any thread may ask. What somebody still holds, such as a picture on the screen, is found again even then.
/// <param name="heaviest">What all may weigh in a window of the smallest size.</param>
sealed class RecentlyUsed<TKey, TValue>(int most, Func<TValue, long> weigh, long heaviest) : Cache where TKey : notnull where TValue : class?
{
    const int ShareAtRest = 3, ShareNotWeighed = 32;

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

    // To weigh a thousand things for each new one would take longer than a frame.
    bool IsTooHeavy()
    {
        if (++notWeighed <= entries.Count / ShareNotWeighed) return false;
        notWeighed = 0;
        return Weight > Heaviest;
    }

    void MakeRoom() => LetGo(uses, entries.Count - most * 3L / 4, Weight - Heaviest * 3 / 4);

    /// For a new screen: what nobody has asked for since the last call goes, the oldest first, until only a third of the weight is left.
    protected override void Tidy()
    {
        lock (entries)
        {
            LetGo(tidied, tooMany: 0, Weight - Heaviest / ShareAtRest);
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
