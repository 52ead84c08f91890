using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Network;

/// What opens a chapter.
public class StairChapterUnlockConditionTask(uint chapterId) : ApiTask<UnlockConditionHolder>(Get, $"/orivelle_stairs/unlock_conditions/{chapterId}")
{
    public UnlockConditionHolder? UnlockCondition => Answer;

    public override float TimeoutSecond => 5;
}
