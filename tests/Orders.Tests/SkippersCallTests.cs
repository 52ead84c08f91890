using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Model;
using Quorvin.Scene.MatchSetting;
using GameSituation = Quorvin.Match.Data.GameSituation;
using Speed = Quorvin.Match.Game.Ui.Speed;
using static Quorvin.Match.Animation.NeoStage.StopInformationHelper;

namespace Quorvin.Match;

/// How often a match stops for the player, and why.
public sealed class SkippersCallTests : MatchOnScreen
{
    const int Most = 60;        // in a tie-break, each batter has runners

    // The orders of a new school.
    protected override int[] Playbook => [21101, 21201, 21401, 22101, 22201, 23101, 23201, 23301, 24101, 24201, 24301, 25101, 25201, 25301];

    /// For each stop: whether there was a card that the player couldn't pay for.
    readonly List<bool> choices = [];

    protected override PolicyNote Policy => new() { autoSub = true, autoSteal = true, staminaBorder = 2000, stealBorder = 70, activeBenchCount = 3 };

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    // with all her energy
    public void The_skipper_is_asked_a_few_times_and_in_each_late_half_that_may_decide(bool hasDuels) => PlayAll(hasDuels, gives: false);

    void PlayAll(bool hasDuels, bool gives)
    {
        List<int> asked = [];
        for (int seed = 1; seed <= Matches(16); seed++)
        {
            var (stops, missed) = Play(seed, hasDuels, gives);
            asked.Add(stops.Count);
            Assert.Empty(missed);
            Assert.All(stops.Where(stop => stop.Reason is CauseType.Tired or CauseType.HitHard).GroupBy(stop => stop.Pitcher),
                same => Assert.InRange(same.Count(), 1, 2));
        }
        Assert.InRange(asked.Average(), 5, 28); // includes the questions about pitchers
        Assert.InRange(asked.Max(), 0, Most);
        Assert.True(asked.Min() >= 1); // one-sided matches have few questions
    }

    /// Nobody gives an order, so both matches go the same way.
    [Fact]
    public void Who_skips_is_asked_at_the_same_moments_as_who_watches()
    {
        for (int seed = 1; seed <= Matches(3); seed++) Assert.Equal(Questions(seed, skips: false), Questions(seed, skips: true));
    }

    List<(int Half, int Batter)> Questions(int seed, bool skips)
    {
        var match = Open(seed, SimpleStopTiming.AtPinchOrChance);
        List<(int, int)> asked = [];
        if (skips) Speed.Skip();
        PlayOn(() =>
        {
            if (!Speed.IsWaiting) return match.LogicCore.IsGameSet();
            asked.Add((Context.Sequence!.HalfInningIndex, Context.Sequence.AtBatIndex));
            if (skips) LetPlayAndSkip();
            else Speed.Play();
            return false;
        }, mostFrames: 20_000);
        return asked;
    }

    /// Spent energy is missing later, but rarely all of it.
    [Fact]
    public void At_a_question_the_dearest_card_may_be_too_dear()
    {
        PlayAll(hasDuels: true, gives: true);
        Assert.InRange(choices.Average(isShort => isShort ? 1.0 : 0), 0.02, 0.5);
    }

    /// Half-inning, own and rival's score, bases, outs.
    [Theory]
    [InlineData(1, "0-0", "-2-", 1, true)]
    [InlineData(1, "0-0", "-2-", 2, false)]
    [InlineData(12, "2-2", "123", 2, true)]
    [InlineData(7, "1-3", "12-", 1, true)]
    [InlineData(7, "1-4", "12-", 1, false)]         // no hit would tie it
    [InlineData(13, "2-1", "-2-", 1, true)]
    [InlineData(13, "4-1", "-23", 0, false)]
    [InlineData(7, "3-3", "--3", 2, false)]
    [InlineData(10, "5-5", "--3", 2, true)]         // from the fifth inning on, the last out counts, too
    [InlineData(15, "1-3", "1--", 1, true)]         // from the eighth inning on, a home run with runners on base counts, too
    [InlineData(15, "1-4", "1--", 1, false)]
    [InlineData(13, "1-3", "1--", 1, false)]
    [InlineData(16, "2-1", "---", 1, true)]         // one swing could tie it
    [InlineData(17, "1-2", "---", 2, true)]
    [InlineData(17, "0-2", "1--", 1, true)]
    [InlineData(17, "0-2", "---", 0, false)]
    [InlineData(17, "3-3", "---", 1, true)]         // any run ends the match
    [InlineData(16, "3-3", "---", 1, false)]
    [InlineData(18, "3-3", "---", 1, false)]        // also in a tie-break
    [InlineData(19, "3-3", "---", 1, true)]
    public void A_match_turns_where_hits_may_tie_it_or_take_the_lead(int half, string score, string bases, int outs, bool isTurningPoint) =>
        Assert.Equal(isTurningPoint, new MatchMoment(At(half, score, bases, outs), half).IsTurningPoint);

    /// Except for orders without a price: another pitcher, a change of players, and a scratched nose.
    [Theory]
    [InlineData(SimpleStopTiming.AtPinchOrChance)]
    [InlineData(SimpleStopTiming.AtRunnerExistsScoringPositionFielding)]
    [InlineData(SimpleStopTiming.Customize)]
    public void Without_energy_nobody_is_asked(SimpleStopTiming timing)
    {
        int scratches = 0;
        for (int seed = 1; seed <= Matches(4); seed++)
        {
            var match = PlayBall(seed, timing);
            match.stopSetting.FullStopTiming |= FullStopTiming.LeadTo3Or;
            var (core, pace) = (match.LogicCore, new StopPace());
            while (!core.IsGameSet())
            {
                core.CurrentInning().BeforeAtBat();
                TakeEnergy();
                AtBatFromSimulator.ClearCache(keepBefore: true);
                AssertBenchIsOffered();
                int half = new AtBatDrama.Inning(core.Simulator!.InningNumber(), core.Simulator.OnTop()).HalfIndex;
                // A swing that may decide the match is shown all the same.
                if (AtBatDrama.DuelPace.IsFateful && new MatchMoment(Context.AtBat.AfterGameSituation, half).IsHuge)
                    Assert.True(OrderMenu.ForPlay().HasChoice || new AtBatDrama.DuelPace().IsDue);
                if (OrderMenu.ForPlay().HasChoice) scratches++;
                if (pace.IsDue(match.stopSetting, half))
                {
                    pace.Ask(half);
                    Assert.True(MatchStopSetting.IsAboutRelief || OrderMenu.ForAll().HasChoice);
                }
                AutoMatchSimulator.GenerateAtBat();
                core.FinishInning();
            }
        }
        Assert.True(scratches > 0);
    }

    /// Another pitcher is free.
    [Fact]
    public void Without_energy_a_tired_pitcher_is_still_worth_a_question()
    {
        int asked = 0;
        for (int seed = 1; seed <= Matches(8); seed++)
        {
            var match = PlayBall(seed, SimpleStopTiming.AtPinchOrChance);
            var core = match.LogicCore;
            core.AskAboutRelief(isAsked: true);
            while (!core.IsGameSet())
            {
                core.CurrentInning().BeforeAtBat();
                var team = core.Simulator!.PlayerTeam();
                team.Table["cost"] = 0;
                if (team.order.Pitcher() is { } pitcher) pitcher.Table["pitched"] = pitcher.Table["capacity"].Number * 0.8;
                AtBatFromSimulator.ClearCache(keepBefore: true);
                int half = new AtBatDrama.Inning(core.Simulator.InningNumber(), core.Simulator.OnTop()).HalfIndex;
                var (now, pace) = (Context.AtBat.AfterGameSituation, new StopPace());
                match.stopSetting.WishFor(now, half, Context.AtBat.Batter.memberId);       // her tiredness is only mentioned once in an inning
                if (!now.isPlayerTurn && pace.IsMoment(new(now, half))
                    && match.stopSetting.WishFor(now, half, Context.AtBat.Batter.memberId) == StopWish.IfWorth
                    && OrderMenu.ForAll() is { IsSure: false } menu && menu.Payable.Any(offer => offer.Relief is { IsNeeded: true }))
                {
                    asked++;
                    Assert.True(pace.IsDue(match.stopSetting, half));
                }
                AutoMatchSimulator.GenerateAtBat();
                core.FinishInning();
            }
        }
        Assert.True(asked > 0);
    }

    /// If the player can't pay for any card, she is told what she could do with more energy.
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void Where_only_energy_is_missing_she_can_be_told_so(int energy)
    {
        const int Plenty = 12;
        int told = 0;
        for (int seed = 1; seed <= Matches(4); seed++)
        {
            var match = PlayBall(seed, SimpleStopTiming.AtPinchOrChance);
            var core = match.LogicCore;
            while (!core.IsGameSet())
            {
                core.CurrentInning().BeforeAtBat();
                AtBatFromSimulator.ClearCache(keepBefore: true);
                bool helps = MenuWith(Plenty).Payable.Any(offer => !offer.Order.Substitution && !offer.IsNoseScratch && offer.Most >= OrderOffer.Least);
                var menu = MenuWith(energy);
                if (helps && !menu.IsWorthAStop)
                {
                    told++;
                    Assert.True(menu.Lacking != null,
                        $"Seed {seed}, inning {Context.AtBat.InningNumber}, {Context.AtBat.AfterGameSituation.baseSituation.Taken}, {Context.AtBat.AfterGameSituation.outCount}");
                }
                AutoMatchSimulator.GenerateAtBat();
                core.FinishInning();
            }

            OrderMenu MenuWith(int amount)
            {
                core.Simulator!.PlayerTeam().Table["cost"] = amount;
                return OrderMenu.ForAll();
            }
        }
        Assert.True(told > 0);
    }

    [Fact]
    public void The_rivals_take_an_itch_for_a_sign_only_once()
    {
        var core = PlayBall(seed: 1, SimpleStopTiming.NoStop).LogicCore;
        core.CurrentInning().BeforeAtBat();
        core.Operate(Scratch()!);
        AutoMatchSimulator.GenerateAtBat();
        core.FinishInning();
        core.CurrentInning().BeforeAtBat();
        Assert.Null(Scratch());

        static Tactics? Scratch() => LogicCore.GetValidTactics().Find(order => order.MasterTactic!.groupId == TacticGroup.ScratchNose);
    }

    /// If her side still needs runs and she has no energy left, free orders may still help.
    [Fact]
    public void Nobody_only_looks_on_at_the_last_out_of_a_close_match()
    {
        int close = 0;
        for (int seed = 2; close < 12; seed += 2)        // with these seeds, her side is last in the field
        {
            var match = PlayBall(seed, SimpleStopTiming.AtPinchOrChance);
            var (core, pace) = (match.LogicCore, new StopPace());
            while (!core.IsGameSet())
            {
                core.CurrentInning().BeforeAtBat();
                core.Simulator!.PlayerTeam().Table["cost"] = 0;
                AtBatFromSimulator.ClearCache(keepBefore: true);
                int half = new AtBatDrama.Inning(core.Simulator.InningNumber(), core.Simulator.OnTop()).HalfIndex;
                var moment = new MatchMoment(Context.AtBat.AfterGameSituation, half);
                if (moment is { EndsWithLead: true, Outs: 2, IsTurningPoint: true } && OrderMenu.ForAll().HasHelp)
                {
                    close++;
                    Assert.True(pace.IsDue(match.stopSetting, half));
                }
                AutoMatchSimulator.GenerateAtBat();
                core.FinishInning();
            }
        }
    }

    /// However good the pitcher is, because there isn't much time left for runs.
    [Fact]
    public void Late_and_behind_the_skipper_is_asked_who_bats_for_a_weak_pitcher()
    {
        int turns = 0;
        for (int seed = 1; turns < 5; seed++)
        {
            var match = PlayBall(seed, SimpleStopTiming.AtPinchOrChance);
            var core = match.LogicCore;
            while (!core.IsGameSet())
            {
                core.CurrentInning().BeforeAtBat();
                AtBatFromSimulator.ClearCache(keepBefore: true);
                int half = new AtBatDrama.Inning(core.Simulator!.InningNumber(), core.Simulator.OnTop()).HalfIndex;
                if (Context.AtBat is { IsPlayerTurn: true, Batter.LuaModel.isPitcher: true }
                    && new MatchMoment(Context.AtBat.AfterGameSituation, half) is { IsLate: true, IsClose: true, Lead: < 0 }
                    && LogicCore.GetValidTactics().Find(order => order.Substitution && order.ToHitter()) is { } change
                    && new OrderOffer(change, new()).Brings?.Main.Gain >= 5)
                {
                    turns++;
                    Assert.Contains(OrderMenu.ForAll().Payable, offer => offer.IsForPitcher);
                    Assert.True(new StopPace().IsDue(match.stopSetting, half));
                }
                AutoMatchSimulator.GenerateAtBat();
                core.FinishInning();
            }
        }
    }

    /// A card that she can't pay for doesn't replace a pinch hitter who would clearly help. A scratched nose may help as much.
    static void AssertBenchIsOffered()
    {
        if (!Context.AtBat.IsPlayerTurn || Context.AtBat.InningNumber < MatchCommon.LateInning) return;
        var hitter = LogicCore.GetValidTactics().Find(order => order.Substitution && order.ToHitter());
        if (hitter != null && Context.AtBat.Batter.PlaceNow != Position.Index.PinchHitter && new OrderOffer(hitter, new()).Gain is >= 3 and var gain)
            Assert.Contains(OrderMenu.ForAll().Payable, offer => offer.Order.Substitution || offer.IsNoseScratch && offer.Gain >= gain);
    }

    /// Half-inning, own and rival's score, bases, outs.
    [Theory]
    [InlineData(14, "3-3", "---", 0, true)]
    [InlineData(13, "3-3", "123", 2, false)]        // too early
    [InlineData(14, "4-3", "---", 0, true)]
    [InlineData(14, "5-3", "---", 0, false)]        // a home run isn't enough
    [InlineData(14, "5-3", "1--", 0, true)]
    [InlineData(15, "5-3", "123", 0, false)]        // more runs would only increase the lead
    [InlineData(16, "5-3", "---", 2, true)]         // the last out
    [InlineData(17, "2-5", "123", 2, false)]
    public void Late_in_a_close_match_every_swing_counts_that_may_turn_or_end_it(int half, string score, string bases, int outs, bool isDeciding) =>
        Assert.Equal(isDeciding, new MatchMoment(At(half, score, bases, outs), half).IsDeciding);

    // The player's side bats in the bottom halves.
    static GameSituation At(int half, string score, string bases, int outs) => new(half % 2 == 1)
    {
        playerScore = score[0] - '0', rivalScore = score[2] - '0', outCount = outs,
        baseSituation = new(half % 2 == 1, [.. bases.Select(name => name == '-' ? 0 : (ulong)name)]),
    };

    /// Plays a match, with an order at each question or with none. Also lists the halves in which a card would have helped, but the
    /// player wasn't asked.
    (List<(CauseType? Reason, ulong Pitcher)> Stops, List<int> Missed) Play(int seed, bool hasDuels, bool gives)
    {
        var match = PlayBall(seed, SimpleStopTiming.AtPinchOrChance, hasDuels: hasDuels);
        var core = match.LogicCore;
        var duels = new DuelPace();
        var pace = new StopPace();
        List<(CauseType?, ulong)> stops = [];
        List<int> missed = [];
        int lastAsked = -1, runsThen = 0;
        ulong? lastBatter = null;
        core.CurrentInning().BeforeAtBat();
        AutoMatchSimulator.SetInitialOperation();
        while (!core.IsGameSet())
        {
            core.CurrentInning().BeforeAtBat();
            AtBatFromSimulator.ClearCache(keepBefore: true);
            var (now, inning) = (Context.AtBat.AfterGameSituation, core.CurrentInning().inningNumber.current);
            int half = inning * 2 - (core.Simulator!.OnTop() ? 2 : 1);
            var moment = new MatchMoment(now, half);
            match.LogicCore.AskAboutRelief(match.stopSetting.AsksAboutRelief(moment));
            bool isCalledFor = moment.HasFullBases || !now.isPlayerTurn && now is { IsPlayerLosing: false, PointDiff: <= 4 } && now.rivalScore > runsThen
                || moment is { IsWithinOneSwing: true, Lead: <= 1 } && (moment.HasScorer || moment.IsLate) || now.isPlayerTurn && moment.IsInLastHalf || half != lastAsked && moment.Runners > 0 || moment.IsClose && half - lastAsked > 3;
            bool isDuel = hasDuels && duels.IsDue;
            if (isDuel) duels.Play();
            if (isDuel || pace.IsDue(match.stopSetting, half))
            {
                pace.Ask(half);
                Assert.True(isDuel || MatchStopSetting.IsAboutRelief || OrderMenu.ForAll().HasHelp && (isCalledFor || lastBatter == Context.AtBat.Batter.memberId));
                if (!isDuel && MatchStopSetting.Reason == CauseType.HitHard) Assert.True(inning > 3 || Context.LogicCore.IsPitcherTired);        // she gets time to settle down
                (lastAsked, runsThen, lastBatter) = (half, now.rivalScore, Context.AtBat.Batter.memberId);
                stops.Add((isDuel ? null : MatchStopSetting.Reason, Context.AtBat.Pitcher.memberId));
                AutoMatchSimulator.SetInitialOperation();
                if (gives) GiveOrder(core, seed + half);
            }
            else if (isCalledFor && moment.IsOpen && LogicCore.CanOrder && !pace.HasJustAsked(half)
                && OrderMenu.ForAll() is { IsSure: false, IsLost: false, HasHelp: true }) missed.Add(half);
            AutoMatchSimulator.GenerateAtBat();
            core.FinishInning();
        }
        return (stops, missed);
    }

    /// Gives one of the helpful orders.
    void GiveOrder(LogicCore core, int pick)
    {
        var menu = OrderMenu.ForPlay();
        var orders = menu.Offers;
        choices.Add(Array.Exists(orders, offer => !offer.Order.EnoughCost));
        // No card is worse than a cheaper one. A scratched nose is different, because it only works once.
        Assert.False(Array.Exists(orders, offer => Array.Exists(orders, other => !other.IsNoseScratch
            && offer.Order.Cost > other.Order.Cost && offer.Gain <= other.Gain && offer.BigGain <= other.BigGain)));
        OrderOffer[] payable = [.. orders.Where(offer => offer.Order.EnoughCost)];
        if (payable.Length > 0) core.Operate(payable[pick % payable.Length].Order);
    }
}
