using System.Text.Json;

namespace Quorvin.LocalServer;

/// One record of an account: the text that the state file holds, and the object that the endpoints work with.
sealed class Document(string? json)
{
    object? value;
    bool removed;

    /// Nothing while it isn't stored.
    public string? Json { get; private set; } = json;

    public bool Exists => !removed && !LeftOut && (value != null || Json != null);

    /// It stays in the file, but nobody sees it.
    public bool LeftOut { get; set; }

    /// What the file is to hold, or nothing when the record is gone.
    public string? Draft => removed ? null : value == null ? Json : JsonSerializer.Serialize(value, GameJson.Keeping);

    public T Get<T>() where T : class, new() => (T)(value ??= Json == null || removed ? new T() : Read<T>(Json));

    /// Throws when the text is damaged.
    public static T Read<T>(string json)
    {
        Exception? why = null;
        try
        {
            if (JsonSerializer.Deserialize<T>(json, GameJson.Keeping) is { } record) return record;
        }
        catch (JsonException e) { why = e; }
        throw new InvalidDataException($"A {typeof(T).Name} of the state file is damaged", why);
    }

    public void Set(object? changed) => (value, removed) = (changed, changed == null);

    public void Keep(string? json) => Json = json;

    /// The object is made anew from the text at the next look.
    public void Revert() => (value, removed) = (null, false);
}
