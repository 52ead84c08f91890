/*
 * Plays whole baseball matches through the Lua match script and checks from C# what comes out:
 * scores, orders, energy, pitching changes and replays. Start builds the JSON that a match begins
 * with, and its seed settles schools, weather and who bats first, so a match can be repeated
 * exactly. A test then either gives that JSON to MatchReplay and reads the report, or loads a
 * small Lua function into a ScriptHost and calls it through Globals.CallPlain. Such a function
 * creates a Simulator, calls Playball and steps the match itself, typically with BeforeAtBat,
 * ProcessInning and FinishInning until CheckGameSet. Content is shared by the tests, while script
 * hosts are made anew, since Lua state lives on in them.
 */
using System.Collections.Concurrent;
using Quorvin.LocalServer;
using Quorvin.Model;
using Quorvin.Scripting;
using Quorvin.Workbench.Baseball;
using static Quorvin.Match.Data.TacticGroup;

namespace Quorvin.Match;

/// The rules of matches, used in the same way as by the game.
public sealed class MatchScriptTests
{
    /// <summary>
    /// Loaded once for the class and read by tests that run matches on several threads. It must
    /// stay above Tactics, because static fields are initialised in the order of the text and
    /// Tactics reads it.
    /// </summary>
    static readonly GameContent Content = new(GameServer.FindAssets(), "ja");
    /// <summary>
    /// The keys of all tactics in the playbook, handed to every match that Start builds.
    /// </summary>
    static readonly int[] Tactics = [.. Content.Playbook.Tactics.Keys];

    // A player who watches the match and sometimes gives orders, depending only on the number of the step.
    const string Watched = """
        require('game')
        local json = require('json')

        local function order(match)
            local step, list = match.processCount, GetActiveTactics(match)
            local pick = step * 7919 % 1009
            if pick % 5 == 0 then match:AskAboutRelief(pick % 2 == 0) end
            if pick % 4 > 1 or #list == 0 then return end
            local tactic, members = list[pick % #list + 1], {}
            if tactic.substitution then
                local team = match:PlayerTeam()
                local bench = team:available()
                members = { bench[pick % #bench + 1].id }
                if tactic.target ~= 1 and tactic.target ~= 2 then table.insert(members, 1, team.order.fielders[pick % 9 + 1].id) end
            end
            match.OperateTactics(match, tactic.id, pick % 3 == 0, table.unpack(members))
        end

        local data, whole

        -- Repeats the match up to a step and goes on to another. 'given' says that the orders before the next step are
        -- known too.
        local function play(from, to, history, given)
            local match = Simulator.new(data)
            match:Playball()
            if history then SetRestoreGame(history) end
            local plays, after, before = {}, {}, {}
            local function step()
                local count = match.processCount
                if count > from or count == from and not given then order(match) end
                local cost = GetOperationCost()
                if not whole then before[count + 1] = GetOperationHistory(match) end
                if count < from then CheckRestoreGame(match) end
                match:ProcessInning()
                local play = GetLastInningLog(match)
                plays[count + 1] = (play and play.result .. ' ' .. play.hitterId .. ' ' .. play.pitcherId or '') .. ' ' .. Rand.currentSeed .. ' ' .. cost
                if not whole then after[count + 1] = GetOperationHistory(match) end
            end
            while not match:CheckGameSet() and match.processCount < to do
                local half = match.currentInning
                half:BeforeAtBat()
                step()
                if not GetLastInningLog(match) and not half.change and match.processCount < to then step() end
                match:FinishInning()
            end
            local score = match:PlayerTeam().score .. ':' .. match:OpponentTeam().score
            return { plays = plays, score = score, history = GetOperationHistory(match), after = after, before = before }
        end

        function Begin(startData)
            data, whole = CreatInitialDataByJson(startData), nil
            whole = play(0, math.huge)
            return whole
        end

        local function compare(from, to, history, given)
            local again = play(from, to, history, given)
            for step = 1, to do
                if again.plays[step] ~= whole.plays[step] then error('broken off after step ' .. from .. ': step ' .. step .. ' is another') end
            end
            if again.history ~= whole.after[to] then error('broken off after step ' .. from .. ': orders are lost') end
        end

        -- Between two steps, before or after the orders that are given there.
        function BreakOff(from, to)
            local isGiven = from % 2 == 0 and whole.before[from + 1] ~= whole.after[from]
            compare(from, to, isGiven and whole.before[from + 1] or whole.after[from], isGiven)
        end
        """;

    /// <summary>
    /// Picks two schools by seed and wraps round at the end of the table. Seed 1 takes entries 5
    /// and 3, while seed 4 takes 13 and 12, which are neighbours. A seed must not be negative,
    /// since the remainder would then be a negative index.
    /// </summary>
    static string Start(int seed, PolicyNote? note = null)
    {
        var schools = Content.Table<LocalServer.School>().ObjectList;
        // sometimes an even match
        return Start(seed, schools[(seed % 4 == 0 ? seed * 3 + 1 : seed * 5) % schools.Count], schools[seed * 3 % schools.Count], note);
    }

    /// <summary>
    /// Turns a seed and two schools into the JSON of a match. The same arguments have to give the
    /// same match, because tests search seeds for a situation and play one seed several times to
    /// compare the outcomes.
    /// </summary>
    static string Start(int seed, LocalServer.School home, LocalServer.School rival, PolicyNote? note = null)
    {
        // Even seeds let the player's side bat first, and the weather runs through 0 to 5. Seed 1
        // therefore means that the player's team starts in the field, which several tests count
        // on.
        var fixture = new MatchDetail { batFirst = seed % 2 == 0, calledInning = 5, weather = seed % 6, order = Orders.Of(Content, rival) };
        var own = Orders.Of(Content, home, firstId: 1);
        // With every eighth seed the player's bench has no pitcher at all, so the starter can't be
        // relieved by one. Scripts that look for a reliever have to cope with that.
        if (seed % 8 == 0) own.characters.RemoveAll(member => member is { IsBenchMember: true, baseballStatus.PitcherStatus: not null });
        // Without a note the default policy applies, and the seed goes into the match as well, so
        // that its random numbers can be repeated.
        return GameJson.Write(MatchStart.Of(Content, fixture, own, Tactics, note ?? PolicyNote.DefaultPolicy, seed));
    }

    /// A match in which both sides bat nine times, whatever changes in the game's own schools.
    static string WholeMatch => Start(1, TrialSchools.Home, TrialSchools.Rival);

    /// <summary>
    /// For ten seeds, plays a match once in full and then, for each step at which it could stop,
    /// again from the recorded orders. The results, the seed of the random numbers, the energy and
    /// the order history must be the same as in the whole match.
    /// </summary>
    [Fact]
    public void A_match_broken_off_after_any_step_ends_as_if_it_had_not_been() => Parallel.For(1, 11, seed =>
    {
        // Each seed needs a host of its own: Begin keeps the start data and the whole match in Lua
        // locals that BreakOff reads later, and the seeds run in parallel.
        var scripts = new ScriptHost(Content.MatchScript);
        scripts.Run(Watched);
        // Has to run before any BreakOff, which compares with the match that is stored here.
        var whole = LuaObject.Of(scripts.Globals.CallPlain("Begin", Start(seed)))!.Value;
        // An order with an id must have been given. Otherwise the comparison of histories below
        // would hold without having shown anything.
        Assert.Contains("\"id\"", whole.Get<string>("history"));
        // The script files one entry in plays for each step, so the length of the array is the
        // number of steps in the match.
        int steps = whole.Get<string[]>("plays")!.Length;
        // Stops after every step but the last. To save time a match usually goes on for six steps
        // only, and to the end where step % 20 equals the seed: for seed 3 after steps 3, 23, 43
        // and so on. As seeds run from 1 to 10, each has other steps that are played out.
        for (int step = 1; step < steps; step++)
            scripts.Globals.CallPlain("BreakOff", step, step % 20 == seed ? steps : Math.Min(step + 6, steps)); // sometimes to the end
    });

    /// Nobody gets on base in nine innings.
    /// <param name="plays">The plays after that: K is a strikeout, H a home run.</param>
    static string Tied(string plays = "")
    {
        // Goes from JSON to an object and back, because the forced plays can only be set on the
        // object.
        var start = GameJson.Read<MatchStart>(WholeMatch)!;
        // Nine innings of two halves with three outs make 54 strikeouts. An at-bat takes two steps
        // and is decided in the second, so the play at index 0 gets key 2, the last strikeout key
        // 108 and the first of the given plays key 110. Any letter other than H is a strikeout.
        start.forced = Enumerable.Repeat('K', 54).Concat(plays).Index()
            .ToDictionary(play => 2 * play.Index + 2, play => new ForcedStep { result = (int)(play.Item == 'H' ? Play.HomeRun : Play.Strikeout) });
        return GameJson.Write(start);
    }

    /// <summary>
    /// Extra innings begin with two runners on base, so a home run brings in three. In KKKH the top
    /// of the tenth ends with three strikeouts and the home run in the bottom wins 0:3 at once. In
    /// HKKKKKK the three runs come first and six outs follow. Eighteen strikeouts fill three
    /// innings without a run, after which the match stays a draw.
    /// </summary>
    [Theory]
    [InlineData("KKKH", "0:3 in 10")]
    [InlineData("HKKKKKK", "3:0 in 10")]
    [InlineData("KKKKKKKKKKKKKKKKKK", "0:0 in 12")]
    public void A_match_that_is_tied_after_nine_innings_goes_on_with_two_runners(string plays, string end)
    {
        var report = new MatchReplay(Content.MatchScript).Play(Tied(plays));
        // Adds up the runs by inning, the side that bats first before the other, so an inning that
        // is missing or counted twice shows as well.
        Assert.Equal(end, $"{report.InningScore.top!.Sum()}:{report.InningScore.bottom!.Sum()} in {report.Innings.Count}");
        // Pairs the ninth inning with the tenth, the tenth with the eleventh and so on. The last
        // hitter of the half before stands on first, the one before her on second, and 0 means
        // that third is empty. This can only be seen when the first play is a strikeout, since a
        // home run clears the bases.
        foreach (var (last, now) in report.Innings.Skip(8).Zip(report.Innings.Skip(9)))
            if (now.top[0].result == (int)Play.Strikeout)
                Assert.Equal([last.top[^1].hitterId, last.top[^2].hitterId, 0], now.top[0].afterGameSituation!.baseSituation);
        // The runs of both sides together, because the lines of the pitchers below are also added
        // up over both teams.
        int runs = report.PlayerScore + report.RivalScore;
        var pitchers = new[] { report.Match.PlayerTeam(),
            report.Match.OpponentTeam() }.SelectMany(team => team.ToMatchDetailData()!.characterPitcherResults).ToArray();
        // Every run has to be charged to some pitcher, but the two runners who were put on base
        // are not earned. Of the three runs that a home run brings, only that of the hitter is,
        // hence 1, and 0 when nobody scores.
        Assert.Equal((runs, runs > 0 ? 1 : 0), (pitchers.Sum(line => line.runs), pitchers.Sum(line => line.earnedRuns)));
    }

    /// <summary>
    /// The same comparison as for ordinary matches, but for the innings after the ninth, where the
    /// runners on base come from the rules and not from a play. A match that is taken up again has
    /// to put the same ones there.
    /// </summary>
    [Fact]
    public void A_tie_break_that_was_broken_off_goes_on_the_same()
    {
        var scripts = new ScriptHost(Content.MatchScript);
        scripts.Run(Watched);
        // Tied without further plays forces only the first nine innings. What happens from the
        // tenth on is left to the simulation and to the orders that Watched gives.
        int steps = LuaObject.Of(scripts.Globals.CallPlain("Begin", Tied()))!.Value.Get<string[]>("plays")!.Length;
        // The 54 strikeouts take two steps each, so more than 108 steps mean that a tenth inning
        // was really played.
        Assert.True(steps > 2 * 54);
        // Begins at step 107, one before the ninth inning ends, so that a break just before the
        // runners are placed is included. Every match goes on to its end.
        for (int step = 2 * 54 - 1; step < steps; step++) scripts.Globals.CallPlain("BreakOff", step, steps);
    }

    /// The second form is that of the first versions.
    [Theory]
    [InlineData("""[{"step":0,"isAsked":true}]""")]
    [InlineData("""[{"step":0,"id":1,"tidal":false,"members":[1]}]""")]
    public void A_match_taken_up_again_knows_who_is_asked_about_tired_pitchers(string history)
    {
        var scripts = new ScriptHost(Content.MatchScript);
        // The history is set after Playball and before BeforeAtBat, and the flags are read after
        // both. Both entries belong to step 0, the count of a match in which ProcessInning has not
        // run yet. The player must be the one who is asked, and the bench must not decide for her.
        scripts.Run("""
            require('game')
            function IsAsked(start, history)
                local match = Simulator.new(CreatInitialDataByJson(start))
                match:Playball()
                SetRestoreGame(history)
                match.currentInning:BeforeAtBat()
                return match:PlayerTeam().isAsked and not match:PlayerTeam().decides
            end
            """);
        // The second row has no isAsked at all, only an order of the player, and must still give
        // true.
        Assert.True(scripts.Globals.CallPlain("IsAsked", Start(1), history).Boolean);
    }

    /// Before each half of a match in which all energy is spent at once.
    [Theory]
    [InlineData(0, 0, "10 0 4 0 4 0 4 0 4 0 4 0 4 0 4 0 20 0")]
    [InlineData(8, 2, "8 0 2 0 2 0 2 0 2 0 2 0 2 0 2 0 8 0")]
    public void Each_inning_brings_the_same_energy_and_the_last_one_all_of_it(int most, int anInning, string expected)
    {
        // Both sides bat nine times in this match, so there are 18 halves and the expected strings
        // have 18 numbers.
        var start = GameJson.Read<MatchStart>(WholeMatch)!;
        // The player's team is stored under the side on which it starts, so batFirst tells which
        // of the two has to be changed. The other team keeps its values.
        var own = start.batFirst ? start.batFirstTeam : start.fieldFirstTeam;
        (own.mostEnergy, own.energyAnInning) = (most, anInning);
        var scripts = new ScriptHost(Content.MatchScript);
        // Notes the energy when a half begins and then sets it to 0, so that the next number is
        // only what has come in since. The comparison with half skips the other at-bats of the
        // same half; without it each of them would add a number.
        scripts.Run("""
            require('game')
            function Incomes(start)
                local match, all, half = Simulator.new(CreatInitialDataByJson(start)), {}, nil
                match:Playball()
                while not match:CheckGameSet() do
                    match.currentInning:BeforeAtBat()
                    if match.currentInning ~= half then
                        half, all[#all + 1] = match.currentInning, GetOperationCost()
                        match:PlayerTeam().cost = 0
                    end
                    match:ProcessInning()
                    match:FinishInning()
                end
                return table.concat(all, ' ')
            end
            """);
        // Income comes with the first half of an inning, and the second half reads 0. With 8 and 2
        // the match opens with 8, each inning brings 2 and the ninth brings the full 8. Zeros for
        // both fall back to 10, 4 and 20.
        Assert.Equal(expected, scripts.Globals.CallPlain("Incomes", GameJson.Write(start)).ToString());
    }

    // Plays a match until something is found before an at-bat; -1 if it never is.
    const string Search = """
        require('game')
        function Search(start, find)
            local match = Simulator.new(CreatInitialDataByJson(start))
            match:Playball()
            while not match:CheckGameSet() do
                match.currentInning:BeforeAtBat()
                local found = find(match, match:PlayerTeam())
                if found then return found end
                match:ProcessInning()
                match:FinishInning()
            end
            return -1
        end

        """;

    /// <summary>
    /// An order to swing for contact costs 3, early or late: with 2 it isn't given and the 2 stay,
    /// with 3 nothing is left, and with 5 in the ninth inning 2 are left. A long look can't be had
    /// for nothing.
    /// </summary>
    [Theory]
    [InlineData(1, SwingForContact, 2, false, 2)]
    [InlineData(1, SwingForContact, 3, true, 0)]
    [InlineData(9, SwingForContact, 5, true, 2)]
    [InlineData(9, LongLook, 0, false, 0)]
    public void An_order_takes_its_price_or_isn_t_given(int inning, int group, int energy, bool isGiven, int left)
    {
        var scripts = new ScriptHost(Content.MatchScript);
        // Search calls the inner function before each at-bat and stops at the first value it
        // returns; returning nothing plays on. The energy is set directly before the order, so no
        // income can come between. One number carries both answers: 10 is added if the order was
        // taken, and the rest is the energy that is left.
        scripts.Run(Search + """
            function Give(start, inning, group, energy)
                return Search(start, function(match, team)
                    if not match:IsPlayerTurn() or match.currentInning.number < inning then return end
                    for _, tactic in ipairs(GetActiveTactics(match)) do
                        if tactic.groupId == group then
                            team.cost = energy
                            match:OperateTactics(tactic.id, false)
                            return team.orders.bat and 10 + team.cost or team.cost
                        end
                    end
                end)
            end
            """);
        // For example 12 is an order that was given with 2 left, and 2 one that wasn't. If the
        // group is never on offer, Search returns -1, which equals none of the expected values.
        Assert.Equal((isGiven ? 10 : 0) + left, scripts.Globals.CallPlain("Give", WholeMatch, inning, group, energy).Number);
    }

    /// <summary>
    /// After one order for breaking balls the same order counts as seen once. After another order
    /// in between it is back to 0. An other of 0 stands for no second order.
    /// </summary>
    [Theory]
    [InlineData(BreakingBalls, 0, 1)]
    [InlineData(BreakingBalls, Overpower, 0)]
    public void Rivals_expect_an_order_again_until_they_see_another(int group, int other, int times)
    {
        var scripts = new ScriptHost(Content.MatchScript);
        // The table next is a queue of the orders still to be given, at most one for each at-bat,
        // because the function returns after giving one and Search then plays on. Once the queue
        // is empty, the first at-bat that offers the group again gives the answer. The energy is
        // set to 20 each time, so that a lack of it doesn't hold up an order.
        scripts.Run(Search + """
            function TimesExpected(start, group, other)
                local next = other > 0 and { group, other } or { group }
                return Search(start, function(match, team)
                    if match:IsPlayerTurn() then return end
                    for _, tactic in ipairs(GetActiveTactics(match)) do
                        if tactic.groupId == group and not next[1] then return tactic.timesSeen end
                        if tactic.groupId == next[1] then
                            team.cost = 20
                            match:OperateTactics(tactic.id, false)
                            table.remove(next, 1)
                            return
                        end
                    end
                end)
            end
            """);
        Assert.Equal(times, scripts.Globals.CallPlain("TimesExpected", Start(1), group, other).Number);
    }

    /// An order to swing doesn't cause a walk, and a walk can't become a double play.
    [Theory]
    [InlineData(SwingForContact, "fourball", true, true)]
    [InlineData(SwingForContact, "fourball", false, false)]
    [InlineData(SwingForContact, "strikeout", true, false)]
    [InlineData(LongLook, "hit", true, true)]
    [InlineData(DoublePlayDepth, "strikeout", true, true)]
    [InlineData(DoublePlayDepth, "fourball", true, true)]
    [InlineData(DoublePlayDepth, "forceOutFirstRunner", true, false)]
    [InlineData(RunHard, "strikeout", true, true)]
    [InlineData(Bunt, "fourball", true, true)]
    [InlineData(BreakingBalls, "fourball", true, false)]
    [InlineData(Steal, "hit", true, false)]
    public void What_was_not_needed_costs_nothing_but_not_in_a_match_from_an_earlier_version(int group, string result, bool repays, bool isBack)
    {
        var scripts = new ScriptHost(Content.MatchScript);
        // Before each at-bat the energy is set to 20 and the order is given if it is on offer.
        // Then the at-bat is played to its end, and if the wanted result came out, the energy
        // tells the rest: 20 again means that the price came back. A half can end while the hitter
        // is still up, as when a runner is caught; atBatLoaded is then still set and the at-bat
        // isn't counted.
        scripts.Run("""
            require('game')
            local results = require('constants').inningLog
            function IsBack(start, group, result)
                local match = Simulator.new(CreatInitialDataByJson(start))
                match:Playball()
                while not match:CheckGameSet() do
                    local half, team, isGiven = match.currentInning, match:PlayerTeam(), false
                    half:BeforeAtBat()
                    team.cost = 20
                    for _, tactic in ipairs(GetActiveTactics(match)) do
                        if tactic.groupId == group then
                            match:OperateTactics(tactic.id, false)
                            isGiven = true
                        end
                    end
                    while half.atBatLoaded and not half.change do match:ProcessInning() end
                    if isGiven and not half.atBatLoaded and GetLastInningLog(match).result == results[result] then return team.cost == 20 and 1 or 0 end
                    match:FinishInning()
                end
                return -1
            end
            """);
        // -1 means that the order and the result have not met yet in any match.
        double found = -1;
        // Takes the first of 39 matches in which they meet. Renaming repays in the JSON gives a
        // start without that setting, as for an earlier version. This depends on the exact text
        // that is written, without spaces; if it no longer matched, the row with repays false
        // would play like the one above it.
        for (int seed = 1; found < 0 && seed < 40; seed++)
            found = scripts.Globals.CallPlain("IsBack", repays ? Start(seed) : Start(seed).Replace("\"repays\":true", "\"old\":true"), group, result).Number;
        // If no match has the situation, found is still -1 and the test fails too, so a row can't
        // pass without having been tried.
        Assert.Equal(isBack ? 1 : 0, found);
    }

    /// The order was for a double play, but she has stolen second before the pitch.
    [Fact]
    public void An_order_about_a_runner_who_has_left_takes_nothing_and_says_so()
    {
        var scripts = new ScriptHost(Content.MatchScript);
        // The order is picked before the first step of the at-bat, while it is still on offer, and
        // given after that step. It counts only if the at-bat goes on with second base taken and
        // first empty. Then the energy must still be 20, and team.idle must hold the price under
        // the group, which is how the match tells that the order was idle.
        scripts.Run("""
            require('game')
            function Returned(start, group)
                local match = Simulator.new(CreatInitialDataByJson(start))
                match:Playball()
                while not match:CheckGameSet() do
                    local half, team = match.currentInning, match:PlayerTeam()
                    half:BeforeAtBat()
                    team.cost = 20
                    local order
                    for _, tactic in ipairs(GetActiveTactics(match)) do if tactic.groupId == group then order = tactic end end
                    match:ProcessInning()
                    if order and half.atBatLoaded and not half.change and half.ground.second and not half.ground.first then
                        match:OperateTactics(order.id, false)
                        return team.cost == 20 and team.idle[group] == order.cost and 1 or 0
                    end
                    while half.atBatLoaded and not half.change do match:ProcessInning() end
                    match:FinishInning()
                end
                return -1
            end
            """);
        double found = -1;
        // Looks through up to 39 matches, since a steal at this very moment doesn't occur in each
        // of them. If it is never found, the value stays at -1 and the check below fails.
        for (int seed = 1; found < 0 && seed < 40; seed++) found = scripts.Globals.CallPlain("Returned", Start(seed), DoublePlayDepth).Number;
        Assert.Equal(1, found);
    }

    /// <summary>
    /// Sends a pinch hitter who can't catch to bat for the catcher, then looks at who stands at
    /// position 2 when the team is next in the field. That must be somebody who knows the position.
    /// </summary>
    [Fact]
    public void Who_has_batted_for_the_catcher_doesn_t_have_to_catch()
    {
        var scripts = new ScriptHost(Content.MatchScript);
        // The variable isSent divides the search in two. Until it is set, the script waits for the
        // catcher to bat and needs two girls on the bench who don't pitch: one whose suitability
        // for position 2 is below 2, to be sent, and one who knows it, to take over. Without both
        // it gives up with -1. Afterwards isSent holds the id, and the next half in the field
        // gives the answer.
        scripts.Run(Search + """
            -- How well the next catcher knows her place, once somebody who doesn't has batted for the first.
            function NextCatcher(start)
                local isSent = false
                return Search(start, function(match, team)
                    if isSent and match.currentInning.defenceTeam == team then return team.order.fielders[2]:suitabilityAt(2) end
                    if not isSent and match:IsPlayerTurn() and match.currentInning.atBatInfo.hitter.position == 2 then
                        local knows
                        for _, member in ipairs(team:available()) do
                            if not member.isPitcher and member:suitabilityAt(2) < 2 then isSent = member.id else knows = knows or not member.isPitcher end
                        end
                        if not isSent or not knows then return -1 end
                        team.cost = 20
                        for _, tactic in ipairs(GetActiveTactics(match)) do
                            if tactic.groupId == 2510 then match:OperateTactics(tactic.id, false, isSent) end
                        end
                    end
                end)
            end
            """);
        // Matches that return -1 had no such bench or no such moment and are left out.
        double[] catchers = [.. Enumerable.Range(1, 20).Select(seed => scripts.Globals.CallPlain("NextCatcher", Start(seed)).Number)
            .Where(knows => knows >= 0)];
        // Needed because Assert.All passes on an empty list.
        Assert.NotEmpty(catchers);
        Assert.All(catchers, knows => Assert.InRange(knows, 2, 4));
    }

    /// <summary>
    /// The figures that are shown for a reliever before she comes in have to hold once she is on
    /// the mound.
    /// </summary>
    [Fact]
    public void A_reliever_pitches_as_she_was_shown()
    {
        var scripts = new ScriptHost(Content.MatchScript);
        // Waits for the sixth inning with the team in the field. Control and speed are read as
        // numbers before the order, because afterwards there is nothing left to compare with. The
        // result is the greater loss as a share: 80 shown and 76 in the match would be 0.05. A
        // gain is negative and counts as 0. If somebody else pitches, the match returns -1.
        scripts.Run(Search + """
            require('queries')
            -- How much less her control and velocity are than shown. Skills that need luck may raise them.
            function Loss(start)
                return Search(start, function(match, team)
                    if match.currentInning.number >= 6 and match.currentInning.defenceTeam == team then
                        for _, tactic in ipairs(GetActiveTactics(match)) do
                            if tactic.groupId == 2530 then
                                local id = GetReliever(match)
                                local shown = GetAtBatWith(tactic.id, id).pitcher
                                local control, speed = shown:Control(), shown:BallSpeed()
                                match:OperateTactics(tactic.id, false, id)
                                local pitcher = match.currentInning.atBatInfo.pitcher
                                if pitcher.id ~= id then return -1 end
                                return math.max(1 - pitcher:Control() / control, 1 - pitcher:BallSpeed() / speed, 0)
                            end
                        end
                    end
                end)
            end
            """);
        // Drops the matches without a change of pitcher, which return -1; the next line makes sure
        // that some remain.
        double[] losses = [.. Enumerable.Range(1, 20).Select(seed => scripts.Globals.CallPlain("Loss", Start(seed)).Number).Where(loss => loss >= 0)];
        Assert.NotEmpty(losses);
        // The shares come from divisions of floating-point numbers, so a tiny difference is
        // allowed.
        Assert.All(losses, loss => Assert.Equal(0, loss, tolerance: 0.0001));
    }

    /// <summary>
    /// Checks that GetNextFielders foretells exactly what the bench does after a pinch hitter has
    /// come in, and that asking alone moves nobody.
    /// </summary>
    [Fact]
    public void Who_moves_for_a_pinch_hitter_is_known_before()
    {
        var scripts = new ScriptHost(Content.MatchScript);
        // Starts from the present fielders at positions 2 to 9, puts the foretold moves over them
        // and then gives the order. The bench's arrange is called directly, so the places can be
        // compared at once and not only after the half. The string of places from before and after
        // the question shows whether asking has changed the order.
        scripts.Run(Search + """
            require('queries')
            local function places(team)
                local words = ''
                for position = 2, 9 do words = words .. ' ' .. team.order.fielders[position].id end
                return words
            end
            -- How many would stand elsewhere, or -2 if others do.
            function Moves(start, seat)
                return Search(start, function(match, team)
                    local half = match.currentInning
                    if half.number < 4 or half.offenceTeam ~= team or half.atBatInfo.hitter.position == 1 then return end
                    for _, tactic in ipairs(GetActiveTactics(match)) do
                        if tactic.groupId == 2510 then
                            local coming = team:available()[seat]
                            if not coming or coming.isPitcher then return end
                            local expected, before = {}, places(team)
                            for position = 2, 9 do expected[position] = team.order.fielders[position].id end
                            local moves = GetNextFielders(coming.id, half.atBatInfo.hitter.id)
                            assert(places(team) == before, 'nobody moves yet')
                            for _, move in ipairs(moves) do expected[move.position] = move.player.id end
                            match:OperateTactics(tactic.id, false, coming.id)
                            require('bench').arrange(team)
                            for position = 2, 9 do
                                if team.order.fielders[position].id ~= expected[position] then return -2 end
                            end
                            return #moves
                        end
                    end
                end)
            end
            """);
        // The seat on the bench goes round with the seed, from 1 to 4, so that twelve matches try
        // each seat three times.
        double[] moves = [.. Enumerable.Range(1, 12).Select(seed => scripts.Globals.CallPlain("Moves", Start(seed), seed % 4 + 1).Number)];
        // -2 means that at least one fielder stands elsewhere than foretold. A match that never
        // has the situation returns -1, which is allowed here.
        Assert.DoesNotContain(-2, moves);
        // At least one pinch hitter must set off several moves; one player simply taking the place
        // of another would test too little.
        Assert.Contains(moves, count => count > 1);
    }

    /// Neither of them can play the position, only the girl on the bench.
    [Theory]
    [InlineData(2, true)]
    [InlineData(1, false)]
    public void A_pinch_hitter_stays_in_the_field_unless_somebody_on_the_bench_does_better(double defence, bool stays)
    {
        var scripts = new ScriptHost(Content.MatchScript);
        // Takes away what everybody in the team knows about positions and gives only the second
        // girl on the bench that of the hitter who leaves. Her defence is 100, and the pinch
        // hitter's is 100 times the parameter. The change is made by hand with replace and
        // newcomers, without an order, before arrange decides between the two. The assert demands
        // that exactly one of them has a place.
        scripts.Run(Search + """
            function Stays(start, defence)
                return Search(start, function(match, team)
                    local leaving, rested = match.currentInning.atBatInfo.hitter, {}
                    for _, member in ipairs(team:available()) do
                        if not member.isPitcher then rested[#rested + 1] = member end
                    end
                    if not match:IsPlayerTurn() or leaving.position == 1 or #rested < 2 then return end
                    local coming, other, known = rested[1], rested[2], leaving.suitability
                    for _, member in ipairs(team.order.characters) do member.suitability = {} end
                    other.suitability, other.defence, coming.defence = known, 100, 100 * defence
                    team:replace(leaving, coming)
                    team.newcomers = { coming }
                    require('bench').arrange(team)
                    assert((coming.position > 0) ~= (other.position > 0), 'one of them plays')
                    return coming.position > 0 and 1 or 0
                end)
            end
            """);
        // With a defence of 200 against 100 the pinch hitter stays although she doesn't know the
        // position; with 100 against 100 the girl who knows it goes in. A result of -1, when no
        // fitting at-bat was found, fails either way.
        Assert.Equal(stays ? 1 : 0, scripts.Globals.CallPlain("Stays", Start(1), defence).Number);
    }

    /// The player has set how tired her pitchers may get. There is no pinch hitter for a pitcher who should go on.
    [Fact]
    public void A_pitcher_who_pitches_on_bats_herself()
    {
        var scripts = new ScriptHost(Content.MatchScript);
        // The next batter is read before BeforeAtBat, because that call may already put a pinch
        // hitter in her place. If she was the pitcher and somebody else now bats, her freshness
        // counts. Being behind in the ninth inning or later is left out, since a fresh pitcher may
        // then be replaced as well. The result is the freshest pitcher who had to go.
        scripts.Run("""
            require('game')
            function Freshest(start)
                local match, most = Simulator.new(CreatInitialDataByJson(start)), 0
                match:Playball()
                match:PlayerTeam().decides = true
                while not match:CheckGameSet() do
                    local half, team = match.currentInning, match:PlayerTeam()
                    local next = team.order.batters[team.order.next]
                    local pitches = half.offenceTeam == team and next.position == 1 and not half.atBatLoaded
                    half:BeforeAtBat()
                    local behind = half.number >= 9 and team.score < half.defenceTeam.score
                    if pitches and half.atBatInfo.hitter ~= next and not behind then most = math.max(most, next:freshness()) end
                    match:ProcessInning()
                    match:FinishInning()
                end
                return most
            end
            """);
        PolicyNote note = new() { autoSub = true, staminaBorder = 2000 };
        double freshest = Enumerable.Range(1, 80).Max(seed => scripts.Globals.CallPlain("Freshest", Start(seed, note)).Number);
        // The lower limit demands that some pitcher was batted for, since 0 is what remains when
        // none was. The upper one says that even the freshest of them in 80 matches was already
        // tired.
        Assert.InRange(freshest, 0.01, 0.3);
    }

    /// A pitcher who allows many runs only stays if the player can be asked, or if the notes forbid any change.
    [Theory]
    [InlineData(false, false, true, true)]
    [InlineData(true, false, true, false)]
    [InlineData(false, false, false, false)]
    [InlineData(false, true, false, true)] // nobody watches who could give the order
    public void The_bench_ends_a_collapse_when_nobody_calls(bool isAsked, bool isAlone, bool autoSub, bool ends)
    {
        var scripts = new ScriptHost(Content.MatchScript);
        // Counts the at-bats that a pitcher with five or more runs against her still faces while
        // at least two others are waiting. With fewer on the bench it is no fault to leave her in,
        // so that isn't counted. The flags are set once after Playball and hold for the whole
        // match.
        scripts.Run("""
            require('game')
            function HitHard(start, isAsked, isAlone)
                local match, times = Simulator.new(CreatInitialDataByJson(start)), 0
                match:Playball()
                local team = match:PlayerTeam()
                team.isAsked, team.isAlone = isAsked, isAlone
                while not match:CheckGameSet() do
                    match.currentInning:BeforeAtBat()
                    local half, pitcher, waiting = match.currentInning, team.order:Pitcher(), 0
                    for _, member in ipairs(team:available()) do if member.isPitcher then waiting = waiting + 1 end end
                    if half.defenceTeam == team and pitcher.runsAllowed >= 5 and waiting > 1 then times = times + 1 end
                    match:ProcessInning()
                    match:FinishInning()
                end
                return times
            end
            """);
        PolicyNote note = new() { autoSub = autoSub, staminaBorder = 2000, pickUnregisteredPitcher = true };
        // Where the bench has to step in, all 40 matches must count 0. Where it must not, a single
        // match with such an at-bat is enough.
        Assert.Equal(ends, Enumerable.Range(1, 40).All(seed => scripts.Globals.CallPlain("HitHard", Start(seed, note), isAsked, isAlone).Number == 0));
    }

    /// In the last inning with a clear lead, and late in a shutout.
    [Fact]
    public void The_bench_leaves_a_match_that_is_won_to_its_pitcher()
    {
        var scripts = new ScriptHost(Content.MatchScript);
        // An at-bat counts as won when the team is in the field with a lead of at least five, the
        // pitcher has allowed fewer than five runs, and it is the ninth inning, or the seventh or
        // eighth without a run for the rivals. So 5:0 in the seventh counts, 5:1 only in the
        // ninth. The pitcher is compared after the next BeforeAtBat, so that a change made there
        // is seen.
        scripts.Run("""
            require('game')
            function TakenOut(start)
                local match, won, taken = Simulator.new(CreatInitialDataByJson(start)), 0, 0
                match:Playball()
                local team, other = match:PlayerTeam(), match:OpponentTeam()
                team.isAlone = true
                while not match:CheckGameSet() do
                    match.currentInning:BeforeAtBat()
                    local half, former = match.currentInning, team.order:Pitcher()
                    match:ProcessInning()
                    local isWon = half.defenceTeam == team and not half.change and team.score - other.score > 4 and former.runsAllowed < 5
                        and (half.number == 9 or half.number > 6 and other.score == 0)
                    match:FinishInning()
                    if isWon then
                        match.currentInning:BeforeAtBat()
                        won = won + 1
                        if team.order:Pitcher() ~= former then taken = taken + 1 end
                    end
                end
                return taken > 0 and -1000 or won
            end
            """);
        PolicyNote note = new() { autoSub = true, staminaBorder = 4000, pickUnregisteredPitcher = true, forceSafe = true };
        // A match in which the pitcher was taken out counts -1000 and pulls the sum far down. The
        // sum must also be above 0 and not just 0, which needs at least one match with such a
        // lead.
        Assert.True(Enumerable.Range(1, 60).Sum(seed => scripts.Globals.CallPlain("TakenOut", Start(seed, note)).Number) > 0);
    }

    /// Otherwise the match would say one thing and do another.
    [Theory]
    [InlineData("stamina.fresh * 100", Data.Pitcher.Fresh)]
    [InlineData("stamina.tired * 100", Data.Pitcher.Tired)]
    [InlineData("innings", MatchCommon.InningMax)]
    [InlineData("calledLead", MatchCommon.CalledScore)]
    public void Displays_and_scripts_follow_the_same_rule(string dial, int known)
    {
        var scripts = new ScriptHost(Content.MatchScript);
        // The dial is put into the script as a Lua expression, so a row can convert units: the
        // script keeps stamina as a share, the C# side as a percentage.
        scripts.Run($"Dial = require('dials').{dial}");
        // Multiplying a share by 100 can leave a rounding error, hence the tolerance.
        Assert.Equal(known, scripts.Globals["Dial"].Number, tolerance: 0.001);
    }

    /// Only a better reliever, and never without asking a player who is there.
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_closer_comes_in_for_the_better(bool isAsked)
    {
        var scripts = new ScriptHost(Content.MatchScript);
        // Compares the pitcher before and after each step. Only changes to somebody with a
        // PitcherTurn of 4 or more count, and only from a real pitcher with fewer than five runs
        // against her, since a collapse has rules of its own. Both are rated by chances.stuff over
        // the same length, and one change for the worse makes the whole match -1000.
        scripts.Run("""
            require('game')
            local chances, anInning = require('chances'), require('dials').bench.anInning
            function Closers(start, isAsked)
                local match, better, worse = Simulator.new(CreatInitialDataByJson(start)), 0, 0
                match:Playball()
                local team = match:PlayerTeam()
                team.isAsked = isAsked
                while not match:CheckGameSet() do
                    local former = team.order:Pitcher()
                    match:ProcessInning()
                    match:FinishInning()
                    local coming = team.order:Pitcher()
                    if coming ~= former and coming.PitcherTurn >= 4 and former.isPitcher and former.runsAllowed < 5 then
                        if chances.stuff(coming, anInning) > chances.stuff(former, anInning) then better = better + 1 else worse = worse + 1 end
                    end
                end
                return worse > 0 and -1000 or better
            end
            """);
        PolicyNote note = new() { autoSub = true, forceSafe = true };
        double changes = Enumerable.Range(1, 60).Sum(seed => scripts.Globals.CallPlain("Closers", Start(seed, note), isAsked).Number);
        // Without a player to ask, the closer must come in at least once in 60 matches; with one,
        // no such change may happen.
        Assert.Equal(!isAsked, changes > 0);
        // With isAsked the line above would also accept a negative sum, which comes from changes
        // for the worse. This one rules it out, so that the sum is then exactly 0.
        Assert.True(changes >= 0);
    }

    /// <summary>
    /// With a border of 70 the runners stay if the player can be asked and go if nobody is there. A
    /// border of 0 lets them go even then, unless they are held.
    /// </summary>
    [Theory]
    [InlineData(70, true, false, false)]
    [InlineData(0, true, false, true)]      // the notes tell the runners to run boldly
    [InlineData(70, false, false, true)]    // nobody watches
    [InlineData(0, true, true, false)]      // but the player was just asked
    public void Runners_wait_for_a_skipper_who_is_there(int border, bool isAsked, bool isHeld, bool runs)
    {
        var scripts = new ScriptHost(Content.MatchScript);
        // The hold is repeated before every step, so that it covers the whole match and not just
        // the first at-bat. A steal is counted by the flag on the half, after the step and before
        // FinishInning, and only while the player's team bats.
        scripts.Run("""
            require('game')
            function Steals(start, isAsked, isHeld)
                local match, times = Simulator.new(CreatInitialDataByJson(start)), 0
                match:Playball()
                match:PlayerTeam().isAsked = isAsked
                while not match:CheckGameSet() do
                    if isHeld then match:HoldRunners() end
                    match:ProcessInning()
                    if match:IsPlayerTurn() and match.currentInning.doBaseStealThisAtBat then times = times + 1 end
                    match:FinishInning()
                end
                return times
            end
            """);
        PolicyNote note = new() { autoSub = true, staminaBorder = 2000, autoSteal = true, stealBorder = border };
        // Whether a steal happens depends on the match, so 40 of them are added up: one steal is
        // enough where runners may go, and none is allowed where they have to wait.
        Assert.Equal(runs, Enumerable.Range(1, 40).Sum(seed => scripts.Globals.CallPlain("Steals", Start(seed, note), isAsked, isHeld).Number) > 0);
    }

    /// <summary>
    /// Plays 200 matches twice, first with Watched giving orders and then in MatchReplay from the
    /// recorded history. The two must agree, and each box score must add up. Along the way it
    /// collects which plays and events occurred, and in the end none may be missing.
    /// </summary>
    [Fact]
    public void All_that_baseball_knows_happens_and_adds_up()
    {
        // Used as a set. Several threads write to it, which an ordinary dictionary or set doesn't
        // allow.
        var seen = new ConcurrentDictionary<string, bool>();
        // Eight groups of 25 seeds run in parallel. Each group has its own host and replay, made
        // once and used for all its seeds.
        Parallel.ForEach(Enumerable.Range(1, 200).Chunk(25), seeds =>
        {
            var scripts = new ScriptHost(Content.MatchScript);
            var replay = new MatchReplay(Content.MatchScript);
            scripts.Run(Watched);
            foreach (int seed in seeds)
            {
                string start = Start(seed);
                var watched = LuaObject.Of(scripts.Globals.CallPlain("Begin", start))!.Value;
                string orders = watched.Get<string>("history")!;
                // The ids of all pitchers in both teams, taken from the start data. They serve
                // below to show that nobody else ever pitches, not even after many changes.
                var match = GameJson.Read<MatchStart>(start)!;
                var pitchers = match.batFirstTeam.order.characters.Concat(match.fieldFirstTeam.order.characters)
                    .Where(member => member.baseballStatus!.PitcherStatus != null).Select(member => member.id).ToHashSet();
                // The second run gets the same start and the orders of the first, but goes through
                // MatchReplay, as a check on the script's own loop.
                var report = replay.Play(start, orders);
                var box = new BoxScore(report);
                Assert.Empty(box.Faults);
                // The script writes the player's score first as well, whichever side bats first,
                // so the texts can be compared directly.
                Assert.Equal(watched.Get<string>("score"), $"{report.PlayerScore}:{report.RivalScore}");
                Assert.DoesNotContain(report.Innings.SelectMany(inning => inning.top.Concat(inning.bottom)), play => !pitchers.Contains(play.pitcherId));
                foreach (var play in Enum.GetValues<Play>().Where(play => box.Of(play) > 0)) Saw(play.ToString());
                // An order counts as seen when its id is in the recorded history. The names must
                // be spelled as in the list at the end, or they would be reported as missing.
                foreach (var (order, name) in new[] { ("25101", "pinch hitter"), ("25201", "pinch runner"), ("25301", "reliever"), ("25401", "better glove") })
                    if (orders.Contains($"\"id\":{order}", StringComparison.Ordinal)) Saw(name);
                // The rivals' orders aren't in the player's history, so a change there is
                // recognised by more than one line of pitching results.
                if (report.Match.OpponentTeam().ToMatchDetailData()!.characterPitcherResults.Count > 1) Saw("rival's reliever");
                var last = report.Innings[^1];
                // The cases exclude each other: a walk-off or a missing last half is only looked
                // for in matches of exactly nine innings. A walk-off is a last play with fewer
                // than three outs after which the batting side leads.
                if (report.Innings.Count < 9) Saw("called game");
                else if (report.Innings.Count > 9) Saw("tie-break");
                else if (last.bottom is [.., { afterGameSituation: { outCount: < 3 } end }] && end.offenceScore > end.defenseScore) Saw("walk-off");
                else if (last.bottom.Count == 0) Saw("no last half");
            }
        });
        // Takes every name of Play, so a value added there must also occur in one of these
        // matches, or this test fails.
        string[] all = [.. Enum.GetNames<Play>(), "pinch hitter", "pinch runner", "reliever", "better glove", "rival's reliever", "called game", "tie-break",
            "walk-off", "no last half"];
        Assert.Empty(all.Except(seen.Keys));

        // Setting a key again does no harm, so the threads need not check first. Only the keys are
        // read later.
        void Saw(string what) => seen[what] = true;
    }

    /// <summary>
    /// The starter walks the first hitter, a reliever comes in and gives up a home run. The run of
    /// the walked girl belongs to the starter, that of the hitter to the reliever.
    /// </summary>
    [Fact]
    public void A_runner_who_scores_counts_for_the_pitcher_who_walked_her()
    {
        // The player's team must be in the field first, since it is her pitchers who are compared.
        // The walk is forced at step 2 and the home run at step 4, the second steps of the first
        // two at-bats.
        var start = GameJson.Read<MatchStart>(WholeMatch)!;
        (start.batFirst, start.forced) = (false, new() { [2] = new() { result = (int)Play.Walk }, [3] = new(), [4] = new() { result = (int)Play.HomeRun } });
        var scripts = new ScriptHost(Content.MatchScript);
        // Two steps play the walk, then BeforeAtBat brings up the next hitter and the reliever is
        // sent in before she is decided. The loop keeps the last pitcher on the bench, and there
        // has to be one, as her id is needed for the order. Two more steps play the home run.
        scripts.Run("""
            require('game')
            function Relieved(start)
                local match = Simulator.new(CreatInitialDataByJson(start))
                match:Playball()
                match:ProcessInning()
                match:ProcessInning()
                match.currentInning:BeforeAtBat()
                local team = match:PlayerTeam()
                local starter, reliever = team.order:Pitcher()
                for _, member in ipairs(team:available()) do if member.isPitcher then reliever = member end end
                match.OperateTactics(match, 25301, false, reliever.id)
                match:ProcessInning()
                match:ProcessInning()
                return starter.runsAllowed .. ':' .. reliever.runsAllowed
            end
            """);
        // Two runs come in, one for each pitcher. If the reliever were charged with both, this
        // would read 0:2.
        Assert.Equal("1:1", scripts.Globals.CallPlain("Relieved", GameJson.Write(start)).ToString());
    }

    /// <summary>
    /// Forces a whole half play by play, as a lesson needs it, and checks that exactly these plays
    /// come out in this order.
    /// </summary>
    [Fact]
    public void A_lesson_shows_what_it_is_about()
    {
        var start = GameJson.Read<MatchStart>(Start(1))!;
        // They have to follow from each other: the single puts a runner on first, the steal takes
        // her to second, the bunt to third, and the fly brings her home. The walk then supplies
        // the runner who is caught stealing. Bunt, fly and the caught runner are the three outs of
        // the half.
        Play[] plays = [Play.Single, Play.Steal, Play.SacrificeBunt, Play.SacrificeFly, Play.Walk, Play.CaughtStealing];
        // Even numbers are the second step, in which the hitter is decided. The steal at 3 and the
        // caught runner at 9 fall on the first step of an at-bat, before the hitter's own result.
        // The at-bat that begins with the steal therefore ends with the bunt at 4.
        int[] steps = [2, 3, 4, 6, 8, 9]; // an at-bat takes two steps
        start.forced = steps.Zip(plays).ToDictionary(play => play.First, play => new ForcedStep { result = (int)play.Second });
        start.forced[12] = new() { result = (int)Play.DoublePlay }; // with nobody on base
        var replay = new MatchReplay(Content.MatchScript);
        var report = replay.Play(GameJson.Write(start));
        // Compares the whole half, so an additional play between the forced ones or after the
        // third out would fail as well.
        Assert.Equal(plays, report.Innings[0].top.Select(play => (Play)play.result));
        Assert.NotEqual(Play.DoublePlay, (Play)report.Innings[0].bottom[0].result);
        Assert.Empty(new BoxScore(report).Faults);
    }

    /// Without a run batted in.
    [Fact]
    public void With_none_out_a_double_play_brings_third_home()
    {
        var start = GameJson.Read<MatchStart>(Start(1))!;
        Play[] plays = [Play.Triple, Play.Walk, Play.DoublePlay];
        // Turns 0, 1 and 2 become steps 2, 4 and 6, the second step of each at-bat.
        start.forced = plays.Select((play, turn) => (play, turn)).ToDictionary(one => 2 * one.turn + 2, one => new ForcedStep { result = (int)one.play });
        var report = new MatchReplay(Content.MatchScript).Play(GameJson.Write(start));
        // The state after the third play of the half, which is the double play.
        var after = report.Innings[0].top[2].afterGameSituation!;
        // The triple and the walk leave runners on third and first. The double play takes the
        // hitter and the runner from first, while the one on third scores: one run, two outs and,
        // as the highest id on the bases is 0, nobody left on them.
        Assert.Equal((1, 2, 0UL), (after.offenceScore, after.outCount, after.baseSituation.Max()));
        // The box score has to accept a run for which no hitter is credited.
        Assert.Empty(new BoxScore(report).Faults);
    }

    /// <summary>
    /// Feeds the match with values outside any sensible range, such as negative power, unknown
    /// skills and a missing potential. It must still be played to its end, with a box score that
    /// adds up.
    /// </summary>
    [Fact]
    public void Impossible_values_count_as_the_nearest_that_make_sense()
    {
        var start = GameJson.Read<MatchStart>(Start(1))!;
        start.batFirstTeam.tide = start.fieldFirstTeam.tide = start.weather = -1;
        // Only the side that bats first is spoilt, so the match has normal players against
        // impossible ones and both meet in each at-bat.
        foreach (var member in start.batFirstTeam.order.characters)
        {
            (member.condition, member.potential, member.breakingBalls) = (9, null, [new() { breakingBallId = 99999, level = -1 }]);
            member.skills.Add(new() { skillId = 99999, active = true });
            // Zero and negative values are mixed, because a division by zero and a wrong sign
            // would show in different ways. A player has the status of a fielder, of a pitcher or
            // both, so each is tested for itself.
            if (member.baseballStatus!.FielderStatus is { } fielder) (fielder.meet, fielder.power, fielder.agility, fielder.defence) = (0, -5, 0, -5);
            if (member.baseballStatus.PitcherStatus is { } pitcher) (pitcher.ballSpeed, pitcher.control, pitcher.stamina) = (0, -5, 0);
        }
        var replay = new MatchReplay(Content.MatchScript);
        var report = replay.Play(GameJson.Write(start));
        Assert.Empty(new BoxScore(report).Faults);
        // The match must also have been decided; a draw, such as one in which nobody can score any
        // more, fails here.
        Assert.NotEqual(report.PlayerScore, report.RivalScore);
    }

    // Everything that a display can ask about every player.
    const string Curious = """
        require('data_helper')
        SetHostMode()
        require('game')
        local json = require('json')

        local function look(match)
            local at, asked = match.currentInning.atBatInfo, 0
            for _, team in ipairs({ match:PlayerTeam(), match:OpponentTeam() }) do
                for _, member in ipairs(team.order.characters) do
                    for _, name in ipairs({ 'Meet', 'Power', 'Agility', 'Defence', 'Control', 'BallSpeed', 'Stamina' }) do
                        assert(member[name](member, nil, false) > 0, name)
                    end
                    local all = member == at.pitcher and member:GetAllAffectedSkillInformations() or {}
                    assert(GetStatusWithAffectedSkillInformations(member, 'Meet', all) > 0)
                    for _, name in ipairs(member == at.pitcher and { 'Control', 'BallSpeed' } or {}) do -- nothing jumps when all has been shown
                        assert(math.abs(GetStatusWithAffectedSkillInformations(member, name, all) - member[name](member)) < 0.001, name)
                    end
                    asked = asked + #member:triggeredSkill() + #member:activeSkills()
                    assert(member:skillStatusCorrection():Get('BreakingBallEffect', 1000) >= 0)
                end
                team:ToMatchDetailData()
            end
            for type = 1, 6 do
                for _, skills in ipairs({ {}, at.hitter:GetAllAffectedSkillInformations() }) do
                    local chances = CreateProbabilitiesForGrid(type, at, GetInstantTacticEffect(21203, true, at), skills, nil)
                    for _, chance in ipairs(chances) do assert(chance >= 0 and chance <= 1, 'grid') end
                    assert(type > 1 or chances[1] > chances[2] and chances[2] > chances[3] and chances[3] > 0, 'hits')
                end
            end
            local bats = match:IsPlayerTurn()
            local now = CreateProbabilitiesForGrid(1, at)
            for _, member in ipairs(match:PlayerTeam():available()) do
                local with = GetAtBatWith(bats and 25101 or 25301, member.id)
                assert((bats and with.hitter or with.pitcher).id == member.id)
                assert(CreateProbabilitiesForGrid(1, with)[1] ~= now[1], 'nobody is like another')
            end
            return asked
        end

        function Play(startData, isCurious)
            local match, asked = Simulator.new(CreatInitialDataByJson(startData)), 0
            match:Playball()
            while not match:CheckGameSet() do
                match.currentInning:BeforeAtBat()
                local order = match:OffenceTeam().order.battingOrder
                assert(match:Change() or order:Current() == match.currentInning.atBatInfo.hitter and order:Next() == order:Fetch(order:Current().battingOrder + 1))
                if isCurious then asked = asked + look(match) + #GetActiveTactics(match) end
                match:ProcessInning()
                match:FinishInning()
            end
            assert(not isCurious or asked > 1000)
            assert(match:IsGameSet() and not match:IsMoveingGame() and match:Draw() == (match:PlayerTeam().score == match:OpponentTeam().score))
            return json.encode(match.live:ToSimpleTable()) .. Rand.currentSeed
        end
        """;

    /// <summary>
    /// Plays the same match with and without a display that asks about everything before each
    /// at-bat, and then once more through MatchReplay. Questions must not draw random numbers or
    /// change a player, or the matches would part.
    /// </summary>
    [Fact]
    public void Looking_on_changes_nothing_and_neither_does_finishing_halves_at_once()
    {
        // One host serves all runs, so anything that a match leaves behind in the Lua state would
        // show as a difference in the next.
        var scripts = new ScriptHost(Content.MatchScript);
        scripts.Run(Curious);
        for (int seed = 20; seed < 23; seed++)
        {
            // The text holds the whole record of the match followed by the last seed of the random
            // numbers. A question that draws a number is therefore noticed even if no play
            // changes.
            string watched = scripts.Globals.CallPlain("Play", Start(seed), true).Text!;
            Assert.Equal(scripts.Globals.CallPlain("Play", Start(seed), false).Text, watched);
            var replay = new MatchReplay(Content.MatchScript);
            // Plays the same start without orders, as the script did, so that both must have the
            // same plays.
            var report = replay.Play(Start(seed));
            Assert.Contains($"\"offenceScore\":{report.PlayerScore}", watched);
            // Each play in the record has one hitterId. Splitting at that word gives one piece
            // more than there are plays, hence the -1.
            Assert.Equal(report.Innings.Sum(inning => inning.top.Count + inning.bottom.Count), watched.Split("hitterId").Length - 1);
        }
    }
}
