namespace Quorvin.Engine;

/// Actions that run once a frame until their handle is disposed.
public sealed class Callbacks
{
    readonly List<Entry> entries = [];

    public IDisposable Add(Action action, SceneObject? owner = null)
    {
        var entry = new Entry(action, owner);
        entries.Add(entry);
        return entry;
    }

    internal void Run() => entries.Go(0, static (entry, _) =>
    {
        if (entry.Action is not { } action) return false;
        try { action(); }
        catch (Exception e) { World.Current.Report(e, entry.Owner); }
        return true;
    });

    sealed class Entry(Action action, SceneObject? owner) : IDisposable
    {
        public Action? Action { get; private set; } = action;
        public SceneObject? Owner => owner;
        public void Dispose() => Action = null;
    }
}
