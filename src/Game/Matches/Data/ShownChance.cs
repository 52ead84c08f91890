namespace Quorvin.Match.Data;

/// What the cards of a question have said of its moment.
/// <param name="Hope">What the chance is for.</param>
/// <param name="Percent">How likely that was without any order.</param>
/// <param name="Reach">How often the batter gets on base.</param>
public readonly record struct ShownChance(MatchMoment Moment, ulong Batter, ulong Pitcher, string Hope, int Percent, double Reach)
{
    /// How many runs it is about.
    public int Runs { get; init; }

    /// What the rivals' bench had ordered, or 0.
    public int RivalOrder { get; init; }

    /// By how much the chance has fallen, in percent, though outs and bases are no worse for her side at bat: this batter gets on base less
    /// often than the last one. 0 where anything else explains it.
    public int LossSince(ShownChance before) => Moment.Half == before.Moment.Half && Pitcher == before.Pitcher && Hope == before.Hope
        && Moment.Outs == before.Moment.Outs && Moment.Runners >= before.Moment.Runners && Reach < before.Reach ? Math.Max(0, before.Percent - Percent) : 0;
}
