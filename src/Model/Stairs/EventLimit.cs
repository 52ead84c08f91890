namespace Quorvin.Model;

/// How often a chapter of an event can be won in a day.
public class EventLimit
{
    public bool limitExistence;
    public int todayWinCount;
    public int remainingWinCount;
    public int todayRecoverCount;
    public int remainingRecoverCount;
    public int gameStageRecoverRequireStarCount;
    public int gameStageRecoverPlayCount;

    /// Today's wins are used up.
    public bool IsLimited => limitExistence && remainingWinCount < 1;

    /// Stars can restore them.
    public bool IsRecoverable => remainingRecoverCount > 0;
}
