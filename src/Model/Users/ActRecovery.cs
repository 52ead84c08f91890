namespace Quorvin.Model;

/// How stamina is recovered over time.
public static class ActRecovery
{
    /// The stamina now, from <paramref name="act"/> at an earlier time. Values above the maximum
    /// are kept; if the time is in the future, some stamina is subtracted.
    public static int Current(int act, int actMax, long storedAt, long now, int secondsPerPoint) =>
        act >= actMax ? act : (int)Math.Clamp(act + Gained(storedAt, now, secondsPerPoint), 0, actMax);

    static long Gained(long storedAt, long now, int secondsPerPoint) => secondsPerPoint == 0 ? 0 : (now - storedAt) / secondsPerPoint;

    /// Updates the stored value to the current time. The time towards the next point is kept, and setting the clock back costs nothing.
    public static void Settle(User user, long now, int secondsPerPoint)
    {
        user.actUpdatedAt = Math.Min(user.actUpdatedAt, now);
        long gained = Gained(user.actUpdatedAt, now, secondsPerPoint);
        bool full = user.act + gained >= user.actMax;
        user.act = Current(user.act, user.actMax, user.actUpdatedAt, now, secondsPerPoint);
        user.actUpdatedAt = full ? now : user.actUpdatedAt + gained * secondsPerPoint;
    }
}
