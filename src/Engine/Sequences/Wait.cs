namespace Quorvin.Engine;

/// What a sequence of steps may yield besides null (the next frame), other steps, and any <see cref="IWait"/>. These take at
/// least one frame, so that a loop around them can't hang.
public sealed class Wait
{
    readonly Func<bool> done;

    Wait(Func<bool> done) => this.done = done;

    internal bool Done => done();

    /// Waits until this frame has been laid out and drawn.
    public static readonly Wait EndOfFrame = new(() => true);

    public static Wait Seconds(float seconds)
    {
        double due = World.Current.Time + seconds;
        return new(() => World.Current.Time >= due);
    }

    public static Wait Until(Func<bool> condition) => new(condition);
    public static Wait While(Func<bool> condition) => new(() => !condition());

    /// Waits until an operation calls its callback.
    public static Wait For(Action<Action> operation)
    {
        bool done = false;
        operation(() => done = true);
        return new(() => done);
    }

    /// Waits until a task has ended, successfully or not.
    public static Wait For(Task task) =>
        new(() => task.IsCompleted || World.Current.Patience > TimeSpan.Zero && Task.WaitAny([task], World.Current.Patience) == 0);
}
