namespace Quorvin.Match.AtBatDrama;

public interface IDecisionTreeNode
{
    DramaPlayTimingType Evaluation(EvaluationArgument argument);

    /// All that it may still come to.
    IReadOnlySet<DramaPlayTimingType> Evaluatable(Prerequisites prerequisites);
}
