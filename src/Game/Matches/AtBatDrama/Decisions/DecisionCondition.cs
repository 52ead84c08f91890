/*
 * Base of the yes-or-no questions that Bifurcation and Selector ask about a moment.
 */
namespace Quorvin.Match.AtBatDrama;

public abstract class DecisionCondition
{
    public abstract bool Evaluation(EvaluationArgument argument);

    public static DecisionCondition operator !(DecisionCondition condition) => new Not(condition);
}
