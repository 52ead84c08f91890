/*
 * Joins conditions with a logical and: they are asked in the order they were added, and the first
 * that fails ends the search.
 */
namespace Quorvin.Match.AtBatDrama;

using System.Collections;

public sealed class AllPassed : DecisionCondition, IEnumerable<DecisionCondition>
{
    readonly List<DecisionCondition> conditions = [];

    public void Add(DecisionCondition condition) => conditions.Add(condition);

    /// <summary>
    /// Without any conditions this is true.
    /// </summary>
    public override bool Evaluation(EvaluationArgument argument) => conditions.TrueForAll(condition => condition.Evaluation(argument));

    public IEnumerator<DecisionCondition> GetEnumerator() => conditions.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
