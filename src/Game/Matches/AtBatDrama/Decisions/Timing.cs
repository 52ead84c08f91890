/*
 * Ends a path through the tree with a fixed answer, whatever the moment.
 */
namespace Quorvin.Match.AtBatDrama;

/// A leaf of the tree.
public sealed class Timing(DramaPlayTimingType timingType) : IDecisionTreeNode
{
    /// <summary>
    /// Bifurcation takes this for a way that isn't set.
    /// </summary>
    public static readonly Timing None = new(DramaPlayTimingType.None);

    public DramaPlayTimingType Evaluation(EvaluationArgument argument) => timingType;
}
