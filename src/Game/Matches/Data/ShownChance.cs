namespace Quorvin.Match.Data;

/// What the cards of a question have said of its moment.
/// <param name="Hope">What the chance is for.</param>
/// <param name="Percent">How likely that was without any order.</param>
public readonly record struct ShownChance(MatchMoment Moment, ulong Batter, string Hope, int Percent)
{
    /// Those that it is about.
    public int Runs { get; init; }

    /// The bases and the outs are no worse than before, and yet the chance is: all that is left is who bats next.
    public bool IsWorseByBattersThan(ShownChance before, bool bats) => Moment.Half == before.Moment.Half && Hope == before.Hope && Percent < before.Percent
        && (bats ? Moment.Outs == before.Moment.Outs && Moment.Runners >= before.Moment.Runners
            : Moment.Outs > before.Moment.Outs && Moment.Runners <= before.Moment.Runners);
}
