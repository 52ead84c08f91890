/*
 * Lets leaves, forks and selectors nest, each answering with a timing.
 */
namespace Quorvin.Match.AtBatDrama;

public interface IDecisionTreeNode
{
    DramaPlayTimingType Evaluation(EvaluationArgument argument);
}
