namespace Quorvin.Match.Game.NeoUi;

/// What an order brings in this moment.
/// <param name="Aims">All orders of a moment share them, in this order.</param>
/// <param name="Reach">By how much more often the batter gets on base with it, in percent.</param>
/// <param name="Worth">By how much it raises the chance to win the match, in percent.</param>
/// <param name="Attempt">How likely what is only tried on an order succeeds, in percent: "Steal succeeds", 62. Null for all others.</param>
public sealed record OrderOutlook(AimChance[] Aims, int Reach, double Worth, (string Name, int Chance)? Attempt)
{
    /// What it does for the aim that the score asks for: always the first, so that the cards of an inning can be compared.
    public AimChance Main => Aims[0];

    /// While the side at bat plays for the next run: the big inning, which another card may be better for. Null where the score has decided
    /// which of them counts, and in lessons, which are about one chance.
    public AimChance? Big => !Sequence.Sequence.IsTutorial && Aims is [{ Aim: { Runs: 1, IsKeptAway: false, Measure: not null } }, var more] ? more : null;

    /// What it is chosen for.
    public AimChance Promise => Big is { } big && big.Gain > Main.Gain ? big : Main;

    /// The one beside it. Where only one is left, that.
    public AimChance Other => Aims[^1];

    public static string Change(string what, int before, int after) => $"{what} {(before == after ? "" : $"{before}→")}{after}%";
}
