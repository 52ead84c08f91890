/*
 * Plays short scenes of a match in the Lua match script and checks what tide, arts, orders, skills
 * and substitutes do to it. Most tests build a MatchStart with Start, pass it as JSON to the Lua
 * function Prepare and then call a scene of Trials by name. A scene makes its own Simulator from
 * what Prepare has stored in `data`, so Prepare has to come first. Some scenes check themselves
 * with Lua asserts, others return a number, text or table for C# to check. The last two tests work
 * without Trials, on MatchStart and MatchReplay directly.
 */
using Quorvin.LocalServer;
using Quorvin.Model;
using Quorvin.Scripting;

namespace Quorvin.Match;

/// The momentum of a match, and how cards affect it.
public sealed class MomentumTests
{
    /// <summary>
    /// Each scene calls begin, which gives the members of both sides card 1 and then puts the card
    /// under test on batters[3] of the player's side, so that an effect can be put down to that
    /// card. lift reaches a tier through the share of the tide: tier 3 has 0.72, so value becomes
    /// other * 0.72 / 0.28, about 2.57 times the other side's. next clears atBatLoaded before it
    /// calls BeforeAtBat, and hides Lua's own next from the functions below it. force sums one
    /// attribute over five places and counts a missing place as 0.
    /// </summary>
    const string Trials = """
        require('game')
        SetHostMode()
        local data

        function Prepare(startData)
            data = CreatInitialDataByJson(startData)
        end

        -- The player's side, at bat or in the field, with a runner on first.
        local function begin(isBatting, characterId)
            local match = Simulator.new(data)
            match:Playball()
            match:open(5, isBatting == data.batFirst)
            local half, own = match.currentInning, match:PlayerTeam()
            for _, team in ipairs({ own, match:OpponentTeam() }) do
                for _, member in ipairs(team.order.characters) do member.characterId = 1 end
            end
            own.order.batters[3].characterId = characterId
            half.ground.first = half.offenceTeam.order.batters[9]
            own.cost = 20
            return match, half, own
        end

        local function lift(team, tier)
            local share = ({ [0] = 0.5, 0.53, 0.64, 0.72, 0.9 })[tier]
            team.tide.value = team.tide.other.value * share / (1 - share)
            team.tide:compare()
            team.tide.risen = true
            assert(team.tide:CurrentTier() == tier)
        end

        local function next(half)
            half.atBatLoaded = false
            half:BeforeAtBat()
        end

        local function force(team, attribute)
            local sum = 0
            for _, place in ipairs({ 'bat', 'run', 'pitch', 'infield', 'outfield' }) do
                sum = sum + (team.orders[place] and team.orders[place][attribute] or 0)
            end
            return sum
        end

        function Tide()
            local match, half, own = begin(true, 1)
            next(half)
            local outlook, running = require('outlook'), require('running')
            local hit, _, safe = outlook(half, half.atBatInfo).hit, running.chances(half)
            lift(own, 3)
            next(half)
            local _, safer = running.chances(half)
            assert(outlook(half, half.atBatInfo).hit > hit and safer > safe, 'a tide for the batters')
            local high = own.tide.value
            own.tide:fade()
            assert(own.tide.value > own.tide.start and own.tide.value < high, 'part of it fades')
        end

        -- However far behind, hits or strikeouts bring the stronger form of orders.
        function Way(behind)
            for _, cause in ipairs({ 'hit', 'strikeout' }) do
                local match, half, own = begin(cause == 'hit', 1)
                local tide, all = own.tide, own.tide.value + own.tide.other.value
                tide.value, tide.other.value = all * (50 - behind) / 100, all * (50 + behind) / 100
                tide:compare()
                for play = 1, 10 do
                    if require('tactics').canBoost(half, own) then break end
                    tide:rise(cause)
                    assert(tide.cause == cause and math.abs(tide.value + tide.other.value - all) < 1e-6 * all, 'they share it')
                end
                assert(require('tactics').canBoost(half, own), 'too late')
            end
        end

        function Break(id, attribute, value)
            for _, isBatting in ipairs({ true, false }) do
                local match, half, own = begin(isBatting, id)
                own.tide.value = own.tide.other.value * 4
                own.tide:compare()
                next(half)
                assert(#GetTideBreakLog() == 0 and force(own, attribute) == 0, 'nothing has turned yet')
                lift(own, 2)
                next(half)
                assert(#GetTideBreakLog() == 0 and force(own, attribute) == 0, 'too early')
                lift(own, 3)
                next(half)
                local log = GetTideBreakLog()
                assert(#log == 1 and log[1].characterId == id and log[1].isPlayer, 'no break')
                assert(force(own, attribute) > value - 0.001, 'without effect')
                next(half)
                assert(#GetTideBreakLog() == 1 and force(own, attribute) >= value, 'it holds as long as the tide')
                lift(own, 2)
                next(half)
                assert(force(own, attribute) == 0, 'longer than the tide')
                ClearTideBreakLog()
                lift(own, 4)
                next(half)
                assert(#GetTideBreakLog() == 0 and force(own, attribute) == 0, 'twice')
            end
        end

        function Art(id, group, attribute, value)
            local isBatting, substitutes, forces = group < 2300 or group >= 2600, group > 2500 and group < 2600, {}
            for i, characterId in ipairs({ 1, id }) do
                local match, half, own = begin(isBatting, substitutes and 1 or characterId)
                next(half)
                own.decides = true
                local found, bench
                for _, member in ipairs(own:available()) do
                    if member.isPitcher then bench = member end
                end
                if substitutes then bench.characterId = characterId end -- her art comes in with her
                for _, tactic in ipairs(GetActiveTactics(match)) do
                    if tactic.groupId == group then found = tactic end
                end
                assert(#found.availableArtsCharacterIds == i - 1, 'not announced')
                match.OperateTactics(match, found.id, false, found.substitution and bench.id or nil)
                assert(#GetAutoTacticsArtLog() == 0, 'what the player orders is shown with the order')
                forces[i] = force(own, attribute) + (found.substitution and bench.welcome[attribute] or 0)
                next(half)
                assert(force(own, attribute) == 0, 'longer than the order')
            end
            assert(math.abs(forces[2] - forces[1]) > value - 0.001, 'without effect')
        end

        -- As much as can hang on a single.
        local function fill(half, own)
            local batters = own.order.batters
            half.outs, half.ground.first, half.ground.second, half.ground.third = 2, batters[9], batters[8], batters[7]
        end

        -- The players call for a hit themselves, and one of them has an art for it.
        function Decide(id)
            local match, half, own = begin(true, id)
            next(half)
            own.decides = true
            fill(half, own)
            require('bench').order(half, true)
            assert(#GetAutoTacticsLog() == 1, 'their energy falls and nobody hears why')
            return GetAutoTacticsArtLog()[1]
        end

        -- What is left of this energy when the players have had a chance to spend it.
        function Spare(energy, commands, isThere)
            local match, half, own = begin(true, 1)
            next(half)
            match.OperateTactics(match, 1, false)
            if commands then match.OperateTactics(match, 21103, false) end
            if isThere then match.OperateTactics(match, 1, false) end
            next(half)
            own.cost = energy
            fill(half, own)
            require('bench').order(half, true)
            return own.cost
        end

        -- The skills of a batter that work before and after a step in which the runner on first goes.
        function Steal(result)
            local match, half, own = begin(true, 1)
            next(half)
            local before = table.concat(half.atBatInfo.batting.ids, ' ')
            match.forced = { [match.processCount + 1] = { result = require('constants').inningLog[result], tactics = {} } }
            match:ProcessInning()
            return before .. ', ' .. table.concat(half.atBatInfo.batting.ids, ' ')
        end

        -- The same again, and one for runners whom nobody sees.
        function Pay()
            local match, half, own = begin(true, 1)
            next(half)
            own.cost = 3
            for _, id in ipairs({ 21103, 21103, 22202 }) do match.OperateTactics(match, id, false) end
            assert(own.cost == 0 and #match.operations == 1, 'paid more than once')
            return GetOperationHistory(match)
        end

        -- A runner was caught, and the batter who stood there has not finished.
        function Wait()
            local match, half, own = begin(true, 1)
            next(half)
            half:out(3)
            match.OperateTactics(match, 1, false)
            assert(not own.decides, 'too early')
            match:FinishInning()
            match:ProcessInning()
            assert(own.decides and #match.operations == 1, 'lost')
        end

        -- Whether a skill for the tired still works when a reliever has come.
        function Relieve(skill)
            local function works(half)
                for _, id in ipairs(half.atBatInfo.pitching.ids) do
                    if id == skill then return true end
                end
                return false
            end

            for _, side in ipairs({ data.batFirstTeam, data.fieldFirstTeam }) do
                for _, member in ipairs(side.order.characters) do member.skills = { { skillId = skill, active = true } } end
            end
            local match, half, own = begin(false, 1)
            local tired, reliever = half.atBatInfo.pitcher, nil
            tired.pitched = tired.capacity * 0.55
            next(half)
            assert(works(half), 'she is tired')
            for _, member in ipairs(own:available()) do
                if member.isPitcher then reliever = member end
            end
            match.OperateTactics(match, 25301, false, reliever.id)
            assert(half.atBatInfo.pitcher == reliever, 'she stays')
            return works(half)
        end

        -- Somebody has batted for the pitcher, and one is left who can pitch.
        function Keep()
            local match, half, own = begin(true, 1)
            local pitchers, others = {}, {}
            for _, member in ipairs(own:available()) do table.insert(member.isPitcher and pitchers or others, member) end
            own:replace(own.order.fielders[1], others[1])
            own:replace(own.order.fielders[9], pitchers[1])
            next(half)
            local hitter = half.atBatInfo.hitter
            match.OperateTactics(match, 25101, false, pitchers[2].id)
            assert(half.atBatInfo.hitter == hitter, 'nobody is left for the mound')
            match.OperateTactics(match, 25101, false, others[2].id)
            assert(half.atBatInfo.hitter == others[2], 'the others may bat')
            next(half)
            for _, tactic in ipairs(GetActiveTactics(match)) do assert(not tactic.substitution, 'offered with nobody to come in') end
            match:open(6, not data.batFirst)
            assert(own.order.fielders[1] == pitchers[2])
        end

        -- What an order adds to the hits of a side's batter, takes from her long ones and costs, and what it would add if nobody had seen it.
        function Order(isOwn, id, isRepeated)
            local match, half = begin(isOwn, 1)
            next(half)
            if isRepeated then
                assert(match.OperateTactics(match, id, false) ~= false)
                half:meet() -- it was for the batter before
            end
            local tactics, order = require('tactics'), match:findTactic(id)
            local bat = tactics.try(half, half.offenceTeam, order, false, {}).bat
            local asNew = tactics.try(half, half.offenceTeam, order, false, {}, true).bat
            return { bat.HitProbability, -bat.LongHitProbability, tactics.priceFor(half.offenceTeam, order), asNew.HitProbability }
        end

        -- What the batter has from the bench when everybody there can raise the whole side.
        function Bench(skill)
            for _, member in ipairs(data.batFirstTeam.order.characters) do
                member.skills, member.potential = member.position == 0 and { { skillId = skill, active = true } } or {}, {}
            end
            local match, half = begin(true, 1)
            next(half)
            assert(PlayerActiveBenchSkill() == (PlayerActiveBenchCount() > 0) and OpponentActiveBenchCount() == 0)
            return half.atBatInfo.hitter:skillStatusCorrection():Get('Meet', 0)
        end
        """;

    /// <summary>
    /// Loaded once for all tests of the class. It has to stay above Tactics, because static fields
    /// are initialized in the order of the text and Tactics reads it.
    /// </summary>
    static readonly GameContent Content = new(GameServer.FindAssets(), "ja");
    static readonly int[] Tactics = [.. Content.Playbook.Tactics.Keys];

    /// <summary>
    /// xUnit makes a new instance of the class for each test case, so each row of a theory has its
    /// own Lua globals, and neither `data` nor a log is carried over from another case.
    /// </summary>
    readonly ScriptHost scripts = new(Content.MatchScript);

    /// <summary>
    /// Only defines the scenes and switches the script to host mode. `data` is still nil
    /// afterwards, until Prepare is called.
    /// </summary>
    public MomentumTests() => scripts.Run(Trials);

    /// <summary>
    /// Both sides come from the same school, the second with ids counted from 1. The player's side
    /// bats first, which begin relies on when it compares isBatting with data.batFirst to choose
    /// the half.
    /// </summary>
    static MatchStart Start()
    {
        var school = TrialSchools.Home;
        var start = MatchStart.Of(Content, new() { batFirst = true, calledInning = 9, order = Orders.Of(Content, school) },
            Orders.Of(Content, school, firstId: 1), Tactics, PolicyNote.DefaultPolicy, 1);
        // The playbook keeps several rows under one key, and the match wants one flat list. All
        // arts and tide breaks go in, whoever is in the two orders, because begin can then give a
        // batter any card that has one.
        start.arts = [.. Content.Playbook.Arts.Values.SelectMany(rows => rows)];
        start.tideBreaks = [.. Content.Playbook.TideBreaks.Values.SelectMany(rows => rows)];
        // A new dictionary, but with the same lists of effects as the playbook. Replace entries
        // here rather than change a list, which the other tests would see through the static
        // Content.
        start.skillEffects = Content.Playbook.SkillEffects.ToDictionary();
        return start;
    }

    /// <summary>
    /// The script gets a copy by way of JSON. A change to start after this call doesn't reach the
    /// scenes until Prepare is called again, and what a scene writes into `data` doesn't come back
    /// to start.
    /// </summary>
    void Prepare(MatchStart start) => scripts.Globals.CallPlain("Prepare", GameJson.Write(start));

    /// <summary>
    /// Has no assertion in C#: the scenes use Lua's assert, so the test relies on CallPlain to pass
    /// a Lua error on as an exception. The same goes for the other tests that only call a scene.
    /// </summary>
    [Fact]
    public void The_tide_breaks_and_arts_act_for_as_long_as_they_should()
    {
        var start = Start();
        Prepare(start);
        // Compares the chances of a hit and of a safe runner before and after the tide rises to
        // tier 3. Both have to grow, and one fade has to leave the tide between its start and its
        // height.
        scripts.Globals.CallPlain("Tide");
        // Runs each row once at bat and once in the field. A lead of four to one is a share of
        // 0.8, more than the 0.72 of tier 3, but must not break the tide as long as lift hasn't
        // set risen. After that tier 2 is too early, tier 3 breaks it once, a fall to tier 2 ends
        // the effect, and tier 4 must not bring it back.
        foreach (var row in start.tideBreaks) scripts.Globals.CallPlain("Break", row.characterId, row.attribute, row.value);
        // Plays the same order with card 1 and with the card of the row, and wants the two forces
        // to differ by the row's value, less 0.001 for rounding. The group picks the half: from
        // 2300 to 2599 the player is in the field, otherwise at bat. For 2501 to 2599 the card
        // goes to a pitcher on the bench, since the art has to come in with her.
        foreach (var row in start.arts) scripts.Globals.CallPlain("Art", row.characterId, row.groupId, row.attribute, row.value);
    }

    /// <summary>
    /// The number is in points of a hundred: with 20, the player's side starts with 30% of the tide
    /// and the other with 70%. Ten hits at bat, or ten strikeouts in the field, must be enough for
    /// canBoost, and each of them may only shift the tide between the sides, not change its sum.
    /// </summary>
    [Theory]
    [InlineData(0), InlineData(3), InlineData(20)]
    public void Good_plays_bring_the_momentum_back(int behind)
    {
        Prepare(Start());
        scripts.Globals.CallPlain("Way", behind);
    }

    /// <summary>
    /// In the scene the bases are full with two outs, and the bench gives the order by itself.
    /// Exactly one order must be logged, and the first art in the log must belong to the card. Art
    /// checks the opposite case, where an order from the player leaves this log empty.
    /// </summary>
    [Fact]
    public void Only_arts_of_orders_that_the_players_give_wait_to_be_shown()
    {
        const int HasArtForHits = 1090024;
        Prepare(Start());
        Assert.Equal(HasArtForHits, scripts.Globals.CallPlain("Decide", HasArtForHits).Number);
    }

    /// <summary>
    /// The scene sets the energy only after the first orders, so what these cost doesn't count. In
    /// the first row the bench then spends 3 of 20. It spends nothing if the player has also given
    /// order 21103, or has sent 1 a second time.
    /// </summary>
    [Theory]
    [InlineData(20, false, false, 17)]
    [InlineData(20, true, false, 20)]
    [InlineData(20, false, true, 20)]
    public void The_players_leave_energy_to_a_skipper_who_gives_orders_or_keeps_it(int energy, bool commands, bool isThere, int left)
    {
        Prepare(Start());
        Assert.Equal(left, scripts.Globals.CallPlain("Spare", energy, commands, isThere).Number);
    }

    /// <summary>
    /// Each expected text has the skills at work before the step, a comma, and those after it. A
    /// stolen base puts the runner on second, so "scoring" joins "runner"; if she is out, only
    /// "noRunner" is left. The scene forces the result of the next step, so chance has no part in
    /// it.
    /// </summary>
    [Theory]
    [InlineData("baseStealSucceed", "runner, runner scoring")]
    [InlineData("baseStealFailed", "runner, noRunner")]
    [InlineData("caughtLeaning", "runner, noRunner")]
    public void A_runner_who_goes_wakes_and_rests_the_skills_of_the_batter(string result, string expected)
    {
        var start = Start();
        string[] moments = ["runner", "scoring", "noRunner"];
        // Takes only skills with a single effect and a probability of at least 100, so that a
        // skill is missing from the list because of its trigger and not by chance. First throws if
        // the content has none for a moment.
        int[] skills =
            [.. moments.Select(moment =>
                start.skillEffects.First(skill => skill.Value is [var effect] && effect.trigger == $"bat.{moment}" && effect.probability >= 100).Key)];
        // Replaces whatever skills the members had, so the ids that come back can only be these
        // three.
        foreach (var member in start.batFirstTeam.order.characters) member.skills = [.. skills.Select(id => new Skill { skillId = id, active = true })];
        Prepare(start);
        string working = scripts.Globals.CallPlain("Steal", result).Text!;
        // Turns ids back into the names of their moments by their place in skills. A foreign id
        // has index -1 and throws, and so does an empty list, on which int.Parse fails.
        Assert.Equal(expected,
            string.Join(", ", working.Split(", ").Select(ids => string.Join(' ', ids.Split(' ').Select(id => moments[Array.IndexOf(skills, int.Parse(id))])))));
    }

    /// <summary>
    /// Each call of Order returns four numbers: the gain in hits, the loss of long hits, the price,
    /// and the gain if the order were new. brings holds them as 0 own and 1 rival without scouting,
    /// then 2 own and 3 rival with it.
    /// </summary>
    [Fact]
    public void An_order_that_was_scouted_gains_more_and_costs_less_for_the_player_alone_and_less_once_it_was_seen()
    {
        const int HitAndRun = 2150;
        var (start, brings) = (Start(), new List<double[]>());
        foreach (bool isScouted in new[] { false, true })
        {
            // Advised orders take the place of the plain ones in start, and stay there after the
            // loop. The repeated order below therefore runs with scouting, on the data of the last
            // Prepare.
            start.tactics = Array.ConvertAll(start.tactics, order => isScouted && order.groupId == HitAndRun ? order.Advised() : order);
            Prepare(start);
            int order = Array.Find(start.tactics, order => order.groupId == HitAndRun)!.id;
            // Select is lazy, but AddRange runs it at once, so both calls still see the data of
            // this round.
            brings.AddRange(new[] { true, false }.Select(isOwn => LuaObject.To<double[]>(scripts.Globals.CallPlain("Order", isOwn, order))!));
        }
        Assert.True(brings[2][0] > brings[0][0] && brings[2][1] < brings[0][1] && brings[2][2] < brings[0][2]);
        // Scouting is for the player alone, so all four numbers of the rival have to stay exactly
        // the same.
        Assert.Equal(brings[1], brings[3]);
        int again = Array.Find(start.tactics, order => order.groupId == HitAndRun)!.id;
        var seen = LuaObject.To<double[]>(scripts.Globals.CallPlain("Order", true, again, true))!;
        // Once seen, a scouted order gains less than when it was fresh but more than one that was
        // never scouted, with at least 0.1 to spare on both sides. The last number leaves the
        // repetition out and so has to match the fresh gain to three decimals.
        Assert.InRange(seen[0], brings[0][0] + 0.1, brings[2][0] - 0.1);
        Assert.Equal(brings[2][0], seen[3], 3);
    }

    [Fact]
    public void An_order_is_given_and_paid_once()
    {
        Prepare(Start());
        // Text with n matches splits into n + 1 parts. Without the first part, a single one is
        // left only if the order is in the history exactly once. The scene itself checks that all
        // 3 points of energy are gone and one operation is stored.
        Assert.Single(scripts.Globals.CallPlain("Pay").Text!.Split("21103")[1..]);
    }

    /// <summary>
    /// The third out comes before the order. The order must not set decides at once, but has to be
    /// kept until the next inning is under way, and still be stored only once.
    /// </summary>
    [Fact]
    public void An_order_after_the_last_out_waits_for_the_next_batter()
    {
        Prepare(Start());
        scripts.Globals.CallPlain("Wait");
    }

    /// <summary>
    /// The scene needs two pitchers and two others on the bench. After the first pitcher has come
    /// in, the second must be refused as a batter while another member is accepted. From then on no
    /// substitution may be offered, and the pitcher who was kept has to take the mound when the
    /// side goes into the field.
    /// </summary>
    [Fact]
    public void The_last_pitcher_on_the_bench_waits_for_the_mound()
    {
        Prepare(Start());
        scripts.Globals.CallPlain("Keep");
    }

    [Fact]
    public void A_reliever_comes_in_fresh()
    {
        // Everybody on both sides gets this skill, so the reliever has it too. It must work for a
        // pitcher at 55% of her capacity and stop with the change, which shows that tiredness is
        // counted for each pitcher and looked up again when she comes in.
        const int TiredOnly = 13091;
        Prepare(Start());
        Assert.False(LuaObject.To<bool>(scripts.Globals.CallPlain("Relieve", TiredOnly)));
    }

    [Fact]
    public void The_first_on_the_bench_lend_their_skills()
    {
        const int Skill = 60011;
        var start = Start();
        // Without the skills of the team, and with the scene taking skills and potential from all
        // who don't sit on the bench, only the bench can add to the batter's Meet. The sum must
        // grow by one value of the skill per active member: 0, then one, then two.
        start.batFirstTeam.skills = [];
        for (int count = 0; count < 3; count++)
        {
            start.batFirstTeam.activeBench = count;
            // Needed in each round, because activeBench only reaches the script with a new copy.
            Prepare(start);
            Assert.Equal(count * start.skillEffects[Skill][0].value, scripts.Globals.CallPlain("Bench", Skill).Number);
        }
    }

    [Fact]
    public void A_strong_team_of_one_element_plays_with_its_bench()
    {
        var team = Orders.Of(Content, Content.Table<LocalServer.School>().ObjectList[^1]);
        foreach (var member in team.characters) member.characterId = 1010024;
        team = GameJson.Read<MatchDetailOrder>(GameJson.Write(team))!;      // she was rated as another card
        var side = MatchStart.Of(Content, new() { order = team }, Orders.Of(Content, Content.Table<LocalServer.School>().ObjectList[0], firstId: 1), [],
            PolicyNote.DefaultPolicy, 1).batFirstTeam;
        Assert.True(side.activeBench > 0);
        // Whole-number division: ids from 60100 to 60199 give 601.
        Assert.Contains(side.skills, skill => skill / 100 == 601); // for the element
    }

    [Fact]
    public void A_match_that_is_over_leaves_nothing_behind()
    {
        var replay = new MatchReplay(Content.MatchScript);
        string start = GameJson.Write(Start());
        // ToArray plays all five matches now and keeps nothing but weak references. A variable for
        // a match or its table would keep it alive and spoil the count after the collection.
        var matches = Enumerable.Range(0, 5).Select(_ => new WeakReference(replay.Play(start).Match.Table)).ToArray();
        GC.Collect();
        Assert.InRange(matches.Count(match => match.IsAlive), 0, 1); // the latest match may still be in use
    }
}
