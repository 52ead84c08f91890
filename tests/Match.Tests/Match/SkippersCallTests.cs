using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Quorvin.Model;
using Quorvin.Scene.MatchSetting;
using GameSituation = Quorvin.Match.Data.GameSituation;
using static Quorvin.Match.Animation.NeoStage.StopInfomationHelper;

namespace Quorvin.Match;

/// How often a match asks its skipper, and why.
public sealed class SkippersCallTests : MatchOnScreen
{
    // Those of a new school.
    protected override int[] Playbook => [21101, 21201, 22101, 23101, 24101, 25101, 25201, 25301];
    protected override PolicyNote Policy => new() { autoSub = true, autoSteal = true, staminaBorder = 2000, stealBorder = 70, activeBenchCount = 3 };

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_always_declines_is_asked_about_once_an_inning(bool hasDuels)
    {
        List<int> asked = [];
        for (int seed = 1; seed <= Matches(24); seed++)
        {
            var (stops, longestQuiet) = Decline(seed, hasDuels);
            asked.Add(stops.Count);
            Assert.InRange(longestQuiet, 0, 1);
            Assert.All(stops.Where(stop => stop.Reason is CauseType.Tired or CauseType.HitHard).GroupBy(stop => stop.Pitcher),
                same => Assert.InRange(same.Count(), 1, 2));
        }
        Assert.InRange(asked.Average(), 7, 11);
    }

    /// Of the moments that may call for an order: half inning, bases, outs, the batter's place, whether a duel may follow, and whether she is asked.
    [Theory]
    [InlineData(1, "-2-", 1, 4, false, true)]
    [InlineData(1, "-2-", 1, 4, true, false)]       // it is asked there
    [InlineData(13, "-2-", 0, 4, true, true)]       // a bunt can't wait
    [InlineData(0, "-2-", 0, 4, true, false)]
    [InlineData(0, "-23", 1, 9, false, false)]      // nobody to fear
    [InlineData(0, "123", 1, 9, false, true)]
    [InlineData(5, "-2-", 1, 9, false, false)]
    [InlineData(15, "-2-", 1, 9, false, true)]      // somebody may bat for her
    [InlineData(8, "1--", 1, 4, false, false)]
    [InlineData(9, "1--", 0, 4, false, true)]
    [InlineData(9, "1--", 1, 4, false, false)]
    public void Only_the_best_moments_stop_the_match(int half, string bases, int outs, int place, bool awaitsDuel, bool isWorth)
    {
        var now = At(half, bases, outs);
        Assert.Equal(isWorth, new StopPace().IsWorth(half, now, place, awaitsDuel));
    }

    [Fact]
    public void A_half_inning_asks_again_only_when_more_hangs_on_it()
    {
        var pace = new StopPace();
        bool Asks(int half, string bases)
        {
            bool asks = pace.IsWorth(half, At(half, bases, 1), place: 4, awaitsDuel: false);
            if (asks) pace.Ask(half, At(half, bases, 1));
            return asks;
        }
        Assert.Equal([true, false, true, false, true], [Asks(3, "-2-"), Asks(3, "12-"), Asks(3, "123"), Asks(3, "123"), Asks(5, "-2-")]);
        Assert.Equal([false, true], [Asks(6, "-2-"), Asks(6, "-23")]);
        Assert.Equal([true, true, false], [Asks(17, "-2-"), Asks(17, "12-"), Asks(17, "12-")]);
    }

    // The player bats in the bottom halves.
    static GameSituation At(int half, string bases, int outs) => new(half % 2 == 1)
    {
        outCount = outs, baseSituation = new(half % 2 == 1, [.. bases.Select(name => name == '-' ? 0 : (ulong)name)]),
    };

    /// Plays a match without any order. It is quiet for as many innings as pass without a question, though one was worth it.
    (List<(CauseType? Reason, ulong Pitcher)> Stops, int LongestQuiet) Decline(int seed, bool hasDuels)
    {
        var match = PlayBall(seed, SimpleStopTiming.AtPinchOrChance, hasDuels: hasDuels);
        var core = match.LogicCore;
        var duels = new AtBatDramaPlayer(DecisionTreeUtility.CreateDefaultDecisionTree());
        var pace = new StopPace();
        List<(CauseType?, ulong)> stops = [];
        HashSet<int> worth = [], asked = [];
        core.CurrentInning().BeforeAtBat();
        AutoMatchSimulator.SetInitialOperation();
        while (!core.IsGameSet())
        {
            core.CurrentInning().BeforeAtBat();
            AtBatFromSimulator.ClearCache(keepBefore: true);
            var (now, inning) = (Context.AtBat.AfterGameSituation, core.CurrentInning().inningNumber.current);
            bool isTop = core.Simulator!.OnTop();
            int half = inning * 2 - (isTop ? 2 : 1);
            if (match.stopSetting.HasEnergyToSpare(now, inning)) worth.Add(inning);
            match.LogicCore.AskAboutRelief(match.stopSetting.AsksAboutRelief(now, inning));
            bool isDuel = hasDuels && LogicCore.CanOrder && duels.CheckTiming(afterAtBat: false) is (DramaPlayTimingType.Offense or DramaPlayTimingType.Defense);
            if (isDuel) duels.AddPlayedDramaInning(new(core.Simulator.InningNumber(), isTop));
            if (isDuel || pace.IsDue(match.stopSetting, half, awaitsDuel: hasDuels && duels.IsToCome))
            {
                pace.Ask(half, now);
                stops.Add((isDuel ? null : MatchStopSetting.Reason, Context.AtBat.Pitcher.memberId));
                asked.Add(inning);
                AutoMatchSimulator.SetInitialOperation();
            }
            AutoMatchSimulator.GenerateAtBat();
            core.FinishInning();
        }
        int quiet = 0, longest = 0;
        for (int inning = 1; inning <= MatchCommon.InningMax; inning++)
            longest = Math.Max(longest, quiet = worth.Contains(inning) && !asked.Contains(inning) ? quiet + 1 : 0);
        return (stops, longest);
    }
}
