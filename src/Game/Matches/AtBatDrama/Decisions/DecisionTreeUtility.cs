namespace Quorvin.Match.AtBatDrama;

using static DramaPlayTimingType;
using static Relation.RelationType;

/// When duels come: in close moments, and of those of a half inning in the one that weighs most. Nobody knows what is still to come,
/// so they wait until it is now or never. Only the ninth has two in a half, of which the first needn't wait.
public static class DecisionTreeUtility
{
    /// <param name="waits">Without waiting it tells where a duel may still come.</param>
    public static Selector CreateDefaultDecisionTree(bool waits = true)
    {
        Inning ninth = new(9, true), last = new(9, false);
        var close = CreateDecisionTreeUntil9Top();
        return new()
        {
            { new CurrentInningWithin(new(1, true), new(8, false)), waits ? new Bifurcation(new IsUnderPressure()) { TrueNode = UnlessPlayed(1, close) } : UnlessPlayed(1, close) },
            { new CurrentInning(ninth), InNinth(close) },
            { new CurrentInning(last), InNinth(CreateDecisionTreeAt9Bottom()) },
        };
    }

    static Selector CreateDecisionTreeUntil9Top() => new()
    {
        { new CurrentScoreDifference(EQ, 0), Turn(Chance(Offense, new ExistScoringRunner()), Chance(Defense, new ExistScoringRunner())) },
        { new CurrentScoreDifference(GT, 0), InFieldAhead(new IsReversibleByHomerun()) },
        { new CurrentScoreDifference(LT, 0), AtBatBehind() },
    };

    /// A tie is a chance whoever stands on base, and to defend a lead even one run that ties is too much.
    static Selector CreateDecisionTreeAt9Bottom() => new()
    {
        { new CurrentScoreDifference(EQ, 0), Turn(Chance(Offense), Chance(Defense, new ExistScoringRunner())) },
        { new CurrentScoreDifference(GT, 0), InFieldAhead(new IsAbleToCatchUpByHomerun()) },
        { new CurrentScoreDifference(LT, 0), AtBatBehind() },
    };

    static Bifurcation InNinth(IDecisionTreeNode node) =>
        new(new IsUnderPressure()) { TrueNode = UnlessPlayed(2, node), FalseNode = UnlessPlayed(1, node) };

    static Bifurcation UnlessPlayed(int count, IDecisionTreeNode node) => new(!new AlreadyPlayedInHalf(count)) { TrueNode = node };

    static Bifurcation Turn(IDecisionTreeNode atBat, IDecisionTreeNode inField) =>
        new(new PlayerTurn(isOffence: true)) { TrueNode = atBat, FalseNode = inField };

    static Bifurcation AtBatBehind() => Turn(Chance(Offense, new IsReversibleByHomerun()), Timing.None);
    static Bifurcation InFieldAhead(DecisionCondition danger) => Turn(Timing.None, Chance(Defense, danger));

    /// The duel before an at-bat that is a chance. When that has come from the last batter, who is on base, a sign announces it.
    static Bifurcation Chance(DramaPlayTimingType duel, params ReadOnlySpan<DecisionCondition> chance)
    {
        var conditions = new AllPassed { !new IsBatterWeak() };
        foreach (var condition in chance) conditions.Add(condition);
        var sign = new Bifurcation(new IsPreviousHitterOnBase()) { TrueNode = new Timing(duel == Offense ? OffenseSign : DefenseSign) };
        return new(conditions) { TrueNode = new Bifurcation(new IsAfterAtBatTiming()) { TrueNode = sign, FalseNode = new Timing(duel) } };
    }
}
