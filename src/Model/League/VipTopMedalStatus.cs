/*
 * Holds the player's medal counts and their limits, and remembers when the warning about the
 * weekly limit was last shown.
 */
namespace Quorvin.Model;

public class VipTopMedalStatus
{
    const string ShowWarningLastDayKey = "LastShowWeeklyLimitWarning";

    public int freeMedalNum;
    public int recoveredMedalNum;
    public int recoveredMedalNumLimit;
    public int recoverableMedalNumLimit;

    /// The warning about the weekly limit is shown once a day.
    public static bool ShowWarningToday
    {
        get => TimeUtil.FromUnixTime(PrefUtil.GetLong(ShowWarningLastDayKey, 0)) < TimeManager.BeginningOfLogicalDay(TimeManager.Now);
        // False records the current time as the last showing; true resets it to 0, so that the
        // warning is due again.
        set => PrefUtil.SetLong(ShowWarningLastDayKey, value ? 0 : TimeManager.ClientTimeStamp);
    }
}
