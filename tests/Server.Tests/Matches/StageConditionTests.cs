/*
 * Checks MatchOutcome.Meets for limits on runs allowed, runs scored and the lead.
 */
namespace Quorvin.LocalServer;

/// The conditions of a stage besides a win.
public sealed class StageConditionTests
{
    const int Loss = 1, Gain = 2, GainLoss = 3;

    /// <summary>
    /// Gain needs runs &gt;= value and GainLoss runs - allowed &gt;= value, unless a walk-off
    /// stands in for them; Loss needs allowed &lt;= value, walk-off or not.
    /// </summary>
    [Theory]
    [InlineData(Loss, 3, 5, 3, false, true)]
    [InlineData(Loss, 3, 5, 4, true, false)]
    [InlineData(Gain, 4, 4, 3, false, true)]
    [InlineData(Gain, 4, 3, 2, false, false)]
    [InlineData(Gain, 4, 3, 2, true, true)]
    [InlineData(GainLoss, 2, 5, 3, false, true)]
    [InlineData(GainLoss, 2, 4, 3, false, false)]
    [InlineData(GainLoss, 2, 4, 3, true, true)]
    public void A_walk_off_is_as_good_as_any_number_of_runs(int type, int value, int runs, int allowed, bool isWalkOff, bool isMet) =>
        Assert.Equal(isMet, new MatchOutcome(runs, allowed, false, []) { IsWalkOff = isWalkOff }
            .Meets(new() { conditionType = type, value1 = value }, cheers: 0));
}
