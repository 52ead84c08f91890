namespace Quorvin.Model;

/// The effect of a challenge tag in a match.
public enum ChallengeTagType
{
    None, MatchCount, PlayerCondition, OpponentCondition, BothCondition, DefaultTideDiameter, OpponentDefaultTide, OpponentSkill,
    TacticNodeCategory, NoCalled, OperationCostRecoverCap,
}
