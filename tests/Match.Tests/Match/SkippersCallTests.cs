using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Model;
using Quorvin.Scene.MatchSetting;
using GameSituation = Quorvin.Match.Data.GameSituation;
using static Quorvin.Match.Animation.NeoStage.StopInformationHelper;

namespace Quorvin.Match;

/// How often a match asks its skipper, and why.
public sealed class SkippersCallTests : MatchOnScreen
{
    const double Turn = 0.14;
    const int MostInHalf = 3, Most = 15, MostOnFirstDay = 10;

    // Those of a new school.
    protected override int[] Playbook => [21101, 21201, 21401, 22101, 23101, 23201, 24101, 25101, 25201, 25301];

    /// At each stop: the energy, and what the orders cost, and bring for each aim.
    readonly List<(bool Bats, int Energy, (int Cost, int[] Gains)[] Offers)> choices = [];

    protected override PolicyNote Policy => new() { autoSub = true, autoSteal = true, staminaBorder = 2000, stealBorder = 70, activeBenchCount = 3 };

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_skipper_is_asked_a_few_times_and_wherever_the_match_turns(bool hasDuels) => PlayAll(hasDuels, gives: false); // with all her energy left

    void PlayAll(bool hasDuels, bool gives)
    {
        List<int> asked = [];
        for (int seed = 1; seed <= Matches(24); seed++)
        {
            var (stops, missed) = Play(seed, hasDuels, gives);
            asked.Add(stops.Count);
            Assert.Empty(missed);
            Assert.All(stops.Where(stop => stop.Reason is CauseType.Tired or CauseType.HitHard).GroupBy(stop => stop.Pitcher),
                same => Assert.InRange(same.Count(), 1, 2));
        }
        Assert.InRange(asked.Average(), 7, 14); // with those about pitchers
        Assert.True(asked.Min() >= 2); // a rout is left alone
    }

    [Fact]
    public void On_the_first_day_she_may_watch_more()
    {
        var played = Enumerable.Range(1, Matches(24)).Select(seed => Play(seed, hasDuels: true, gives: true, isFirstDay: true)).ToList();
        Assert.InRange(played.Average(match => match.Stops.Count), 4, 12);
        Assert.All(played, match => Assert.Empty(match.Missed));
    }

    /// One run or a big inning: hardly ever one order is the best for both unless it is dear. Energy that is spent is missed later.
    [Fact]
    public void At_a_stop_there_is_something_to_choose()
    {
        PlayAll(hasDuels: true, gives: true);
        foreach (var side in choices.GroupBy(choice => choice.Bats))
        {
            var offers = side.Select(choice => choice.Offers).Where(orders => orders.Length > 1 && orders[0].Gains.Length > 1).ToArray();
            Assert.InRange(offers.Average(orders => BestFor(0, orders) == BestFor(1, orders) ? 1.0 : 0), 0, 0.65);
            Assert.InRange(offers.Average(orders => BestFor(0, orders) == BestFor(1, orders) && BestFor(0, orders).Cost < orders.Max(order => order.Cost) ? 1.0 : 0), 0, 0.35);
        }
        Assert.InRange(choices.Average(choice => choice.Energy), 3, 11);

        static (int Cost, int[] Gains) BestFor(int aim, (int Cost, int[] Gains)[] orders) => orders.MaxBy(order => (order.Gains[aim], -order.Cost));
    }

    /// Half inning, own and rival's score, bases, outs, energy, and whether she is asked.
    [Theory]
    [InlineData(1, "0-0", "-2-", 1, 10, true)]      // a close match
    [InlineData(3, "0-0", "---", 0, 10, false)]
    [InlineData(8, "1-1", "-2-", 2, 10, true)]
    [InlineData(12, "2-2", "123", 1, 3, true)]
    [InlineData(17, "1-2", "---", 0, 10, true)]
    [InlineData(16, "2-1", "-2-", 2, 3, true)]
    [InlineData(7, "1-4", "12-", 1, 10, true)]      // behind, with runners on
    [InlineData(7, "1-7", "12-", 1, 10, true)]
    [InlineData(7, "1-7", "---", 1, 20, false)]
    [InlineData(7, "1-3", "---", 0, 10, false)]
    [InlineData(7, "1-3", "---", 0, 18, true)]      // with energy that lies idle
    [InlineData(17, "1-7", "12-", 1, 20, true)]
    [InlineData(17, "0-4", "---", 0, 20, true)]
    [InlineData(17, "0-9", "1--", 1, 20, false)]
    [InlineData(11, "4-1", "12-", 0, 20, true)]     // ahead, but with two on
    [InlineData(10, "4-1", "1--", 1, 10, false)]
    [InlineData(10, "4-1", "1--", 1, 20, true)]     // with energy to spare
    [InlineData(14, "9-3", "12-", 1, 20, false)]
    [InlineData(16, "9-5", "---", 1, 20, false)]
    public void The_match_stops_where_much_hangs_on_the_at_bat_for_the_energy_at_hand(int half, string score, string bases, int outs, int energy, bool isWorth) =>
        Assert.Equal(isWorth, Asked(half, out int given).IsWorth(half, At(half, score, bases, outs), energy, given));

    /// Half inning, own and rival's score, bases, outs.
    [Theory]
    [InlineData(14, "3-3", "---", 0, true)]
    [InlineData(13, "3-3", "123", 2, false)]        // too early
    [InlineData(14, "4-3", "---", 0, true)]
    [InlineData(14, "5-3", "---", 0, false)]        // a home run isn't enough
    [InlineData(14, "5-3", "1--", 0, true)]
    [InlineData(15, "5-3", "123", 0, false)]        // they only get further away
    [InlineData(16, "5-3", "---", 2, true)]         // the last out
    [InlineData(17, "2-5", "123", 2, false)]
    public void Late_in_a_close_match_every_swing_counts_that_may_turn_or_end_it(int half, string score, string bases, int outs, bool isDeciding) =>
        Assert.Equal(isDeciding, new MatchMoment(At(half, score, bases, outs), half).IsDeciding);

    [Theory]
    [InlineData(false, "1-1", "-2-", 1, new[] { true, true, false })]
    [InlineData(true, "1-1", "-2-", 1, new[] { true, false, false })]
    [InlineData(false, "0-2", "12-", 1, new[] { true, true, false })]
    public void Each_question_in_a_half_makes_the_next_one_dearer(bool isFirstDay, string score, string bases, int outs, bool[] asks)
    {
        var pace = Asked(9, out int given, isFirstDay);
        Assert.Equal(asks, asks.Select(_ =>
        {
            bool isWorth = pace.IsWorth(9, At(9, score, bases, outs), 14, given);
            pace.Ask(9);
            given++;
            return isWorth;
        }));
        Assert.True(pace.IsWorth(11, At(11, score, bases, outs), 14, given));
    }

    /// As often as usual before that half, and every time she has given an order.
    static StopPace Asked(int half, out int times, bool isFirstDay = false)
    {
        var pace = new StopPace(isFirstDay);
        times = half / 2;
        for (int i = 0; i < times; i++) pace.Ask(i * 2);
        return pace;
    }

    // The player bats in the bottom halves.
    static GameSituation At(int half, string score, string bases, int outs) => new(half % 2 == 1)
    {
        playerScore = score[0] - '0', rivalScore = score[2] - '0', outCount = outs, baseSituation = new(half % 2 == 1, [.. bases.Select(name => name == '-' ? 0 : (ulong)name)]),
    };

    /// Plays a match, with an order at each question or none, and lists the half innings of turns that passed without a question.
    /// After three questions one may, unless it is a great chance.
    (List<(CauseType? Reason, ulong Pitcher)> Stops, List<int> Missed) Play(int seed, bool hasDuels, bool gives, bool isFirstDay = false)
    {
        var match = PlayBall(seed, SimpleStopTiming.AtPinchOrChance, hasDuels: hasDuels);
        var core = match.LogicCore;
        var duels = new AtBatDramaPlayer(DecisionTreeUtility.CreateDefaultDecisionTree());
        var pace = new StopPace(isFirstDay);
        List<(CauseType?, ulong)> stops = [];
        List<int> missed = [];
        Dictionary<int, int> times = [];
        core.CurrentInning().BeforeAtBat();
        AutoMatchSimulator.SetInitialOperation();
        while (!core.IsGameSet())
        {
            core.CurrentInning().BeforeAtBat();
            AtBatFromSimulator.ClearCache(keepBefore: true);
            var (now, inning) = (Context.AtBat.AfterGameSituation, core.CurrentInning().inningNumber.current);
            bool isTop = core.Simulator!.OnTop();
            int half = inning * 2 - (isTop ? 2 : 1);
            match.LogicCore.AskAboutRelief(match.stopSetting.AsksAboutRelief(now, inning));
            bool isDuel = hasDuels && duels.IsDue;
            if (isDuel) duels.AddPlayedDramaInning(new(core.Simulator.InningNumber(), isTop));
            if (isDuel || pace.IsDue(match.stopSetting, half))
            {
                pace.Ask(half);
                times[half] = times.GetValueOrDefault(half) + 1;
                stops.Add((isDuel ? null : MatchStopSetting.Reason, Context.AtBat.Pitcher.memberId));
                AutoMatchSimulator.SetInitialOperation();
                var orders = Array.FindAll(new OrderMenu(LogicCore.GetValidTactics().FindAll(tactic => !tactic.IsLeftToBench)).Offers,
                    offer => !offer.Order.Substitution);
                choices.Add((now.isPlayerTurn, core.RemainCost, [.. orders.Select(offer => (offer.Order.Cost, offer.Brings!.Aims.Select(aim => aim.Gain).ToArray()))]));
                var helpful = Array.FindAll(orders, offer => offer.Gain > 0);
                if (gives && helpful.Length > 0) core.Operate(helpful[(seed + half) % helpful.Length].Order);
            }
            else if (times.GetValueOrDefault(half) < MostInHalf && (now.IsGreatChance ? LogicCore.CanOrder && OrderMenu.For(inning).LeavesChoice
                : new MatchMoment(now, half).Stakes > Turn && OrderMenu.For(inning).IsQuestion))
            {
                if (stops.Count < (isFirstDay ? MostOnFirstDay : Most)) missed.Add(half);
            }
            AutoMatchSimulator.GenerateAtBat();
            core.FinishInning();
        }
        return (stops, missed);
    }
}
