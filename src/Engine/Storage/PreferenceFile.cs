using System.Security.Cryptography;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quorvin.Engine;

/// The preferences on disk, twice: JSON followed by its check sum. Long texts lie in files of their own, so that a small
/// change does not write them again.
sealed class PreferenceFile
{
    const int LongLength = 16 * 1024, SumLength = 16;

    static readonly JsonSerializerOptions Json = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
    };

    /// Held as long as the program runs, or as it uses this folder.
    static FileStream? claim;

    /// What a worker still has to write. Nobody reads before that.
    static Task writing = Task.CompletedTask;
    byte[]? unwritten;

    readonly string current = DataFolder.Of("preferences"), copy = DataFolder.Of("preferences.old"), texts = DataFolder.Of("preferences.texts");
    readonly Dictionary<string, object> values = [];
    readonly Dictionary<string, object?> before = [];       // what stood where something was changed while another game had the data
    volatile bool changed;
    bool waiting, isOurs = Claim(), renewed;

    public PreferenceFile()
    {
        writing.Wait();
        if (isOurs) Try("cleaned up", () => WholeFile.DeleteUnfinished(DataFolder.Root));
        Read();
        World.Current.Quitting += () => Save();
    }

    /// False while another game has the same data: they would write over each other's changes, and over the account.
    static bool Claim()
    {
        string file = DataFolder.Of("preferences.lock");
        if (claim?.Name == file) return true;
        claim?.Dispose();
        claim = null;
        // One that has just died may still be there for a moment. The title asks again.
        return Try("saved", () => claim = new(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None), Log.WarningOnce);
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
        values.Clear();
        Read();
        foreach (var (key, value) in own)
            if (Equals(Get(key), before[key])) Set(key, value);
        before.Clear();
    }

    /// Whether everything is on disk.
    public bool Save()
    {
        writing.Wait();
        if (changed && !isOurs) Join();
        if (changed && isOurs) changed = !Try("saved", () =>
        {
            bool newTexts = WriteTexts();
            byte[] json = JsonSerializer.SerializeToUtf8Bytes(values, Json);
            Write(json);
            if (newTexts) DropTexts(Encoding.UTF8.GetString(json));
        });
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
        Volatile.Write(ref unwritten, JsonSerializer.SerializeToUtf8Bytes(values, Json));
        writing = writing.ContinueWith(_ =>
        {
            if (Interlocked.Exchange(ref unwritten, null) is { } json && !Try("saved", () => Write(json))) changed = true;
        }, TaskScheduler.Default);
    }

    // The first is the one that counts, so it changes last.
    void Write(byte[] json)
    {
        foreach (string file in (string[])[copy, current]) WholeFile.Write(file, [.. json, .. Sum(json)]);
    }

    bool WriteTexts()
    {
        var unwritten = values.Values.OfType<LongText>().Where(text => text.File == null).ToList();
        foreach (var text in unwritten)
        {
            string name = Guid.NewGuid().ToString("n");
            WholeFile.Write(Path.Combine(texts, name), Encoding.UTF8.GetBytes(text.Text));
            text.File = name;
        }
        return unwritten.Count > 0;
    }

    void DropTexts(string used)
    {
        foreach (string file in Directory.GetFiles(texts))
            if (!used.Contains(Path.GetFileName(file))) File.Delete(file);
    }

    void Read()
    {
        if (!Read(current)) Read(copy);
    }

    /// False when the file is missing or damaged; a damaged one is set aside.
    bool Read(string path)
    {
        if (!File.Exists(path)) return false;
        bool whole = Try("read", () =>
        {
            byte[] bytes = File.ReadAllBytes(path);
            var json = bytes.AsMemory(0, Math.Max(0, bytes.Length - SumLength));
            if (!bytes.AsSpan().EndsWith(Sum(json.Span))) throw new InvalidDataException($"{path} is damaged");
            using var entries = JsonDocument.Parse(json);
            foreach (var entry in entries.RootElement.EnumerateObject())
                if (ToValue(entry.Value) is { } value) values[entry.Name] = value;
        });
        if (!whole) Try("set aside", () => File.Move(path, path + ".damaged", true));
        return whole;
    }

    object? ToValue(JsonElement entry)
    {
        if (entry.ValueKind == JsonValueKind.String) return entry.GetString();
        if (entry.ValueKind == JsonValueKind.Number) return entry.TryGetInt32(out int whole) ? (object)whole : entry.GetSingle();
        string name = entry.GetProperty(nameof(LongText.File)).GetString()!;
        object? text = null;
        Try("read", () => text = new LongText(File.ReadAllText(Path.Combine(texts, name))) { File = name });
        return text;
    }

    internal static byte[] Sum(ReadOnlySpan<byte> json) => SHA256.HashData(json)[..SumLength];

    static bool Try(string what, Action work, Action<string>? tell = null)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            (tell ?? Log.ErrorOnce)($"Preferences cannot be {what}: {e.Message}");
            return false;
        }
    }
}
