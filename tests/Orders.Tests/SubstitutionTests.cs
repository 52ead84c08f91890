using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene.MatchSetting;
using static Quorvin.Match.Data.TacticGroup;
using Speed = Quorvin.Match.Game.Ui.Speed;

namespace Quorvin.Match;

/// Who comes in from the bench, and who leaves.
public sealed class SubstitutionTests : OrdersOnScreen
{
    const float Entrance = 1.5f; // the time in which a new player walks in

    /// A fresh pitcher has no card for this.
    void ChangePitcher()
    {
        Press("lineUps");
        Press("changeButton");
    }

    [Fact]
    public void A_pinch_hitter_takes_the_place_of_the_batter()
    {
        StopWithCard(16, PinchHitter);
        ulong batter = AtBatFromSimulator.I.Batter.memberId;
        Give(PinchHitter);
        var list = host.World.Scenes.Find<SubstitutionList>()!;
        Assert.Equal(batter, list.SelectedFormerCharacter!.memberId);
        Press("coming2");
        var chosen = list.SelectedTargetCharacter!;
        Press("cancel");
        Assert.Equal(batter, AtBatFromSimulator.I.Batter.memberId);

        Give(PinchHitter);
        Assert.NotEqual(chosen.memberId, list.SelectedTargetCharacter!.memberId);      // the first one again
        Press("coming2");
        Press("submit");
        Assert.Equal(chosen.memberId, AtBatFromSimulator.I.Batter.memberId);
        Assert.True(Context.GameData!.OrderTally.Calls[^1].IsFor(AtBatFromSimulator.I));      // her results count as the player's decision
        Assert.True(Speed.IsStop);
        host.Seconds(Entrance);
        Assert.Null(Scene.Object.Find($"tactic{PinchHitter}"));     // she has just come in to bat
        Speed.Play();
        Assert.False(list.Object.Active);
    }

    /// Players who have left the match can't come back, and the text says so.
    [Fact]
    public void Whoever_is_picked_on_the_bench_may_come_in_at_once()
    {
        StopWithCard(AtBat);
        var bench = Core.Simulator!.PlayerTeam().order.position.benches;
        Press("lineUps");
        OrderListDisplay.Select(new Batter(bench[^1], isOpponent: false));
        Press("changeButton");
        var list = host.World.Scenes.Find<SubstitutionList>()!;
        Assert.Equal((bench[^1].id, Context.AtBat.Batter.memberId), (list.SelectedTargetCharacter!.memberId, list.SelectedFormerCharacter!.memberId));
        Press("cancel");
        bench[^1].Table["appearance"] = true;
        Press("lineUps");
        OrderListDisplay.Select(new Batter(bench[^1], isOpponent: false));
        Press("changeButton");
        Assert.False(list.Object.Active);
        Assert.Equal(Localize.I.Get("MatchBenchHasPlayed"), host.Find("changeButton").Get<Hint>()!.WhyNot);
    }

    /// Nobody else could pitch in the next half. A pinch runner isn't offered instead.
    [Fact]
    public void Where_her_pitcher_has_to_bat_the_line_up_says_why()
    {
        StopWithCard(AtBat);
        while (Context.AtBat is not { IsPlayerTurn: true, Batter.Position: Model.Position.Index.Pitcher })
        {
            NextAtBat();
            host.Until(() => Speed.IsStop, mostFrames: 5000);
        }
        host.Seconds(3);
        var order = Core.Simulator!.PlayerTeam().order;
        var bench = order.position.benches;
        Core.CurrentInning().ground.Table["second"] = order.battingOrder.Fetch(1)!.Table;
        foreach (var pitcher in bench.Where(member => member.isPitcher)) pitcher.Table["appearance"] = true;
        Press("lineUps");
        Assert.Equal(Localize.I.Get("MatchBenchPitcherBats"), host.Find("changeButton").Get<Hint>()!.WhyNot);
        OrderListDisplay.Select(new Batter(bench.First(member => !member.isPitcher), isOpponent: false));
        Press("changeButton");
        Assert.False(host.World.Scenes.Find<SubstitutionList>(inactive: true)!.Object.Active);
        Assert.Equal(Localize.I.Get("MatchBenchPitcherBats"), host.Find("changeButton").Get<Hint>()!.WhyNot);
    }

    [Fact]
    public void Only_pitchers_relieve_a_pitcher_and_for_nothing()
    {
        StopWithCard(InField);
        int energy = Core.RemainCost;
        ChangePitcher();
        var list = host.World.Scenes.Find<SubstitutionList>()!;
        var candidates = host.Find("coming").AllInChildren<SubstitutionMemberItem>();
        Assert.NotEmpty(candidates);
        Assert.All(candidates, slot =>
        {
            var card = slot.CharacterModel!.PlayerCharacter!;
            Assert.True(card.IsPitcher());
            Assert.Equal(card.CharacterMaster!.MarkedPosition, slot.Object.InChildren<PositionMark>()!.Position);      // as in every list of cards
            var chances = Chances();
            Press(slot.Object.Name);
            Assert.Equal(chances, Chances());       // whoever is selected
        });
        ulong coming = list.SelectedTargetCharacter!.memberId;
        Press("submit");
        Assert.Equal((coming, energy), (Core.Simulator!.PlayerTeam().order.Pitcher()!.id, Core.RemainCost));

        string[] Chances() => [.. list.Object.AllInChildren<SubstitutionMemberItem>().Select(slot => slot.Object.Find<Text>("chance"))
            .Where(chance => chance.Object.ActiveInTree).Select(chance => chance.Value)];
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(2, true)]
    [InlineData(3, false)]
    public void A_new_pitcher_who_bats_weakly_and_soon_is_told_of(int before, bool isTold)
    {
        StopWithCard(InField);
        var order = Core.Simulator!.PlayerTeam().order;
        order.Table["next"] = (order.Pitcher()!.battingOrder - 1 - before + 9) % 9 + 1;
        ChangePitcher();
        string words = Localize.I.Get("MatchTacticsBatsWeakly").Split('{')[0];
        Assert.Equal(isTold, host.World.Scenes.Find<SubstitutionList>()!.Object.Find<Text>("field").Value.Contains(words, StringComparison.Ordinal));
    }

    /// Otherwise her chance would be lower than her ranks suggest, without a visible reason.
    [Theory]
    [InlineData(0.8, true)]
    [InlineData(0.92, false)]
    public void Who_is_weak_in_relief_has_it_on_her_card(double fit, bool isTold)
    {
        StopWithCard(InField);
        foreach (var pitcher in Core.Simulator!.PlayerTeam().order.position.benches) pitcher.Table["fitOnMound"] = fit;
        ChangePitcher();
        Assert.Equal(isTold, host.Find("coming").Find<Text>("boost").Value == Localize.I.Get("MatchTacticsWeakInRelief"));
    }

    /// It is free, as for the bench. If the player skips to the end, the bench decides.
    [Theory]
    [InlineData("submit")]
    [InlineData("cancel")]
    [InlineData(null)]
    public void Before_a_tired_pitcher_leaves_the_skipper_is_asked(string? answer)
    {
        SubstitutionList list;
        int seed = InField;
        do
        {
            Open(seed, speed: SecondSpeed, stops: SimpleStopTiming.AtPinchOrChance);
            seed += 2;
            list = host.World.Scenes.Find<SubstitutionList>(inactive: true)!;
            PlayOn(() =>
            {
                if (Speed.IsStop && !list.Object.Active) Speed.Play();
                return Core.IsGameSet() || Speed.IsStop && list.Object.Active;
            }, mostFrames: 20_000);
        }
        while (Core.IsGameSet());
        host.Seconds(0.5f);
        var (tired, coming, energy) = (Core.Simulator!.PlayerTeam().order.Pitcher()!, list.SelectedTargetCharacter!, Core.RemainCost);
        Assert.Equal(tired.id, list.SelectedFormerCharacter!.memberId);
        Assert.True(list.Object.Find("advice")!.Active);
        string words = list.Object.Find("advice")!.Find<Text>("words").Value;
        bool isToStay = new[] { "MatchTacticsStay",
            "MatchTacticsAlike" }.Any(key => words.EndsWith(Localize.I.Format(key, list.SelectedFormerCharacter.LastName, coming.LastName),
                StringComparison.Ordinal));
        Assert.Equal(!isToStay, list.Object.Find("submit")!.Get<ButtonFace>()!.Kind == "primary");
        if (answer != null)
            using (Speed.Hold()) Press(answer);
        Assert.Equal((answer == "submit" ? coming.memberId : tired.id, energy), (Core.Simulator.PlayerTeam().order.Pitcher()!.id, Core.RemainCost));
        host.Seconds(Entrance);
        bool mayOrder = LogicCore.CanOrder && OrderMenu.ForPlay().HasChoice;
        Assert.Equal(answer == null || mayOrder, Speed.IsStop);
        if (answer == "cancel") Assert.Null(Scene.Object.Find($"tactic{Relief}"));     // she has just declined
        if (answer != null) return;
        PlayOn(() =>
        {
            if (Speed.IsStop || !Speed.IsFinishing) Speed.Finish();
            return Core.IsGameSet();
        }, mostFrames: 20_000);
        Assert.NotEqual(tired.id, Core.Simulator.PlayerTeam().order.Pitcher()!.id);
    }

    /// Otherwise the skip button would only leave this batter to the team.
    [Fact]
    public void After_a_change_that_leaves_nothing_to_order_the_match_goes_on()
    {
        Open(InField, speed: SecondSpeed, stops: SimpleStopTiming.AtPinchOrChance);
        var list = host.World.Scenes.Find<SubstitutionList>(inactive: true)!;
        PlayOn(() =>
        {
            if (Speed.IsStop && !list.Object.Active) Speed.Play();
            return Speed.IsStop && list.Object.Active;
        }, mostFrames: 20_000);
        var team = Core.Simulator!.PlayerTeam().Table;
        (team["cost"], team["hasScratched"]) = (0, true);
        Press("submit");
        Assert.False(OrderMenu.ForPlay().HasChoice);
        host.Seconds(Entrance);
        Assert.False(Speed.IsStop);
    }

    /// Also with the last out of a half. It then has to wait until her team is in the field again.
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Another_pitcher_can_be_asked_for_in_any_moment_and_comes_with_the_next_batter(bool endsHalf)
    {
        Open(seed: 2, speed: SecondSpeed);
        var (button, match) = (Scene.Object.Find("tiredPitcherButton")!, Game.Sequence.Sequence.Instance!);
        PlayOn(() => button.ActiveInTree && match.IsAtBatDecided && match.Data.GetCurrentAtBat()?.IsEndOffense() == endsHalf, mostFrames: 20000, frame: 0.05f);
        int half = match.HalfInningIndex;
        host.World.Input.Move(button.Rect.ScreenPosition);
        host.World.Input.Press();
        host.Step();
        host.World.Input.Lift();
        host.Step();
        Assert.Equal("primary", button.Get<ButtonFace>()!.Kind);
        PlayOn(() => Speed.IsWaiting);
        Assert.Equal(half + (endsHalf ? 2 : 0), match.HalfInningIndex);
        Assert.True(Scene.Object.InChildren<SubstitutionList>(inactive: true)!.Object.ActiveInTree);
    }

    /// The earlier reason may stay visible while an order prevents a change.
    [Fact]
    public void Nobody_is_advised_to_bring_in_who_pitches_already()
    {
        Open(seed: 2, speed: SecondSpeed);
        var button = Scene.Object.Find("tiredPitcherButton")!;
        PlayOn(() => button.ActiveInTree && LogicCore.GetValidTactics().Exists(order => !order.Substitution && order.ToPitcher()),
            mostFrames: 20000, frame: 0.05f);
        var orders = LogicCore.GetValidTactics();
        var relief = orders.Find(order => order.Substitution && order.ToPitcher())!;
        Context.Sequence!.Dugout.Substitute(relief, SubstitutionCandidates.ComingIn(relief)[0], Context.AtBat.Pitcher);
        Core.CurrentInning().defenceTeam.order.Pitcher()!.Table["runsAllowed"] = 5;
        var order = orders.Find(order => !order.Substitution && order.ToPitcher())!;
        Core.CurrentTacticDic.Add(order.Id, order);
        NeoMatchGadgetController.Reload(ReloadType.All);
        Assert.False(button.ActiveInTree);
    }

    [Fact]
    public void A_tired_pitcher_is_changed_from_her_card_though_nobody_would_do_better()
    {
        StopWithCard(InField);
        var (button, pitcher) = (Scene.Object.Find("tiredPitcherButton")!, Core.CurrentInning().defenceTeam.order.Pitcher()!);
        Assert.False(button.ActiveInTree);
        foreach (var other in Core.Simulator!.PlayerTeam().order.position.benches) other.Table["control"] = 1;
        pitcher.Table["pitched"] = pitcher.Table["capacity"].Number * 0.51;
        NeoMatchGadgetController.Reload(ReloadType.All);
        Assert.Equal((true, ""), (button.ActiveInTree, button.Find<Text>("reason").Value));
        Press("tiredPitcherButton");
        Assert.True(host.World.Scenes.Find<SubstitutionList>()!.Object.ActiveInTree);
    }

    /// Her card already says the same as the button.
    [Fact]
    public void At_a_stop_another_pitcher_is_offered_in_one_place()
    {
        Open(InField, SimpleStopTiming.AtPinchOrChance, speed: ThirdSpeed);
        PlayOn(() =>
        {
            if (Speed.IsStop && Scene.Object.Find($"tactic{Relief}") != null) return true;
            if (Speed.IsStop) Speed.Play();
            return false;
        }, mostFrames: 40_000);
        Assert.False(Scene.Object.Find("tiredPitcherButton")!.ActiveInTree);
    }

    [Fact]
    public void After_a_change_of_pitchers_there_may_be_an_order_for_the_same_batter()
    {
        Open(InField, speed: SecondSpeed);
        PlayOn(() =>
        {
            if (!Speed.IsStop) Speed.StopDelay();
            else if (!Core.Simulator!.IsPlayerTurn() && OrderMenu.ForPlay().HasSeveral) return true;
            else NextAtBat();
            return false;
        });
        host.Seconds(3);
        MatchStopSetting.Reason = Animation.NeoStage.StopInformationHelper.CauseType.HitHard;
        ChangePitcher();
        Press("submit");
        host.Seconds(Entrance);
        Assert.True(Speed.IsStop);
        Assert.Null(Scene.Object.Find($"tactic{Relief}"));      // she has just come in to pitch
    }

    /// The plates for both use the same corner.
    [Fact]
    public void Who_comes_in_is_not_told_over_the_result_of_a_play()
    {
        Open(seed: 5, speed: SecondSpeed);
        var plates = new Lazy<List<CharacterChange>>(() => Scene.Object.AllInChildren<CharacterChange>(inactive: true));
        int seen = 0, hidden = 0;
        PlayOn(() =>
        {
            if (!plates.Value.Exists(plate => plate.Object.ActiveInTree)) return Core.IsGameSet();
            seen++;
            if (Context.Displays.HitBall!.HasWords) hidden++;
            return false;
        }, mostFrames: 60_000, frame: 0.05f);
        Assert.True(seen > 0);
        Assert.Equal(0, hidden);
    }

    /// With a fresh pitcher, and in the first innings, the match only stops for a clearly better one.
    [Theory]
    [InlineData(true, false)]
    [InlineData(false, false)]
    [InlineData(true, true)]
    public void Once_a_pitcher_is_tired_the_skipper_is_asked_or_reads_that_nobody_would_do_better(bool isBetter, bool isEarly)
    {
        for (int seed = 1; seed < 50; seed++)
        {
            PlayBall(seed, SimpleStopTiming.AtPinchOrChance);
            Core.AskAboutRelief(isAsked: true);
            if (!isBetter) WeakenRelievers();
            while (!Core.IsGameSet())
            {
                if (isEarly && Core.Simulator!.PlayerTeam().order.Pitcher() is { } starter) starter.Table["pitched"] = starter.Table["capacity"].Number * 0.6;
                Core.CurrentInning().BeforeAtBat();
                AtBatFromSimulator.ClearCache(keepBefore: true);
                if (!Core.Simulator!.IsPlayerTurn() && Core.Simulator.PlayerTeam().order.Pitcher()!.LostControl > 0
                    && ReliefOutlook.OfBest() is { IsClearlyBetter: false } relief && relief.IsBetter == isBetter
                    && OrderMenu.IsTimeForChanges != isEarly)
                {
                    Assert.Equal(isBetter && !isEarly, new PitcherWatch().Look() != null);
                    Assert.Equal(isBetter && !isEarly, OrderMenu.ForAll().Offers.Any(offer => offer.Relief is { IsNeeded: true }));
                    Assert.Equal(!isBetter, RankReason.For(Context.AtBat.Pitcher) == Localize.I.Get(relief.IsAlike ? "MatchBenchAlike" : "MatchBenchNobodyBetter"));
                    return;
                }
                AutoMatchSimulator.GenerateAtBat();
                Core.FinishInning();
            }
        }
    }

    static void WeakenRelievers()
    {
        foreach (var reliever in Core.Simulator!.PlayerTeam().order.position.benches.Where(member => member.isPitcher))
            reliever.Table["control"] = reliever.Table["control"].Number * 0.75;
    }

    /// The relievers are hardly better, so the advice depends on how tired the pitcher is.
    [Theory]
    [InlineData(21)]
    [InlineData(23)]
    [InlineData(38)]
    public void The_advice_about_a_tired_pitcher_never_turns_back(int seed)
    {
        var pitchers = PlayBall(seed, SimpleStopTiming.AtPinchOrChance).stopSetting.Pitchers;
        Core.AskAboutRelief(isAsked: true);
        WeakenRelievers();
        List<bool> advice = [];     // to keep her; where it makes no great difference, there is none
        while (!Core.IsGameSet())
        {
            Core.CurrentInning().BeforeAtBat();
            AtBatFromSimulator.ClearCache(keepBefore: true);
            if (!Core.Simulator!.IsPlayerTurn() && Core.IsPitcherTired && ReliefOutlook.OfBest() is { } relief)
            {
                bool isToStay = pitchers.ReasonToStay != null;
                if (!relief.IsAlike && (advice is [] || advice[^1] != isToStay)) advice.Add(isToStay);
                if (pitchers.Look() != null) Assert.True(relief.Gain >= OrderOffer.Least);
            }
            AutoMatchSimulator.GenerateAtBat();
            Core.FinishInning();
        }
        Assert.InRange(advice.Count, 0, 2);
    }

    [Theory]
    [InlineData(5, true)]
    [InlineData(1, false)]
    public void A_pitcher_finishes_her_shutout_if_the_lead_is_clear(int lead, bool isClear)
    {
        const int HomeRun = 4, Strikeout = 7;
        Plays = [.. Enumerable.Repeat(HomeRun, lead), .. Enumerable.Repeat(Strikeout, 54)];
        var pitchers = PlayBall(AtBat, SimpleStopTiming.AtPinchOrChance).stopSetting.Pitchers;
        Core.AskAboutRelief(isAsked: true);
        while (Core.Simulator!.InningNumber() < 8 || Core.Simulator.IsPlayerTurn())
        {
            AutoMatchSimulator.GenerateAtBat();
            Core.FinishInning();
        }
        var starter = Core.Simulator.PlayerTeam().order.Pitcher()!;
        starter.Table["pitched"] = starter.Table["capacity"].Number;
        Core.CurrentInning().BeforeAtBat();
        AtBatFromSimulator.ClearCache(keepBefore: true);
        Assert.Equal(isClear, RankReason.For(Context.AtBat.Pitcher) == Localize.I.Get("MatchBenchShutout"));
        Assert.Equal(isClear, !Array.Exists(OrderMenu.ForAll().Offers, offer => offer.Order.Substitution));
        Assert.Equal(isClear, pitchers.Look() == null);
    }

    /// The other candidate stays on the bench. Without an answer, the bench makes its own choice.
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void After_a_pinch_hitter_for_the_pitcher_the_skipper_says_who_pitches(bool answers)
    {
        var match = PlayBall(InField, SimpleStopTiming.AtPinchOrChance);
        Core.AskAboutRelief(isAsked: true);
        bool hasBatted = false;
        ulong? foretold = null;
        double control = 0, speed = 0;
        while (true)
        {
            Core.CurrentInning().BeforeAtBat();
            AtBatFromSimulator.ClearCache(keepBefore: true);
            var team = Core.Simulator!.PlayerTeam();
            if (hasBatted && !Core.Simulator.IsPlayerTurn()) break;
            if (!hasBatted && Core.Simulator.IsPlayerTurn() && Core.CurrentInning().atBatInfo.hitter.isPitcher)
            {
                var order = LogicCore.GetValidTactics().Find(tactic => tactic.MasterTactic!.groupId == PinchHitter)!;
                var next = SubstitutionCandidates.NextInField!;
                (foretold, control, speed) = (next.memberId, next.LuaModel!.Control, next.LuaModel.BallSpeed);
                Core.OperateTactics(order.Id, [team.order.position.benches.First(member => !member.appearance && !member.isPitcher).id]);
                hasBatted = true;
            }
            AutoMatchSimulator.GenerateAtBat();
            Core.FinishInning();
        }
        int half = new AtBatDrama.Inning(Core.Simulator!.InningNumber(), Core.Simulator.OnTop()).HalfIndex;
        Assert.Equal(StopWish.Always, match.stopSetting.WishFor(Context.AtBat.AfterGameSituation, half, Context.AtBat.Batter.memberId));
        Assert.True(MatchStopSetting.IsAboutRelief);
        var relief = LogicCore.GetValidTactics().Find(tactic => tactic.MasterTactic!.groupId == Relief)!;
        var candidates = SubstitutionCandidates.ComingIn(relief);
        Assert.Equal(foretold, candidates[0].memberId);
        Assert.Equal(control, candidates[0].LuaModel!.Control, tolerance: 0.5);
        Assert.Equal(speed, candidates[0].LuaModel!.BallSpeed, tolerance: 0.5);
        var gains = candidates.ToDictionary(member => member.memberId, member => new ReliefOutlook(relief, member, new()).Gain);
        foreach (var (named, gain) in gains)
        {
            match.stopSetting.Pitchers.Foretold = named;
            // one percent isn't enough to recommend another name
            Assert.Equal(gain >= gains.Values.Max() - 1, SubstitutionCandidates.ComingIn(relief)[0].memberId == named);
        }
        var (energy, chosen) = (Core.RemainCost, answers ? candidates[1].memberId : LuaHelper.GetReliever(Core.Simulator!));
        if (answers)
        {
            double promised = candidates[1].LuaModel!.Control;
            Core.OperateTactics(relief.Id, [chosen]);
            Assert.Equal(promised, Core.CurrentInning().atBatInfo.pitcher.Control, tolerance: 0.5);
        }
        AutoMatchSimulator.GenerateAtBat();
        Assert.Equal((chosen, energy), (Context.AtBat.Pitcher.memberId, Core.RemainCost));
        Assert.Equal(chosen, Core.Simulator!.PlayerTeam().order.Pitcher()!.id);
    }
}
