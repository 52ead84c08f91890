namespace Quorvin.Match.AtBatDrama;

public abstract class DecisionCondition
{
    protected static readonly bool[] Either = [true, false];

    public abstract bool Evaluation(EvaluationArgument argument);

    /// The answers that it may still give.
    public virtual bool[] Evaluatable(Prerequisites prerequisites) => Either;

    public static DecisionCondition operator !(DecisionCondition condition) => new Not(condition);
}
