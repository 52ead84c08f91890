namespace Quorvin.Engine;

/// The clock of the game. It only moves with the frames, so that tests are repeatable; timers run in the frame in which they are
/// due.
public sealed class GameClock : TimeProvider
{
    readonly PriorityQueue<Timer, (long Due, long Order)> timers = new();
    long ticks, order;

    /// The time at which the game started.
    public DateTimeOffset Start { get; set; } = new(2026, 4, 6, 9, 0, 0, TimeSpan.Zero);

    /// Tests have the same result in all time zones. Players use the clock of their system.
    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;
    public override long GetTimestamp() => ticks;
    public override DateTimeOffset GetUtcNow() => Start.AddTicks(ticks);

    internal void Advance(float seconds) => ticks += (long)(seconds * (double)TimeSpan.TicksPerSecond);

    internal void RunTimers()
    {
        while (timers.TryPeek(out var timer, out var key) && key.Due <= ticks)
        {
            timers.Dequeue();
            if (timer.Due == key.Due) timer.Ring();
        }
    }

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new Timer(this, callback, state);
        timer.Change(dueTime, period);
        return timer;
    }

    sealed class Timer(GameClock clock, TimerCallback callback, object? state) : ITimer
    {
        const long Never = long.MaxValue;
        TimeSpan period;

        public long Due { get; private set; } = Never;

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            this.period = period;
            Await(dueTime < TimeSpan.Zero ? Never : clock.ticks + dueTime.Ticks);
            return true;
        }

        void Await(long due)
        {
            Due = due;
            if (due != Never) clock.timers.Enqueue(this, (due, clock.order++));
        }

        public void Ring()
        {
            Await(period > TimeSpan.Zero ? Due + period.Ticks : Never);
            try { callback(state); }
            catch (Exception e) { World.Current.Report(e); }
        }

        /// The timer stays in the queue until it is due, so it releases its callback now.
        public void Dispose()
        {
            Due = Never;
            (callback, state) = (_ => { }, null);
        }

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }
    }
}
