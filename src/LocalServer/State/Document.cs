using System.Text.Json;

namespace Quorvin.LocalServer;

/// One record of an account: the text that the state file holds, and the object that the endpoints work with.
sealed class Document(string? json)
{
    object? value;
    bool removed;

    /// Nothing while it isn't stored.
    public string? Json { get; private set; } = json;

    public bool Exists => !removed && (value != null || Json != null);

    /// What the file is to hold, or nothing when the record is gone.
    public string? Draft => removed ? null : value == null ? Json : GameJson.Write(value);

    public T Get<T>() where T : class, new() => (T)(value ??= Json == null || removed ? new T() : Read<T>(Json));

    static T Read<T>(string json)
    {
        try { return GameJson.Read<T>(json)!; }
        catch (JsonException e) { throw new InvalidDataException($"A {typeof(T).Name} of the state file is damaged", e); }
    }

    public void Set(object? changed) => (value, removed) = (changed, changed == null);

    public void Keep(string? json) => Json = json;

    /// The object is made anew from the text at the next look.
    public void Revert() => (value, removed) = (null, false);
}
