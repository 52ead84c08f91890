/*
 * Words a stage's unlock condition as localized text; an empty stageName or a youthRank of 0 drops
 * that part, so rank 5 alone gives the youth rank text.
 */
namespace Quorvin.Model.OrivelleStairs;

public class StageUnlockCondition
{
    public string stageName = "";
    public int youthRank;

    /// The condition as text; empty when it is unknown.
    public string Message => (stageName, youthRank) switch
    {
        (not "", not 0) => Localize.I.Format("StageUnlockConditionBoth", stageName, youthRank),
        (not "", _) => Localize.I.Format("StageUnlockConditionStage", stageName),
        (_, not 0) => Localize.I.Format("StageUnlockConditionYouthRank", youthRank),
        _ => "",
    };
}
