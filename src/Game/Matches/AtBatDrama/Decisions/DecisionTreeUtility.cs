namespace Quorvin.Match.AtBatDrama;

using static DramaPlayTimingType;

/// When duels come: one in a half inning, in the moments that weigh most.
public static class DecisionTreeUtility
{
    public static Selector CreateDefaultDecisionTree() => new()
    {
        {
            new AllPassed { new CurrentInningWithin(new(1, true), new(MatchCommon.InningMax, false)), !new AlreadyPlayedInHalf(), new IsBigMoment() },
            new Bifurcation(new PlayerTurn(isOffence: true)) { TrueNode = Chance(Offense, OffenseSign), FalseNode = Chance(Defense, DefenseSign) }
        },
    };

    /// The duel before an at-bat that is a chance. When that has come from the last batter, who is on base, a sign announces it.
    static Bifurcation Chance(DramaPlayTimingType duel, DramaPlayTimingType sign) => new(new IsAfterAtBatTiming())
    {
        TrueNode = new Bifurcation(new IsPreviousHitterOnBase()) { TrueNode = new Timing(sign) }, FalseNode = new Timing(duel),
    };
}
