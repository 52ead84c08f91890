namespace Quorvin.Match.AtBatDrama;

/// A duel was played there. Both ends belong to it.
public sealed class AlreadyPlayedDramaWithin(Inning from, Inning to) : DecisionCondition
{
    public override bool Evaluation(EvaluationArgument argument) => Contains(argument.PlayedDramaInningLog);
    public override bool[] Evaluatable(Prerequisites prerequisites) => prerequisites.playedDramaInnings is { } played ? [Contains(played)] : Either;

    bool Contains(IReadOnlySet<Inning> played) => played.Any(inning => from <= inning && inning <= to);
}
