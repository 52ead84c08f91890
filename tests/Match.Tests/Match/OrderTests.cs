/*
 * Drives seeded matches on the screen and checks what an order does to the remaining energy, the
 * at bat, the figures and the pace of play. Most tests open a match, bring it to a stop where the
 * wanted card is on offer, press that card by its object name and let frames pass until the state
 * they wait for comes. A few use no taps and take the simulator through one at bat after another,
 * where preparing, ordering, generating and finishing must keep that order. Core, Context,
 * Sequence.Instance and Speed are shared static state that belongs to the match opened last, so
 * whatever is taken from the scene has to be fetched again after another match is opened.
 */
using System.Text.RegularExpressions;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene.MatchSetting;
using static Quorvin.Match.Data.TacticGroup;
using Sequence = Quorvin.Match.Game.Sequence.Sequence;
using Speed = Quorvin.Match.Game.Ui.Speed;

namespace Quorvin.Match;

/// The orders that the player gives, and what becomes of them.
public sealed class OrderTests : MatchOnScreen
{
    protected override int[] Playbook => AllOrders;

    /// <summary>
    /// Loops that have to keep the side while they try another seed therefore add 2 and not 1.
    /// </summary>
    const int AtBat = 2, InField = 1; // who bats first with all even and odd seeds

    const float Entrance = 1.5f; // of somebody from the bench

    /// <summary>
    /// Looked up at each use, so it follows the match that was opened last. There has to be an open
    /// match.
    /// </summary>
    static LogicCore Core => Context.GameData!.LogicCore;

    /// At bat before the first who has a card for it.
    void Stop(int seed, int order = SwingForPower)
    {
        // Asks for a stop, then passes at bats until the card is there. The search also ends at
        // the first stop in the field, card or not, unless a pinch hitter is wanted. Stop(InField)
        // thus promises only a stop while the rival bats, and callers at bat need a seed that
        // brings the card before the half is over.
        Open(seed, speed: SecondSpeed);
        Speed.StopDelay();
        do
        {
            // Only a stop that has already been looked at is passed. On the first round the
            // delayed stop is normally still to come.
            if (Speed.IsStop) NextAtBat();
            host.Until(() => Speed.IsStop, mostFrames: 5000);
            host.Seconds(3); // the scene of those who play by themselves is over
        }
        while ((Context.AtBat.IsPlayerTurn || order == PinchHitter) && Scene.Object.Find($"tactic{order}") == null);  // she waits for the fourth inning
    }

    /// <summary>
    /// The half second lets the press take effect before the caller looks. Where the moment of the
    /// tap itself matters, tests call host.Tap instead.
    /// </summary>
    void Press(string name)
    {
        host.Tap(name);
        host.Seconds(0.5f);
    }

    /// <summary>
    /// Cards are named after the group of their tactic, so the group is enough to find one.
    /// </summary>
    void Give(int group) => Press($"tactic{group}");

    /// A fresh pitcher has no card for it.
    void ChangePitcher()
    {
        // Only opens the list of substitutes. The caller still has to press "submit" or "cancel".
        Press("lineUps");
        Press("changeButton");
    }

    [Theory]
    [InlineData(AtBat)]
    [InlineData(InField)]
    public void After_an_order_the_match_goes_on(int seed)
    {
        Stop(seed);
        // A free card would leave the energy as it is, and the wait for the payment below would be
        // over before anything had happened. Substitutions are left out because they first ask for
        // a player.
        var card = Scene.Object.AllInChildren<TacticsItem>().First(item => item.Model is { Cost: > 0, Substitution: false });
        int energy = Core.RemainCost, cost = card.Model.Cost;
        var atBat = Sequence.Instance!.AtBatIndex;
        Press(card.Object.Name);
        Speed.Play(); // whatever is pressed while its scene is on
        host.Until(() => Core.RemainCost == energy - cost);
        // The slow part has to be seen to begin before its end is awaited, or the second wait
        // could be over before the first had come true.
        host.Until(() => Speed.IsSlow);
        host.Until(() => !Speed.IsSlow, mostFrames: 2000);
        Assert.Equal((atBat + 1, false), (Sequence.Instance.AtBatIndex, Speed.IsStop || Speed.IsSkip));
        // The same sum as before the play: the order has been paid once, and the empty dictionary
        // below shows that it has been used up.
        Assert.Equal(energy - cost, Core.RemainCost);
        Assert.Empty(Core.CurrentTacticDic);
    }

    [Fact]
    public void The_match_also_goes_on_without_an_order()
    {
        // Nothing else is pressed, so leaving the stop is the work of this card alone.
        Stop(AtBat);
        Press("tactic1000");
        Assert.False(Speed.IsStop);
    }

    [Fact]
    public void On_the_way_to_the_next_call_only_the_card_without_an_order_passes_one_over()
    {
        Stop(AtBat);
        host.Seconds(1);
        int atBat = Sequence.Instance!.AtBatIndex;
        // Neither of the two presses may use up the call: the match is still waiting, in the same
        // at bat. Only the card below ends the waiting and starts the search for the next call.
        Press("skip");
        host.Seconds(1);
        Press("skip");
        Assert.Equal((true, atBat), (Speed.IsWaiting, Sequence.Instance.AtBatIndex));
        Press("tactic1000");
        Assert.Equal((false, true), (Speed.IsWaiting, Speed.IsSeeking));
    }

    [Fact]
    public void A_press_that_comes_with_the_cards_was_meant_for_the_scene_before_them()
    {
        Stop(AtBat);
        int energy = Core.RemainCost;
        // Stops anew, so that the tap that follows comes in the same moment as the cards. It must
        // cost nothing and leave the match stopped, while the same tap a good second later is
        // accepted and paid.
        Speed.Stop();
        Give(SwingForPower);
        host.Seconds(1);
        Assert.Equal((energy, true), (Core.RemainCost, Speed.IsStop));
        Give(SwingForPower);
        host.Until(() => Core.RemainCost < energy);
    }

    [Fact]
    public void Who_is_asked_again_in_the_same_at_bat_sees_what_the_order_has_cost()
    {
        Stop(AtBat);
        int energy = Core.RemainCost;
        Give(SwingForPower);
        host.Until(() => Speed.IsSlow);
        // Asked for while the ordered play is still slow, which makes the match stop again.
        Speed.StopDelay();
        host.Until(() => Speed.IsStop);
        host.Seconds(0.5f);
        // The order costs 6, so the text that began with 10 would now have to begin with "4/".
        // What follows the slash isn't checked.
        Assert.StartsWith($"{energy - 6}/", host.Find("remainCostText").Get<Text>()!.Value);
    }

    /// Opens matches until one offers the order.
    Tactics StopFor(int order)
    {
        // Asks the logic anew at each call, since the valid orders change with the situation. It
        // gives null where the order isn't on offer.
        Tactics? Offered() => LogicCore.GetValidTactics().Find(tactic => tactic.MasterTactic?.groupId == order);
        int seed = 30; // the balls that follow go elsewhere
        // There is no limit to the seeds, so an order that no match ever offers would be searched
        // for without end. The first match opened has seed 31.
        do
        {
            Open(++seed);
            PlayOn(() =>
            {
                // While the match runs a stop is requested, and at a stop without the order the at
                // bat is passed. The look ends with the match or at the first stop that offers the
                // order.
                if (!Speed.IsStop) Speed.StopDelay();
                else if (Offered() == null) NextAtBat();
                return Core.IsGameSet() || Speed.IsStop && Offered() != null;
            });
        }
        while (Core.IsGameSet());
        // The loop is left only with a match that isn't over, so play has ended because the order
        // was offered. It's asked for again here, as the check inside kept no result.
        return Offered()!;
    }

    [Fact]
    public void The_mark_of_a_pick_off_goes_with_its_throw()
    {
        var order = StopFor(PickOffThrow);
        var mark = Context.Displays.Figures!.PlaceOf(Model.Position.Index.Pitcher).TacticEffect.Object;
        Sequence.Instance!.Dugout.Give(order);
        // The mark has to appear first. Before the throw has begun, the flag of the next wait may
        // still be false, and the test would look too early.
        host.Until(() => mark.Active, mostFrames: 2000);
        host.Until(() => !Sequence.Instance.OperatePickOffThrow, mostFrames: 2000);
        Assert.False(mark.Active);
    }

    [Theory]
    [InlineData(InfieldIn, Model.Position.Index.ShortStop, -1)]
    [InlineData(DoublePlayDepth, Model.Position.Index.ShortStop, -1)]
    [InlineData(PlayDeep, Model.Position.Index.Left, 1)]
    public void Fielders_go_where_an_order_sends_them_for_one_batter(int order, Model.Position.Index position, int outwards)
    {
        // The last argument is the sign of the way along Y from the regular post to the place that
        // the order asks for: -1 for the two infield orders, 1 for the deep one.
        var offered = StopFor(order);
        var fielder = Context.Displays.Figures!.PlaceOf(position);
        int atBat = Sequence.Instance!.AtBatIndex;
        Sequence.Instance.Dugout.Give(offered);
        // Giving the order moves nobody yet. He still stands at his post, which makes the
        // positions checked below the result of the order.
        Assert.Equal(fielder.Post, fielder.Rect.Position);
        // Two batters in a row. For InfieldIn the sign is -1 for the first and 0 for the second,
        // so the fielder has to be back at his post when the order has run out.
        foreach (int way in new[] { outwards, 0 })
        {
            // Looks only when the at bat is decided, and at the expected one, so that a later
            // batter can't be taken for this one.
            host.Until(() => Sequence.Instance.AtBatIndex == atBat && Sequence.Instance.IsAtBatDecided, mostFrames: 5000);
            Assert.Equal((way, fielder.Spot), (Math.Sign(fielder.Spot.Y - fielder.Post.Y), fielder.Rect.Position));
            atBat++;
        }
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void A_call_is_for_this_batter_until_her_last_pitch(bool isLate, int later)
    {
        Open(AtBat, speed: SecondSpeed);
        // Waits for the second batter, whose index is 1, with at least one pitch behind her and
        // the outcome still open.
        host.Until(() => Sequence.Instance!.AtBatIndex == 1 && !Sequence.Instance.IsAtBatDecided && Sequence.Instance.Data.Count.Earlier.Count > 0, mostFrames: 2000);
        // In the early case this is true at once and the tap comes in the middle of the at bat, so
        // the stop has index 1. In the late case it waits for the decision, and the stop belongs
        // to the next batter, index 2.
        host.Until(() => Sequence.Instance!.IsAtBatDecided == isLate);
        host.Tap("stop");
        host.Until(() => Speed.IsStop, mostFrames: 2000);
        Assert.Equal(1 + later, Sequence.Instance!.AtBatIndex);
    }

    [Fact]
    public void A_bunt_that_brings_a_run_home_is_a_squeeze()
    {
        // Each pair holds whether there is a runner on third and whether the card is called a
        // squeeze. Seeds are tried until two different pairs have been seen.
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
        // A title that doesn't fit the runner would bring in a mixed pair such as (true, false)
        // and fail here. Sorting makes the comparison independent of which situation came first,
        // as false sorts before true.
        Assert.Equal([(false, false), (true, true)], names.Order());
    }

    [Fact]
    public void In_a_squeeze_the_runner_on_third_scores_or_is_out_at_home()
    {
        HashSet<bool> scored = [];
        for (int seed = 1; scored.Count < 2 && seed < 40; seed++)
        {
            // Played in the simulator alone. Each round prepares the at bat, gives the order,
            // generates the outcome and then finishes. After FinishInning the result would no
            // longer be there to look at.
            PlayBall(seed, SimpleStopTiming.NoStop);
            while (!Core.IsGameSet())
            {
                Core.CurrentInning().BeforeAtBat();
                AtBatFromSimulator.ClearCache(keepBefore: true);
                // Taken before the outcome is generated, because afterwards the runner should have
                // left the base and couldn't be identified by it.
                ulong runner = Context.AtBat.AfterGameSituation.baseSituation.thirdMemberId;
                var squeeze = LogicCore.GetValidTactics().Find(order => order.IsSqueeze);
                if (squeeze != null) Core.OperateTactics(squeeze.Id);
                AutoMatchSimulator.GenerateAtBat();
                AtBatFromSimulator.ClearCache(keepBefore: true);
                // Only outcomes that come from a bunt put down or a force out tell something about
                // the squeeze. Others are passed without a check.
                if (squeeze != null && Context.AtBat is AtBatFromSimulator atBat && (atBat.IsSacrificeBunt() || atBat.IsForceOut()))
                {
                    Assert.Equal((true, false), (atBat.IsPlayAtHome(), atBat.AfterGameSituation.baseSituation.Runners.Contains(runner)));
                    // If the run counts, nobody was forced out and the id is 0. Otherwise it has
                    // to be the runner from third and not, say, the batter.
                    Assert.Equal(atBat.IsOffenceScored() ? 0 : runner, atBat.ForcedOutRunnerId());
                    scored.Add(atBat.IsOffenceScored());
                }
                Core.FinishInning();
            }
        }
        // Both ways have to occur within seeds 1 to 39, or one half of the claim would never have
        // been tested.
        Assert.Equal(2, scored.Count);
    }

    [Fact]
    public void Contact_warns_of_double_plays_only_where_the_runner_on_first_could_be_sent_along()
    {
        // Each pair holds whether hit and run is on offer too and whether the card shows the
        // description of the master data unchanged. The two have to go together: the unchanged
        // text with hit and run, another text without it.
        HashSet<(bool, bool)> warnings = [];
        Open(AtBat, speed: SecondSpeed);
        PlayOn(() =>
        {
            var orders = LogicCore.GetValidTactics();
            if (!Sequence.Instance!.IsAtBatDecided && orders.Find(order => order.MasterTactic?.groupId == SwingForContact) is { } contact)
                warnings.Add((orders.Exists(order => order.MasterTactic?.groupId == HitAndRun), contact.EffectDescription == contact.MasterTactic!.effectDescription));
            return Core.IsGameSet();
        }, mostFrames: 20_000);
        Assert.Equal([(false, false), (true, true)], warnings.Order());
    }

    [Fact]
    public void An_order_lifts_the_momentum_by_what_its_card_says()
    {
        Stop(AtBat);
        var order = LogicCore.GetValidTactics().Find(tactic => tactic.MasterTactic!.groupId == SwingForPower)!;
        int before = Share();
        Core.OperateTactics(order.Id);
        // Shares are whole numbers, so one point of difference either way is allowed.
        Assert.InRange(Share() - before, order.TidalGain - 1, order.TidalGain + 1);
        // With a gain of 1 the range above would begin at 0, and an order that moved nothing would
        // pass. From 2 on, at least one point has to be seen.
        Assert.True(order.TidalGain > 1);
        Assert.Empty(LogicCore.GetCurrentTide()![0].Cause);         // or the gauge would praise it before anybody knows what comes of it

        // Needs exactly two tides, own and rival, and gives 0 for any other number.
        static int Share() => LogicCore.GetCurrentTide() is [var own, var rival] ? TideExtension.SharesOf(own.CurrentTide(), rival.CurrentTide()).Own : 0;
    }

    [Fact]
    public void After_an_order_at_a_chance_the_match_goes_on_to_the_next_one()
    {
        Open(5, speed: SecondSpeed, stops: SimpleStopTiming.AtPinchOrChance);
        // Three times an order is given and its slow scene awaited. Reaching the stop at the top
        // of the next round is what shows that the match has gone on.
        for (int stops = 0; stops < 3; stops++)
        {
            host.Until(() => Speed.IsStop, mostFrames: 20_000);
            // Orders left to the bench or that let another player be selected are passed over, as
            // no player is named here.
            Sequence.Instance!.Dugout.Give(LogicCore.GetValidTactics().Find(tactic => !tactic.IsLeftToBench && !tactic.CanSelectOther())!);
            host.Until(() => Speed.IsSlow);
        }
    }

    [Fact]
    public void An_order_that_waits_for_the_pitch_outlives_an_interruption()
    {
        Stop(AtBat);
        int energy = Core.RemainCost;
        Give(SwingForPower);
        // Paid for, but still waiting for its pitch. The interruption has to fall into this
        // moment.
        host.Until(() => Core.CurrentTacticDic.Count == 1);

        // Opens the match as one that goes on, instead of a new one from the same seed. The order
        // and the lowered energy must both be there again.
        Open(AtBat, speed: SecondSpeed, goesOn: true);
        Speed.StopDelay();
        host.Until(() => Speed.IsStop);
        Assert.Equal(SwingForPower, Assert.Single(Core.CurrentTacticDic.Values).MasterTactic!.groupId);
        Assert.Equal(energy - 6, Core.RemainCost);
        Speed.Play();
        host.Until(() => Core.CurrentTacticDic.Count == 0, mostFrames: 2000);
        // Carrying out the restored order must not cost another 6.
        Assert.Equal(energy - 6, Core.RemainCost);
    }

    [Theory]
    [InlineData(Overpower, true)]
    [InlineData(BreakingBalls, false)]
    public void The_pitch_that_is_ordered_is_thrown_and_speed_tires(int group, bool isStraight)
    {
        const int straight = 1;
        // The same loop as for the squeeze, without the screen. Each match gives several pitches
        // of the ordered kind, from which an average can be taken.
        PlayBall(InField, SimpleStopTiming.NoStop);
        List<float> spent = [];
        while (!Core.IsGameSet())
        {
            Core.CurrentInning().BeforeAtBat();
            AtBatFromSimulator.ClearCache(keepBefore: true);
            // An order that is valid but can't be paid is left out. Such at bats are played
            // without an order and not measured.
            var order = LogicCore.GetValidTactics().Find(tactic => tactic.EnoughCost && tactic.MasterTactic!.groupId == group);
            if (order != null) Core.OperateTactics(order.Id);
            // Read before the outcome is generated, so that the difference afterwards is what this
            // one at bat took.
            float left = Core.GetPitcherStaminaRate();
            AutoMatchSimulator.GenerateAtBat();
            if (order != null && Context.AtBat is AtBatFromSimulator atBat && (atBat.IsBat() || atBat.IsNotBat()))
            {
                Assert.Equal(isStraight, atBat.BreakingBallMaster!.id == straight);
                // Nearly exhausted pitchers are left out, with a rate of 0.3 or below. A fall from
                // 0.80 to 0.72 adds 0.08.
                if (left > 0.3f) spent.Add(left - Core.GetPitcherStaminaRate());
            }
            Core.FinishInning();
        }
        Assert.True(spent.Count > 2);
        // The average has to lie above 0.07 for Overpower and not above it for BreakingBalls. One
        // limit tests both, and more than two values keep a single at bat from deciding it.
        Assert.Equal(isStraight, spent.Average() > 0.07f);
    }

    [Fact]
    public void Each_card_says_how_likely_its_order_makes_what_is_at_stake()
    {
        Stop(AtBat);
        var card = Scene.Object.Find($"tactic{SwingForPower}")!;
        var run = card.Get<TacticsItem>()!.Offer.Brings!.Aims[0];
        Assert.True(run.Gain > 0);
        Assert.Equal(run.Aim.ChanceName, host.Find("stakeWords").Get<Text>()!.Value);
        Assert.Equal(($"{run.After}%", $"+{run.Gain}"), (card.Find("odds")!.Find<Text>("chance").Value, card.Find<Text>("gain").Value));
        // The card without an order shows the chance as it stands now, against which the gain on
        // the other card can be read.
        Assert.Equal($"{run.Before}%", Scene.Object.Find($"tactic{TrustPlayers}")!.Find<Text>("chance").Value);
        // Takes both numbers out of the hint. A text like "40→46%" gives 40 and 46, and the order
        // has to raise the chance.
        var turned = Regex.Match(card.Get<Hint>()!.Words, $"{Localize.I.Get("MatchDuelLong")} (\\d+)→(\\d+)%");
        Assert.True(int.Parse(turned.Groups[1].Value) < int.Parse(turned.Groups[2].Value));
    }

    [Fact]
    public void The_way_to_the_next_call_passes_those_with_little_to_decide()
    {
        Open(seed: 1);
        host.Seconds(1);
        Speed.Skip();
        int calls = 0;
        PlayOn(() =>
        {
            // Between calls the match simply runs. Every call is checked and then skipped, or the
            // next look would count the same one again.
            if (!Speed.IsWaiting) return Core.IsGameSet();
            Assert.True(MatchStopSetting.IsAboutRelief || OrderMenu.ForAll().HasChoice);
            calls++;
            Speed.Skip();
            return false;
        }, mostFrames: 20_000);
        // Too few calls would mean that decisions are passed over, too many that she is asked for
        // little.
        Assert.InRange(calls, 5, 40);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_runs_to_the_end_is_asked_once_more_where_a_swing_may_save_the_match_or_take_it(bool bats)
    {
        // Many matches never get to an open last inning with the wanted side at bat. Those are
        // dropped with continue, and the first that fits is enough.
        for (int seed = 1; ; seed++)
        {
            Open(seed, stops: SimpleStopTiming.AtPinchOrChance);
            host.Seconds(1);
            host.World.Input.Move(host.Find("skip").Rect.ScreenPosition);
            host.World.Input.Press();      // and holds it as long as it takes
            PlayOn(() =>
            {
                var play = Context.AtBat.AfterGameSituation;
                bool isLast = Core.CurrentInning().inningNumber.current >= MatchCommon.InningMax;
                // Waiting is passed with Rush before the last inning, and in it when the side in
                // question has nothing left to save or take: she already leads while batting, or
                // trails while in the field.
                if (Speed.IsWaiting && (!isLast || (bats ? play.IsPlayerWinning : play.IsPlayerLosing))) Speed.Rush();     // somebody has taken the lead
                return Speed.IsWaiting || Core.IsGameSet();
            }, mostFrames: 20_000);
            host.Seconds(1);
            host.World.Input.Lift();
            host.Step();
            var now = Context.AtBat.AfterGameSituation;
            if (Core.IsGameSet() || Core.CurrentInning().inningNumber.current < MatchCommon.InningMax || now.isPlayerTurn != bats) continue;
            if (!new MatchMoment(now, Context.Sequence!.HalfInningIndex).IsOpen) continue;       // it may open again
            Assert.True(Speed.IsWaiting);
            // Only who leads is compared, not by how much. A change from 3:5 to 4:5 keeps -1, one
            // to 5:5 gives 0 and ends the look.
            int lead = Lead(now);
            Speed.Rush();
            PlayOn(() =>
            {
                var next = Context.AtBat.AfterGameSituation;
                bool isOver = Core.IsGameSet() || next.isPlayerTurn != bats || Lead(next) != lead;
                isOver |= new MatchMoment(next, Context.Sequence!.HalfInningIndex).IsTense;       // she wants to see that
                // Having rushed on from the call, she isn't to be stopped again in this half as
                // long as the lead is the same and the moment isn't tense.
                Assert.True(isOver || !Speed.IsStop);       // the other half may have a call of its own, and so has another leader
                return isOver;
            }, mostFrames: 20_000);
            return;
        }
    }

    static int Lead(GameSituation at) => Math.Sign(at.playerScore - at.rivalScore);

    [Fact]
    public void Who_runs_to_the_end_of_a_lead_is_called_back_when_it_melts()
    {
        const double Safe = 0.97, Melted = 0.95;
        for (int seed = 14; seed <= 34; seed++)     // none has melted in those before
        {
            Open(seed, stops: SimpleStopTiming.AtPinchOrChance);
            host.Seconds(1);
            Speed.Rush();
            double surest = 0;
            PlayOn(() =>
            {
                // While the match runs, the highest certainty so far is kept. A stop counts only
                // if that had reached 0.97 and is now below 0.95: 0.98 and then 0.93 counts, 0.96
                // and then 0.90 is taken for another reason and rushed past.
                if (!Speed.IsStop) surest = Math.Max(surest, Certainty());
                else if (surest >= Safe && Certainty() < Melted) return true;
                else Speed.Rush();      // for another reason
                return Core.IsGameSet();
            }, mostFrames: 20_000);
            // A match left before its end was stopped by a melted lead, and that is all the test
            // asks for.
            if (!Core.IsGameSet()) return;
        }
        Assert.Fail("No lead has melted");

        static double Certainty() => new MatchMoment(Context.AtBat.AfterGameSituation, Context.Sequence!.HalfInningIndex).Certainty;
    }

    /// The scene lies over the buttons.
    [Fact]
    public void Who_holds_the_last_button_while_her_order_is_shown_runs_to_the_end()
    {
        Stop(AtBat);
        Give(SwingForPower);
        Assert.True(Speed.IsStop);
        host.World.Input.Move(Scene.Object.Find("skip")!.Rect.ScreenPosition);
        host.World.Input.Press();
        // Long enough to count as holding the button. The check comes before the finger is lifted,
        // so rushing has begun during the press.
        host.Seconds(0.8f);
        Assert.True(Speed.IsRushing);
        host.World.Input.Lift();
        PlayOn(() => Core.IsGameSet());
    }

    [Fact]
    public void At_full_speed_the_skipper_sees_what_has_come_of_her_order()
    {
        SceneObject waysOn;
        ulong batter;
        OrderVerdict verdict;
        int seed = AtBat;
        do
        {
            Stop(seed);
            (waysOn, batter, verdict) = (host.Find("firstSteps"), AtBatFromSimulator.I.Batter.memberId, Context.Displays.OrderVerdict!);
            Give(SwingForPower);
            // Ends with the verdict or with the next batter, whichever comes first. Without the
            // second condition an order that brings no verdict would run into the limit of frames.
            host.Until(() => verdict.Object.Active || AtBatFromSimulator.I.Batter.memberId != batter, mostFrames: 2000);
            seed += 2;
        }
        while (!verdict.Object.Active || Context.AtBat.Ballistic == null || Context.AtBat.IsOffenceScored()); // she has to hit the ball, and to end the half: runs are told by the score
        Assert.True(Context.Displays.HitBall!.Object.Active); // while the play is still seen
        host.Seconds(1);
        Assert.True(verdict.Object.ActiveInTree);
        // Middle plus half the width is the right edge: a middle of 300 and a width of 200 give
        // 400. It has to lie on the screen.
        Assert.InRange(verdict.Rect.Middle.X + verdict.Rect.Width / 2, 0, Screen.Width);
        Assert.Contains(Manager.Master.Tactic.First(order => order.groupId == SwingForPower).title, verdict.Object.Find<Text>("words").Value);
        Assert.Equal(batter, AtBatFromSimulator.I.Batter.memberId);       // the next one would seem to be meant
        // The ways on must give way to the verdict while it lasts and come back once it's gone.
        Speed.Stop();
        host.Seconds(0.1f);
        Assert.False(waysOn.Active); // it would lie under the verdict
        host.Until(() => waysOn.Active);
        Assert.False(verdict.IsSeen);
    }

    [Fact]
    public void A_card_that_she_can_t_pay_stays_and_says_what_is_missing()
    {
        Stop(AtBat);
        // Sets the energy to 3, less than the 6 of the card. The reload and the step have to
        // follow before the card is looked at, so that it shows the new sum.
        Core.Simulator!.PlayerTeam().Table["cost"] = 3;
        NeoMatchGadgetController.Reload(ReloadType.All);
        host.Step();
        var card = host.Find($"tactic{SwingForPower}").Get<TacticsItem>()!;
        Assert.Equal(Localize.I.Format("MatchTacticsNeeds", 6), card.Offer.Note);
        host.Tap(card.Object.Name);
        host.Seconds(1);
        // The tap is refused: the match is still stopped and nothing has been taken. The hint
        // names both numbers, 6 needed and 3 left.
        Assert.Equal((true, 3), (Speed.IsStop, Core.RemainCost));
        Assert.Equal(Localize.I.Format("MatchTacticsShort", 6, 3), card.Get<Hint>()!.WhyNot);
    }

    [Fact]
    public void A_pinch_hitter_takes_the_place_of_the_batter()
    {
        Stop(16, PinchHitter);
        ulong batter = AtBatFromSimulator.I.Batter.memberId;
        Give(PinchHitter);
        var list = host.World.Scenes.Find<SubstitutionList>()!;
        Assert.Equal(batter, list.SelectedFormerCharacter!.memberId);
        // Chooses somebody other than the one selected at first, so that cancelling and opening
        // again can be told apart from keeping the choice.
        Press("coming2");
        var chosen = list.SelectedTargetCharacter!;
        Press("cancel");
        Assert.Equal(batter, AtBatFromSimulator.I.Batter.memberId);

        Give(PinchHitter);
        Assert.NotEqual(chosen.memberId, list.SelectedTargetCharacter!.memberId);      // the first again
        Press("coming2");
        var waysOn = host.Find("firstSteps");
        // Hidden by hand, so that finding it shown below proves that "submit" has brought it back.
        waysOn.Active = false;
        Press("submit");
        Assert.Equal(chosen.memberId, AtBatFromSimulator.I.Batter.memberId);
        Assert.True(Speed.IsStop && waysOn.ActiveInTree);
        host.Seconds(Entrance);
        Assert.Null(Scene.Object.Find($"tactic{PinchHitter}"));     // she is to bat
        Speed.Play();
        // Going on must not open the list again.
        Assert.False(list.Object.Active);
    }

    /// And whoever has left the match is told to stay there.
    [Fact]
    public void Whoever_is_picked_on_the_bench_may_come_in_at_once()
    {
        Stop(AtBat);
        // The last of the bench is picked, so that a list that merely selected its first entry
        // would not pass.
        var bench = Core.Simulator!.PlayerTeam().order.position.benches;
        Press("lineUps");
        OrderListDisplay.Select(new Batter(bench[^1], isOpponent: false));
        Press("changeButton");
        var list = host.World.Scenes.Find<SubstitutionList>()!;
        Assert.Equal((bench[^1].id, Context.AtBat.Batter.memberId), (list.SelectedTargetCharacter!.memberId, list.SelectedFormerCharacter!.memberId));
        Press("cancel");
        // Marks the same player as having played already. The button then opens no list and gives
        // its reason instead.
        bench[^1].Table["appearance"] = true;
        Press("lineUps");
        OrderListDisplay.Select(new Batter(bench[^1], isOpponent: false));
        Press("changeButton");
        Assert.False(list.Object.Active);
        Assert.Equal(Localize.I.Get("MatchBenchHasPlayed"), host.Find("changeButton").Get<Hint>()!.WhyNot);
    }

    [Fact]
    public void Only_pitchers_relieve_a_pitcher_and_for_nothing()
    {
        Stop(InField);
        int energy = Core.RemainCost;
        ChangePitcher();
        var candidates = host.Find("coming").AllInChildren<SubstitutionMemberItem>();
        Assert.NotEmpty(candidates);
        // Holds for every slot, not just the selected one.
        Assert.All(candidates, slot =>
        {
            var card = slot.CharacterModel!.PlayerCharacter!;
            Assert.True(card.IsPitcher());
            Assert.Equal(card.CharacterMaster!.thumbnailPrimaryPosition, (int)slot.Object.InChildren<PositionMark>()!.Position);      // as in every list of cards
        });
        ulong coming = host.World.Scenes.Find<SubstitutionList>()!.SelectedTargetCharacter!.memberId;
        Press("submit");
        // The change is made and the energy is what it was before, so relief costs nothing.
        Assert.Equal((coming, energy), (Core.Simulator!.PlayerTeam().order.Pitcher()!.id, Core.RemainCost));
    }

    /// For nothing, as the bench would do it. Whoever hurries to the end leaves it to the bench.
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
            // Looked up among inactive objects too, since the list is still closed when the match
            // opens.
            list = host.World.Scenes.Find<SubstitutionList>(inactive: true)!;
            PlayOn(() =>
            {
                // Stops for other reasons are passed. Only one at which the list has opened by
                // itself ends the look, and a match without one leads to the next odd seed.
                if (Speed.IsStop && !list.Object.Active) Speed.Play();
                return Core.IsGameSet() || Speed.IsStop && list.Object.Active;
            }, mostFrames: 20_000);
        }
        while (Core.IsGameSet());
        host.Seconds(0.5f);
        var (tired, coming, energy) = (Core.Simulator!.PlayerTeam().order.Pitcher()!, list.SelectedTargetCharacter!, Core.RemainCost);
        Assert.Equal(tired.id, list.SelectedFormerCharacter!.memberId);
        Assert.True(list.Object.Find("advice")!.Active);
        // The advice may also be to keep the tired pitcher. Then "submit" must not be the
        // highlighted button.
        bool isToStay = list.Object.Find("advice")!.Find<Text>("words").Value.EndsWith(Localize.I.Format("MatchTacticsStay", list.SelectedFormerCharacter.LastName, coming.LastName), StringComparison.Ordinal);
        Assert.Equal(!isToStay, list.Object.Find("submit")!.Get<ButtonFace>()!.Kind == "primary");
        // The match is held during the half second of Press, and released before the stop is
        // checked further down.
        if (answer != null)
            using (Speed.Hold()) Press(answer);
        Assert.Equal((answer == "submit" ? coming.memberId : tired.id, energy), (Core.Simulator.PlayerTeam().order.Pitcher()!.id, Core.RemainCost));
        host.Seconds(Entrance);
        bool mayOrder = LogicCore.CanOrder && Context.AtBat.AfterGameSituation.NumOfBaseRunner > 0;
        // With an answer the match stops again only if an order can be given with somebody on
        // base. Without one it's still waiting for the answer.
        Assert.Equal(answer == null || mayOrder, Speed.IsStop);
        if (answer != null) return;
        PlayOn(() =>
        {
            if (Speed.IsStop || !Speed.IsRushing) Speed.Rush();
            return Core.IsGameSet();
        }, mostFrames: 20_000);
        // Nobody has answered and the rest was rushed, so it was the bench that replaced him.
        Assert.NotEqual(tired.id, Core.Simulator.PlayerTeam().order.Pitcher()!.id);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void With_runners_on_base_a_new_pitcher_may_get_an_order(bool hasRunners)
    {
        Open(InField, speed: SecondSpeed);
        PlayOn(() =>
        {
            // The comparison of runners with 0 comes before the one with hasRunners, so the bases
            // are occupied in one case and empty in the other. Either way the rival bats and there
            // is a choice to make. Any other stop is passed.
            if (!Speed.IsStop) Speed.StopDelay();
            else if (!Core.Simulator!.IsPlayerTurn() && Context.AtBat.AfterGameSituation.NumOfBaseRunner > 0 == hasRunners && OrderMenu.ForPlay().HasChoice) return true;
            else NextAtBat();
            return false;
        });
        host.Seconds(3);
        // Gives both cases the same reason for the stop, whatever had stopped the match before.
        MatchStopSetting.Reason = Animation.NeoStage.StopInformationHelper.CauseType.HitHard;
        ChangePitcher();
        Press("submit");
        host.Seconds(Entrance);
        Assert.Equal(hasRunners, Speed.IsStop);
    }

    /// Whoever is not chosen waits on, and without an answer the bench sends its own choice.
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void After_a_pinch_hitter_for_the_pitcher_the_skipper_says_who_pitches(bool answers)
    {
        var match = PlayBall(InField, SimpleStopTiming.AtPinchOrChance);
        Core.AskAboutRelief(isAsked: true);
        bool hasBatted = false;
        ulong? foretold = null;
        while (true)
        {
            // Prepares the next at bat before anything is asked about it. The break further down
            // leaves the loop with the first at bat in the field prepared but not yet generated,
            // which is where the relief has to be decided.
            Core.CurrentInning().BeforeAtBat();
            AtBatFromSimulator.ClearCache(keepBefore: true);
            var team = Core.Simulator!.PlayerTeam();
            if (hasBatted && !Core.Simulator.IsPlayerTurn()) break;
            if (!hasBatted && Core.Simulator.IsPlayerTurn() && Core.CurrentInning().atBatInfo.hitter.isPitcher)
            {
                var order = LogicCore.GetValidTactics().Find(tactic => tactic.MasterTactic!.groupId == PinchHitter)!;
                // Noted before the pinch hitter comes in, and compared later with the reliever
                // whom the bench names once the change is made.
                foretold = SubstitutionCandidates.NextPitcher?.memberId;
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
        Assert.Equal(foretold, LuaHelper.GetReliever(Core.Simulator!));
        var candidates = SubstitutionCandidates.ComingIn(relief);
        // With an answer the second candidate is taken. Without one, the choice of the bench is
        // noted before play goes on, to be compared with who really pitches.
        var (energy, chosen) = (Core.RemainCost, answers ? candidates[1].memberId : LuaHelper.GetReliever(Core.Simulator!));
        if (answers)
        {
            double promised = candidates[1].LuaModel!.Control;
            Core.OperateTactics(relief.Id, [chosen]);
            // What the list showed of his control has to hold on the mound, give or take 0.5.
            Assert.Equal(promised, Core.CurrentInning().atBatInfo.pitcher.Control, tolerance: 0.5);
        }
        // In the case without an answer nothing has been ordered, and the new pitcher comes in
        // only with this call.
        AutoMatchSimulator.GenerateAtBat();
        Assert.Equal((chosen, energy), (Context.AtBat.Pitcher.memberId, Core.RemainCost));
        Assert.Equal(chosen, Core.Simulator!.PlayerTeam().order.Pitcher()!.id);
    }

    [Fact]
    public void Small_cards_come_one_after_the_other_and_leave()
    {
        Open(seed: 2, speed: SecondSpeed);
        host.Seconds(3);
        var breaks = Context.Displays.LightTideBreak!;
        int[] owners = [.. Manager.Master.CharacterTideBreak.Take(4).Select(row => row.characterId)];
        // An id that belongs to no card has to be reported as exactly one error, and must not keep
        // the cards that follow from being shown.
        breaks.Set(-1, own: true);
        using (var log = new LogLines(LogLevel.Error))
        {
            host.Seconds(0.1f);
            Assert.Single(log.Lines);
        }
        // All four are set in the same frame, in turn for either side by odd and even id. Still
        // only one is seen after 0.6 seconds and three after 1.6.
        foreach (int owner in owners) breaks.Set(owner, own: owner % 2 == 0);
        int Shown() => breaks.Object.AllInChildren<LightTideBreakAnimationController>().Count;

        host.Seconds(0.6f);
        Assert.Equal(1, Shown());
        host.Seconds(1);
        Assert.Equal(3, Shown());
        breaks.Pause(true);
        // Longer than the cards needed to come, so a count that stays at 3 shows that the pause
        // holds both those leaving and those still to come.
        host.Seconds(3);
        Assert.Equal(3, Shown());
        breaks.Pause(false);
        host.Until(() => breaks.Object.Find("outAnimParent")!.Children.Count == 1);
        host.Seconds(4);
        Assert.Equal(0, Shown());

        breaks.Set(owners[0], own: false);
        host.Seconds(0.6f);
        Assert.Equal(1, Shown());
        // Ends a card that has only just come, without waiting for its usual time to be over.
        breaks.Finish();
        host.Seconds(0.5f);
        Assert.Equal(0, Shown());
    }

    [Fact]
    public void A_tap_on_a_small_card_plays_its_scene_while_the_match_waits()
    {
        Open(seed: 1, speed: SecondSpeed);
        host.Seconds(3);
        Context.Displays.LightTideBreak!.Set(Manager.Master.CharacterTideBreak.First().characterId, own: false);
        host.Seconds(0.5f);
        host.Tap("rivalTideBreak");
        Assert.True(Speed.IsStop);
        // Nobody presses anything here. The match has to go on by itself after the scene.
        host.Until(() => !Speed.IsStop);
    }

    [Fact]
    public void With_momentum_an_order_is_stronger_and_dearer()
    {
        TacticsDisplay panel;
        // An order that can be strengthened and for which there is enough momentum, or null. It's
        // asked at each look, as both change during play.
        static Tactics? Boostable() => LogicCore.GetValidTactics().Find(tactic => tactic is { CanTidal: true, EnoughTidalCost: true });
        int seed = 17;
        do
        {
            Open(seed++);
            // Belongs to the match just opened, so it's fetched again for each seed.
            panel = NeoMatchGadgetController.Get<TacticsDisplay>()[0];
            PlayOn(() =>
            {
                if (Speed.IsStop && panel.Object.Find("checkButtonOff")!.Get<Button>()!.CanUse && Boostable() != null) return true;
                if (Speed.IsStop) Speed.Play();
                else Speed.StopDelay();
                return Core.IsGameSet();
            });
        }
        while (Core.IsGameSet());
        host.Seconds(4);
        Assert.Contains(panel.Object.InParents<Canvas>()!.Object.AllInChildren<Text>(), text => text.Value == Localize.I.Get("MatchTacticsWithTideHint"));    // the first time
        // Cost and gain of each card as they are without momentum. It has to be noted before the
        // button below changes the models, and the names serve to find each card again.
        var usual = panel.Object.AllInChildren<TacticsItem>().ToDictionary(item => item.Object.Name, item => (item.Model.Cost, item.Offer.Brings!.Main.Gain));
        Press("tidalButton");
        var item = panel.Object.AllInChildren<TacticsItem>().Find(item => item.Model is { Tidal: true, EnoughCost: true })!;
        Assert.Equal(item.Model.TidalCost, item.Model.Cost);
        Assert.All(panel.Object.AllInChildren<TacticsItem>(), item =>
        {
            Assert.True(item.Object.Find("note")!.Active || !item.Model.Tidal);     // it says why
            // Strengthened cards must promise more than before, while the others keep both their
            // cost and their gain.
            if (item.Model.Tidal) Assert.True(item.Offer.Brings!.Main.Gain > usual[item.Object.Name].Gain);
            else Assert.Equal(usual[item.Object.Name], (item.Model.Cost, item.Offer.Brings!.Main.Gain));
        });
        int energy = Core.RemainCost;
        Press(item.Object.Name);
        host.Until(() => Core.RemainCost < energy);
        // What is paid is the dearer price, once, and not the usual one.
        Assert.Equal(energy - item.Model.TidalCost, Core.RemainCost);
    }
}
