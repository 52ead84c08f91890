namespace Quorvin.Match.AtBatDrama;

/// How far the player's side is ahead.
public sealed class CurrentScoreDifference(Relation.RelationType relation, int scoreDifference) : DecisionCondition
{
    public override bool Evaluation(EvaluationArgument argument) => Relation.RelationTable[relation](argument.Lead, scoreDifference);
}
