namespace Quorvin.Match.AtBatDrama;

/// Two ways, of which the second usually leads nowhere.
public sealed class Bifurcation(DecisionCondition condition) : IDecisionTreeNode
{
    public IDecisionTreeNode TrueNode { get; init; } = Timing.None;
    public IDecisionTreeNode FalseNode { get; init; } = Timing.None;

    public DramaPlayTimingType Evaluation(EvaluationArgument argument) => (condition.Evaluation(argument) ? TrueNode : FalseNode).Evaluation(argument);
}
