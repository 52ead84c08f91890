namespace Quorvin.Model.OrivelleStairs;

public class Chapter
{
    public uint chapterId;
    public int state; // 0 open, 1 locked
    public bool unlocked;
    public uint clearStars; // one bit for each star that was won
    public uint clearStarExists; // one bit for each available star
    public Bonus? bonus;
    public ChapterFlag flag;
    public EventLimit? limit;
    public int startAt;
    public int endAt;

    public bool IsLocked => state == 1;
    public bool IsOpened => state == 0;

    // Only the highest mark is shown.
    public bool IsCompleted => !IsLocked && flag.HasFlag(ChapterFlag.IsComplete);
    public bool IsCleared => !IsLocked && flag.HasFlag(ChapterFlag.IsClear) && !IsCompleted;
    public bool IsNew => !IsLocked && flag == ChapterFlag.IsNew;

    public bool IsNewArrival => bonus?.startAt == startAt;

    public bool IsInBonusPeriod() => bonus != null && bonus.startAt <= TimeManager.ClientTimeStamp && TimeManager.ClientTimeStamp < bonus.expireAt;

    /// 0 outside of a bonus period.
    public int BonusEndAt => IsInBonusPeriod() ? bonus!.expireAt : 0;

    public bool IslockedAndBonusExpired() => !IsInBonusPeriod() && !unlocked;
}
