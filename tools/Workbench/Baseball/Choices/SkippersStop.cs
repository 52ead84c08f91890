using Quorvin.Match;

namespace Quorvin.Workbench.Baseball;

/// A stop of a match at which the player is asked.
sealed record SkippersStop(string Playbook, bool Bats, int Inning, string Moment, OfferedCard[] Cards)
{
    // In percent of the chance to win.
    const int Clear = 5;

    public string Side => Bats ? "bat" : "field";
    public bool IsLate => Inning >= MatchCommon.LateInning;

    /// The choice of a good player.
    public OfferedCard? Worthiest => Helpful.MaxBy(card => card.Gains.Average() - card.Cost);

    public OfferedCard Best(int aim) => Cards.MaxBy(card => (card.Gains[aim], -card.Cost))!;
    OfferedCard[] Helpful => Array.FindAll(Cards, card => !card.IsChange && card.Gains.Max() > 0);

    /// The card with the highest gain for the current goal.
    public OfferedCard? Top => Cards.Where(card => !card.IsChange).MaxBy(card => card.Gain);

    public bool HasOne => Cards.Count(card => !card.IsChange) < 2;

    /// The most expensive card shows the highest number.
    public bool IsDearestBest => !HasOne && Cards.Where(card => !card.IsChange).OrderByDescending(card => card.Cost).ToArray() is [var dearest, var next, ..]
        && dearest.Cost > next.Cost && Cards.All(card => card.Gain <= dearest.Gain);
    public bool IsSolved => Helpful.Length == 0 || Helpful.Any(card => Helpful.All(card.IsAsGoodAs));
    public bool HasOneBest => Cards[0].Gains.Length > 1 && Best(0) == Best(1) && Best(0).Gains.Min() > 0;

    /// The best card for one goal is clearly worse for the other.
    public bool IsClear => Cards[0].Gains.Length > 1 && Enumerable.Range(0, 2).Any(aim => Best(aim).Gains[aim] - Best(1 - aim).Gains[aim] >= Clear);

    public bool IsOneBestCheap => HasOneBest && !Best(0).IsChange && Cards.Any(card => card.Gains.Max() > 0 && card.Cost > Best(0).Cost);
}
