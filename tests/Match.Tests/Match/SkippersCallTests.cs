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
    const int MostInHalf = 3, LeastGain = 2, LeastGainWithNobodyOn = 5;

    // Those of a new school.
    protected override int[] Playbook => [21101, 21201, 21401, 22101, 23101, 23201, 24101, 25101, 25201, 25301];

    /// At each stop: the energy, and what the orders cost that can be paid, and bring for each aim.
    readonly List<(bool Bats, int Energy, (int Cost, int[] Gains)[] Offers)> choices = [];

    protected override PolicyNote Policy => new() { autoSub = true, autoSteal = true, staminaBorder = 2000, stealBorder = 70, activeBenchCount = 3 };

    [Theory]
    [InlineData(false, false, 15)]
    [InlineData(true, false, 16)]       // with all her energy left
    [InlineData(true, true, 13)]
    public void The_skipper_is_asked_a_few_times_and_wherever_the_match_turns(bool hasDuels, bool gives, double most)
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
        Assert.InRange(asked.Average(), 7, most); // with those about pitchers
        Assert.True(asked.Min() >= 2); // a rout is left alone
    }

    [Fact]
    public void On_the_first_day_she_may_watch_more()
    {
        var played = Enumerable.Range(1, Matches(24)).Select(seed => Play(seed, hasDuels: true, gives: true, isFirstDay: true)).ToList();
        Assert.InRange(played.Average(match => match.Stops.Count), 4, 10);
        Assert.All(played, match => Assert.Empty(match.Missed));
    }

    /// One run or a big inning: hardly ever one order is the best for both unless it is dear. Energy that is spent is missed later.
    [Fact]
    public void At_a_stop_there_is_something_to_choose()
    {
        for (int seed = 1; seed <= Matches(24); seed++) Play(seed, hasDuels: true, gives: true);
        foreach (var side in choices.GroupBy(choice => choice.Bats))
        {
            var offers = side.Select(choice => choice.Offers).Where(orders => orders.Length > 1 && orders[0].Gains.Length > 1).ToArray();
            Assert.InRange(offers.Average(orders => BestFor(0, orders) == BestFor(1, orders) ? 1.0 : 0), 0, 0.65);
            Assert.InRange(offers.Average(orders => BestFor(0, orders) == BestFor(1, orders) && BestFor(0, orders).Cost < orders.Max(order => order.Cost) ? 1.0 : 0), 0, 0.3);
        }
        Assert.InRange(choices.Average(choice => choice.Energy), 3, 9);

        static (int Cost, int[] Gains) BestFor(int aim, (int Cost, int[] Gains)[] orders) => orders.MaxBy(order => (order.Gains[aim], -order.Cost));
    }

    /// Half inning, own and rival's score, bases, outs, and whether she is asked.
    [Theory]
    [InlineData(12, "2-2", "123", 1, true)]
    [InlineData(9, "3-6", "1--", 2, false)]
    [InlineData(9, "6-3", "1--", 2, false)]
    [InlineData(12, "7-3", "1--", 1, false)]
    [InlineData(17, "1-2", "---", 0, true)]      // the last inning of a close match
    [InlineData(17, "1-2", "---", 2, true)]
    [InlineData(16, "2-1", "---", 2, true)]
    [InlineData(17, "0-4", "1--", 1, true)]      // her last chance
    [InlineData(17, "0-4", "---", 1, false)]
    [InlineData(17, "0-5", "1--", 1, false)]
    [InlineData(17, "0-3", "---", 2, true)]
    [InlineData(16, "9-3", "12-", 0, false)]
    [InlineData(16, "9-5", "1--", 0, true)]      // a lead melts
    [InlineData(16, "9-5", "---", 0, false)]
    [InlineData(14, "6-3", "12-", 1, true)]      // a rally, before its hit
    [InlineData(14, "6-4", "1--", 1, true)]      // the tying run is at bat
    [InlineData(14, "9-3", "12-", 1, false)]
    [InlineData(14, "3-6", "12-", 1, false)]
    [InlineData(8, "1-5", "123", 0, true)]       // four behind is not the end
    [InlineData(9, "3-0", "12-", 1, false)]     // nothing is in danger
    [InlineData(7, "6-1", "---", 2, false)]
    [InlineData(10, "3-0", "---", 2, false)]
    [InlineData(10, "6-1", "123", 1, true)]
    [InlineData(7, "1-1", "--3", 1, true)]
    [InlineData(8, "1-1", "-2-", 2, true)]
    [InlineData(4, "2-0", "1-3", 2, true)]
    [InlineData(1, "2-0", "1--", 2, false)]
    [InlineData(3, "0-0", "---", 0, false)]
    public void The_match_stops_where_it_turns(int half, string score, string bases, int outs, bool isWorth)
    {
        var pace = new StopPace();
        var now = At(half, score, bases, outs);
        for (int i = 0; i < half / 3; i++) pace.Ask(half - 1, now);
        Assert.Equal(isWorth, pace.IsWorth(half, now));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_half_inning_asks_again_only_when_more_hangs_on_it(bool isFirstDay)
    {
        var pace = new StopPace(isFirstDay);
        bool Asks(int half, string bases, int outs)
        {
            var now = At(half, "1-1", bases, outs);
            bool asks = pace.IsWorth(half, now);
            if (asks) pace.Ask(half, now);
            return asks;
        }
        Assert.Equal([true, !isFirstDay, false], [Asks(5, "-2-", 2), Asks(5, "-23", 1), Asks(5, "-23", 1)]);
        Assert.Equal([true, false, true], [Asks(9, "12-", 0), Asks(9, "12-", 1), Asks(9, "12-", 2)]);
        Assert.Equal([true, false, true], [Asks(13, "-2-", 1), Asks(13, "-2-", 1), Asks(13, "123", 1)]);
    }

    [Fact]
    public void A_rally_asks_again_only_when_the_match_may_turn()
    {
        var pace = new StopPace();
        pace.Ask(14, At(14, "6-3", "12-", 1)); // about the pitcher
        bool Asks(string score, string bases)
        {
            var now = At(14, score, bases, 1);
            bool asks = pace.IsWorth(14, now);
            if (asks) pace.Ask(14, now);
            return asks;
        }
        Assert.Equal([false, false, true, true], [Asks("6-3", "12-"), Asks("6-3", "12-"), Asks("6-4", "123"), Asks("6-4", "123")]);
    }

    /// Half inning, own and rival's score, bases and outs: in scoring position in a close game, and late where much hangs on it.
    [Theory]
    [InlineData(0, "0-0", "--3", 2, true)]
    [InlineData(5, "0-1", "1--", 0, false)]
    [InlineData(1, "0-0", "1--", 2, false)]
    [InlineData(5, "0-2", "-2-", 1, true)]
    [InlineData(5, "0-3", "-2-", 1, false)]
    public void The_rule_is_the_same_on_every_day(int half, string score, string bases, int outs, bool isWorth)
    {
        foreach (bool isFirstDay in new[] { false, true }) Assert.Equal(isWorth, new StopPace(isFirstDay).IsWorth(half, At(half, score, bases, outs)));
    }

    // The player bats in the bottom halves.
    static GameSituation At(int half, string score, string bases, int outs) => new(half % 2 == 1)
    {
        playerScore = score[0] - '0', rivalScore = score[2] - '0', outCount = outs, baseSituation = new(half % 2 == 1, [.. bases.Select(name => name == '-' ? 0 : (ulong)name)]),
    };

    [Fact]
    public void A_half_asks_three_times_at_most_unless_the_next_out_ends_a_close_match()
    {
        var pace = new StopPace();
        bool Asks(string bases, int outs)
        {
            var now = At(16, "2-1", bases, outs);
            bool asks = pace.IsWorth(16, now);
            if (asks) pace.Ask(16, now);
            return asks;
        }
        Assert.Equal([true, true, true, false, true], [Asks("1--", 0), Asks("12-", 0), Asks("123", 0), Asks("123", 1), Asks("-2-", 2)]);
    }

    /// Plays a match, with an order at each question or none, and lists the half innings of turns that passed without a question.
    /// After three questions one may.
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
                pace.Ask(half, now);
                times[half] = times.GetValueOrDefault(half) + 1;
                stops.Add((isDuel ? null : MatchStopSetting.Reason, Context.AtBat.Pitcher.memberId));
                AutoMatchSimulator.SetInitialOperation();
                var orders = Array.FindAll(new OrderMenu(LogicCore.GetValidTactics().FindAll(tactic => !tactic.IsLeftToBench)).Offers,
                    offer => offer is { Order.EnoughCost: true, Order.Substitution: false });
                choices.Add((now.isPlayerTurn, core.RemainCost, [.. orders.Select(offer => (offer.Order.Cost, offer.Brings!.Aims.Select(aim => aim.Gain).ToArray()))]));
                var helpful = Array.FindAll(orders, offer => offer.Gain > 0);
                if (gives && helpful.Length > 0) core.Operate(helpful[(seed + half) % helpful.Length].Order);
            }
            else if (times.GetValueOrDefault(half) < MostInHalf && (new MatchMoment(now, half).Stakes > Turn || IsOwnLastOut(now))
                && AtBatOutlook.Best()?.Gain >= (now.NumOfBaseRunner == 0 ? LeastGainWithNobodyOn : LeastGain))
                missed.Add(half);
            AutoMatchSimulator.GenerateAtBat();
            core.FinishInning();
        }
        return (stops, missed);

        static bool IsOwnLastOut(GameSituation now) => now is { isPlayerTurn: true, outCount: 2, IsFullBaseWithinGrandSlam: true };
    }
}
