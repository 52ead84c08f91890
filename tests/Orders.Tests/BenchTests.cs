/*
 * Plays whole matches on a screen without a person and checks what the player reads and what her
 * presses do: energy, speed, stops, announcer, cards and momentum. Most tests call `Open` or
 * `Stop` with a seed, let frames pass with `PlayOn` until a condition holds, then compare labels
 * with the simulator. Energy is prepared by writing into the simulator's tables, so a display must
 * be told to reload or stop before it is read. `Speed`, `Context` and the settings are static, and
 * a test's later steps build on what its earlier ones left there.
 */
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Match.Game;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.NeoUi.TideMeter;
using Quorvin.Match.Game.Play;
using Quorvin.Match.Game.Ui;
using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Scene.MatchSetting;
using static Quorvin.Match.Game.NeoUi.TideMeter.TideEffectDisplay.TideEffectType;
using static Quorvin.Match.Data.TacticGroup;
using Finale = Quorvin.Match.Game.Sequence.Finale;
using Speed = Quorvin.Match.Game.Ui.Speed;
using Position = Quorvin.Model.Position;

namespace Quorvin.Match;

/// What the player presses and reads over a match.
public sealed class BenchTests : OrdersOnScreen
{
    /// <summary>
    /// Looks below the given object, or in the whole scene without one. A missing label throws, so
    /// the test fails at that place.
    /// </summary>
    string Text(string name, SceneObject? below = null) => (below ?? Scene.Object).Find(name)!.Get<Text>()!.Value;

    [Fact]
    public void The_next_inning_brings_what_the_meter_has_said()
    {
        Open(seed: 10);
        var energy = NeoMatchGadgetController.Get<NeoOperationCostDisplay>().First();
        // Inning, energy left, the hint expected and the energy after the change of inning: 5 + 4
        // = 9; a full 20 stays 20; and the ninth inning fills up even from 1.
        foreach (var (inning, left, words, next) in new[]
        {
            (2, 5, Localize.I.Format("MatchBenchEnergyInning", 4), 9), (6, 20, Localize.I.Get("MatchBenchFull"), 20),
            (8, 1, Localize.I.Get("MatchBenchEnergyBack"), 20),
        })
        {
            GoTo(inning);
            // Written straight into the script's table, and only after `GoTo`, since playing on
            // would change it. The display must reload to see it.
            Context.LogicCore.Simulator!.PlayerTeam().Table["cost"] = left;
            energy.Reload();
            Assert.Equal(words, energy.Get<Hint>()!.Words);
            int spent = Context.LogicCore.Simulator.spentByPlayers;
            GoTo(inning + 1);
            // The players may spend energy on their own in between. Adding what they have spent
            // since the mark leaves only what the inning brought: with 2 spent, 7 would remain,
            // and 7 + 2 = 9.
            Assert.Equal(next, Context.LogicCore.RemainCost + Context.LogicCore.Simulator.spentByPlayers - spent);
        }
    }

    [Fact]
    public void Energy_is_kept_for_both_halves_before_it_is_filled()
    {
        Open(seed: 10);
        foreach (bool isTop in new[] { true, false })
        {
            // Waits until the shown inning, counted from zero, and the logic's at-bat both stand
            // in the wanted half of the eighth.
            PlayOn(() => Context.Sequence?.InningIndex == 7 && (Context.AtBat.InningNumber, Context.AtBat.TopFlag) == (8, isTop));
            Context.LogicCore.Simulator!.PlayerTeam().Table["cost"] = 6;
            // The ninth inning fills the energy, so what is left in the eighth would be lost. In
            // the top half it can still be used in the bottom one, so only there is it called a
            // waste.
            Assert.Equal(!isTop, Context.LogicCore.WastesEnergy);
        }
    }

    [Fact]
    public void That_the_last_inning_brings_all_energy_is_told_once_it_can_be_seen()
    {
        Open(seed: 10);
        var energy = NeoMatchGadgetController.Get<NeoOperationCostDisplay>().First();
        GoTo(8);
        Context.LogicCore.Simulator!.PlayerTeam().Table["cost"] = 1;
        Assert.Contains(Localize.I.Get("MatchBenchEnergyBack"), News(null));        // it is still to come
        GoTo(9);
        // This stop doesn't tell the news and mustn't use it up. The next one without that cause
        // does, and the one after it doesn't repeat it.
        Assert.DoesNotContain(Localize.I.Get("MatchBenchEnergyFilled"), News(StopInformationHelper.CauseType.Tired));      // covered by the panel with two pitchers
        Assert.Contains(Localize.I.Get("MatchBenchEnergyFilled"), News(null));
        Assert.DoesNotContain(Localize.I.Get("MatchBenchEnergyFilled"), News(null));

        // One stop from beginning to end: sets the cause, reads the words and lets the match go
        // on. The display remembers what it has told, so the order of the calls above is part of
        // the test.
        string News(StopInformationHelper.CauseType? reason)
        {
            MatchStopSetting.Reason = reason;
            energy.OnStop();
            string words = Text("newsWords", energy.Object);
            energy.OnPlay();
            return words;
        }
    }

    [Fact]
    public void Energy_that_is_paid_leaves_the_figure_with_the_bar()
    {
        Open(seed: 10);
        var energy = NeoMatchGadgetController.Get<NeoOperationCostDisplay>().First();
        GoTo(2);
        energy.Reload();
        Context.LogicCore.Simulator!.PlayerTeam().Table["cost"] = 0;
        // There is no reload after the energy was set to 0, so the figure must be brought up to
        // date by this call itself.
        energy.ShowDeference(null);
        Assert.StartsWith("0/", Text("remainCostText", energy.Object));
    }

    /// A new inning, an order that wasn't needed, or the last inning. Each time, the team has also used some energy.
    [Theory]
    [InlineData("Japanese")]
    [InlineData("English")]
    public void All_news_of_the_energy_is_on_the_screen(string language)
    {
        Open(seed: 10);
        Localize.I.SetLanguage(language);
        var energy = NeoMatchGadgetController.Get<NeoOperationCostDisplay>().First();
        energy.OnStop();
        var (simulator, news) = (Context.LogicCore.Simulator!, energy.Object.Find("news")!.Rect);
        foreach (var (inning, repaid) in new[] { (2, 0), (2, 3), (9, 0) })
        {
            // The second case stays in inning 2 and only adds returned energy. The others play on
            // to their inning.
            if (repaid == 0) GoTo(inning);
            simulator.PlayerTeam().Table["repaid"] = simulator.PlayerTeam().repaid + repaid;
            simulator.Table["spentByPlayers"] = simulator.spentByPlayers + 12;
            energy.OnStop();
            host.Step();
            // The separator proves that at least two pieces of news stand in the line, so the
            // width is tested with a long text.
            Assert.Contains(Localize.I.Get("ListSeparator"), Text("newsWords", energy.Object));
            // The distance from the pivot to the right edge is the width times (1 - pivot): with
            // 400 and 0.25, that is 300. This edge must stay 8 pixels inside the screen.
            Assert.InRange(news.ToScreen(new(news.Width * (1 - news.Pivot.X), 0)).X, 0, Screen.Width - 8);
        }
    }

    /// <summary>
    /// The sequence counts innings from zero and the at-bat from one; both must have arrived, since
    /// the logic can be ahead of the picture. A match only moves forward, so innings must be asked
    /// for in rising order.
    /// </summary>
    void GoTo(int inning) => PlayOn(() => Context.Sequence?.InningIndex == inning - 1 && Context.AtBat.InningNumber == inning);

    /// Energy, inning, energy used by the team, and energy returned.
    [Theory]
    [InlineData(4, 2, 0, 8, 3, 0, "Each inning: +4")]
    [InlineData(4, 2, 0, 12, 4, 0, "Each inning: +4")]
    [InlineData(4, 2, 0, 6, 3, 2, "Each inning: +4, Players: −2")]
    [InlineData(4, 7, 0, 8, 8, 0, "")]      // the next inning is more important there
    [InlineData(4, 7, 0, 20, 9, 0, "Refilled!")]
    [InlineData(4, 8, 0, 20, 9, 0, "Refilled!", 4)]
    [InlineData(4, 8, 0, 18, 9, 2, "Players: −2, Refilled!")]
    [InlineData(20, 9, 0, 20, 9, 0, "")]
    [InlineData(20, 5, 0, 20, 6, 0, "")]
    [InlineData(12, 9, 0, 15, 9, 0, "Unused tactic: +3", 3)]
    [InlineData(4, 2, 0, 11, 3, 0, "Each inning: +4", 3)]       // the order was in another half
    [InlineData(12, 5, 0, 13, 5, 0, "", 1, true)]
    public void What_has_come_is_told_with_where_it_came_from(int left, int inning, int spent, int leftNow, int inningNow, int spentNow,
        string words, int repaidNow = 0, bool hasTurned = false)
    {
        _ = new TestHost();
        Localize.I.SetLanguage("English");
        // The words must explain the difference. From 4 to 6 it is +4 for the inning and −2 for
        // the players; from 4 to 18 in the ninth it is a refill to 20, less 2. Returned energy is
        // told only within the same half: from 4 to 11 is 4 + 3, but just the 4 is named.
        Assert.Equal(words, new EnergyFlow(leftNow, inningNow, spentNow, repaidNow).WordsSince(new(left, inning, spent, IsTop: hasTurned), each: 4));
    }

    /// The player reads the cards first.
    [Fact]
    public void Why_energy_came_back_stands_there_until_the_match_goes_on()
    {
        Stop();
        var energy = NeoMatchGadgetController.Get<NeoOperationCostDisplay>().First();
        Context.LogicCore.Simulator!.PlayerTeam().Table["repaid"] = Context.LogicCore.Simulator.PlayerTeam().repaid + 3;
        energy.OnStop();
        // Time alone mustn't remove the words; only the next stop does.
        host.Seconds(10);
        Assert.Equal(Localize.I.Format("MatchBenchEnergyRepaid", 3), Text("newsWords", energy.Object));
        energy.OnStop();
        Assert.NotEqual(Localize.I.Format("MatchBenchEnergyRepaid", 3), Text("newsWords", energy.Object));
    }

    /// Until the next batter, her control is better by a rank or two, which would otherwise be a mystery.
    [Fact]
    public void Her_card_says_that_a_scratched_nose_has_raised_her_rank()
    {
        Stop(seed: InField);
        // Goes on from stop to stop until the match stands while the rivals bat, because the order
        // below is for the player's pitcher.
        PlayOn(() =>
        {
            if (!Speed.IsStop) return false;
            if (!Context.AtBat.IsPlayerTurn) return true;
            Speed.Play();
            return false;
        });
        var scratch = LogicCore.GetValidTactics().Find(order => order.MasterTactic!.groupId == TacticGroup.ScratchNose)!;
        Context.Sequence!.Dugout.Give(scratch);
        host.Until(() => Text("reason", Scene.Object.Find("ownCard")).StartsWith(Localize.I.Get("MatchBenchRankFooled")));
    }

    [Fact]
    public void After_an_order_two_speak_and_after_the_next_one_others()
    {
        Open(seed: 1, speed: Slowest);
        host.Seconds(1);
        var nine = Context.Displays.TeamMember!;
        // Gives each place the same comment beforehand, so that the words found below must come
        // from the reaction.
        for (int slot = 0; slot < MatchCommon.MemberCurrentMax; slot++) nine.SetComment(slot, "?");
        List<(SceneObject? Girl, string Words)> said = [];
        for (int order = 1; order <= 2; order++)
        {
            nine.React(isGlad: true);
            host.Seconds(0.5f);
            said.AddRange(nine.Object.AllInChildren<UIBalloon>().Select(balloon => (balloon.Object.Parent, Text("label", balloon.Object))));
            // The list grows over both rounds, so it must hold 2 and then 4 entries: two speakers
            // each time. At the end, neither a girl nor a sentence may occur twice.
            Assert.Equal(2 * order, said.Count);
        }
        Assert.Equal(said.Count, said.DistinctBy(one => one.Girl).Count());
        Assert.Equal(said.Count, said.DistinctBy(one => one.Words).Count());
    }

    [Fact]
    public void A_late_call_is_for_the_next_batter_and_changes_only_its_own_button()
    {
        Open(seed: 1, speed: Slowest);
        // Short frames, so that the loop ends right after the at-bat is decided, when a call comes
        // too late for this batter.
        PlayOn(() => Context.Sequence!.IsAtBatDecided, frame: 0.02f);
        Speed.StopDelay();
        host.Step();
        Assert.True(Scene.Object.Find("nextWord")!.ActiveInTree);
        Assert.True(Scene.Object.Find("speed")!.Find("word")!.ActiveInTree);
    }

    /// Her card would give away how long the at-bat lasts.
    [Fact]
    public void What_a_batter_costs_the_pitcher_is_seen_after_the_play()
    {
        Open(seed: 1, speed: Slowest);
        // Copies the values of the gauges on all cards, so two moments can be compared value by
        // value.
        float[] Stamina() => [.. NeoMatchGadgetController.Get<NeoCharacterDisplay>().Select(card => card.Object.Find("staminaGauge")!.Get<Gauge>()!.Value)];
        // Ends after the first pitch of a longer at-bat, or with the decision if there was just
        // one pitch. The gauges must be the same then as after the decision, and differ once the
        // second batter has come.
        PlayOn(() => Context.Sequence!.Data.Count.Earlier.Count > 0 || Context.Sequence.IsAtBatDecided, frame: 0.02f);
        float[] before = Stamina();
        PlayOn(() => Context.Sequence!.IsAtBatDecided, frame: 0.02f);
        host.Step();
        Assert.Equal(before, Stamina());
        PlayOn(() => Context.Sequence!.AtBatIndex == 1, frame: 0.05f);
        Assert.NotEqual(before, Stamina());
    }

    [Fact]
    public void Among_the_options_duels_are_left_to_the_team_and_taken_back()
    {
        Stop();
        MatchFocusSetting.FocusEnable = true;
        host.Tap("config");
        host.Seconds(0.5f);
        foreach (bool isOurs in new[] { false, true })
        {
            // Duels are on at first, so the first tap hands them to the team and the second takes
            // them back.
            host.Tap("duels");
            Assert.Equal(isOurs, MatchFocusSetting.FocusEnable);
        }
        foreach (bool wasOn in new[] { true, false })
        {
            // In the first round duels are on: `nonStop` switches them off and `atPinch` back on.
            // In the second they are switched off by hand, and then `atPinch` must leave them off.
            // The switch has to show the same as the setting each time.
            if (!wasOn) host.Tap("duels");
            foreach (var (choice, isAsked) in new[] { ("nonStop", false), ("atPinch", wasOn) })
            {
                host.Tap(choice);
                host.Step();
                Assert.Equal((isAsked, isAsked), (MatchFocusSetting.FocusEnable, host.Find("duels").Get<Toggle>()!.IsOn));
            }
        }
    }

    [Fact]
    public void A_hand_that_presses_everything_leaves_no_match_standing()
    {
        using var log = new LogLines(LogLevel.Warning);
        Key[] keys = [Key.Escape, Key.Enter, Key.Tab, Key.Space, Key.Left];
        for (int seed = 1; seed <= Matches(3); seed++)
        {
            // The same seed drives the match and the presses, so a failure can be repeated.
            var random = new Random(seed);
            var match = Open(seed, SimpleStopTiming.AtPinchOrChance, hasDuels: true);
            PlayOn(() =>
            {
                var buttons = Scene.Object.AllInChildren<Selectable>();
                // Without buttons there is nothing to choose from, and the index below would be
                // out of range.
                if (buttons.Count == 0) return Scene.IsFinished;
                host.World.Input.Move(buttons[random.Next(buttons.Count)].Rect.ScreenPosition);
                host.World.Input.Press();
                host.World.Input.Lift();
                // About one frame in twenty also gets a key, so keys and presses meet in many
                // states.
                if (random.Next(20) == 0) host.Key(keys[random.Next(keys.Length)]);
                return Scene.IsFinished;
            }, mostFrames: 50000);
            Assert.True(match.LogicCore.IsGameSet());
            Assert.Equal([], log.Lines);
        }
    }

    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    public void In_a_hurry_the_announcer_tells_what_the_half_has_brought(int speed)
    {
        var match = Open(seed: 1, speed: speed);
        host.Step();
        // In the first half the speed would otherwise be held back, and the test needs the one it
        // has asked for.
        Context.Displays.Speed!.IsBeginning = false;
        PlayOn(() => Game.Sequence.Sequence.Instance!.HalfIndex == 1, frame: 0.05f);
        string words = Game.Sequence.HalfResult.Of(match.innings[0]).Words;
        Assert.StartsWith(words, Announced);
        if (speed == Speed.MaxIndex) return;        // at this speed, the plays can't be read
        // At the slower of the two speeds the summary must have made way by the time the first
        // play of the new half has been read.
        PlayOn(() => Context.Displays.HitBall!.IsRead, frame: 0.05f);
        Assert.DoesNotContain(words, Announced);
    }

    [Fact]
    public void Who_fields_for_a_pinch_hitter_is_told()
    {
        var match = Open(seed: 1, speed: SecondSpeed);
        // Waits for the player's left fielder to bat, with the at-bat already loaded in the
        // scripts, so that the substitution concerns her.
        PlayOn(() => Context.AtBat is { IsPlayerTurn: true, Batter.Position: Position.Index.Left }
            && Context.LogicCore.CurrentInning().atBatLoaded, frame: 0.05f);
        var order = match.LogicCore.Simulator!.PlayerTeam().order;
        // Chooses a hitter from the bench who is poor in left field. The team then has a reason to
        // move somebody else there, and that is what the announcer has to tell.
        var hitter = order.position.benches.First(member => !member.isPitcher
            && match.playerTeam.GetMember(member.id)!.PlayerCharacter!.FielderStatus!.suitability[Position.Index.Left] < 2);
        match.LogicCore.OperateTactics(LogicCore.GetValidTactics().Find(order => order.Substitution && order.ToHitter())!.Id, [hitter.id]);
        // Right after the order she holds the place of the girl she bats for. Only when the new
        // left fielder is announced must she have left it.
        Assert.Equal(hitter.id, order.PositionAt((int)Position.Index.Left)!.id);
        PlayOn(() => Announced.Contains(Localize.I.Get("PositionIndexLeft")), frame: 0.05f);
        Assert.NotEqual(hitter.id, order.PositionAt((int)Position.Index.Left)!.id);
    }

    [Fact]
    public void However_fast_one_watches_the_last_out_can_be_followed()
    {
        Open(seed: 1, speed: Speed.MaxIndex);
        PlayOn(() => Context.LogicCore.IsGameSet());
        // The highest speed would stand at 0.9, so the bound of 0.8 shows that the match was
        // slowed down for its end.
        Assert.InRange(Context.Displays.Speed!.SliderValue, 0, 0.8f);
    }

    [Fact]
    public void The_announcer_leaves_the_half_before_behind()
    {
        Open(seed: 1, speed: SecondSpeed);
        string last = "";
        PlayOn(() =>
        {
            // Overwritten in each frame of the first half, so its last words remain. They must be
            // gone when the first batter of the second half is decided.
            if (Game.Sequence.Sequence.Instance!.HalfIndex == 0) last = Announced;
            return Game.Sequence.Sequence.Instance is { HalfIndex: 1, AtBatIndex: 0, IsAtBatDecided: true };
        }, frame: 0.05f);
        Assert.NotEqual(last, Announced);
    }

    [Fact]
    public void Words_about_a_batter_end_with_her_play()
    {
        var match = Open(seed: 3, speed: SecondSpeed);
        // The part of the phrase after its last placeholder. It is the same for each girl, so it
        // can be searched for in both teams' announcements.
        string everyTime = Localize.I.Get("MatchFieldEveryTime").Split('{', '}')[^1], last = "";
        int told = 0, atBat = -1, beside = 0;
        // A real hit is needed first. It is then entered three times into the history of each
        // member of both teams, under the keys −1 to −3, so that the phrase comes up often.
        PlayOn(() => match.innings.Exists(half => half.atBats.Exists(one => one.IsHit())), frame: 0.05f);
        var hit = match.innings.SelectMany(half => half.atBats).First(one => one.IsHit());
        foreach (var member in match.playerTeam.members.Concat(match.rivalTeam.members))
            for (int i = 1; i <= 3; i++) member.battingHistory.history[-i] = hit;
        PlayOn(() =>
        {
            var sequence = Game.Sequence.Sequence.Instance!;
            // One number for half and at-bat: the third batter of the second half gives 1 × 100 +
            // 2 = 102.
            int now = sequence.HalfInningIndex * 100 + sequence.AtBatIndex;
            // A new text with the phrase belongs to the at-bat at which it appears. As long as it
            // stays, the at-bat mustn't change.
            if (Announced != last && Announced.Contains(everyTime)) (told, atBat) = (told + 1, now);
            last = Announced;
            if (last.Contains(everyTime)) Assert.Equal(atBat, now);
            // Counts frames in a row in which the phrase stands beside the words of a play that
            // haven't been read yet. Three such frames, 0.15 seconds, are too many.
            beside = last.Contains(everyTime) && Context.Displays.HitBall is { IsUnread: true } ? beside + 1 : 0;
            Assert.True(beside < 3, last);      // nobody could read both
            return sequence.HalfInningIndex == 8;
        }, frame: 0.05f);
        // Without enough announcements the checks above would have had nothing to look at.
        Assert.True(told > 3);
    }

    string Announced => Text("text", Context.Displays.Announcer!.Object);

    [Fact]
    public void Displays_agree_with_the_match()
    {
        for (int seed = 1; seed <= Matches(3); seed++)
        {
            var match = Open(seed);
            PlayOn(() =>
            {
                // In slow moments, the cards wait until the last play has been shown.
                if (Game.Sequence.Sequence.Instance!.AtBatIndex == 0 || Speed.Lingers || Scene.IsFinished) return Scene.IsFinished;
                var atBat = AtBatFromSimulator.I;
                // The own card shows whoever of the player's side takes part: the batter while her
                // team bats, otherwise the pitcher. The rival card shows the other.
                var (own, rival) = atBat.IsPlayerTurn ? ((PlayerBase)atBat.Batter, (PlayerBase)atBat.Pitcher) : (atBat.Pitcher, atBat.Batter);
                Assert.Equal(own.PlayerCharacter!.ProfileMaster!.FullName, Text("fullName", Scene.Object.Find("ownCard")));
                Assert.Equal(rival.PlayerCharacter!.ProfileMaster!.FullName, Text("fullName", Scene.Object.Find("rivalCard")));
                Assert.Equal($"{match.LogicCore.RemainCost}/20", Text("remainCostText"));
                return false;
            });
        }
    }

    /// At every at-bat: the plate with its bases, the momentum, and the figures on the field.
    [Fact]
    public void A_match_that_stands_shows_what_the_scripts_know()
    {
        for (int seed = 1; seed <= Matches(3); seed++)
        {
            var match = Open(seed);
            PlayOn(() =>
            {
                if (!Speed.IsStop || Scene.IsFinished)
                {
                    // Asks for a stop again and again, so that the match stands at each at-bat and
                    // can be compared there.
                    Speed.StopDelay();
                    return Scene.IsFinished;
                }
                var (simulator, inning) = (match.LogicCore.Simulator!, match.LogicCore.CurrentInning());
                // The scoreboard is ordered by who bats first, the simulator by player and
                // opponent, so the sides are sorted here.
                var (top, bottom) = match.isBatFirst ? (simulator.PlayerTeam(), simulator.OpponentTeam()) : (simulator.OpponentTeam(), simulator.PlayerTeam());
                var runners = inning.ground.Bases().ToArray();
                var plate = Context.Displays.SimpleScoreboard!.Object;
                var tides = Game.Sequence.Data.GetCurrentTide();
                Assert.Equal(($"{top.score}", $"{bottom.score}", $"{inning.inningNumber.current}", inning.Out(),
                    $"{Momentum.SharesOf(tides[0].CurrentTide(), tides[1].CurrentTide()).Own}"),
                    (Text("topScore", plate), Text("bottomScore", plate), Text("inningNumber", plate), plate.Find("outs")!.Get<Marks>()!.Value,
                        Text("playerTideValue")));
                Assert.Equal(runners.Select(runner => runner != null), new[] { "first", "second", "third" }
                    .Select(mark => plate.Find("bases")!.Find(mark)!.Active));
                // The next batter isn't shown if a runner stands beside her place.
                ulong next = NeoCharacterDisplay.RegisteredNextHitter(match.LogicCore)!.id;
                // On the field are nine fielders, the batter and the runners. Both lists are
                // sorted by id, since the order of the figures doesn't matter. The next batter is
                // taken out here and, with empty bases, required below.
                Assert.Equal([.. Enumerable.Range(1, 9).Select(position => inning.defenceTeam.order.PositionAt(position)!.id)
                    .Append(inning.offenceTeam.order.Hitter()!.id).Concat(runners.OfType<Character>().Select(runner => runner.id)).Order()],
                    Scene.Object.AllInChildren<FigurePlace>().Select(figure => figure.Member!.id).Where(id => id != next).Order());
                if (!runners.Any(runner => runner != null))
                    Assert.Contains(next, Scene.Object.AllInChildren<FigurePlace>().Select(figure => figure.Member!.id));
                NextAtBat();
                return false;
            }, mostFrames: 20000);
        }
    }

    [Fact]
    public void Speed_has_four_steps_and_slows_for_an_order()
    {
        Open(seed: 1);
        host.Step();
        var speed = Context.Displays.Speed!;
        speed.Set(ThirdSpeed);
        Assert.False(speed.IsHeldBack);     // she has already chosen this speed
        speed.IsBeginning = true;
        // The chosen step is the third, but the match runs at 0.3, the pace of the lowest step.
        // One press therefore leads to step 1, counted from the pace she sees, and ends the
        // holding back.
        Assert.Equal((true, 0.3f), (speed.IsHeldBack, speed.SliderValue));      // in the first half she is still getting to know the match
        speed.ToggleSpeed();
        Assert.Equal((1, false), (speed.SpeedIndex, speed.IsHeldBack));     // one step faster than what she has seen
        // Numbers outside the four steps are brought back into the range: 7 counts as the last
        // step, from which one press leads round to 0, and −1 gives step 3.
        speed.Set(7);
        speed.ToggleSpeed();
        Assert.Equal((0, 0.3f), (speed.SpeedIndex, speed.SliderValue));
        speed.Set(-1);
        Speed.StopDelay();
        Assert.Equal((3, 0, 0.9f), (speed.SpeedIndex, speed.LowestIndex, speed.SliderValue));
        Speed.Play();
        Assert.True(Speed.IsSkip); // a pending stop isn't lost
        Speed.Play(slow: true);
        Assert.Equal(0.7f, speed.SliderValue);
        // A single press too many mustn't skip innings at the highest speed, and mustn't switch to slow motion, either.
        speed.Set(ThirdSpeed);
        speed.ToggleSpeed();
        Assert.Equal(SecondSpeed, speed.SpeedIndex);
        // A long press is the way to the highest speed, which a short one from the third step
        // doesn't reach.
        host.Tap("speed", seconds: 0.8f);
        Assert.Equal(Fastest, speed.SpeedIndex);
    }

    /// Also during a scene. A resumed match continues at this speed.
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Each_press_on_the_speed_counts_once(bool isFree)
    {
        Open(seed: 1, speed: SecondSpeed);
        host.Step();
        var speed = Context.Displays.Speed!;
        (speed.IsInteractable, speed.IsBeginning) = (isFree, false);
        host.Tap("speed");
        // One press leads from the second to the third step, whether or not the speed is open to
        // input at that moment. The stored value must have changed too, without a separate save.
        host.Step();
        Assert.Equal((ThirdSpeed, ThirdSpeed), (speed.SpeedIndex, Preference.LoadSpeedValue));
    }

    [Fact]
    public void The_last_out_of_a_close_match_is_seen_and_the_speed_stays_as_chosen()
    {
        Open(seed: 1);
        host.Step();
        var speed = Context.Displays.Speed!;
        speed.Set(ThirdSpeed);
        speed.IsBeginning = false;
        host.Step();
        // Half 17, counted from zero, is the bottom of the ninth. At 0.85 the third step isn't
        // slowed. Five behind, the match slows a little at two outs; three behind, much more; one
        // behind, from the first batter on; a tie doesn't slow it.
        foreach (var (lead, outs, pace) in new[] { (-5, 0, 0.85f), (-5, 2, 0.77f), (-3, 0, 0.85f), (-3, 2, 0.45f), (-1, 0, 0.45f), (0, 0, 0.85f) })
        {
            speed.Highest = Finale.Pace(new(Half: 17, lead, outs, Runners: 0));
            // The pace is held down only through `Highest`. The button must go on showing the
            // third step, the one she has chosen.
            Assert.Equal((pace, pace < 0.85f, "third"), (speed.SliderValue, Speed.Lingers, Shown()));
        }

        // `Single` throws unless exactly one of the marks is active, so two marks at once fail as
        // well.
        string Shown() => new[] { "first", "second", "third", "fourth" }.Single(step => speed.Object.Find(step)!.Active);
    }

    /// Except for the highest speed, at which whole innings would pass unseen: the next match uses the speed before that.
    [Theory]
    [InlineData(0, 0)]
    [InlineData(2, 2)]
    [InlineData(3, 1)]
    public void The_next_match_goes_on_at_the_speed_of_this_one(int chosen, int next)
    {
        Open(seed: 1, speed: SecondSpeed);
        host.Step();
        Context.Displays.Speed!.Set(chosen);
        Preference.SavePrefs();
        Assert.Equal(next, Preference.LoadSpeedValue);
    }

    /// Also for another order right after the last one.
    [Fact]
    public void A_call_counts_as_soon_as_the_match_goes_on()
    {
        Stop(seed: 2);
        Speed.Play(slow: true);
        host.Seconds(0.2f);
        host.Tap("stop");
        // The match has been going on slowly for just 0.2 seconds after the stop, and the new call
        // must already be noted.
        Assert.True(Speed.IsSkip);
    }

    /// After the pitch, it would only tell her what she has missed.
    [Fact]
    public void Advice_about_a_pitcher_comes_before_the_batter_it_is_for()
    {
        int times = 0;
        // Not each match has such advice, so matches are played until it has appeared three times
        // in all.
        for (int seed = 1; times < 3; seed++)
        {
            Open(seed, speed: SecondSpeed);
            var advice = NeoMatchGadgetController.Get<TiredPitcherButton>()[0].Object;
            bool wasThere = false;
            PlayOn(() =>
            {
                // Counts only the frame in which the advice appears, not those in which it stays.
                // At that moment the current at-bat must still be open.
                if (advice.Active && !wasThere)
                {
                    times++;
                    Assert.False(Context.Sequence!.IsAtBatDecided);
                }
                wasThere = advice.Active;
                return Scene.IsFinished;
            }, mostFrames: 20_000);
        }
    }

    [Fact]
    public void A_call_doesnt_stop_the_match_where_there_is_no_card()
    {
        int waits = 0, stops = 0;
        for (int seed = 1; waits == 0 || stops == 0; seed++)        // not every match has such at-bats
        {
            Open(seed, speed: SecondSpeed);
            PlayOn(() =>
            {
                // Two cases are met along the way. Where the match waits, there must be orders to
                // give, and it is sent on. Where the speed reports no cards, a call is made and
                // must be noted without a wait; while a call is pending, no second one is made.
                if (Speed.IsWaiting)
                {
                    Assert.NotEmpty(OrderMenu.ForAll().Offers);
                    stops++;
                    Speed.Play();
                }
                else if (!Speed.IsSkip && Context.Displays.Speed!.IsWithoutCards)
                {
                    waits++;
                    host.Tap("stop");
                    Assert.True(Speed.IsCalled);
                }
                return waits > 0 && stops > 2 || Scene.IsFinished;
            }, mostFrames: 20_000);
        }
    }

    [Fact]
    public void Line_ups_are_left_when_the_match_goes_on()
    {
        Stop();
        host.Seconds(1);
        host.Tap("lineUps");
        host.Seconds(0.5f);
        host.Tap("MemberRow");
        string picked = Text("fullName", Scene.Object.Find("ownNine"));
        // The girl picked from the list must also be the one on the large card, before the match
        // goes on and all of this is put away.
        Assert.Equal(picked, Text("fullName", Scene.Object.Find("ownCard")));
        Assert.False(Scene.Object.Find("speed")!.ActiveInTree);

        Speed.Play();
        Assert.False(Scene.Object.Find("ownNine")!.Active);
        Assert.Null(OrderListDisplay.SelectedCharacter(ViewMode.Player));
        Assert.True(Scene.Object.Find("stop")!.ActiveInTree);
        Assert.False(Scene.Object.Find("tactic1000")!.ActiveInTree);
    }

    [Fact]
    public void A_runner_near_home_steadies_who_bats_or_pitches_and_none_of_her_teammates()
    {
        Stop(seed: 3);
        // Sends the match on from each stop until it stands with a runner who can score, as only
        // then is the skill at work.
        PlayOn(() => { if (Speed.IsStop && !Context.AtBat.Moment().HasScorer) Speed.Play(); return Speed.IsStop; });
        var skills = Scene.Object.Find("ownCard")!.InChildren<SkillDetailView>(inactive: true)!;
        // Shows each of the nine in turn on the same card and looks for the label of the raised
        // value. The step is needed so that the card has its new texts. Only one may remain, the
        // batter or the pitcher, depending on who is at bat.
        var raised = Enumerable.Range(1, 9).Select(n => new Batter(Core.Simulator!.PlayerTeam().order.BattingOrderAt(n)!, false)).Where(girl =>
        {
            skills.Show(girl);
            host.Step();
            return skills.Object.AllInChildren<Text>().Exists(text => text.Value == Localize.I.Get("Willpower"));
        });
        Assert.Equal([Context.AtBat.IsPlayerTurn ? Context.AtBat.Batter.memberId : Context.AtBat.Pitcher.memberId], raised.Select(girl => girl.memberId));
    }

    [Fact]
    public void The_match_stands_still_while_its_settings_are_open_and_no_longer()
    {
        Stop(seed: 4); // nothing else stops it at once
        host.Tap("config");
        host.Seconds(0.5f);
        Speed.Play();
        // Open settings hold the match, so even a direct call to go on has no effect.
        Assert.True(Speed.IsStop);
        host.Tap("atPinch");
        host.Key(Key.Escape);
        host.Tap("close");
        host.Seconds(0.5f);
        Assert.False(Speed.IsStop);
        Assert.Equal(SimpleStopTiming.AtPinch, Context.GameData!.stopSetting.SimpleStopTiming);
        // A newly made setting has the choice too, so it was stored and isn't only kept by this
        // match.
        Assert.Equal(SimpleStopTiming.AtPinch, new MatchStopSetting().SimpleStopTiming);

        var panel = Scene.Object.InChildren<StopSettingInGame>(inactive: true)!;
        panel.Show();
        Assert.False(panel.Object.Find("customize")!.Get<Toggle>()!.Interactable);      // she hasn't set any conditions yet
        Assert.True(Speed.IsStop);
        // The panel isn't closed here but hidden together with its parent. That must release the
        // match as well, or it would stand still for good.
        Scene.Object.Find("hud")!.Active = false;
        Assert.False(Speed.IsStop);
    }

    [Fact]
    public void Who_presses_for_orders_during_a_scene_is_asked_about_the_next_batter()
    {
        Open(seed: 1, speed: SecondSpeed);
        var button = Scene.Object.Find("stop")!;
        // Waits for a scene in which the speed can't be set but the stop button is there, and not
        // at the first at-bat of a half.
        PlayOn(() => !Context.Displays.Speed!.IsInteractable && Game.Sequence.Sequence.Instance!.AtBatIndex > 0 && button.ActiveInTree, frame: 0.05f);
        int atBat = Game.Sequence.Sequence.Instance!.AtBatIndex, half = Game.Sequence.Sequence.Instance.HalfInningIndex;
        host.World.Input.Move(button.Rect.ScreenPosition);
        host.World.Input.Press();
        // The press and its release are in different frames, like those of a real finger.
        host.Step();
        host.World.Input.Lift();
        Assert.True(Speed.IsSkip);
        PlayOn(() => Speed.IsStop);
        // The stop may come at this at-bat, a later one of the half, or at the latest the first of
        // the next half. In half 2 at at-bat 3, that is 203 to 300.
        Assert.InRange(Game.Sequence.Sequence.Instance.HalfInningIndex * 100 + Game.Sequence.Sequence.Instance.AtBatIndex,
            half * 100 + atBat, (half + 1) * 100);
    }

    /// For each situation: the rule, whether the player's side bats, the inning, both scores, the runners, and whether she wants
    /// to be asked.
    [Fact]
    public void The_match_stops_as_the_player_has_chosen()
    {
        const ulong batter = 7;
        const SimpleStopTiming pinch = SimpleStopTiming.AtPinch, chance = SimpleStopTiming.AtPinchOrChance,
            behind = SimpleStopTiming.AtRunnerExistsScoringPositionFielding, own = SimpleStopTiming.Customize;
        // In the table below, a rule with `Or` is enough by itself, while those with `And` must
        // all hold: eighth inning and full bases stop at "123" but not at "12-".
        const StopWish no = StopWish.No, ifWorth = StopWish.IfWorth, always = StopWish.Always;
        (SimpleStopTiming Preset, FullStopTiming Own, bool Bats, int Inning, int Score, int Rival, string Bases, StopWish Wish)[] moments =
        [
            (pinch, 0, true, 5, 0, 0, "-2-", no), (pinch, 0, true, 8, 0, 1, "---", no), (pinch, 0, true, 9, 0, 1, "---", ifWorth),
            (pinch, 0, false, 5, 0, 0, "-2-", ifWorth),
            (chance, 0, true, 5, 0, 1, "--3", ifWorth), (chance, 0, false, 5, 0, 1, "--3", ifWorth),
            (behind, 0, false, 1, 0, 1, "---", always), (behind, 0, true, 1, 1, 1, "123", ifWorth),
            (SimpleStopTiming.NoStop, FullStopTiming.Inning8Or, true, 9, 0, 1, "123", no),
            (own, FullStopTiming.EntrustToPlayer, true, 9, 0, 0, "123", no), (own, FullStopTiming.Inning8Or, true, 8, 9, 0, "---", always),
            (own, FullStopTiming.Inning8And | FullStopTiming.FullBasesAnd, true, 8, 0, 0, "12-", no),
            (own, FullStopTiming.Inning8And | FullStopTiming.FullBasesAnd, true, 8, 0, 0, "123", always),
            (own, FullStopTiming.LeadOfRunnerOr, true, 1, 0, 1, "1--", no), (own, FullStopTiming.LeadOfRunnerOr, true, 1, 0, 1, "12-", always),
            (own, FullStopTiming.PlayerStopOr, true, 1, 0, 0, "---", always), (own, FullStopTiming.PlayerStopOr, false, 1, 0, 0, "---", no),
        ];
        Stop();
        var rule = new MatchStopSetting();
        // Marks batter 7 as one for whom the match shall stop. Only the rows with `PlayerStopOr`
        // depend on it, and it counts only while her team bats.
        rule.SetCharacterSetting(batter, true);
        foreach (var moment in moments)
        {
            (rule.SimpleStopTiming, rule.FullStopTiming) = (moment.Preset, moment.Own);
            var situation = new GameSituation(moment.Bats) { playerScore = moment.Score, rivalScore = moment.Rival };
            // A runner needs some id other than 0, and the character's code serves as one; which
            // girl it is doesn't matter.
            situation.baseSituation = new(moment.Bats, [.. moment.Bases.Select(name => name == '-' ? 0 : (ulong)name)]);
            // The row stands on both sides, so a failure names it. Halves count from zero: inning
            // 9 gives 9 × 2 − 2 = 16 in the field and 9 × 2 − 1 = 17 at bat, so the player bats
            // second here.
            Assert.Equal((moment, moment.Wish), (moment, rule.WishFor(situation, moment.Inning * 2 - (moment.Bats ? 1 : 2), batter)));
        }
    }

    [Fact]
    public void The_hit_that_a_stage_still_asks_for_is_a_chance()
    {
        Stop();
        var stage = Context.GameData!.resultArg;
        (stage.VictoryConditionType, stage.VictoryConditionState) = (VictoryCondition.Common.Type.Gain, new() { conditionCount = 4 });
        var rule = new MatchStopSetting { SimpleStopTiming = SimpleStopTiming.AtPinchOrChance };
        // The ids are the runners on first, second and third, and 0 is an empty base. The stage
        // asks for 4 runs.
        bool Stops(int score, params ulong[] bases) =>
            rule.WishFor(new(true) { playerScore = score, baseSituation = new(true, bases) }, half: 9, batterId: 0) == StopWish.Always;
        // At 3, one run is missing, and a runner on second can bring it while one on first doesn't
        // count. At 2, two are missing, so it takes runners on both second and third. At 4 there
        // is nothing left to ask for.
        Assert.Equal([true, false, false, true, false], [Stops(3, 0, 7, 0), Stops(3, 7, 0, 0), Stops(2, 0, 7, 0), Stops(2, 0, 7, 8), Stops(4, 0, 7, 8)]);
    }

    /// If a runner steals first, the order for the batter mustn't be lost.
    [Fact]
    public void An_order_for_the_batter_outlasts_a_steal()
    {
        var match = Open(seed: 4);
        Tactics? Offered(int group) => LogicCore.GetValidTactics().Find(tactic => tactic.MasterTactic?.groupId == group);
        // Stops at each at-bat and moves on until a steal is on offer.
        PlayOn(() =>
        {
            if (!Speed.IsStop) Speed.StopDelay();
            else if (Offered(Steal) == null) NextAtBat();
            return Speed.IsStop;
        });
        var sequence = Game.Sequence.Sequence.Instance!;
        var (atBat, order) = (sequence.AtBatIndex, Offered(SwingForContact)!);
        // Two orders for the same at-bat: the steal is given to the logic at once, the swing is
        // registered with the sequence. The energy is read after both, so it already contains
        // their cost.
        match.LogicCore.OperateTactics(Offered(Steal)!.Id);
        sequence.Data.RegisterCurrentTactic(order);
        int energy = match.LogicCore.RemainCost;
        NextAtBat();
        PlayOn(() => Speed.IsStop);
        // The steal has used up an entry in the list of at-bats, though the batter is still at the
        // plate. Her order must still be in force: it isn't offered again, and it isn't paid for
        // twice.
        Assert.True(match.innings[sequence.HalfInningIndex].atBats[atBat].IsSuccessStealBase());
        Assert.Null(Offered(SwingForContact));
        Assert.Equal(energy, match.LogicCore.RemainCost);
        NextAtBat();
        PlayOn(() => Speed.IsStop);
        // Once her turn is over, the order is gone from the current ones without further cost, but
        // the history must contain it.
        Assert.Equal((0, energy), (match.LogicCore.CurrentTacticDic.Count, match.LogicCore.RemainCost));
        Assert.Contains($"{order.Id}", match.LogicCore.GetOperationHistory());
    }

    [Fact]
    public void Momentum_tells_what_it_changes()
    {
        Open(seed: 1);
        Assert.Empty(TideEffectDisplay.ConvertEffectDic(0, bats: true));
        // Strikeouts and walks always move in opposite directions. Level 1 changes by one step and
        // level −4 by three; at level 4 with the own side at bat, only the home run is listed.
        Assert.Equal([(Strikeout, -1), (FourBall, 1), (EnemyDefence, -1), (SecondBaseStealSuccess, 1)], TideEffectDisplay.ConvertEffectDic(1, bats: true));
        Assert.Equal([(Strikeout, 3), (FourBall, -3), (Defence, 3), (SecondBaseStealSuccess, -3)], TideEffectDisplay.ConvertEffectDic(-4, bats: false));
        Assert.Equal([(Homerun, 4)], TideEffectDisplay.ConvertEffectDic(4, bats: true));
        var details = host.World.Scenes.Find<TideEffectDisplay>(inactive: true)!;
        // From −1 to 1 the momentum counts as even, and a message stands in place of the list of
        // effects. From 2 on either side, the list appears and the message goes.
        foreach (var (lead, favour) in new[] { (-2, "MatchMomentumIsTheirs"), (-1, "MatchMomentumIsEven"), (1, "MatchMomentumIsEven"),
            (2, "MatchMomentumIsOurs") })
        {
            details.Show(lead);
            Assert.Equal(Localize.I.Get(favour), details.Object.Find<Text>("favour").Value);
            Assert.Equal(favour == "MatchMomentumIsEven", details.Object.Find("noEffectMessage")!.Active);
            Assert.Equal(favour != "MatchMomentumIsEven", details.Object.AllInChildren<TideEffectItem>().Exists(item => item.Object.ActiveInTree));
        }
    }

    [Theory]
    [InlineData("Strikeout", -8, SkillEffectIntensity.Moderate, true)]
    [InlineData("HomeRun", 5, SkillEffectIntensity.Low, true)]
    [InlineData("HomeRun", 7, SkillEffectIntensity.Moderate, true)]
    [InlineData("HomeRun", 17, SkillEffectIntensity.Moderate, true)]
    [InlineData("HomeRun", 18, SkillEffectIntensity.High, true)]
    [InlineData("Error", 22, SkillEffectIntensity.High, false)]
    [InlineData("Walk", 0, SkillEffectIntensity.None, false)]
    public void Effects_of_skills_are_graded(string name, double value, SkillEffectIntensity intensity, bool helps)
    {
        // The cases lie close to the borders: 17 is still moderate for a home run and 18 is high.
        // The size decides the grade, so −8 strikeouts are moderate too. Whether it helps depends
        // on the kind: fewer strikeouts do, more errors don't.
        var effect = Array.Find(SkillEffectForDisplay.All, effect => effect.Name == name)!;
        Assert.Equal((intensity, helps), (effect.GetEffectIntensity(value), effect.IsEnhancementState(value)));
    }
}
