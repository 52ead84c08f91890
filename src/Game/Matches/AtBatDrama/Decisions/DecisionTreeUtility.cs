namespace Quorvin.Match.AtBatDrama;

using static DramaPlayTimingType;
using static Relation.RelationType;

/// When duels come: in close moments, once within the first three innings, once until the eighth, and in each half of the ninth.
public static class DecisionTreeUtility
{
    const int FarBehind = -4, Close = 4;

    static readonly DecisionCondition Before = !new IsAfterAtBatTiming(), After = new IsAfterAtBatTiming();

    public static Selector CreateDefaultDecisionTree()
    {
        Inning fourth = new(4, true), eighth = new(8, false), ninth = new(9, true), last = new(9, false);
        var middle = CreateDecisionTreeBetween4And9Top();
        return new()
        {
            { new CurrentInningWithin(new(1, true), new(3, false)), CreateDecisionTreeBetween1And3() },
            { new CurrentInningWithin(fourth, eighth), UnlessPlayed(new(1, true), eighth, middle) },
            { new CurrentInning(ninth), UnlessPlayed(ninth, ninth, middle) },
            { new CurrentInning(last), UnlessPlayed(last, last, CreateDecisionTreeAt9Bottom()) },
        };
    }

    /// Only for a side that has been far behind, and only at bat.
    public static Bifurcation CreateDecisionTreeBetween1And3() =>
        UnlessPlayed(new(1, true), new(3, false), new Bifurcation(new ExistScoreDifference(LT, FarBehind))
        {
            TrueNode = new Selector
            {
                { new CurrentScoreDifference(EQ, 0), AtBat(new ExistScoringRunner()) },
                { new CurrentScoreDifference(LT, 0), AtBatBehind() },
            },
        });

    public static Selector CreateDecisionTreeBetween4And9Top() => new()
    {
        { new CurrentScoreDifference(EQ, 0), Turn(Chance(Offense, new ExistScoringRunner()), Chance(Defense, new ExistScoringRunner())) },
        { new CurrentScoreDifference(GT, 0), InFieldAhead(new IsReversibleByHomerun()) },
        { new CurrentScoreDifference(LT, 0), AtBatBehind() },
    };

    /// A tie is a chance whoever stands on base, and to defend a lead even one run that ties is too much.
    public static Selector CreateDecisionTreeAt9Bottom() => new()
    {
        { new CurrentScoreDifference(EQ, 0), Turn(Chance(Offense), Chance(Defense, new ExistScoringRunner())) },
        { new CurrentScoreDifference(GT, 0), InFieldAhead(new IsAbleToCatchUpByHomerun()) },
        { new CurrentScoreDifference(LT, 0), AtBatBehind() },
    };

    static Bifurcation UnlessPlayed(Inning from, Inning to, IDecisionTreeNode node) => new(!new AlreadyPlayedDramaWithin(from, to)) { TrueNode = node };

    static Bifurcation Turn(IDecisionTreeNode atBat, IDecisionTreeNode inField) =>
        new(new PlayerTurn(isOffence: true)) { TrueNode = atBat, FalseNode = inField };

    static Bifurcation AtBat(DecisionCondition chance) => Turn(Chance(Offense, chance), Timing.None);
    static Bifurcation AtBatBehind() => Turn(Chance(Offense, new IsReversibleByHomerun(), new CurrentScoreDifference(GT, FarBehind)), Timing.None);
    static Bifurcation InFieldAhead(DecisionCondition danger) => Turn(Timing.None, Chance(Defense, danger, new CurrentScoreDifference(LT, Close)));

    /// The duel before an at-bat that is a chance. After one that brought its batter on base, the sign that a duel may follow.
    static Bifurcation Chance(DramaPlayTimingType duel, DecisionCondition? chance = null, DecisionCondition? isClose = null) =>
        new(chance == null ? Before : new AllPassed { Before, chance })
        {
            TrueNode = new Timing(duel),
            FalseNode = new Bifurcation(isClose == null
                ? new AllPassed { After, new IsPreviousHitterOnBase() }
                : new AllPassed { After, isClose, new IsPreviousHitterOnBase() })
            {
                TrueNode = new Timing(duel == Offense ? OffenseSign : DefenseSign),
            },
        };
}
