using Quorvin.Match.Data;
using Quorvin.Model;
using Quorvin.Scene.MatchSetting;
using static Quorvin.Match.Animation.NeoStage.StopInfomationHelper;

namespace Quorvin.Match;

/// How often a match asks its skipper, and why.
public sealed class SkippersCallTests : MatchOnScreen
{
    // Those of a new school.
    protected override int[] Playbook => [21101, 21201, 22101, 23101, 24101, 25101, 25201, 25301];
    protected override PolicyNote Policy => new() { autoSub = true, autoSteal = true, staminaBorder = 2000, stealBorder = 70, activeBenchCount = 3 };

    [Fact]
    public void Who_always_declines_is_asked_often_enough_and_not_too_often()
    {
        List<int> asked = [];
        for (int seed = 1; seed <= Matches(24); seed++)
        {
            var stops = Decline(seed);
            asked.Add(stops.Count);
            Assert.All(stops.Where(stop => stop.Reason is CauseType.Tired or CauseType.HitHard).GroupBy(stop => stop.Pitcher),
                same => Assert.InRange(same.Count(), 1, 2));
        }
        Assert.InRange(asked.Average(), 12, 18);
    }

    /// Plays a match without any order.
    List<(CauseType? Reason, ulong Pitcher)> Decline(int seed)
    {
        var match = PlayBall(seed, SimpleStopTiming.AtPinchOrChance);
        var core = match.LogicCore;
        List<(CauseType?, ulong)> stops = [];
        core.CurrentInning().BeforeAtBat();
        AutoMatchSimulator.SetInitialOperation();
        while (!core.IsGameSet())
        {
            core.CurrentInning().BeforeAtBat();
            AtBatFromSimulator.ClearCache(keepBefore: true);
            if (match.stopSetting.CheckStop(Context.AtBat.AfterGameSituation, core.CurrentInning().inningNumber.current,
                core.Simulator!.IsPlayerTurn(), Context.AtBat.Batter.memberId))
            {
                stops.Add((MatchStopSetting.Reason, Context.AtBat.Pitcher.memberId));
                AutoMatchSimulator.SetInitialOperation();
            }
            AutoMatchSimulator.GenerateAtBat();
            core.FinishInning();
        }
        return stops;
    }
}
