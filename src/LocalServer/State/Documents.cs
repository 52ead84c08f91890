namespace Quorvin.LocalServer;

/// The records of one account by name. Those that a request has read for changes are saved
/// when it succeeds, and restored from their stored texts when it fails.
public sealed class Documents
{
    readonly Dictionary<string, Document> all = [];
    readonly HashSet<string> touched = [];

    internal Documents(IEnumerable<(string Name, string Json)> stored)
    {
        foreach (var (name, json) in stored) all[name] = new(json);
    }

    public T Get<T>(string name) where T : class, new() => Touch(name).Get<T>();

    public T? Find<T>(string name) where T : class, new() => all.TryGetValue(name, out var document) && document.Exists ? Get<T>(name) : null;

    /// Returns a read-only object. Changes to it are not saved.
    public T? Look<T>(string name) where T : class, new() => all.TryGetValue(name, out var document) && document.Exists ? document.Get<T>() : null;

    /// Null removes the record.
    public void Set(string name, object? value) => Touch(name).Set(value);

    public void Clear()
    {
        foreach (string name in all.Keys.ToArray()) Set(name, null);
    }

    /// Ignores unreadable records with this prefix.
    internal void LeaveOutDamaged<T>(string prefix)
    {
        foreach (var (name, document) in all)
            if (name.StartsWith(prefix, StringComparison.Ordinal))
                try { Document.Read<T>(document.Json!); }
                catch (InvalidDataException e)
                {
                    Log.Error($"[Server] '{name}' is left out: {e.InnerException?.Message ?? e.Message}");
                    document.LeftOut = true;
                }
    }

    /// All records with this prefix, read-only.
    public IEnumerable<T> All<T>(string prefix) where T : class, new() => Existing(prefix).Select(document => document.Get<T>());

    public IEnumerable<string> Texts(string prefix) => Existing(prefix).Select(document => document.Draft!);

    public int Count(string prefix) => Existing(prefix).Count();

    IEnumerable<Document> Existing(string prefix) =>
        from entry in all where entry.Value.Exists && entry.Key.StartsWith(prefix, StringComparison.Ordinal) select entry.Value;

    internal IEnumerable<(string Name, string? Json)> Changes =>
        from name in touched let json = all[name].Draft where json != all[name].Json select (name, json);

    internal void Keep(IEnumerable<(string Name, string? Json)> changes)
    {
        foreach (var (name, json) in changes)
            if (json == null) all.Remove(name);
            else all[name].Keep(json);
        touched.Clear();
    }

    internal void Revert()
    {
        foreach (var name in touched)
            if (all[name].Json == null) all.Remove(name);
            else all[name].Revert();
        touched.Clear();
    }

    Document Touch(string name)
    {
        touched.Add(name);
        if (!all.TryGetValue(name, out var document)) all[name] = document = new(null);
        return document;
    }
}
