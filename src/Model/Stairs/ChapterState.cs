using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Model;

/// A chapter, with the data that is needed to find items.
public class ChapterState
{
    public uint chapterId;
    public bool isMain;
    public bool chapterLocked;
    public int totalPoint;
    public int endAt;
    public bool inBonus;
    public StageUnlockCondition? unlockCondition; // while it is locked
    public List<GameStageState> gameStages = [];

    public bool IsExpired() => TimeManager.ClientTimeStamp >= endAt;

    public void ChangeOutPeriod() => endAt = 0;
}
