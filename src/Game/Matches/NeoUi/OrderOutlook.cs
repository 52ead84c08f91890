namespace Quorvin.Match.Game.NeoUi;

/// The effect of an order at this moment.
/// <param name="Aims">The same aims in the same order for all orders of a moment.</param>
/// <param name="Reach">By how much more often the batter gets on base, in percent.</param>
/// <param name="Worth">By how much the order raises the chance to win the match, in percent.</param>
/// <param name="Attempt">The chance of the attempted play, in percent, for example "Steal succeeds", 62. Null for orders without
/// an attempt.</param>
public sealed record OrderOutlook(AimChance[] Aims, int Reach, double Worth, (string Name, int Chance)? Attempt)
{
    /// The aim that the score asks for. It is always the first, so that the cards of an inning can be compared.
    public AimChance Main => Aims[0];

    /// The chance of a big inning, while the side at bat plays for the next run. Null if the score decides which of the two
    /// counts, and in the tutorial, which shows only one chance.
    public AimChance? Big => !Sequence.Sequence.IsTutorial && Aims is [{ Aim: { Runs: 1, IsKeptAway: false, Measure: not null } }, var more] ? more : null;

    /// The chance that the order improves most.
    public AimChance Promise => Big is { } big && big.Gain > Main.Gain ? big : Main;

    /// The second aim, or the only one.
    public AimChance Other => Aims[^1];

    public static string Change(string what, int before, int after) => $"{what} {(before == after ? "" : $"{before}→")}{after}%";
}
