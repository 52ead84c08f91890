namespace Quorvin.Engine;

/// The preferences as one game holds them. Only one game at a time saves them: two would write over each other's changes, and
/// over the account.
sealed class PreferenceStore
{
    const int LongLength = 16 * 1024;

    /// Held as long as the program runs, or as it uses this folder.
    static FileStream? claim;

    /// What a worker still has to write. Nobody reads before that.
    static Task writing = Task.CompletedTask;
    byte[]? unwritten;

    readonly PreferenceFile file = new();
    readonly Dictionary<string, object?> before = [];       // what stood where something was changed while another game had the data
    Dictionary<string, object> values;
    volatile bool changed;
    bool waiting, isOurs = Claim(), renewed;

    public PreferenceStore()
    {
        writing.Wait();
        if (isOurs) PreferenceFile.Try("cleaned up", () => WholeFile.DeleteUnfinished(DataFolder.Root));
        values = file.Read();
        World.Current.Quitting += () => Save();
    }

    /// False while another game has the same data.
    static bool Claim()
    {
        string file = DataFolder.Of("preferences.lock");
        if (claim?.Name == file) return true;
        claim?.Dispose();
        claim = null;
        // One that has just died may still be there for a moment. The title asks again.
        return PreferenceFile.Try("saved", () => claim = new(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None), Log.WarningOnce);
    }

    public object? Get(string key) => values.GetValueOrDefault(key) is var value && value is LongText text ? text.Text : value;

    public void Set(string key, object? value)
    {
        if (Equals(Get(key), value)) return;
        if (!isOurs) before.TryAdd(key, Get(key));
        if (value == null) values.Remove(key);
        else values[key] = value is string { Length: > LongLength } text ? new LongText(text) : value;
        Change();
    }

    public void Clear()
    {
        foreach (string key in values.Keys.ToArray()) Set(key, null);
    }

    void Change()
    {
        changed = true;
        if (waiting) return;
        waiting = true;
        World.Current.Clock.CreateTimer(_ =>
        {
            waiting = false;
            SaveSoon();
        }, null, TimeSpan.FromSeconds(1), Timeout.InfiniteTimeSpan);
    }

    /// Whether they were read anew since the last call, because another game had the data until then.
    public bool TakeOver()
    {
        if (!isOurs) Join();
        return renewed && !(renewed = false);
    }

    // The other game may have ended. What it has changed stays, and what was changed here meanwhile joins it.
    void Join()
    {
        if (!(renewed = isOurs = Claim())) return;
        var own = before.Keys.ToDictionary(key => key, Get);
        values = file.Read();
        foreach (var (key, value) in own)
            if (Equals(Get(key), before[key])) Set(key, value);
        before.Clear();
    }

    /// Whether everything is on disk.
    public bool Save()
    {
        writing.Wait();
        if (changed && !isOurs) Join();
        if (changed && isOurs) changed = !PreferenceFile.Try("saved", () => file.Write(values));
        return !changed;
    }

    /// The same by a worker, so that no frame waits for the disk. A slow one gets only the newest.
    public void SaveSoon()
    {
        if (!changed) return;
        if (!isOurs || values.Values.Any(value => value is LongText { File: null }))
        {
            Save();
            return;
        }
        changed = false;
        Volatile.Write(ref unwritten, PreferenceFile.Pack(values));
        writing = writing.ContinueWith(_ =>
        {
            if (Interlocked.Exchange(ref unwritten, null) is { } json && !PreferenceFile.Try("saved", () => file.Write(json))) changed = true;
        }, TaskScheduler.Default);
    }
}
