namespace Quorvin.Engine;

/// Actions that run once a frame, or less often if that is enough, until their handle is disposed.
public sealed class Callbacks
{
    const float Interval = 0.2f;

    readonly List<Place> entries = [];
    ChangeCheck changes;
    double next;
    bool isJoined;      // added by a callback that hasn't run yet in this frame

    public IDisposable Add(Action action, SceneObject? owner = null) => Add(action, owner, Pace.EveryFrame);

    internal IDisposable Add(Action action, SceneObject? owner, Pace pace)
    {
        isJoined = true;
        var entry = new Entry(action, owner);
        entries.Add(new(entry, pace));
        return entry;
    }

    internal void Run(double time)
    {
        var due = Pace.EveryFrame;
        if (changes.IsDue || isJoined) due |= Pace.AfterChanges;
        if (time >= next || isJoined) (due, next) = (due | Pace.NowAndThen, time + Interval);
        isJoined = false;
        entries.RunEach(due, static (place, due) => (place.Pace & due) == 0 || place.Entry.Run());
    }

    // Stores the pace with the entry, so that entries that aren't due needn't be read.
    readonly record struct Place(Entry Entry, Pace Pace);

    sealed class Entry(Action action, SceneObject? owner) : IDisposable
    {
        Action? action = action;

        /// Returns false after it was disposed.
        public bool Run()
        {
            if (action == null) return false;
            try { action(); }
            catch (Exception e) { World.Current.Report(e, owner); }
            return true;
        }

        public void Dispose() => action = null;
    }
}
