/*
 * Asks the conditions in the order they were added and evaluates the node of the first that holds.
 * Later branches aren't tried, even if that node answers None.
 */
namespace Quorvin.Match.AtBatDrama;

using System.Collections;

/// Goes the first way that is open.
public sealed class Selector : IDecisionTreeNode, IEnumerable<(DecisionCondition Condition, IDecisionTreeNode Node)>
{
    readonly List<(DecisionCondition Condition, IDecisionTreeNode Node)> branches = [];

    public void Add(DecisionCondition condition, IDecisionTreeNode node) => branches.Add((condition, node));

    /// <summary>
    /// When no condition holds, Find returns a default tuple whose Node is null, which leads to
    /// None.
    /// </summary>
    public DramaPlayTimingType Evaluation(EvaluationArgument argument) =>
        branches.Find(branch => branch.Condition.Evaluation(argument)).Node?.Evaluation(argument) ?? DramaPlayTimingType.None;

    public IEnumerator<(DecisionCondition Condition, IDecisionTreeNode Node)> GetEnumerator() => branches.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
