using System.Text.Json;

namespace Quorvin.LocalServer;

/// One record of an account: the stored text, and the object for the endpoints.
sealed class Document(string? json)
{
    object? value;
    bool removed;

    /// Null while it isn't stored.
    public string? Json { get; private set; } = json;

    public bool Exists => !removed && !LeftOut && (value != null || Json != null);

    /// The record is ignored, but stays in the file.
    public bool LeftOut { get; set; }

    /// The text to store, or null when the record was removed.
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

    /// Discards the object, which is created again from the text on the next access.
    public void Revert() => (value, removed) = (null, false);
}
