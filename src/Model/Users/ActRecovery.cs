namespace Quorvin.Model;

/// How stamina comes back by itself.
public static class ActRecovery
{
    /// What <paramref name="act"/> has become since it was stored. More than the maximum stays; a time before that takes
    /// some away again.
    public static int Current(int act, int actMax, long storedAt, long now, int secondsPerPoint) =>
        act >= actMax ? act : (int)Math.Clamp(act + Gained(storedAt, now, secondsPerPoint), 0, actMax);

    static long Gained(long storedAt, long now, int secondsPerPoint) => secondsPerPoint == 0 ? 0 : (now - storedAt) / secondsPerPoint;

    /// Brings the stored value up to now. The time that has run towards the next point is kept, and a clock that was set
    /// back takes nothing away.
    public static void Settle(User user, long now, int secondsPerPoint)
    {
        user.actUpdatedAt = Math.Min(user.actUpdatedAt, now);
        long gained = Gained(user.actUpdatedAt, now, secondsPerPoint);
        bool full = user.act + gained >= user.actMax;
        user.act = Current(user.act, user.actMax, user.actUpdatedAt, now, secondsPerPoint);
        user.actUpdatedAt = full ? now : user.actUpdatedAt + gained * secondsPerPoint;
    }
}
