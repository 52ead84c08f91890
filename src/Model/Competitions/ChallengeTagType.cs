namespace Quorvin.Model;

/// What a challenge tag changes in a match.
public enum ChallengeTagType
{
    None, MatchCount, PlayerCondition, OpponentCondition, BothCondition, DefaultTideDiameter, OpponentDefaultTide, OpponentSkill,
    TacticNodeCategory, NoCalled, OperationCostRecoverCap,
}
