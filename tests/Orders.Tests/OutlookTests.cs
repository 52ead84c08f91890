/*
 * Plays seeded matches without a screen and checks that the predicted chances, the cards and their
 * words agree with each other and with what the simulator does. Many tests loop over AtBats, which
 * prepares an at-bat, hands out its valid orders and generates it when the next list is asked for.
 * The current match is shared static state behind Context and Core, so a test reads it or gives an
 * order inside the loop body. Other tests build a MatchMoment by hand from half-inning, lead, outs
 * and bases. Loops skip at-bats that don't fit, so many tests end by checking that enough cases
 * were met.
 */
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Scene.MatchSetting;
using static Quorvin.Match.Data.TacticGroup;

namespace Quorvin.Match;

/// The predictions for an at-bat, the effect of orders shown on the cards, and the choice of cards.
public sealed class OutlookTests : MatchOnScreen
{
    protected override int[] Playbook => AllOrders;

    /// <summary>
    /// Read anew at each access, so it follows AtBats from one match to the next.
    /// </summary>
    static LogicCore Core => Context.GameData!.LogicCore;

    /// Plays some matches without a screen.
    /// <returns>The possible orders before each at-bat.</returns>
    IEnumerable<List<Tactics>> AtBats(int matches)
    {
        // The iterator is lazy, and its seeds are fixed, so the same matches come up in each run.
        // Collecting the lists first, for example with ToList, would play all matches to the end
        // before a test could look at Context.
        for (int seed = 1; seed <= matches; seed++)
        {
            PlayBall(seed, SimpleStopTiming.NoStop);
            while (!Core.IsGameSet())
            {
                // The order of these steps matters: the at-bat is set up, cached results of the
                // previous one are dropped, and then the valid orders are read. The loop body of
                // the test runs at the yield, so an order given there is in force when
                // GenerateAtBat plays the at-bat.
                Core.CurrentInning().BeforeAtBat();
                AtBatFromSimulator.ClearCache(keepBefore: true);
                yield return LogicCore.GetValidTactics();
                AutoMatchSimulator.GenerateAtBat();
                Core.FinishInning();
            }
        }
    }

    /// <summary>
    /// Makes a new menu on each call. A test that also needs Others, or that rides the momentum,
    /// has to keep an OrderMenu of its own.
    /// </summary>
    static OrderOffer[] OffersOf(List<Tactics> orders) => new OrderMenu(orders).Offers;

    /// <summary>
    /// First for situations built by hand, then for the predictions of orders in real at-bats.
    /// </summary>
    [Fact]
    public void More_runs_are_never_likelier_than_fewer()
    {
        // One number stands for outs and bases: place / 8 gives 0 to 2 outs, and place % 8 the
        // taken bases from 0 (empty) to 7 (full). 13, for example, is one out with the bases at 5.
        for (int place = 0; place < 24; place++)
            foreach (double reach in new[] { 0.15, 0.3, 0.55 })
            {
                var moment = new MatchMoment(0, 0, place / 8, place % 8) { Reach = [reach, reach, reach] };
                Assert.All(Enumerable.Range(1, 5), runs => Assert.True(moment.ChanceOf(runs) >= moment.ChanceOf(runs + 1)));
            }
        foreach (var orders in AtBats(matches: 4))
        {
            var now = new AtBatOutlook();
            // Each order is tried without and with momentum. The pattern needs exactly two aims
            // sorted by runs, and the smaller one mustn't be about reaching base, because that is
            // no number of runs to compare.
            foreach (var order in orders.Where(order => order is { IsLeftToBench: false, Substitution: false }))
                foreach (bool tidal in new[] { false, true })
                    if (now.Of(order.In(tidal))!.Aims.OrderBy(aim => aim.Aim.Runs).ToArray() is [{ Aim.IsReach: false } fewer, var more])
                        Assert.True(Comes(fewer) >= Comes(more),
                            $"{order.Id} {Context.AtBat.AfterGameSituation.baseSituation.Taken} {fewer.Aim.Key} {fewer.After} {more.After}");
        }

        // Brings both kinds of aims to the chance that the runs score. If the aim is to keep a run
        // away and After is 70, the run comes with a chance of 30.
        static int Comes(AimChance aim) => aim.Aim.IsKeptAway ? 100 - aim.After : aim.After;
    }

    /// If the player stops the match again, she reads the effect of her order, and not that it wasn't needed.
    [Theory]
    [InlineData(Steal)]
    [InlineData(PickOffThrow)]
    public void An_order_about_a_runner_counts_once_it_is_given(int group)
    {
        int orders = 0;
        foreach (var valid in AtBats(matches: 4))
        {
            // At-bats where the order is missing or can't be paid for are passed over. The promise
            // is read before OperateTactics, since the order changes the match it was computed
            // from.
            if (valid.Find(order => order.EnoughCost && order.MasterTactic?.groupId == group) is not { } order) continue;
            var promise = new AtBatOutlook().Of(order)!.Main;
            Core.OperateTactics(order.Id);
            // Without this, the new menu could still work with results from before the order.
            // LetPlay is the offer of giving no further order; after a promise of 43 it has to say
            // 41 to 45.
            AtBatFromSimulator.ClearCache(keepBefore: true);
            // momentum has changed, and there may be a pinch runner
            Assert.InRange(OrderMenu.ForAll().LetPlay!.Promise!.Value.After, promise.After - 2, promise.After + 2);
            orders++;
        }
        // The loop would also pass if the order never came up, so a minimum of cases is required.
        Assert.True(orders > 5);
    }

    /// Of two runners, the leading one needs the speed more.
    [Fact]
    public void Who_runs_for_somebody_brings_what_she_does_in_that_place()
    {
        int ahead = 0, behind = 0;
        foreach (var valid in AtBats(matches: 6))
        {
            // A value of 3 means runners on first and second with third base empty, so both
            // runners can be replaced and each has a base ahead of her.
            if (valid.Find(order => order.MasterTactic?.groupId == PinchRunner) is not { } change
                || Context.AtBat.AfterGameSituation.baseSituation.Taken != 3) continue;
            var bases = Core.CurrentInning().ground;
            var coming = SubstitutionCandidates.ComingIn(change)[0];
            // Set before the outlook is created, so that both gains below are computed with the
            // same, very fast, player coming in.
            coming.LuaModel!.Table["agility"] = 20_000;
            var now = new AtBatOutlook();
            // The same newcomer is tried in both places. A positive difference means that she
            // brings more for the runner on second; equal gains count for neither side.
            int gain = GainFor(bases.Second()!) - GainFor(bases.First()!);
            if (gain > 0) ahead++;
            else if (gain < 0) behind++;

            // The third argument says which runner is replaced. The gains of all aims are added
            // up, so a difference in any of them shows.
            int GainFor(Character runner) => now.Of(change, coming, new(runner, isOpponent: false))!.Aims.Sum(aim => aim.Gain);
        }
        Assert.True(ahead > 5);
        // Ties are allowed, but not a single at-bat in which the runner behind would be the better
        // one to replace.
        Assert.Equal(0, behind);
    }

    /// Otherwise the next question about the same situation would seem to contradict it. A new player may bring an art.
    [Theory]
    [InlineData(Relief, "Control")]
    [InlineData(PinchHitter, "Meet")]
    public void A_change_of_players_brings_the_chance_that_its_card_says(int group, string art)
    {
        List<int> differences = [];
        foreach (var valid in AtBats(matches: 20))
        {
            // The first innings are left out here, as are at-bats without such a change among the
            // valid orders.
            if (Context.AtBat.InningNumber <= OrderMenu.FirstInnings || valid.Find(order => order.MasterTactic?.groupId == group) is not { } change) continue;
            // Replaces the arts of the team by one for each member, so whoever comes in has one
            // that fits this kind of change. It must run before the offer is made, or the promise
            // would not include the art. In this raw string only double braces are filled in by
            // C#; single ones belong to the Lua tables.
            LuaHelper.Script.Run($$"""
                local team = LatestMatch():PlayerTeam()
                team.arts = {}
                for i, member in ipairs(team.order.characters) do team.arts[i] = { characterId = member.characterId, groupId = {{group}}, attribute = '{{art}}', value = 40 } end
                """);
            // Offers without a newcomer or a prediction are skipped. The id of the same newcomer
            // is then passed to OperateTactics, as the promise holds for her alone.
            if (new OrderOffer(change, new()) is not { Coming: { } coming, Brings.Main.After: var promise }) continue;
            Core.OperateTactics(change.Id, [coming.memberId]);
            AtBatFromSimulator.ClearCache(keepBefore: true);
            // Before is the chance without a further order. With the new player in the match, it
            // should equal the After that the card had promised.
            differences.Add(Math.Abs(new AtBatOutlook().Main.Before - promise));
        }
        // No single change may be off by more than one point, and few may be off at all: among 40
        // changes, an average of 0.05 leaves room for two such differences.
        Assert.True(differences.Count > 30);
        Assert.InRange(differences.Max(), 0, 1);
        Assert.InRange(differences.Average(), 0, 0.05);
    }

    /// <summary>
    /// Unlike a change of players, a walk shows its effect only when the at-bat is over, so the
    /// test plays it and looks at the situation of the next batter.
    /// </summary>
    [Fact]
    public void An_intentional_walk_brings_what_its_card_says()
    {
        List<int> differences = [];
        foreach (var orders in AtBats(matches: 12))
        {
            if (orders.Find(order => order.EnoughCost && order.MasterTactic!.groupId == IntentionalWalk) is not { } walk) continue;
            // Copied into an array before the order is given. Sorting by runs, here and below,
            // makes Zip pair the aims for the smaller and for the larger number of runs.
            int[] said = [.. new AtBatOutlook().Of(walk)!.Aims.OrderBy(aim => aim.Aim.Runs).Select(aim => aim.After)];
            Core.OperateTactics(walk.Id);
            // Plays the walk and prepares the following at-bat, which AtBats would otherwise do
            // only after the loop body. When the loop goes on, the iterator generates that
            // following at-bat, so the match moves on by two.
            AutoMatchSimulator.GenerateAtBat();
            Core.CurrentInning().BeforeAtBat();
            AtBatFromSimulator.ClearCache(keepBefore: true);
            differences.AddRange(new AtBatOutlook().Aims.OrderBy(aim => aim.Aim.Runs).Zip(said, (now, before) => now.Before - before));
        }
        Assert.True(differences.Count > 50);
        // The absolute values are averaged, because +3 and -3 would otherwise cancel out and look
        // like a perfect prediction.
        Assert.InRange(differences.Average(difference => Math.Abs(difference)), 0, 2);
    }

    /// Even if other orders are stronger. If it doesn't help, it isn't recommended.
    [Theory]
    [InlineData(SwingForPower)]
    [InlineData(BreakingBalls)]
    [InlineData(BreakingBalls, true)]
    public void What_the_notes_name_or_the_player_has_just_learned_lies_among_the_cards_as_long_as_it_helps(int group, bool isNew = false)
    {
        int cards = 0;
        foreach (var orders in AtBats(matches: 4))
        {
            // An order that is missing or too dear is skipped, since the rule is tested for orders
            // that the player could give now.
            if (orders.Find(order => order.MasterTactic?.groupId == group) is not { EnoughCost: true } named) continue;
            // Marks the order in one of two ways, as newly learned or as named by the notes. This
            // has to come before the menu is built, which chooses the cards.
            if (isNew) NewTactics.Set(named.Id, isNew: true);
            else LuaHelper.Script.Run($"LatestMatch():findTactic({named.Id}).scouted = true");
            var offers = OffersOf(orders);
            // The order helps if its best gain is at least 2, it makes a win likelier, and its two
            // gains add up to more than zero. Both gains can be null; then the sum is null too,
            // and the comparison gives false.
            bool helps = new OrderOffer(named, new()) is { Most: >= 2, Brings.Worth: > 0, Gain: var gain, BigGain: var big } && gain + big > 0;
            // Tests both directions: a marked order that helps must have a card, and one that
            // doesn't help must have none in spite of its mark.
            Assert.Equal(helps, Array.Exists(offers, offer => offer.IsFor(group)));
            Assert.InRange(offers.Length, 0, OrderMenu.Row - 1);
            if (helps) cards++;
        }
        Assert.True(cards > 20);
    }

    /// Looks only at at-bats with runners. Otherwise a batter rarely swings for power.
    [Fact]
    public void Who_cannot_hit_far_is_not_told_to()
    {
        List<(double Power, bool IsOffered)> batters = [];
        foreach (var orders in AtBats(matches: 20))
        {
            // Skips at-bats of the rivals and those with empty bases.
            if (!Core.Simulator!.IsPlayerTurn() || Context.AtBat.AfterGameSituation.NumOfBaseRunner == 0) continue;
            // The menu gets no orders but those to swing for power, so whether there is a card
            // doesn't depend on stronger orders of another kind.
            var offers = OffersOf(orders.FindAll(order => order.MasterTactic!.groupId == SwingForPower));
            batters.Add((Core.CurrentInning().atBatInfo.hitter.Power, offers.Length > 0));
            // The aim with the most runs is what power is for, so a card that lowers this chance
            // would contradict itself.
            Assert.DoesNotContain(offers, offer => offer.Brings!.Aims.MaxBy(aim => aim.Aim.Runs).Gain < 0);
        }
        // Compares the weakest and the strongest quarter by power. Of 80 batters these are 20
        // each, and if 20% of the weak ones have the card, more than 50% of the strong ones must.
        // With fewer than four batters the quarters would be empty, and Average would throw.
        bool[] offered = [.. batters.OrderBy(batter => batter.Power).Select(batter => batter.IsOffered)];
        double weak = Share(offered.Take(offered.Length / 4)), strong = Share(offered.TakeLast(offered.Length / 4));
        Assert.True(strong > weak + 0.3, $"{weak} {strong}");

        static double Share(IEnumerable<bool> offered) => offered.Average(isOffered => isOffered ? 1.0 : 0);
    }

    /// <summary>
    /// Compares the two orders with each other for the same batter, so what else makes an at-bat
    /// good or bad weighs on both.
    /// </summary>
    [Fact]
    public void Pitching_to_contact_is_for_sluggers_and_speed_for_light_hitters()
    {
        List<(double Power, int Lead)> batters = [];
        foreach (var orders in AtBats(matches: 3))
        {
            // Both orders must be available with a prediction; otherwise there is no lead to
            // compare.
            if (Brings(PitchToContact) is not { } contact || Brings(Overpower) is not { } speed) continue;
            var hitter = Core.CurrentInning().atBatInfo.hitter;
            // The type of batter is the ratio of her two values, not her strength: 600 to 500
            // gives 1.2 and counts as a slugger, 300 to 500 gives 0.6. The lead is positive if
            // pitching to contact brings more.
            batters.Add((hitter.Power / hitter.Meet, contact - speed));

            int? Brings(int group) => orders.Find(order => order.MasterTactic!.groupId == group) is { } order ? new AtBatOutlook().Of(order)?.Main.Gain : null;
        }
        // Batters with a ratio from 0.8 to 1.1 belong to neither group and are left out, which
        // keeps the two averages clearly apart.
        double sluggers = batters.Where(batter => batter.Power > 1.1).Average(batter => batter.Lead),
            others = batters.Where(batter => batter.Power < 0.8).Average(batter => batter.Lead);
        Assert.True(sluggers > others + 2, $"{sluggers} {others}");
    }

    /// Half-inning, lead of the side at bat, and the names of the aims.
    [Theory]
    [InlineData(16, 0, true, "Lead", "OwnBig")]
    [InlineData(16, -1, true, "CatchUp", "Lead")]
    [InlineData(17, -2, true, "Reach", "CatchUp")]
    [InlineData(17, -4, true, "Reach", "CatchUp")]
    [InlineData(17, 0, true, "Win")]
    [InlineData(4, -2, true, "Own", "CatchUp")]
    [InlineData(16, 1, false, "Rival", "RivalBig")]
    [InlineData(4, 0, false, "StayLevel", "RivalBig")]
    [InlineData(1, 0, false, "Rival", "RivalBig")]
    [InlineData(4, -1, false, "KeepLead", "StayLevel")]
    [InlineData(17, -1, false, "Win", "NoLoss")]
    [InlineData(17, -3, false, "Win", "NoLoss")]
    [InlineData(17, 0, false, "NoLoss")]
    public void An_aim_is_named_after_what_it_makes_of_the_score(int half, int lead, bool bats, params string[] names) =>
        Assert.Equal(names.Select(name => $"MatchOutlook{name}"), Aim.In(new MatchMoment(half, lead, 0, 0), bats).Select(aim => aim.Key));

    /// Runners on base don't change that.
    [Theory]
    [InlineData(7, -3, "ComeBack")]
    [InlineData(7, -1, "CatchUp")]
    [InlineData(7, 2, "Own")]
    [InlineData(17, -3, "Reach")]
    public void A_call_fits_the_score(int half, int lead, string call) =>
        Assert.Equal($"MatchOutlook{call}Call", Aim.In(new MatchMoment(half, lead, 1, half == 17 ? 1 : 7), bats: true)[0].CallKey);

    /// Such an order may halve the chance, and nothing on the field shows it.
    [Fact]
    public void What_the_rivals_have_called_stands_with_their_player()
    {
        int calls = 0;
        foreach (var _ in AtBats(matches: 12))
        {
            // Null means that the rivals have called nothing for this at-bat. Their player is the
            // pitcher while the player's side bats, and the batter otherwise.
            if (Manager.Master.Tactic.Get(LuaHelper.GetRivalOrder()) is not { } call) continue;
            Assert.Equal(Localize.I.Format("MatchBenchRivalCall", call.title),
                RankReason.For(Context.AtBat.IsPlayerTurn ? Context.AtBat.Pitcher : Context.AtBat.Batter));
            calls++;
        }
        Assert.NotEqual(0, calls);
    }

    /// Otherwise she would seem to be better because she is tired.
    [Fact]
    public void A_skill_for_a_tired_pitcher_is_known_as_one()
    {
        // The set notes whether the pitcher was tired each time such a skill was in effect. It
        // must end up as exactly true: a false would mean that it worked for a fresh pitcher, and
        // an empty set that the case never came up.
        HashSet<bool> tired = [];
        foreach (var _ in AtBats(matches: 4))
            if (Context.AtBat.Pitcher.LuaModel is { } pitcher && pitcher.GetAllAffectedSkillInformations().Exists(one => one.skill.WaitsForTiredness))
                tired.Add(pitcher.PercentageOfStamina() < Pitcher.Tired);
        Assert.Equal([true], tired);
    }

    /// The score is always tied at that time. Only after the first run can a side take the lead "again".
    [Theory]
    [InlineData(true, "MatchOutlookLeadFirstCall")]
    [InlineData(false, "MatchOutlookStayLevelFirstCall")]
    public void Without_any_run_the_call_is_for_the_first_one(bool bats, string call) =>
        Assert.Equal((call, true), ((Aim.In(new MatchMoment(7, 0, 1, 3), bats)[0] with { IsFirst = true }).CallKey, Localize.I.Get(call) != call));

    /// <summary>
    /// Runs through all 24 places for leads from -6 to 6 in seven half-innings, for each of the
    /// four cases. Half-innings count from 0, so 16 and 17 are the ninth inning, and 18 and 19 the
    /// tenth.
    /// </summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(true, true)]
    [InlineData(false, false)]
    [InlineData(false, true)]
    public void Every_aim_has_the_words_for_its_cards(bool bats, bool hasScored)
    {
        PlayBall(seed: 1, SimpleStopTiming.NoStop);
        HashSet<string> missing = [];
        foreach (int half in new[] { 0, 1, MatchMoment.SeventhHalf, 16, 17, 18, 19 })
            foreach (int lead in Enumerable.Range(-6, 13))
                foreach (int place in Enumerable.Range(0, 24))
                {
                    var aims = Aim.In(new MatchMoment(half, lead, place / 8, place % 8), bats, hasScored);
                    // A key without a text comes back as the key itself, so a word that still
                    // begins with "MatchOutlook" has no translation. To get the words of a trade
                    // as well, an outlook is made up in which the first aim goes from 50 to 45 and
                    // the second from 50 to 55.
                    List<string> words = [aims[0].Hope, Localize.I.Get(aims[0].CallKey)];
                    // One chance falls, and the other one rises.
                    if (new OrderOutlook([.. aims.Select((aim, at) => new AimChance(aim, 50, 45 + 10 * at))], 0, 0, null).Trade is { Aim: var other })
                        words.AddRange([other.Hope, Localize.I.Get(other.ShortKey)]);
                    missing.UnionWith(words.Where(text => text.StartsWith("MatchOutlook", StringComparison.Ordinal)));
                }
        Assert.Empty(missing);
    }

    /// Independent of the score, so that two situations can be compared. In the field, the first run may be nearly sure, and only a
    /// side with a clear lead can accept one.
    [Theory]
    [InlineData(true, 0, 24)]
    [InlineData(false, 0, 23)]
    [InlineData(false, -3, 15)]
    public void Until_the_seventh_inning_the_next_run_counts(bool bats, int lead, int places)
    {
        // Half-inning 9 is the second half of the fifth. The first aim of each list is the main
        // one, and it is taken for all 24 combinations of outs and bases.
        Aim[] aims = [.. Enumerable.Range(0, 24).Select(place => Aim.In(new MatchMoment(9, lead, place / 8, place % 8), bats)[0])];
        // The two counts add up to 24, so a main aim with any other number of runs fails as well.
        // With a lead of three in the field, 15 places are about the first run and 9 about the
        // second.
        Assert.Equal((places, 24 - places), (aims.Count(aim => aim.Runs == 1), aims.Count(aim => aim.Runs == 2)));
        // At bat one name covers all places, and so the chances can be compared. In the field
        // there are two, as the aims for one run and for two are named apart.
        Assert.Equal(bats ? 1 : 2, aims.DistinctBy(aim => aim.ChanceName).Count());
    }

    /// No outs and full bases, by the lead of the side at bat.
    [Theory]
    [InlineData(-1, "RivalBig", "KeepLead")]
    [InlineData(-2, "KeepLead", "Rival")]
    [InlineData(0, "RivalBig", "StayLevel")]
    public void Where_a_run_of_the_rivals_is_nearly_sure_the_second_one_counts(int lead, params string[] names)
    {
        // The lead is that of the side at bat, so -2 means that the player's side, in the field,
        // is two ahead.
        var aims = Aim.In(new MatchMoment(10, lead, 0, 7), bats: false);
        Assert.Equal(names.Select(name => $"MatchOutlook{name}"), aims.Select(aim => aim.Key));
        // The order counts here: the aim for the second run comes first and is the main one, and
        // the aim for a single run follows.
        Assert.Equal([2, 1], aims.Select(aim => aim.Runs));
    }

    /// One out and full bases.
    [Theory]
    [InlineData(-1, 1)]
    [InlineData(-2, 2)]
    public void Who_leads_by_two_would_rather_give_one_run_than_both(int lead, int runs) =>
        Assert.Equal(runs, Aim.In(new MatchMoment(12, lead, 1, 7), bats: false)[0].Runs);

    /// Its chance rises with each out, and another aim would begin lower.
    [Fact]
    public void An_out_does_not_change_what_a_rally_is_about()
    {
        // With full bases in a tied game, the main aim is about two runs at no outs, but a fresh
        // look at one out would choose one run. With wasForTwo the caller says what the rally was
        // about before, and the aim stays at two.
        var now = new MatchMoment(10, 0, 1, 7);
        Assert.Equal((1, 2), (Aim.In(now, bats: false)[0].Runs, Aim.In(now, bats: false, wasForTwo: true)[0].Runs));
    }

    /// <summary>
    /// In the last half-inning the main aim depends on the lead and on who is on base; in the
    /// seventh inning it is the next run for each of these leads.
    /// </summary>
    [Fact]
    public void A_late_rally_is_for_runners_then_the_tie_then_the_lead()
    {
        // For each lead, collects the different runs of the main aim over all 24 places, in the
        // order in which they first appear. Place 0 has empty bases, so an aim for runners, with 0
        // runs, stands first.
        int[][] RunsIn(int half) => [.. new[] { -5, -3, -2, -1 }.Select(lead =>
            Enumerable.Range(0, 24).Select(place => Aim.In(new MatchMoment(half, lead, place / 8, place % 8), bats: true)[0].Runs).Distinct().ToArray())];
        // Five behind it is about runners in all places. Three or two behind, it turns from
        // runners to the tying run, 3 or 2, in some places. One behind, the tying run is the aim
        // from the start.
        Assert.Equal([[0], [0, 3], [0, 2], [1]], RunsIn(17));
        Assert.All(RunsIn(MatchMoment.SeventhHalf), runs => Assert.Equal([1], runs));      // there is still time to catch up
    }

    /// <summary>
    /// Late in the game with a run already in, the names speak of more runs where the score would
    /// allow another one. Where a run decides about win or loss, they are the same as without
    /// hasScored.
    /// </summary>
    [Theory]
    [InlineData(16, 1, false, "RivalMore", "RivalBigMore")]
    [InlineData(17, -1, false, "Win", "NoLoss")]
    public void After_a_run_only_further_ones_count(int half, int lead, bool bats, params string[] names) =>
        Assert.Equal(names.Select(name => $"MatchOutlook{name}"), Aim.In(new MatchMoment(half, lead, 0, 0), bats, hasScored: true).Select(aim => aim.Key));

    /// <summary>
    /// Compares ways to bat by the value of the situations they lead to. The last argument of
    /// Expect and ExpectBunt says how such a situation is valued.
    /// </summary>
    [Fact]
    public void Power_is_for_many_runners_and_a_bunt_for_the_last_run()
    {
        // Chances by kind of result, which Expect reads by position, so both arrays must keep the
        // same order. For power, the third entry rises from 0.03 to 0.1.
        float[] usual = [0.25f, 0.08f, 0.03f, 0.08f, 0.2f, 0.4f, 0.02f, 0.1f, 0.01f], power = [0.26f, 0.16f, 0.1f, 0.08f, 0.3f, 0.36f, 0.01f, 0.06f, 0.01f];
        // Both have one out and full bases, but one is a tied first inning, and the other the last
        // half with three runs missing. There even a bunt that works nine times out of ten is
        // worth less than swinging.
        MatchMoment early = new(0, 0, 1, 7), behind = new(17, -3, 1, 7);
        Assert.True(early.Expect(power, Win) > early.Expect(usual, Win));
        Assert.True(behind.Expect(power, Win) > behind.Expect(usual, Win));
        Assert.True(behind.ExpectBunt(0.9, Win) < behind.Expect(usual, Win));
        // Tied in the last half, one run is enough, so the situations are valued by the chance of
        // one run instead of the chance of a win.
        var last = new MatchMoment(17, 0, 0, 2);
        Assert.True(last.ExpectBunt(0.9, moment => moment.ChanceOf(1)) > last.ChanceOf(1));

        static double Win(MatchMoment moment) => moment.Chance;
    }

    /// <summary>
    /// Checks the order of the cards, their number, and the conditions for each kind, with the card
    /// for a relief pitcher as the exception.
    /// </summary>
    [Fact]
    public void Cards_stand_by_their_price_and_help_and_a_fresh_pitcher_only_goes_for_who_is_clearly_better()
    {
        HashSet<bool> reliefs = [];
        foreach (var orders in AtBats(matches: 1))
        {
            var offers = OffersOf(orders.FindAll(order => !order.IsLeftToBench));
            // False sorts before true, so changes of players stand last, and within both groups
            // the cheaper card comes first. The sort is stable, so cards of equal price keep their
            // places and don't fail the comparison.
            Assert.Equal(offers.OrderBy(offer => offer.Order.Substitution).ThenBy(offer => offer.Order.Cost), offers);
            Assert.InRange(offers.Length, 0, OrderMenu.Row);
            var relief = Array.Find(offers, offer => offer.Order.MasterTactic!.groupId == Relief);
            // A relief pitcher may have a card even if no chance rises; the conditions for her are
            // tested below.
            Assert.All(offers, offer => Assert.True(offer == relief || offer.Most > 0));
            Assert.All(offers.Where(offer => !offer.Order.Substitution && !offer.IsNoseScratch),
                offer => Assert.True(offer.Brings!.Worth > 0, $"{offer.Order.Id} makes a win less likely"));
            if (!Core.Simulator!.IsPlayerTurn()) reliefs.Add(relief != null);
            // She has to be better in any case. If the current pitcher isn't tired, it must also
            // be time for changes, and the gain at least 5.
            if (relief != null) Assert.True(relief.Relief!.IsBetter && (Core.IsPitcherTired || OrderMenu.IsTimeForChanges && relief.Gain >= 5));
        }
        // Both outcomes must have come up in the field, with a card for relief and without one.
        Assert.Equal(2, reliefs.Count);
    }

    /// For a pitcher who stays. For one from the bench, it is predicted while her side is still at bat.
    [Fact]
    public void Her_runs_are_foreseen_from_the_bench_as_from_the_mound()
    {
        // Overwritten at each at-bat of the player's side, so the last value before the sides
        // change is what remains.
        double? foreseen = null;
        int compared = 0;
        foreach (var _ in AtBats(matches: 2))
        {
            if (Core.Simulator!.IsPlayerTurn()) foreseen = RunsAhead.InField;
            else if (foreseen is { } runs)
            {
                // Compared at the first at-bat in the field, with a tolerance of 1.5 runs. Setting
                // the value back to null keeps the later at-bats of this half out, when runs and
                // outs have changed the situation.
                Assert.InRange(RunsAhead.Now, runs - 1.5, runs + 1.5);
                (foreseen, compared) = (null, compared + 1);
            }
        }
        Assert.True(compared > 10);
    }

    /// For the next run or for a big inning.
    [Fact]
    public void A_dearer_card_shows_a_higher_chance()
    {
        int compared = 0;
        foreach (var orders in AtBats(matches: 3))
        {
            OrderMenu menu = new(orders.FindAll(order => !order.Substitution));
            var cards = Array.FindAll(menu.Offers, offer => !offer.IsNoseScratch);
            // Two cards without a second aim may not have the same price: their keys would be
            // equal, and the distinct count would fall below the number of cards. With a second
            // aim the id is part of the key, so one price can appear twice.
            Assert.Equal(cards.Length, cards.DistinctBy(card => (card.Order.Cost, card.Brings!.Big == null ? 0 : card.Order.Id)).Count());
            // A dearer card must beat each cheaper one in at least one of the two gains. A missing
            // gain is null and never counts as higher.
            foreach (var dear in cards)
                foreach (var cheap in cards.Where(card => card.Order.Cost < dear.Order.Cost))
                {
                    Assert.True(dear.Gain > cheap.Gain || dear.BigGain > cheap.BigGain, $"{cheap.Order.Id} {dear.Order.Id}");
                    compared++;
                }
        }
        Assert.True(compared > 50, $"{compared}");
    }

    /// Neither of the two numbers alone shows which card is better for winning. No other order is clearly better than the cards,
    /// including the one that gives no order.
    [Fact]
    public void One_run_or_a_big_inning_is_a_choice()
    {
        int questions = 0, safe = 0, big = 0;
        foreach (var orders in AtBats(matches: 8))
        {
            // Only orders that can be given now are compared, so a strong but unaffordable one
            // can't spoil the comparison.
            OrderMenu menu = new(orders.FindAll(order => order is { Substitution: false, EnoughCost: true }));
            var cards = Array.FindAll(menu.Offers, offer => offer is { IsNoseScratch: false, Brings.Big: not null });
            if (cards.Length == 0) continue;
            questions++;
            // An order left out of the cards may be better by less than two points. If it gains 9,
            // the best card must gain at least 8. A negative best gain counts as 0, since she can
            // also give no order.
            foreach (var other in menu.Others.Where(offer => !offer.IsNoseScratch && offer.Brings!.Worth > 0 && offer.Gain + offer.BigGain > 0))
                Assert.True(cards.Max(card => Math.Max(0, card.Gain ?? 0)) > other.Gain - 2
                    && cards.Max(card => Math.Max(0, card.BigGain ?? 0)) > other.BigGain - 2, $"{other.Order.Id}");
            // If one card is the best for both gains, there is nothing to weigh, and the question
            // counts for neither side.
            var (forOne, forTwo) = (cards.MaxBy(card => card.Gain)!, cards.MaxBy(card => card.BigGain)!);
            if (forOne == forTwo) continue;
            if (forOne.Brings!.Worth > forTwo.Brings!.Worth) safe++;
            else big++;
        }
        // Each side must win more than a tenth of the questions, or the choice would have a
        // standard answer. With 50 questions, that is at least 6 for each.
        Assert.True(safe > questions / 10 && big > questions / 10, $"{safe} and {big} of {questions}");
    }

    /// The player may already be aiming at one of them. The switch only promises what she can see.
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void With_momentum_all_cards_stay_in_their_places(bool showsOthers)
    {
        int ridden = 0;
        foreach (var orders in AtBats(matches: 2))
        {
            // The lists are copied before the momentum is switched on, so that afterwards their
            // order can be compared with that of the menu.
            OrderMenu menu = new(orders) { ShowsOthers = showsOthers };
            OrderOffer[] cards = [.. menu.Offers], others = [.. menu.Others], visible = showsOthers ? [.. cards, .. others] : cards;
            int? promised = menu.GainByTide;
            Assert.DoesNotContain(cards.Concat(others), offer => offer.Order.Tidal);
            menu.Ride(true);
            Assert.Equal([.. cards, .. others], menu.Offers.Concat(menu.Others));
            // The promise was read before the switch. It must be the best gain among the visible
            // offers that have really changed to their tidal order, so the others count only if
            // they are shown.
            Assert.Equal(promised, visible.Where(offer => offer.Order.Tidal).Max(offer => offer.GainByTide));
            if (promised != null) ridden++;
            // Switching back must leave no tidal order behind in either list.
            menu.Ride(false);
            Assert.DoesNotContain(cards.Concat(others), offer => offer.Order.Tidal);
        }
        Assert.True(ridden > 5, $"{ridden}");
    }

    /// Almost always, if the next run counts, the order helps, and a double play isn't the better plan. Nobody would play deep if
    /// a single brings the run home.
    [Fact]
    public void Fielders_stand_where_every_fan_expects_them()
    {
        List<bool> there = [];
        foreach (var orders in AtBats(matches: 30))
        {
            var now = Context.AtBat.AfterGameSituation;
            if (now.outCount == 2 && now.baseSituation.IsScoringArea) Assert.DoesNotContain(orders, order => order.MasterTactic!.groupId == PlayDeep);
            // Only at-bats count where playing in is a valid order, its main aim is a single run,
            // and it gains enough for a card.
            if (orders.Find(order => order.MasterTactic!.groupId == InfieldIn) is not { } classic
                || new OrderOffer(classic, new()).Promise is not { Aim.Runs: 1, Gain: >= OrderOffer.Least }) continue;
            var cards = OffersOf(orders).Where(offer => !offer.Order.Substitution && !offer.IsNoseScratch).ToArray();
            if (cards.Length == 0) continue;
            // Playing for two counts as well, because it may be the better plan with the same
            // runners.
            there.Add(Array.Exists(cards, offer => offer.IsFor(InfieldIn) || offer.IsFor(DoublePlayDepth)));
        }
        // More than five cases, of which over 80% must have one of the two cards. A fixed share
        // allows for at-bats where other orders are stronger.
        Assert.True(there.Count > 5 && there.Average(isThere => isThere ? 1 : 0) > 0.8, string.Join(' ', there));
    }

    /// Summed up over two matches: singles, doubles and triples, home runs, walks, strikeouts.
    [Theory]
    [InlineData(SwingForContact, "+-- -")]
    [InlineData(SwingForPower, "--+ +")]
    [InlineData(LongLook, "---+")]
    [InlineData(PitchToContact, "+----")]
    [InlineData(Overpower, "  +++")]
    [InlineData(BreakingBalls, "   ++")]
    [InlineData(PlayDeep, "+-")]
    [InlineData(InfieldIn, "-")]
    [InlineData(DoublePlayDepth, "+")]
    public void An_order_does_what_its_words_say(int group, string signs)
    {
        float[] change = new float[5];
        foreach (var orders in AtBats(matches: 2))
        {
            if (orders.Find(order => order.MasterTactic!.groupId == group) is not { } order) continue;
            var atBat = Core.CurrentInning().atBatInfo;
            // The same batter is computed without an effect and with that of the order, so the
            // difference comes from the order alone. Hits are split up by subtraction: 0.25 for
            // hits, 0.08 for long ones and 0.03 for home runs become 0.17, 0.05 and 0.03.
            var (before, after) = (Chances(null), Chances(LuaHelper.GetInstantTacticEffect(order.Id, tidal: false, atBat)));
            for (int i = 0; i < change.Length; i++) change[i] += after[i] - before[i];

            // The value for hits includes the longer ones.
            float[] Chances(NeoLogic.LuaData.ProbabilityEffect? effect) =>
                LuaHelper.CreateProbabilitiesForGrid(LuaHelper.Constant.Grid.probabilityType.Whole, atBat, effect, null,
                    null) is [var hit, var far, var homer, var walk, var strikeout, ..]
                    ? [hit - far, far - homer, homer, walk, strikeout] : [];
        }
        // Each sign belongs to the sum at the same position. A blank, or a string that ends early,
        // leaves the result unchecked: "+-- -" says nothing about walks.
        for (int i = 0; i < signs.Length; i++)
            if (signs[i] != ' ') Assert.True(signs[i] == '+' ? change[i] > 0 : change[i] < 0, $"{group}: {string.Join(' ', change)}");
    }

    [Fact]
    public void A_card_tells_when_the_pitcher_would_leave_for_a_runner()
    {
        int pitchers = 0;
        foreach (var orders in AtBats(matches: 12))
        {
            var half = Core.CurrentInning();
            // Skips changes where more than one runner could leave, since the card could then not
            // say for whom it is.
            if (orders.Find(order => order.MasterTactic!.groupId == PinchRunner) is not { } change
                || SubstitutionCandidates.Leaving(change, half) is not [var runner]) continue;
            // Compares ids, not objects, because the player in the pitcher's position is wrapped
            // in a new PlayerBase here.
            bool pitches = runner.memberId == new PlayerBase(half.offenceTeam.order.PositionAt((int)Model.Position.Index.Pitcher)!, isOpponent: false).memberId;
            Assert.Equal(pitches, new OrderOffer(change, new()).IsForPitcher);
            if (pitches) pitchers++;
        }
        Assert.NotEqual(0, pitchers);
    }

    /// Whoever leads, and however good the next pitcher is: the player weighs that herself.
    [Fact]
    public void A_pinch_hitter_for_the_pitcher_has_a_card_that_names_the_next_pitcher()
    {
        HashSet<bool> seen = [];
        foreach (var orders in AtBats(matches: 15))
        {
            // The pitcher must be at bat for the player's side with a half in the field still to
            // come, as otherwise no next pitcher is needed. A gain of 20 makes the change strong
            // enough to expect a card.
            if (!OrderMenu.IsTimeForChanges || Context.AtBat is not { IsPlayerTurn: true, Batter.LuaModel.isPitcher: true } || Context.AtBat.IsLastHalf()
                || orders.Find(order => order.Substitution && order.ToHitter()) is not { } change || new OrderOffer(change, new()) is not { Gain: >= 20 }) continue;
            // Assert.Single demands exactly one card for this change, and its note has to give the
            // last name of the next pitcher.
            var card = Assert.Single(OffersOf(orders), offer => offer.Order == change);
            var next = SubstitutionCandidates.NextInField!;
            Assert.Equal(Localize.I.Format("MatchTacticsPitcherNext", next.LastName), new CardWords(card).Note);
            seen.Add(Context.AtBat.AfterGameSituation.IsPlayerWinning);
        }
        // The card must have come up both with the player's side ahead and without.
        Assert.Equal(2, seen.Count);
    }

    /// Otherwise the next half would be a surprise.
    [Fact]
    public void A_pinch_hitter_says_if_somebody_then_plays_where_she_hardly_can()
    {
        HashSet<string> notes = [];
        foreach (var change in AtBats(matches: 3).SelectMany(orders => orders.Where(order => order.Substitution && order.ToHitter())))
        {
            OrderOffer offer = new(change, new());
            // Pitchers are left out, as their card has a note of its own, and so is the last half,
            // after which nobody takes the field.
            if (offer.Coming is not { } coming || offer.IsForPitcher || Context.AtBat.IsLastHalf()) continue;
            bool isNew = LuaHelper.GetNextFielders(coming.memberId, Context.AtBat.Batter.memberId).Exists(fielder => fielder.IsNew);
            string note = new CardWords(offer).Note;
            // The note must be there exactly when somebody gets a new position, so a needless
            // warning fails as well.
            Assert.Equal(isNew, note != "");
            notes.Add(note);
        }
        // There is just one empty note, so two different ones prove that a warning has come up.
        Assert.True(notes.Count > 1);
    }

    /// The card shows the first candidate. She mustn't force another player into a position that she can't play.
    [Fact]
    public void Whoever_would_help_most_is_offered_first()
    {
        int choices = 0;
        foreach (var orders in AtBats(matches: 1))
            foreach (var change in orders.Where(order => order.Substitution && (order.ToPitcher() || order.ToHitter())))
            {
                // The same outlook ranks the candidates and computes their gains below, so both
                // rest on the same numbers.
                var now = new AtBatOutlook();
                var candidates = SubstitutionCandidates.ComingIn(change, now);
                int[] chances = [.. candidates.Select(coming => now.Of(change, coming)!.Main.Gain)];
                if (chances.Length == 0) continue;
                // A candidate who leaves a gap in the field may not stand first, unless the side
                // doesn't return to the field.
                if (change.ToHitter() && !now.IsInLastHalf)
                    Assert.DoesNotContain(LuaHelper.GetNextFielders(candidates[0].memberId, Context.AtBat.Batter.memberId), fielder => fielder.IsGap);
                Assert.Equal(chances.Max(), chances[0]);
                // Counts the cases where the candidates differ. If all had the same gain, any
                // order would pass.
                if (chances.Min() < chances[0]) choices++;
            }
        Assert.NotEqual(0, choices);
    }
}
