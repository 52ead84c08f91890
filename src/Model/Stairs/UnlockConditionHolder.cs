/*
 * Wraps a chapter's unlock condition, which can be null.
 */
namespace Quorvin.Model.OrivelleStairs;

public class UnlockConditionHolder
{
    public UnlockCondition? unlockCondition;
}
