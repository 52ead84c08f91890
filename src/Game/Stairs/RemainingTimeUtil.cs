namespace Quorvin.Scene.Stair;

public static class RemainingTimeUtil
{
    const int MostDays = 99;

    /// The end is too far away for a countdown.
    public static bool IsOver99Days(long value) => TimeUtil.GetSpanByUnixTime(value).Days > MostDays;
}
