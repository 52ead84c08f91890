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

    internal void Run()
    {
        int count = entries.Count, kept = 0;
        for (int i = 0; i < count; i++)
        {
            var entry = entries[i];
            if (entry.Action is not { } action) continue;
            entries[kept++] = entry;
            try { action(); }
            catch (Exception e) { World.Current.Report(e, entry.Owner); }
        }
        entries.RemoveRange(kept, count - kept);
    }

    sealed class Entry(Action action, SceneObject? owner) : IDisposable
    {
        public Action? Action { get; private set; } = action;
        public SceneObject? Owner => owner;
        public void Dispose() => Action = null;
    }
}
