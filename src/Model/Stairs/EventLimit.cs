namespace Quorvin.Model;

/// The daily limit of victories in an event chapter.
public class EventLimit
{
    public bool limitExistence;
    public int todayWinCount;
    public int remainingWinCount;
    public int todayRecoverCount;
    public int remainingRecoverCount;
    public int gameStageRecoverRequireStarCount;
    public int gameStageRecoverPlayCount;

    /// No victories are left today.
    public bool IsLimited => limitExistence && remainingWinCount < 1;

    /// Gems can restore them.
    public bool IsRecoverable => remainingRecoverCount > 0;
}
