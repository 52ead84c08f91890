/*
 * Drives whole matches through a simulated host and compares what the screen shows with what the
 * rules in Core hold. A test usually opens a match by seed, runs it to a stop, presses a card or
 * hands an order to the Dugout, then advances frames until a condition holds and asserts. Some
 * tests leave the screen out and call Core.OperateTactics and AutoMatchSimulator.GenerateAtBat
 * themselves. Core, Speed, Context and Sequence.Instance are static and shared, so they must be
 * read after the match has been opened, and values to compare with must be saved before the order
 * is given.
 */
using System.Numerics;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Play;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene.MatchSetting;
using static Quorvin.Match.Data.TacticGroup;
using Sequence = Quorvin.Match.Game.Sequence.Sequence;
using Speed = Quorvin.Match.Game.Ui.Speed;

namespace Quorvin.Match;

/// The player's orders and their results.
public sealed class OrderTests : OrdersOnScreen
{
    /// <summary>
    /// Follows one paid order from press to next batter. The card must cost something, or the wait
    /// for the lower energy would end at once and prove nothing. With energy 10, cost 3 and nothing
    /// repaid, the test waits for 7 and still expects 7 at the end; what the simulator has repaid
    /// comes on top.
    /// </summary>
    [Theory]
    [InlineData(AtBat)]
    [InlineData(InField)]
    public void After_an_order_the_match_goes_on(int seed)
    {
        StopWithCard(seed);
        var card = Scene.Object.AllInChildren<TacticsItem>().First(item => item.Model is { Cost: > 0, Substitution: false });
        int energy = Core.RemainCost, cost = card.Model.Cost;
        var atBat = Sequence.Instance!.AtBatIndex;
        Press(card.Object.Name);
        Speed.Play(); // whatever is pressed during its scene
        host.Until(() => Core.RemainCost == energy - cost);
        // Both waits are needed: play is not slow before the order's scene starts, so waiting just
        // for the end of slowness could finish before the scene.
        host.Until(() => Speed.IsSlow);
        host.Until(() => !Speed.IsSlow, mostFrames: 2000);
        Assert.Equal((atBat + 1, false), (Sequence.Instance.AtBatIndex, Speed.IsStop || Speed.IsSkip));
        Assert.Equal(energy - cost + Core.Simulator!.PlayerTeam().repaid, Core.RemainCost);
        Assert.Empty(Core.CurrentTacticDic);
    }

    /// <summary>
    /// Unfolds the list of orders, checks it against the rules, folds it in three ways, presses
    /// between the cards and finally buys an order that was hidden at first.
    /// </summary>
    [Theory]
    [InlineData(AtBat)]
    [InlineData(InField)]
    public void Every_order_is_a_press_away(int seed)
    {
        StopWithCard(seed);
        string[] Groups() => [.. Scene.Object.AllInChildren<TacticsItem>().Select(card => card.Object.Name)];
        string[] advised = Groups();
        var eye = Scene.Object.InChildren<FieldEye>()!;
        float usual = eye.Place.Y;
        Press("moreButton");
        host.Seconds(1);
        Assert.Equal(usual, eye.Place.Y);       // the field doesn't move
        string[] all = Groups();
        // The advised cards have to stay in front and in the same order, so that unfolding only
        // appends to what the player was looking at.
        Assert.Equal(advised, all[..advised.Length]);
        // Both sides are sorted because the order of the cards doesn't matter here, but a missing
        // or doubled card still fails.
        Assert.Equal(LogicCore.GetValidTactics().Where(order => !order.Substitution).Select(order => $"tactic{order.MasterTactic!.groupId}")
            .Order(), all.Order());
        // Each way of folding must leave the match stopped. The list is unfolded again after each,
        // also after the last, because the presses below need all cards on screen.
        Action[] ways = [() => Press("moreButton"), () => host.Key(Key.Escape), () => Press("stop")];
        foreach (var fold in ways)
        {
            fold();
            host.Seconds(0.5f);
            Assert.Equal((advised.Length, true), (Groups().Length, Speed.IsStop));
            Press("moreButton");
        }

        var first = Scene.Object.InChildren<OtherOrders>()!.Object.Children[0].Rect;
        // The offsets start at the card's middle: half its width plus 3 lands just beside it, half
        // its height plus 12 just beyond its edge in the negative y direction.
        foreach (var beside in new Vector2[] { new(first.Size.X / 2 + 3, 0), new(0, -first.Size.Y / 2 - 12) })
        {
            // Rect positions count from the pivot, so (0.5 - pivot) * size leads to the middle.
            // With pivot (0, 1) and size 100 by 40 that is (50, -20), to which the offset is added
            // before the conversion to the screen.
            host.World.Input.Move(first.ToScreen((new Vector2(0.5f) - first.Pivot) * first.Size + beside));
            host.World.Input.Press();
            host.Seconds(0.1f);
            host.World.Input.Lift();
            host.Seconds(0.5f);
            Assert.Equal(all.Length, Groups().Length);      // a gap between the cards
        }

        // The last affordable card is taken, and the next line makes sure that it wasn't among the
        // advised ones. Otherwise the press would not show that unfolded cards can be bought.
        var card = Scene.Object.AllInChildren<TacticsItem>().Last(item => item.Model is { Cost: > 0, EnoughCost: true, Substitution: false });
        Assert.DoesNotContain(card.Object.Name, advised);
        int energy = Core.RemainCost, cost = card.Model.Cost;
        Press(card.Object.Name);
        host.Until(() => Core.RemainCost == energy - cost);
        // Waits for the order's scene before moving on to the next batter. At the following stop
        // the list must be folded again, with at least one card and at most OrderMenu.Row.
        PlayOn(() => Speed.IsSlow);
        NextAtBat();
        PlayOn(() => Speed.IsStop);
        Assert.InRange(Groups().Length, 1, OrderMenu.Row);
    }

    /// <summary>
    /// Passes four questions in a row. In round i, i questions have been passed, so the check
    /// inside the loop proves that three are not enough, and the one after it that the fourth is.
    /// Opening the settings then hides the pointer again.
    /// </summary>
    [Fact]
    public void Whoever_lets_four_questions_pass_is_shown_where_to_have_fewer()
    {
        StopWithCard(AtBat);
        for (int i = 0; i < 4; i++)
        {
            host.Until(() => Speed.IsWaiting, mostFrames: 5000);
            host.Seconds(3);
            Assert.False(IsShown());
            Press("tactic1000");
            // Asks for another stop, so that the wait at the top of the loop finds a new question.
            Speed.StopDelay();
        }
        Assert.True(IsShown());
        host.Tap("config");
        Assert.False(IsShown());

        bool IsShown() => Scene.Object.Find("tooOften")!.Active;
    }

    /// Her card is still visible, and the next thing to be shown may be the window with the substitution.
    [Fact]
    public void What_an_order_adds_to_the_pitcher_ends_with_its_batter()
    {
        // Works on the simulator alone, without cards or scenes. BeforeAtBat has to come first,
        // because the pitcher is then read from the current atBatInfo and the order is given for
        // that at bat.
        PlayBall(InField, SimpleStopTiming.AtPinchOrChance);
        Core.CurrentInning().BeforeAtBat();
        var pitcher = Core.CurrentInning().atBatInfo.pitcher;
        double before = pitcher.Control;
        Core.OperateTactics(LogicCore.GetValidTactics().Find(order => order.MasterTactic!.groupId == PitchToContact)!.Id, []);
        // The order has to lift control by more than a twentieth, from 60 to above 63 for example.
        // Without this check, an order without any effect would pass the comparison after the at
        // bat.
        Assert.True(pitcher.Control > before * 1.05);
        AutoMatchSimulator.GenerateAtBat();
        Assert.Equal(before, pitcher.Control, tolerance: 0.5);
    }

    [Fact]
    public void The_match_also_goes_on_without_an_order()
    {
        StopWithCard(AtBat);
        Press("tactic1000");
        Assert.False(Speed.IsStop);
    }

    /// <summary>
    /// Runs once with a tap and once with a press held for 0.75 seconds; both have to behave alike.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_skips_cards_leaves_that_batter_to_them_unless_the_cards_have_only_just_come(bool holds)
    {
        StopWithCard(AtBat);
        int energy = Core.RemainCost;
        // Stopping again makes the cards count as just arrived, so the first skip is ignored and
        // the question stays. A second later the same press is accepted: the match goes on without
        // seeking the next call, and no energy is spent.
        Speed.Stop();
        Skip();
        Assert.True(Speed.IsWaiting);
        host.Seconds(1);
        Skip();
        Assert.Equal((false, false, energy), (Speed.IsWaiting, Speed.IsSeeking, Core.RemainCost));

        void Skip()
        {
            host.World.Input.Move(host.Find("skip").Rect.ScreenPosition);
            host.World.Input.Press();
            if (holds) host.Seconds(0.75f);
            host.World.Input.Lift();
            host.Seconds(0.1f);
        }
    }

    /// At first, a scene covers the buttons.
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_skips_after_an_order_sees_its_play_and_comes_to_her_next_call(bool hasSeenScene)
    {
        StopWithCard(AtBat);
        // Set only after the match has stopped with its cards. From here on, the match looks for
        // its next stop by this rule.
        Context.GameData!.stopSetting.SimpleStopTiming = SimpleStopTiming.AtPinchOrChance;
        Give(SwingForContact);
        if (hasSeenScene) host.Until(() => Speed.IsSlow);
        host.World.Input.Move(Scene.Object.Find("skip")!.Rect.ScreenPosition);
        host.World.Input.Press();
        // One step between press and lift lets a frame see the button held down.
        host.Step();
        host.World.Input.Lift();
        // Waits for the opposite of the state in which skip was pressed. If the scene was already
        // running, this is its end; if it hadn't begun, this is its beginning, which shows that
        // the skip didn't swallow it.
        host.Until(() => Speed.IsSlow != hasSeenScene);
        // The skip is remembered as a search for the next call, but the play itself isn't rushed.
        // The line below then requires that such a call is reached.
        Assert.Equal((true, false), (Speed.IsSeeking, Speed.IsRushing));
        PlayOn(() => Speed.IsWaiting);
    }

    [Fact]
    public void A_call_that_is_coming_is_the_next_one()
    {
        Open(seed: 1, SimpleStopTiming.AtPinchOrChance, SecondSpeed);
        // Plays past each question until the match itself is in skip, which is the moment when a
        // call is on its way but its cards aren't there yet.
        PlayOn(() =>
        {
            if (Speed.IsWaiting) Speed.Play();
            return Speed.IsSkip;       // with a scene before it
        }, frame: 0.05f);
        int half = Sequence.Instance!.HalfInningIndex, atBat = Sequence.Instance.AtBatIndex;
        // Skipping now must not jump over the call that is coming, so the next question has to
        // belong to the half and at bat noted above.
        Speed.Skip();
        PlayOn(() => Speed.IsWaiting);
        Assert.Equal((half, atBat), (Sequence.Instance.HalfInningIndex, Sequence.Instance.AtBatIndex));
    }

    /// <summary>
    /// The same order is given twice. The first comes right after the stop and must change nothing,
    /// even after a second; the second has to be paid.
    /// </summary>
    [Fact]
    public void A_press_that_comes_with_the_cards_was_meant_for_the_scene_before_them()
    {
        StopWithCard(AtBat);
        int energy = Core.RemainCost;
        Speed.Stop();
        Give(SwingForContact);
        host.Seconds(1);
        Assert.Equal((energy, true), (Core.RemainCost, Speed.IsStop));
        Give(SwingForContact);
        host.Until(() => Core.RemainCost < energy);
    }

    [Fact]
    public void Who_is_asked_again_in_the_same_at_bat_sees_what_the_order_has_cost()
    {
        StopWithCard(AtBat);
        int energy = Core.RemainCost;
        Give(SwingForContact);
        host.Until(() => Speed.IsSlow);
        // Asks for a stop while the scene of the order is running, so that the question returns
        // before the at bat is over.
        Speed.StopDelay();
        host.Until(() => Speed.IsStop);
        host.Seconds(0.5f);
        // The order costs 3, so 10 becomes a text that starts with "7/". The slash belongs to the
        // comparison, or 7 would also match 70.
        Assert.StartsWith($"{energy - 3}/", host.Find("remainCostText").Get<Text>()!.Value);
    }

    /// Opens matches until the order is offered.
    Tactics StopFor(int order)
    {
        // Looks at the valid orders anew at each call, because they change with the situation.
        // Orders without a MasterTactic never match, and null means that the order isn't offered
        // now.
        Tactics? Offered() => LogicCore.GetValidTactics().Find(tactic => tactic.MasterTactic?.groupId == order);
        int seed = 30; // the next balls go elsewhere
        do
        {
            Open(++seed);
            PlayOn(() =>
            {
                // One step per frame: ask for a stop while the match runs, or go to the next
                // batter when it has stopped without the order. PlayOn ends with the order on
                // offer or with the end of the match.
                if (!Speed.IsStop) Speed.StopDelay();
                else if (Offered() == null) NextAtBat();
                return Core.IsGameSet() || Speed.IsStop && Offered() != null;
            });
        }
        while (Core.IsGameSet());
        // A match that ended without the order leads to the next seed, so here the match is still
        // stopped and the order can be looked up once more.
        return Offered()!;
    }

    [Fact]
    public void The_mark_of_a_pick_off_goes_with_its_throw()
    {
        // Gives the order through the Dugout rather than by pressing its card, since just the mark
        // on the field is of interest.
        var order = StopFor(PickOffThrow);
        var mark = Context.Displays.Figures!.PlaceOf(Model.Position.Index.Pitcher).TacticEffect.Object;
        Sequence.Instance!.Dugout.Give(order);
        // The mark must first have been seen. Otherwise the last assertion would also pass if it
        // had never appeared.
        host.Until(() => mark.Active, mostFrames: 2000);
        host.Until(() => !Sequence.Instance.OperatePickOffThrow, mostFrames: 2000);
        Assert.False(mark.Active);
    }

    /// The scripts know the result of the play long before it is shown.
    [Fact]
    public void Nothing_gives_away_that_an_order_will_not_be_needed()
    {
        var order = StopFor(RunHard);
        var match = Sequence.Instance!;
        match.Dugout.Give(order);
        host.Until(() => match.IsAtBatDecided, mostFrames: 2000);
        // The batter's place is filtered out because it is a RunnerPlace too. The check for an
        // empty list is needed as well, since Assert.All accepts one.
        var runners = Context.Displays.Figures!.Object.AllInChildren<RunnerPlace>().Where(place => place is not BatterPlace);
        Assert.NotEmpty(runners);
        Assert.All(runners, runner => Assert.True(runner.TacticEffect.Object.Active));
        var energy = host.Find("energyLeft").Get<Text>()!;
        string paid = energy.Value;
        // Changes the energy behind the display's back while the result is decided but not yet
        // shown. The text must keep its old value until the next at bat is open, because a change
        // now would betray the result.
        Core.Simulator!.PlayerTeam().Table["cost"] = Core.RemainCost + 1;
        host.Seconds(0.5f);
        Assert.Equal((true, paid), (match.IsAtBatDecided, energy.Value));
        PlayOn(() => !match.IsAtBatDecided);
        host.Seconds(0.5f);
        Assert.NotEqual(paid, energy.Value);
    }

    /// <summary>
    /// The last value is the sign of the expected move along y: -1 towards smaller values, 1
    /// towards larger ones. A fielder with Post.Y 40 and Spot.Y 34 gives -1.
    /// </summary>
    [Theory]
    [InlineData(InfieldIn, Model.Position.Index.ShortStop, -1)]
    [InlineData(DoublePlayDepth, Model.Position.Index.ShortStop, -1)]
    [InlineData(PlayDeep, Model.Position.Index.Left, 1)]
    public void Fielders_go_where_an_order_sends_them_for_one_batter(int order, Model.Position.Index position, int outwards)
    {
        var offered = StopFor(order);
        var fielder = Context.Displays.Figures!.PlaceOf(position);
        int atBat = Sequence.Instance!.AtBatIndex;
        Sequence.Instance.Dugout.Give(offered);
        // Giving the order doesn't move the fielder at once; right afterwards he still stands on
        // his post.
        Assert.Equal(fielder.Post, fielder.Rect.Position);
        // The first round checks the at bat with the order, the second the one after it, where 0
        // means that his spot is level with his post again. In both he must have arrived at his
        // spot by the time the at bat is decided.
        foreach (int way in new[] { outwards, 0 })
        {
            host.Until(() => Sequence.Instance.AtBatIndex == atBat && Sequence.Instance.IsAtBatDecided, mostFrames: 5000);
            Assert.Equal((way, fielder.Spot), (Math.Sign(fielder.Spot.Y - fielder.Post.Y), fielder.Rect.Position));
            atBat++;
        }
    }

    [Fact]
    public void At_the_next_stop_the_fielders_are_back_from_an_order()
    {
        var offered = StopFor(PlayDeep);
        var (fielder, atBat) = (Context.Displays.Figures!.PlaceOf(Model.Position.Index.Left), Sequence.Instance!.AtBatIndex);
        Sequence.Instance.Dugout.Give(offered);
        host.Until(() => Sequence.Instance.IsAtBatDecided, mostFrames: 5000);
        // Proves that the order has moved the fielder, so that finding him on his post later means
        // a return.
        Assert.NotEqual(fielder.Post, fielder.Spot);
        host.Until(() =>
        {
            // Repeats the request for a stop each frame until the match has stopped, which must
            // happen in the at bat after the order.
            if (!Speed.IsStop) Speed.StopDelay();
            return Speed.IsStop;
        }, mostFrames: 5000);
        Assert.Equal((atBat + 1, fielder.Post), (Sequence.Instance.AtBatIndex, fielder.Rect.Position));
    }

    /// <summary>
    /// Presses stop in the at bat with index 1, before or after its result is decided. Before, the
    /// match stops in that at bat; after, in the one with index 2.
    /// </summary>
    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void A_call_is_for_this_batter_until_her_last_pitch(bool isLate, int later)
    {
        Open(AtBat, speed: SecondSpeed);
        host.Until(() => Sequence.Instance!.AtBatIndex == 1 && !Sequence.Instance.IsAtBatDecided
            && Sequence.Instance.Data.Count.Earlier.Count > 0, mostFrames: 2000);
        // If isLate is false, the condition already holds after the wait above, and stop is
        // pressed right away.
        host.Until(() => Sequence.Instance!.IsAtBatDecided == isLate);
        host.Tap("stop");
        host.Until(() => Speed.IsStop, mostFrames: 2000);
        Assert.Equal(1 + later, Sequence.Instance!.AtBatIndex);
    }

    /// Also if a runner makes the last out during the batter's turn.
    [Fact]
    public void No_order_outlives_its_half()
    {
        // Counts the halves whose last at bat left its batter waiting. Seeds are tried from 1
        // until one such half has been seen; reaching 20 fails the test instead of letting it run
        // on.
        int caught = 0;
        for (int seed = 1; caught == 0; seed++)
        {
            Assert.True(seed < 20);
            Open(seed);
            int half = 0;
            PlayOn(() =>
            {
                // Has to come before the sequence is read, so that nothing of a finished match is
                // looked at.
                if (Scene.IsFinished) return true;
                var (now, given) = (Sequence.Instance!, Sequence.Instance!.Data.GivenOrders);
                if (half != now.HalfInningIndex)
                {
                    // Runs once whenever the index of the half changes. The orders must be empty
                    // by then, and innings[half - 1], the entry before the new index, tells
                    // whether its last batter stays.
                    half = now.HalfInningIndex;
                    Assert.Empty(given);
                    if (Sequence.BatterStays(Context.GameData!.innings[half - 1].atBats[^1])) caught++;
                }
                // Puts in a blank order whenever there is none, so that at each change of halves
                // there was something that had to be cleared.
                if (given.Count == 0) given.Add(new());
                return caught > 0;
            });
        }
    }

    [Fact]
    public void A_bunt_that_brings_a_run_home_is_a_squeeze()
    {
        // Collects pairs of whether third base is occupied and whether the bunt is titled as a
        // squeeze. Only the two matching pairs may turn up; a bunt with a runner on third under
        // its usual title would add (true, false) and fail the comparison. Sorting puts false
        // before true.
        HashSet<(bool, bool)> names = [];
        for (int seed = 1; names.Count < 2 && seed < 9; seed++)
        {
            Open(seed, speed: SecondSpeed);
            PlayOn(() =>
            {
                if (LogicCore.GetValidTactics().Find(tactic => tactic.MasterTactic?.groupId == Bunt)?.MasterTactic is { } bunt)
                    names.Add((Core.CurrentInning().ground.Third() != null, bunt.title == Localize.I.Get("MatchTacticsSqueeze")));
                return names.Count > 1 || Core.IsGameSet();
            }, mostFrames: 20_000);
        }
        Assert.Equal([(false, false), (true, true)], names.Order());
    }

    [Fact]
    public void In_a_squeeze_the_runner_on_third_scores_or_is_out_at_home()
    {
        // Holds the outcomes seen so far, true for a run and false for an out. Matches are
        // simulated until both have occurred, with at most 39 seeds.
        HashSet<bool> scored = [];
        for (int seed = 1; scored.Count < 2 && seed < 40; seed++)
        {
            PlayBall(seed, SimpleStopTiming.NoStop);
            while (!Core.IsGameSet())
            {
                Core.CurrentInning().BeforeAtBat();
                AtBatFromSimulator.ClearCache(keepBefore: true);
                // The runner has to be read before the at bat is generated, because afterwards he
                // has scored or is out. ClearCache comes before each of the two looks at
                // Context.AtBat, so that they don't show an earlier situation.
                ulong runner = Context.AtBat.AfterGameSituation.baseSituation.thirdMemberId;
                var squeeze = LogicCore.GetValidTactics().Find(order => order.IsSqueeze);
                if (squeeze != null) Core.OperateTactics(squeeze.Id);
                AutoMatchSimulator.GenerateAtBat();
                AtBatFromSimulator.ClearCache(keepBefore: true);
                // Squeezes that end in another way are left out, as they say nothing about the
                // play at home.
                if (squeeze != null && Context.AtBat is AtBatFromSimulator atBat && (atBat.IsSacrificeBunt() || atBat.IsForceOut()))
                {
                    Assert.Equal((true, false), (atBat.IsPlayAtHome(), atBat.AfterGameSituation.baseSituation.Runners.Contains(runner)));
                    // If the run scores, nobody may be reported as forced out, which is the id 0;
                    // otherwise it has to be the very runner who stood on third.
                    Assert.Equal(atBat.IsOffenceScored() ? 0 : runner, atBat.ForcedOutRunnerId());
                    scored.Add(atBat.IsOffenceScored());
                }
                Core.FinishInning();
            }
        }
        Assert.Equal(2, scored.Count);
    }

    [Fact]
    public void Contact_warns_of_double_plays_only_where_the_runner_on_first_could_be_sent_along()
    {
        // Pairs whether the hit-and-run is on offer with whether the contact card shows the
        // unchanged text of its master data. The two have to agree at each open at bat, and the
        // match must contain both cases.
        HashSet<(bool, bool)> warnings = [];
        Open(AtBat, speed: SecondSpeed);
        PlayOn(() =>
        {
            var orders = LogicCore.GetValidTactics();
            if (!Sequence.Instance!.IsAtBatDecided && orders.Find(order => order.MasterTactic?.groupId == SwingForContact) is { } contact)
                warnings.Add((orders.Exists(order => order.MasterTactic?.groupId == HitAndRun),
                    contact.EffectDescription == contact.MasterTactic!.effectDescription));
            return Core.IsGameSet();
        }, mostFrames: 20_000);
        Assert.Equal([(false, false), (true, true)], warnings.Order());
    }

    [Fact]
    public void Momentum_comes_with_her_second_match_alone()
    {
        Open(seed: 2);
        Assert.False(NeoTideMeterDisplay.IsKnown);
        PlayOn(() =>
        {
            // Asks for the finish only while it isn't under way, then lets frames pass until the
            // scene is over.
            if (!Speed.IsFinishing && !Scene.IsFinished) Speed.Finish();
            return Scene.IsFinished;
        }, mostFrames: 20_000);
        // A fresh Data.Game is created after the match, because the first one was opened while
        // momentum was still unknown.
        Assert.False(new Data.Game().IsFirstAlone);
    }

    [Fact]
    public void An_order_lifts_the_momentum_by_what_its_card_says()
    {
        StopWithCard(AtBat);
        var order = LogicCore.GetValidTactics().Find(tactic => tactic.MasterTactic!.groupId == SwingForPower)!;
        int before = Share();
        Core.OperateTactics(order.Id);
        // The share may differ from the card by 1 either way. With a gain of 1 that range would
        // include 0, so the next line demands more; otherwise an order without effect could pass.
        Assert.InRange(Share() - before, order.TidalGain - 1, order.TidalGain + 1);
        Assert.True(order.TidalGain > 1);
        Assert.Empty(LogicCore.GetCurrentTide()![0].Cause);         // otherwise the gauge would react before the result is known

        // Gives the player's own share, or 0 unless there are exactly two tides.
        static int Share() => LogicCore.GetCurrentTide() is [var own, var rival] ? Momentum.SharesOf(own.CurrentTide(), rival.CurrentTide()).Own : 0;
    }

    [Fact]
    public void After_an_order_at_a_chance_the_match_goes_on_to_the_next_one()
    {
        Open(5, speed: SecondSpeed, stops: SimpleStopTiming.AtPinchOrChance);
        for (int stops = 0; stops < 3; stops++)
        {
            host.Until(() => Speed.IsStop, mostFrames: 20_000);
            // Leaves out the bench's card and orders for which somebody else could be selected, so
            // that the order can be given without a further choice.
            Sequence.Instance!.Dugout.Give(LogicCore.GetValidTactics().Find(tactic => !tactic.IsLeftToBench && !tactic.CanSelectOther())!);
            // The order's scene has to begin before the next round, or the wait for a stop could
            // be met by the stop that was just answered.
            host.Until(() => Speed.IsSlow);
        }
    }

    [Fact]
    public void An_order_that_waits_for_the_pitch_outlives_an_interruption()
    {
        StopWithCard(AtBat);
        int energy = Core.RemainCost;
        Give(SwingForContact);
        // Breaks off at the moment when the order is registered but not yet used up. The same seed
        // is then opened again with goesOn, which continues the match.
        host.Until(() => Core.CurrentTacticDic.Count == 1);

        Open(AtBat, speed: SecondSpeed, goesOn: true);
        Speed.StopDelay();
        host.Until(() => Speed.IsStop);
        Assert.Equal(SwingForContact, Assert.Single(Core.CurrentTacticDic.Values).MasterTactic!.groupId);
        // Paid once, before the interruption: from 10 energy, 7 must be left both after the return
        // and after the order has been used.
        Assert.Equal(energy - 3, Core.RemainCost);
        Speed.Play();
        host.Until(() => Core.CurrentTacticDic.Count == 0, mostFrames: 2000);
        Assert.Equal(energy - 3, Core.RemainCost);
    }

    /// <summary>
    /// Simulates a whole match and gives the order wherever it can be paid. The ordered kind of
    /// pitch has to be thrown, and the average loss of stamina has to lie above 0.07 for the
    /// straight pitch but not for the breaking ones.
    /// </summary>
    [Theory]
    [InlineData(Overpower, true)]
    [InlineData(BreakingBalls, false)]
    public void The_pitch_that_is_ordered_is_thrown_and_speed_tires(int group, bool isStraight)
    {
        const int straight = 1;
        PlayBall(InField, SimpleStopTiming.NoStop);
        List<float> spent = [];
        while (!Core.IsGameSet())
        {
            Core.CurrentInning().BeforeAtBat();
            AtBatFromSimulator.ClearCache(keepBefore: true);
            var order = LogicCore.GetValidTactics().Find(tactic => tactic.EnoughCost && tactic.MasterTactic!.groupId == group);
            if (order != null) Core.OperateTactics(order.Id);
            // Read after the order and before the at bat, so that the difference contains just
            // what the at bat has taken.
            float left = Core.GetPitcherStaminaRate();
            AutoMatchSimulator.GenerateAtBat();
            if (order != null && Context.AtBat is AtBatFromSimulator atBat && (atBat.IsBat() || atBat.IsNotBat()))
            {
                Assert.Equal(isStraight, atBat.BreakingBallMaster!.id == straight);
                if (left > 0.3f) spent.Add(left - Core.GetPitcherStaminaRate());
            }
            Core.FinishInning();
        }
        // Asks for at least three samples before the average is taken, which would throw on an
        // empty list.
        Assert.True(spent.Count > 2);
        Assert.Equal(isStraight, spent.Average() > 0.07f);
    }

    /// <summary>
    /// Compares the texts with the numbers of the offer. With 30 before and 35 after, the card says
    /// "35%" and "+5", the card that trusts the players says "30%", and the hint names both as
    /// 30→35%.
    /// </summary>
    [Fact]
    public void Each_card_says_how_likely_its_order_makes_what_is_at_stake()
    {
        StopWithCard(AtBat);
        var card = Scene.Object.Find($"tactic{SwingForContact}")!;
        var run = card.Get<TacticsItem>()!.Offer.Brings!.Aims[0];
        Assert.True(run.Gain > 0);
        Assert.StartsWith(run.Aim.MarkedChanceName, host.Find("stakeWords").Get<Text>()!.Value);
        Assert.Equal(($"{run.After}%", $"+{run.Gain}"), (card.Find("odds")!.Find<Text>("chance").Value, card.Find<Text>("gain").Value));
        Assert.Equal($"{run.Before}%", Scene.Object.Find($"tactic{TrustPlayers}")!.Find<Text>("chance").Value);
        Assert.Contains($"{run.Aim.ChanceName} {run.Before}→{run.After}%", card.Get<Hint>()!.Words);
    }

    [Fact]
    public void The_way_to_the_next_call_passes_those_with_little_to_decide()
    {
        Open(seed: 3, SimpleStopTiming.AtPinchOrChance, SecondSpeed);
        host.Seconds(1);
        Speed.Skip();
        int calls = 0;
        // Times are taken from the host's world, not from the real clock, so the limit doesn't
        // depend on the speed of the machine.
        double begun = host.World.Time, slowest = 0;
        PlayOn(() =>
        {
            if (!Speed.IsWaiting) return Core.IsGameSet();
            Assert.True(MatchStopSetting.IsAboutRelief || OrderMenu.ForAll().HasChoice);
            calls++;
            slowest = Math.Max(slowest, host.World.Time - begun);
            LetPlayAndSkip();
            // The clock restarts after each answer, so slowest is the longest way from one call to
            // the next, with the first counted from the skip above.
            begun = host.World.Time;
            return false;
        }, mostFrames: 20_000, frame: 0.05f);
        Assert.InRange(calls, 5, 40);
        Assert.InRange(slowest, 0, 24);     // including the plays that turn the match
    }

    [Fact]
    public void At_full_speed_the_skipper_sees_what_has_come_of_her_order()
    {
        ulong batter;
        OrderVerdict verdict;
        int seed = AtBat;
        do
        {
            // Batter and verdict are noted before the order is given, because AtBatFromSimulator.I
            // moves on to the next batter. The wait ends with the verdict or with that change, and
            // a seed without a verdict is passed over.
            StopWithCard(seed);
            (batter, verdict) = (AtBatFromSimulator.I.Batter.memberId, Context.Displays.OrderVerdict!);
            Give(SwingForContact);
            host.Until(() => verdict.Object.Active || AtBatFromSimulator.I.Batter.memberId != batter, mostFrames: 2000);
            seed += 2;
        }
        // she has to hit the ball and end the half without a run, because runs are announced by the score
        while (!verdict.Object.Active || Context.AtBat.Ballistic == null || Context.AtBat.IsOffenceScored());
        Assert.True(Context.Displays.HitBall!.Object.Active); // while the play is still being shown
        host.Seconds(1);
        Assert.True(verdict.Object.ActiveInTree);
        // Checks the right edge of the verdict: with its middle at 1500 and a width of 200, the
        // screen must reach to 1600.
        Assert.InRange(verdict.Rect.Middle.X + verdict.Rect.Width / 2, 0, Screen.Width);
        Assert.Contains(Manager.Master.Tactic.First(order => order.groupId == SwingForContact).title, verdict.Object.Find<Text>("words").Value);
        Assert.Equal(batter, AtBatFromSimulator.I.Batter.memberId);       // otherwise it would seem to be about the next batter
    }

    /// While a girl's picture is coming in, nothing may give away the result. It also mustn't appear so late that it covers the
    /// next question.
    [Fact]
    public void What_has_come_of_an_order_is_told_with_the_words_of_its_scene()
    {
        const int WithRuns = 6;     // with this seed, a scene announces runs after an order
        int scenes = 0;
        for (int seed = WithRuns; scenes < 2; seed++)
        {
            Open(seed, SimpleStopTiming.AtPinchOrChance, SecondSpeed);
            var verdict = Context.Displays.OrderVerdict!;
            // Remembers that the words of a scene have been coming in and that no verdict has
            // followed yet.
            bool isSeen = false;
            ulong batter = 0;
            PlayOn(() =>
            {
                if (Speed.IsWaiting)
                {
                    var card = Scene.Object.AllInChildren<TacticsItem>()
                        .Find(item => item.Model is { Substitution: false, IsLeftToBench: false, EnoughCost: true,
                            MasterTactic.groupId: not TacticGroup.IntentionalWalk });
                    if (card != null) Sequence.Instance!.Dugout.Give(card.Model);
                    else Speed.Play();
                    // Noted at each question, also when no card could be played. A verdict that
                    // shows up later has to appear while this batter is still the current one.
                    batter = Context.AtBat.Batter.memberId;
                }
                if (verdict.IsSeen) Assert.Equal(batter, Context.AtBat.Batter.memberId);
                bool isComing = Scene.Object.AllInChildren<ResultSpriteController>().Exists(words => !words.IsTold);
                if (isComing) Assert.False(verdict.IsSeen);
                else if (isSeen && verdict.IsSeen) scenes++;
                // Becomes true while words are coming in, stays true until the verdict is seen and
                // then falls back. The line above therefore counts each scene once, however many
                // frames its verdict stays.
                isSeen = isComing || isSeen && !verdict.IsSeen;
                return Core.IsGameSet();
            }, mostFrames: 60_000, frame: 0.05f);
        }
    }

    [Fact]
    public void Without_an_order_that_helps_the_only_card_says_so()
    {
        StopWithCard(AtBat);
        var card = Scene.Object.AllInChildren<TacticsItem>().Find(item => item.Model.IsLeftToBench)!;
        // Builds a menu from the bench's card alone and shows its LetPlay offer on the same card,
        // which spares the search for a situation without useful orders.
        card.Set(new OrderMenu([card.Model]).LetPlay!);
        Assert.Contains(card.Object.AllInChildren<Text>(), text => text.Value == Localize.I.Get("MatchTacticsNone"));
    }

    [Fact]
    public void A_card_that_she_can_t_pay_stays_and_says_what_is_missing()
    {
        StopWithCard(AtBat);
        // Leaves 2 energy for an order that costs 3, so the note has to say that 1 is missing. The
        // reload and the step after it bring the changed energy to the cards.
        Core.Simulator!.PlayerTeam().Table["cost"] = 2;
        NeoMatchGadgetController.Reload(ReloadType.All);
        host.Step();
        var card = host.Find($"tactic{SwingForContact}").Get<TacticsItem>()!;
        Assert.Equal(Localize.I.Format("MatchTacticsLacks", 1), card.Words.Note);
        host.Tap(card.Object.Name);
        host.Seconds(1);
        // The tap must neither let the match go on nor take anything. The hint then names both
        // numbers, 3 needed and 2 left.
        Assert.Equal((true, 2), (Speed.IsStop, Core.RemainCost));
        Assert.Equal(Localize.I.Format("MatchTacticsShort", 3, 2), card.Get<Hint>()!.WhyNot);
    }

    [Fact]
    public void Small_cards_come_one_after_the_other_and_leave()
    {
        Open(seed: 2, speed: SecondSpeed);
        host.Seconds(3);
        var breaks = Context.Displays.LightTideBreak!;
        int[] owners = [.. Manager.Master.CharacterTideBreak.Take(4).Select(row => row.characterId)];
        // An owner of -1 has to log exactly one error. The log covers just this call, and the
        // count of cards further down shows that it didn't take a place in the queue.
        breaks.Set(-1, own: true);
        using (var log = new LogLines(LogLevel.Error))
        {
            host.Seconds(0.1f);
            Assert.Single(log.Lines);
        }
        // Four cards are requested at once, with even ids on the player's side. They must come in
        // turn: one after 0.75 seconds, three a second later.
        foreach (int owner in owners) breaks.Set(owner, own: owner % 2 == 0);
        int Shown() => breaks.Object.AllInChildren<LightTideBreakAnimationController>().Count;

        host.Seconds(0.75f);
        Assert.Equal(1, Shown());
        host.Seconds(1);
        Assert.Equal(3, Shown());
        // A pause holds the three cards for longer than they would otherwise need; afterwards the
        // rest come and go until none is left.
        breaks.Pause(true);
        host.Seconds(3);
        Assert.Equal(3, Shown());
        breaks.Pause(false);
        host.Until(() => breaks.Object.Find("outAnimParent")!.Children.Count == 1);
        host.Seconds(4);
        Assert.Equal(0, Shown());

        breaks.Set(owners[0], own: false);
        host.Seconds(0.75f);
        Assert.Equal(1, Shown());
        // Finish has to remove a card that has only just appeared, within half a second.
        breaks.Finish();
        host.Seconds(0.5f);
        Assert.Equal(0, Shown());
    }

    /// <summary>
    /// The card is set for the rival, so it is found under "rivalTideBreak". The tap stops the
    /// match, which has to go on by itself once the scene is over.
    /// </summary>
    [Fact]
    public void A_tap_on_a_small_card_plays_its_scene_while_the_match_waits()
    {
        Open(seed: 1, speed: SecondSpeed);
        host.Seconds(3);
        Context.Displays.LightTideBreak!.Set(Manager.Master.CharacterTideBreak.First().characterId, own: false);
        host.Seconds(0.5f);
        host.Tap("rivalTideBreak");
        Assert.True(Speed.IsStop);
        host.Until(() => !Speed.IsStop);
    }

    [Fact]
    public void With_momentum_an_order_is_stronger_and_dearer()
    {
        var panel = StopWithMomentum();
        host.Seconds(4);
        // only the first time
        Assert.Contains(panel.Object.InParents<Canvas>()!.Object.AllInChildren<Text>(), text => text.Value == Localize.I.Get("MatchTacticsWithTideHint"));
        // Keeps cost and gain from before the button is pressed, by the name of the card. Names
        // have to be unique, since ToDictionary throws on a duplicate.
        var usual = panel.Object.AllInChildren<TacticsItem>().ToDictionary(item => item.Object.Name, item => (item.Model.Cost, item.Offer.Brings!.Main.Gain));
        Press("tidalButton");
        var item = panel.Object.AllInChildren<TacticsItem>().Find(item => item.Model is { Tidal: true, EnoughCost: true })!;
        Assert.Equal(item.Model.TidalCost, item.Model.Cost);
        // Cards that ride the momentum must gain more and show their old price; the others must
        // keep both cost and gain. A card can be pressed exactly if there is enough energy for it.
        Assert.All(panel.Object.AllInChildren<TacticsItem>(), item =>
        {
            Assert.Equal(item.Model.EnoughCost, item.Get<Button>()!.Interactable);
            Assert.Equal(item.Model.Tidal, item.Object.Find("reduced")!.Active);      // the old price
            var before = usual[item.Object.Name];
            if (item.Model.Tidal) Assert.True(item.Offer.Brings!.Main.Gain > before.Gain);
            else Assert.Equal(before, (item.Model.Cost, item.Offer.Brings!.Main.Gain));
        });
        int energy = Core.RemainCost;
        host.Seconds(0.5f);
        Press(item.Object.Name);
        host.Until(() => Core.RemainCost < energy);
        Assert.Equal(energy - item.Model.TidalCost, Core.RemainCost);
    }

    [Fact]
    public void A_press_right_after_momentum_buys_the_card_that_the_player_aimed_at()
    {
        var panel = StopWithMomentum();
        host.Seconds(4);
        int energy = Core.RemainCost;
        var cards = panel.Object.AllInChildren<TacticsItem>();
        var aimedAt = cards.Find(item => item.Offer.CanRide)!;
        var place = aimedAt.Object.Rect.Position;
        host.Tap("tidalButton");
        // The same cards have to remain in the same order, and the chosen one in its place, so
        // that a finger already on its way still hits it.
        Assert.Equal(cards, panel.Object.AllInChildren<TacticsItem>());
        Assert.Equal(place, aimedAt.Object.Rect.Position);
        host.Seconds(0.2f);
        host.Tap(aimedAt.Object.Name);
        host.Until(() => Core.RemainCost < energy);
        Assert.Equal(energy - aimedAt.Model.Cost, Core.RemainCost);
    }

    /// <summary>
    /// Opens matches from seed 17 on until one stops where momentum can be used and at least one
    /// card can ride it. The match is still stopped when the panel is returned.
    /// </summary>
    TacticsDisplay StopWithMomentum()
    {
        TacticsDisplay panel;
        int seed = 17;
        do
        {
            Open(seed++);
            Context.GameData!.IsFirstAlone = false;     // she has met momentum in an earlier match
            // Fetched anew for each match, because the panel of the previous one doesn't belong to
            // the scene that is open now.
            panel = NeoMatchGadgetController.Get<TacticsDisplay>()[0];
            PlayOn(() =>
            {
                if (Speed.IsStop && panel.Object.Find("checkButtonOff")!.Get<Button>()!.CanUse
                    && panel.Object.AllInChildren<TacticsItem>().Exists(item => item.Offer.CanRide)) return true;
                // A stop without usable momentum is played past; otherwise another stop is
                // requested. If the match ends first, the next seed is opened.
                if (Speed.IsStop) Speed.Play();
                else Speed.StopDelay();
                return Core.IsGameSet();
            });
        }
        while (Core.IsGameSet());
        return panel;
    }

    [Fact]
    public void Where_a_card_would_help_but_none_can_be_paid_it_is_seen_in_each_half()
    {
        Open(seed: 4, SimpleStopTiming.AtPinchOrChance, SecondSpeed);
        // The first set collects halves with full bases and no card to choose, the second those in
        // which the news about energy was seen. They are compared only at the end, so the news may
        // come later in the half.
        HashSet<int> full = [], told = [];
        PlayOn(() =>
        {
            TakeEnergy(withNose: true);
            if (Speed.IsStop) Speed.Play();
            var (sequence, now) = (Context.Sequence!, Context.AtBat.AfterGameSituation);
            int half = sequence.HalfInningIndex;
            if (!sequence.IsAtBatDecided && now.baseSituation.IsFullBase && !full.Contains(half) && !OrderMenu.ForAll().HasChoice) full.Add(half);
            if (Context.Displays.EnergyNews!.IsSeen) told.Add(half);
            return Core.IsGameSet();
        });
        Assert.NotEmpty(full);
        // Every half in full must also be in told; further halves in told are allowed. The check
        // before it is needed because an empty set is a subset of anything.
        Assert.Subset(told, full);
    }

    [Theory]
    [InlineData(3)]
    [InlineData(7)]
    public void Who_can_pay_nothing_where_the_match_is_decided_sees_whose_turn_it_is(int seed)
    {
        Open(seed, SimpleStopTiming.AtPinchOrChance, SecondSpeed);
        PlayOn(() =>
        {
            TakeEnergy(withNose: true);
            if (Speed.IsStop) Speed.Play();
            // Ends when the words below the cards are visible and name what the lacking order
            // needs. Energy is taken away each frame, so that nothing saved up can pay for it.
            return Scene.Object.Find("belowWords") is { ActiveInTree: true } below && OrderMenu.ForAll().Lacking is { } lacking
                && below.Get<Text>()!.Value == new CardWords(lacking).Lack;
        });
        // It is up to the batter while the player's team bats, and up to the pitcher while it is
        // in the field.
        PlayerBase girl = Context.AtBat.IsPlayerTurn ? Context.AtBat.Batter : Context.AtBat.Pitcher;
        Assert.True(Context.AtBat.Moment().MayDecide);
        Assert.Contains(Localize.I.Format("MatchFieldUpToHer", girl.LastName), Scene.Object.AllInChildren<Text>().Select(text => text.Value));
    }

    /// The result lists them.
    [Fact]
    public void Orders_from_before_the_match_was_broken_off_still_count()
    {
        const int Enough = 4;
        string[] before = [];
        Open(3, SimpleStopTiming.AtPinchOrChance);
        PlayOn(() =>
        {
            // Refreshed each frame, so that at the end it holds the tally of the very moment at
            // which the match is broken off.
            before = Told();
            if (!Speed.IsAsking) return false;
            // Enough orders alone don't suffice: one has to have brought in a reliever, so that
            // this kind of entry is tested too.
            if (before.Length >= Enough && Context.GameData!.OrderTally.Calls.Any(call => call.Reliever != null)) return true;
            if (!Context.AtBat.IsPlayerTurn && LogicCore.GetValidTactics().Find(tactic => tactic.Substitution && tactic.ToPitcher()) is { } relief)
                Context.Sequence!.Dugout.Substitute(relief, SubstitutionCandidates.ComingIn(relief)[0], SubstitutionCandidates.Leaving(relief, Core.CurrentInning())[0]);
            // Looked up after the substitution, which may have changed what is valid and what can
            // be paid.
            var order = LogicCore.GetValidTactics().Find(tactic => tactic is { IsLeftToBench: false, Substitution: false, EnoughCost: true });
            if (order == null) Speed.Play();
            else Sequence.Instance!.Dugout.Give(order);
            return false;
        });

        Open(3, SimpleStopTiming.AtPinchOrChance, goesOn: true);
        PlayOn(() => Speed.IsAsking);
        Assert.Equal(before, Told());
        Assert.Contains(Context.GameData!.OrderTally.Calls, call => call.Reliever != null);

        // Puts each call into one line of text, so that a single comparison covers all these
        // fields. A missing play or reliever becomes an empty place.
        static string[] Told() => [.. Context.GameData!.OrderTally.Calls.Select(call =>
            $"{call.Inning} {call.IsTop} {call.Order.groupId} {call.Play?.Result} {call.HasWorked} {call.Reliever} {call.Promise}")];
    }
}
