using System.Security.Cryptography;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quorvin.Engine;

/// The preferences on disk in two copies: JSON followed by its checksum. Long texts are in separate files, so that a small change
/// doesn't write them again.
sealed class PreferenceFile
{
    const int SumLength = 16;

    static readonly JsonSerializerOptions Json = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
    };

    readonly string current = DataFolder.Of("preferences"), copy = DataFolder.Of("preferences.old"), texts = DataFolder.Of("preferences.texts");

    public Dictionary<string, object> Read() => Read(current) ?? Read(copy) ?? [];

    /// Also writes the long texts that have no file yet.
    public void Write(Dictionary<string, object> values)
    {
        bool newTexts = WriteTexts(values);
        byte[] json = Pack(values);
        Write(json);
        if (newTexts) DropTexts(Encoding.UTF8.GetString(json));
    }

    public static byte[] Pack(Dictionary<string, object> values) => JsonSerializer.SerializeToUtf8Bytes(values, Json);

    /// <param name="json">The result of <see cref="Pack"/>.</param>
    public void Write(byte[] json)
    {
        // The first file is the valid one, so it is written last.
        foreach (string file in (string[])[copy, current]) WholeFile.Write(file, [.. json, .. Sum(json)]);
    }

    bool WriteTexts(Dictionary<string, object> values)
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

    /// Null if the file is missing or damaged; a damaged one is renamed.
    Dictionary<string, object>? Read(string path)
    {
        if (!File.Exists(path)) return null;
        var values = new Dictionary<string, object>();
        bool whole = Try("read", () =>
        {
            byte[] bytes = File.ReadAllBytes(path);
            var json = bytes.AsMemory(0, Math.Max(0, bytes.Length - SumLength));
            if (!bytes.AsSpan().EndsWith(Sum(json.Span))) throw new InvalidDataException($"{path} is damaged");
            using var entries = JsonDocument.Parse(json);
            foreach (var entry in entries.RootElement.EnumerateObject())
                if (ToValue(entry.Value) is { } value) values[entry.Name] = value;
        });
        if (whole) return values;
        Try("set aside", () => File.Move(path, path + ".damaged", true));
        return null;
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

    /// Returns false if the disk doesn't allow it, and logs this.
    public static bool Try(string what, Action work, Action<string>? tell = null)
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
