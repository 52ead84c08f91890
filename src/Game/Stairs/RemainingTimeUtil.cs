namespace Quorvin.Scene.Stair;

public static class RemainingTimeUtil
{
    const int MostDays = 99;

    /// Too far away to be counted down.
    public static bool IsOver99Days(long value) => TimeUtil.GetSpanByUnixTime(value).Days > MostDays;
}
