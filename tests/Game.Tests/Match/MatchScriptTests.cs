/*
 * Runs the match scripts directly in a Lua host, without screens, to show that a result depends on
 * nothing but the start data and the orders. Start makes a repeatable match from a seed, and two
 * Lua drivers, Watched and Curious, are loaded beside the game's script and called from the tests.
 * One test breaks matches off and resumes them from their recorded orders; the other compares
 * matches with and without questions, and with MatchReplay. The compared texts end with the state
 * of the random numbers, so even one extra draw shows.
 */
using Quorvin.LocalServer;
using Quorvin.Model;
using Quorvin.Scripting;

namespace Quorvin.Match;

/// The rules of the matches, played as the game plays them.
public sealed class MatchScriptTests
{
    /// <summary>
    /// Loaded once and shared by the parallel seeds, so the tests may only read from it.
    /// </summary>
    static readonly GameContent Content = new(GameServer.FindAssets(), "ja");
    static readonly int[] Tactics = [.. Content.Playbook.Tactics.Keys];

    // A player who watches: she gives orders now and then, by the number of the step alone.
    const string Watched = """
        require('game')
        local json = require('json')

        local function order(match)
            local step, list = match.processCount, GetActiveTactics(match)
            local pick = step * 7919 % 1009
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

        -- Up to a step the match repeats itself. 'given' says that the orders before the next step are known too.
        function Watch(startData, from, history, given)
            local match = Simulator.new(CreatInitialDataByJson(startData))
            match:Playball()
            if history then SetRestoreGame(history) end
            local after, before = {}, {}
            local function step()
                local count = match.processCount
                if count > from or count == from and not given then order(match) end
                if from == 0 then before[count + 1] = GetOperationHistory(match) end
                if count < from then CheckRestoreGame(match) end
                match:ProcessInning()
                if from == 0 then after[count + 1] = GetOperationHistory(match) end
            end
            while not match:CheckGameSet() do
                local half = match.currentInning
                half:BeforeAtBat()
                step()
                if not GetLastInningLog(match) and not half.change then step() end
                match:FinishInning()
            end
            return { text = json.encode(match.live:ToSimpleTable()) .. Rand.currentSeed .. GetOperationHistory(match), steps = match.processCount, after = after, before = before }
        end
        """;

    /// <summary>
    /// Everything is derived from the seed, so the same seed gives the same match. Seed 7, for
    /// example, lets the player's side field first, sets weather 1 and takes schools 21 and 35,
    /// each modulo the number of schools.
    /// </summary>
    static string Start(int seed)
    {
        var schools = Content.Table<LocalServer.School>();
        var fixture = new MatchDetail { batFirst = seed % 2 == 0, calledInning = 5, weather = seed % 6, order = Orders.Of(Content, schools[seed * 3 % schools.Count]) };
        return GameJson.Write(MatchStart.Of(Content, fixture, Orders.Of(Content, schools[seed * 5 % schools.Count], firstId: 1), Tactics, PolicyNote.DefaultPolicy, seed));
    }

    /// <summary>
    /// The upper bound is exclusive, so seeds 1 to 10 are played, each in a script host of its own
    /// because a host holds the globals of its match.
    /// </summary>
    [Fact]
    public void A_match_broken_off_after_any_step_ends_as_if_it_had_not_been() => Parallel.For(1, 11, seed =>
    {
        using var scripts = new ScriptHost(Content.MatchScript);
        scripts.Run(Watched);
        string start = Start(seed);
        // From step 0 the match is played whole, and only then does the driver record the orders
        // before and after each step. Lua stores them at count + 1, which becomes index count in
        // the C# arrays.
        var whole = Watch(0, "[]", false);
        string ending = whole.Get<string>("text")!;
        string[] after = whole.Get<string[]>("after")!, before = whole.Get<string[]>("before")!;
        // At least one order must have been given, or resuming would have nothing to repeat.
        Assert.Contains("\"id\"", after[^1]);
        // Each seed starts at another last digit: seed 3 tries 4, 14, 24 and so on, seed 10 tries
        // 1, 11, 21.
        for (int step = 1 + seed % 10; step < whole.Int("steps"); step += 10) // together every kind of step
        {
            // For step 4, after[3] holds the orders once steps 0 to 3 are done. The driver chooses
            // by step number alone, so it gives the order of step 4 again by itself.
            Assert.Equal(ending, Watch(step, after[step - 1], false).Get<string>("text"));
            // Here before[4] also holds the order given for step 4, and "given" keeps the driver
            // from giving it twice. If both histories are equal, no order was given there and the
            // case above covers it.
            if (before[step] != after[step - 1]) Assert.Equal(ending, Watch(step, before[step], true).Get<string>("text"));
        }

        // The history "[]" counts as true in Lua, so SetRestoreGame is called for the whole match
        // too, with an empty list.
        LuaObject Watch(int from, string history, bool given) => scripts.Globals.Object(scripts.Globals.CallPlain("Watch", start, from, history, given))!.Value;
    });

    // Everything that a display can ask, of everybody.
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
                    asked = asked + #member:triggeredSkill() + #member:activeSkills()
                    assert(member:skillStatusCorrection():Get('BreakingBallEffect', 1000) >= 0)
                end
                team:ToMatchDetailData()
            end
            for type = 1, 4 do
                for _, skills in ipairs({ {}, at.hitter:GetAllAffectedSkillInformations() }) do
                    local last = 1
                    for _, chance in ipairs(CreateProbabilitiesForGrid(type, at, GetInstantTacticEffect(21203, true, at), skills, nil)) do
                        assert(chance > 0 and chance <= last, 'grid')
                        last = chance
                    end
                end
            end
            return asked
        end

        function Play(startData, isCurious)
            local match, asked = Simulator.new(CreatInitialDataByJson(startData)), 0
            match:Playball()
            while not match:CheckGameSet() do
                match.currentInning:BeforeAtBat()
                if isCurious then asked = asked + look(match) + #GetActiveTactics(match) end
                match:ProcessInning()
                match:FinishInning()
            end
            assert(not isCurious or asked > 1000)
            return json.encode(match.live:ToSimpleTable()) .. Rand.currentSeed
        end
        """;

    /// <summary>
    /// Each seed is played three times: with questions before every step, without them, and by
    /// MatchReplay. The first two must agree to the letter, the third in score and number of turns
    /// at bat.
    /// </summary>
    [Fact]
    public void Looking_on_changes_nothing_and_neither_does_finishing_halves_at_once()
    {
        using var scripts = new ScriptHost(Content.MatchScript);
        // One host plays all these matches, so globals changed by the questions would still be
        // there for the match without them.
        scripts.Run(Curious);
        for (int seed = 20; seed < 23; seed++)
        {
            // The script itself asserts that more than 1000 skills and orders were looked at, so a
            // display that finds nothing cannot pass.
            string watched = scripts.Globals.CallPlain("Play", Start(seed), true).Read<string>();
            Assert.Equal(scripts.Globals.CallPlain("Play", Start(seed), false).Read<string>(), watched);
            using var replay = new MatchReplay(Content.MatchScript);
            var report = replay.Play(Start(seed));
            Assert.Contains($"\"offenceScore\":{report.PlayerScore}", watched);
            // Split returns one piece more than there are matches: 60 hitters give 61 pieces. The
            // rest must equal the entries of both halves of all innings.
            Assert.Equal(report.Innings.Sum(inning => inning.top.Count + inning.bottom.Count), watched.Split("hitterId").Length - 1);
        }
    }
}
