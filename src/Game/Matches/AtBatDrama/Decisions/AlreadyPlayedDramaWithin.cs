namespace Quorvin.Match.AtBatDrama;

/// A duel was played there. Both ends belong to it.
public sealed class AlreadyPlayedDramaWithin(Inning from, Inning to) : DecisionCondition
{
    public override bool Evaluation(EvaluationArgument argument) => Contains(argument.PlayedDramaInningLog);

    bool Contains(IReadOnlySet<Inning> played) => played.Any(inning => from <= inning && inning <= to);
}
