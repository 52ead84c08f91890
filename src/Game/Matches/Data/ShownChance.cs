namespace Quorvin.Match.Data;

/// What the cards of a question have said of its moment.
/// <param name="Hope">What the chance is for.</param>
/// <param name="Percent">How likely that was without any order.</param>
/// <param name="Reach">How often the batter gets on base.</param>
public readonly record struct ShownChance(MatchMoment Moment, ulong Batter, ulong Pitcher, string Hope, int Percent, double Reach)
{
    /// How many runs it is about.
    public int Runs { get; init; }

    /// The bases and the outs are no worse for her side at bat, and yet the chance is: the last batter was the better one, or those to come
    /// are weaker. Null where anything else explains it.
    public string? LossByBattersSince(ShownChance before) => Moment.Half == before.Moment.Half && Pitcher == before.Pitcher
        && Hope == before.Hope && Percent < before.Percent && Moment.Outs == before.Moment.Outs && Moment.Runners >= before.Moment.Runners
        ? Reach < before.Reach ? "MatchBenchNewBatter" : "MatchBenchNextBatters" : null;
}
