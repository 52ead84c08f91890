namespace Quorvin.Engine;

/// The preferences of one running game. Only one game at a time may save them, because two would overwrite each other's changes,
/// including the account.
sealed class PreferenceStore
{
    const int LongLength = 16 * 1024;

    /// Locked as long as the program runs or uses this folder.
    static FileStream? claim;

    /// What a worker still has to write. Reading waits for it.
    static Task writing = Task.CompletedTask;
    byte[]? unwritten;

    readonly PreferenceFile file = new();
    readonly Dictionary<string, object?> before = [];       // the original values of everything that was changed while another game used the data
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

    /// Returns false while another game uses the same data.
    static bool Claim()
    {
        string file = DataFolder.Of("preferences.lock");
        if (claim?.Name == file) return true;
        claim?.Dispose();
        claim = null;
        // A game that has just ended may still hold the lock for a moment. The title tries again.
        return PreferenceFile.Try("saved", () => claim = new(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None), Log.WarningOnce);
    }

    public string[] Keys => [.. values.Keys];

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
        foreach (string key in Keys) Set(key, null);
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

    /// Whether the preferences were read again since the last call, because another game was using them before.
    public bool TakeOver()
    {
        if (!isOurs) Join();
        return renewed && !(renewed = false);
    }

    // Called when the other game may have ended. Its changes are kept, and the changes made here in the meantime are added.
    void Join()
    {
        if (!(renewed = isOurs = Claim())) return;
        var own = before.Keys.ToDictionary(key => key, Get);
        values = file.Read();
        foreach (var (key, value) in own)
            if (Equals(Get(key), before[key])) Set(key, value);
        before.Clear();
    }

    /// Returns whether everything is on disk.
    public bool Save()
    {
        writing.Wait();
        if (changed && !isOurs) Join();
        if (changed && isOurs) changed = !PreferenceFile.Try("saved", () => file.Write(values));
        return !changed;
    }

    /// The same on a worker thread, so that no frame waits for the disk. A slow disk only gets the latest version.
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
