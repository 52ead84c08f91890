namespace Quorvin.Engine;

/// Actions that run once a frame until their handle is disposed, or less often if that is enough for them.
public sealed class Callbacks
{
    const float Interval = 0.2f;

    readonly List<Place> entries = [];
    Glance screen;
    double next;
    bool isJoined;      // by somebody who hasn't had a turn yet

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
        if (screen.IsDue || isJoined) due |= Pace.AfterChanges;
        if (time >= next || isJoined) (due, next) = (due | Pace.NowAndThen, time + Interval);
        isJoined = false;
        entries.Go(due, static (place, due) => (place.Pace & due) == 0 || place.Entry.Run());
    }

    // Whose turn it isn't need not even be touched.
    readonly record struct Place(Entry Entry, Pace Pace);

    sealed class Entry(Action action, SceneObject? owner) : IDisposable
    {
        Action? action = action;

        /// False once it has been disposed.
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
