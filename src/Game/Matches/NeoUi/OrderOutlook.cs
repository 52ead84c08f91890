namespace Quorvin.Match.Game.NeoUi;

/// The effect of an order at this moment.
/// <param name="Aims">The same aims in the same order for all orders of a moment.</param>
/// <param name="Reach">By how much more often the batter gets on base, in percent.</param>
/// <param name="Worth">By how much the order raises the chance to win the match, in percent.</param>
/// <param name="Attempt">The chance of the attempted play, in percent, for example "Steal succeeds", 62. Null for orders without
/// an attempt.</param>
public sealed record OrderOutlook(AimChance[] Aims, int Reach, double Worth, (string Name, int Chance)? Attempt)
{
    /// In percent. Smaller differences aren't mentioned on the cards.
    public const int WorthMentioning = 2;

    /// The aim that the score asks for. It is always the first, so that the cards of an inning can be compared.
    public AimChance Main => Aims[0];

    /// The chance of one run more: a big inning, or in the last half the lead after a tie. In the field, that it is prevented. Null
    /// if only one chance counts, because the first of two runs is almost certain or a lead has to be held, and in the tutorial.
    public AimChance? Big => !Sequence.Sequence.IsTutorial && Aims is [{ Aim: { IsReach: false } aim }, var more]
        && more.Aim.Runs > aim.Runs && (!aim.IsKeptAway || aim.Measure != null) ? more : null;

    /// The second chance, if the player has to weigh it against the main one. A bunt, for example, helps to score one run but makes a big
    /// inning less likely.
    public AimChance? Trade => Aims is [{ Gain: var gain }, var other] && (!other.Aim.IsKeptAway || other.Aim.Measure != null)
        && Math.Abs(other.Gain) >= WorthMentioning && (gain * other.Gain < 0 || other.Gain >= gain + WorthMentioning && gain >= 0) ? other : null;

    /// The chance by which the order will be judged: the one that the player reads first.
    public AimChance Promise => Main with { IsTraded = Other.Gain > 0 };

    /// The second aim, or the only one.
    public AimChance Other => Aims[^1];

    public static string Change(string what, int before, int after) => $"{what} {(before == after ? "" : $"{before}→")}{after}%";
}
