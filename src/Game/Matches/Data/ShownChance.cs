namespace Quorvin.Match.Data;

/// What the cards of a question said about the chance.
/// <param name="Hope">What the chance is for.</param>
/// <param name="Percent">The chance without any order.</param>
/// <param name="Reach">How often the batter gets on base.</param>
public readonly record struct ShownChance(MatchMoment Moment, ulong Batter, ulong Pitcher, string Hope, int Percent, double Reach)
{
    /// The number of runs that the chance is about.
    public int Runs { get; init; }

    /// The order of the rival's bench, or 0.
    public int RivalOrder { get; init; }

    /// By how much the chance has fallen, in percent, though outs and runners are no worse for the side at bat. The reason is a
    /// batter who gets on base less often than the last one. 0 if there is another explanation.
    public int LossSince(ShownChance before) => Moment.Half == before.Moment.Half && Pitcher == before.Pitcher && Hope == before.Hope
        && Moment.Outs == before.Moment.Outs && Moment.Runners >= before.Moment.Runners && Reach < before.Reach ? Math.Max(0, before.Percent - Percent) : 0;
}
