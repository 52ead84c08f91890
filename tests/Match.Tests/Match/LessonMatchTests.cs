using System.Text;
using Quorvin.LocalServer;
using Quorvin.Lua;
using Quorvin.Match.Game.Sequence;
using Quorvin.Scripting;

namespace Quorvin.Match;

/// The first match: its events, and the situations that the lessons describe.
public sealed class LessonMatchTests
{
    // Before each at-bat: the batter, and the situation as "inning side outs bases own:rival". Also the possible orders.
    const string Watch = """
        require('game')

        function Watch(text, seed, last, ...)
            local data, moments, given, calls = CreatInitialDataByJson(text), {}, { ... }, {}
            for i = 1, #given, 2 do calls[given[i] + 1] = given[i + 1] end
            data.seed = seed
            local match = Simulator.new(data)
            match:Playball()
            while not match:CheckGameSet() and match.processCount <= last do
                local half = match.currentInning
                half:BeforeAtBat()
                local bases, orders = half.ground, {}
                for _, tactic in ipairs(GetActiveTactics(match)) do
                        if tactic.cost > 0 then orders[#orders + 1] = tactic.id end
                    end
                local function on(base) return base and '1' or '0' end
                moments[#moments + 1] = table.concat({
                    half.number, half.offenceTeam == match:PlayerTeam() and 'bat' or 'field', half.outs, on(bases.first) .. on(bases.second) .. on(bases.third),
                    match:PlayerTeam().score .. ':' .. match:OpponentTeam().score, half.atBatInfo.hitter.id, '[' .. table.concat(orders, ' ') .. ']', match:PlayerTeam().tide.tier > 0 and 'ride' or '' }, ' ')
                match:ProcessInning()
                local order = calls[match.processCount]
                if order then match:OperateTactics(order, false) end -- as the game does
                match:ProcessInning()
                match:FinishInning()
            end
            return moments
        end

        -- What the player can pay for before that at-bat and the next if she has spent all her energy, and then spends the most.
        function OrdersWithoutEnergy(text, step)
            local match, payable = Simulator.new(CreatInitialDataByJson(text)), {}
            local team = match:PlayerTeam()
            match:Playball()
            while match.processCount <= step + 2 do
                match.currentInning:BeforeAtBat()
                if match.processCount < step then
                    team.cost = 0
                else
                    local count, dearest = 0, nil
                    for _, tactic in ipairs(GetActiveTactics(match)) do
                        if tactic.cost > 0 and tactic.cost <= team.cost then
                            count = count + 1
                            if not dearest or tactic.cost > dearest.cost then dearest = tactic end
                        end
                    end
                    payable[#payable + 1] = count
                    if dearest then match:OperateTactics(dearest.id, false) end
                end
                match:ProcessInning()
                match:ProcessInning()
                match:FinishInning()
            end
            return payable
        end

        -- The match after that order, with the batter still at the plate.
        local function Ordered(text, step, order)
            local match = Simulator.new(CreatInitialDataByJson(text))
            match:Playball()
            while match.processCount < step do
                match:ProcessInning()
                match:ProcessInning()
                match:FinishInning()
            end
            match.currentInning:BeforeAtBat()
            match:OperateTactics(order, false)
            match:ProcessInning()
            return match
        end

        function ResultAfter(text, step, order)
            local match = Ordered(text, step, order)
            match:ProcessInning()
            return match.currentInning.atBatInfo.result
        end

        -- What can be ordered for the batter once a runner has been sent.
        function OrdersAfterSteal(text, step, steal)
            local match, orders = Ordered(text, step, steal), {}
            for _, tactic in ipairs(GetActiveTactics(match)) do
                if tactic.cost > 0 then orders[#orders + 1] = tactic.id end
            end
            return orders
        end
        """;

    static readonly GameContent Content = new(GameServer.FindAssets(), "ja");

    /// The situations by the steps before them.
    static Dictionary<int, string> Watched(int seed = 1, int last = int.MaxValue, params (int Step, int Order)[] given) =>
        LuaObject.To<string[]>(Ask("Watch", [seed, last, .. given.SelectMany(call => new LuaValue[] { call.Step, call.Order })]))!
            .Select((moment, atBat) => (moment, atBat)).ToDictionary(seen => seen.atBat * 2, seen => seen.moment);

    /// The match uses the moods that the game sets.
    static LuaValue Ask(string question, params LuaValue[] arguments)
    {
        string text = File.ReadAllText(Path.Combine(GameServer.FindAssets(), "ja", "data", "tutorial", "tutorialPlayballA.json"));
        const string Mark = "\"tutorial_tide_a_";
        var start = GameJson.Read<MatchStart>(text.Replace($"{Mark}f\"", "1").Replace($"{Mark}b\"", "1"))!;
        using var rules = Content.Rules.Consult();
        text = text.Replace($"{Mark}f\"", Tide(start.fieldFirstTeam)).Replace($"{Mark}b\"", Tide(start.batFirstTeam));
        var scripts = new ScriptHost(Content.MatchScript);
        scripts.Run(Watch);
        return scripts.Globals.CallPlain(question, [text, .. arguments]);

        static string Tide(MatchSide side) => $"{Momentum.AtStart(side.order.teamGradeScore)}";
    }

    static MatchTutorialScenarioIndex Lessons =>
        GameJson.Read<MatchTutorialScenarioIndex>(Encoding.UTF8.GetString(ContentFiles.Read("data/Match/MatchTutorialScenarioIndex.json")!))!;

    [Theory]
    [InlineData("matchPartAInning6_1", "1 bat 0 000 0:0 ")]                // nobody is on base
    [InlineData("matchPartAInning3_1", "2 field 0 000 1:0 1000004 []")]
    [InlineData("matchPartAInning2_1", "2 field 0 110 1:0 ")]
    [InlineData("matchPartAInning5_2", "5 bat 1 110 2:2 ")]
    [InlineData("matchPartAInning5_3", "5 bat 1 111 2:2 4 ")]
    [InlineData("matchPartAInning7_1", "7 field 1 110 4:2 ")]              // before the bases are full
    [InlineData("PartADrama", "7 field 1 111 4:2 1000002 [24301 24101]")]  // she already has two hits
    [InlineData("matchPartAInning8_1", "8 field 0 110 4:3 ")]
    [InlineData("matchPartAInning9_2", "9 bat 0 000 4:4 ")]                // the last half of her team at bat begins
    [InlineData("matchPartAInning9_1", "9 bat 2 010 4:4 1 ")]              // the film shows the result
    public void A_lesson_finds_what_it_speaks_of(string key, string moment) => Assert.StartsWith(moment, Watched()[Lessons.GetIndex(key)]);

    /// Each order has its own result, but the situations of later lessons stay correct.
    [Theory]
    [InlineData(6, 21101, "1 bat 0 100 0:0 ")]     // a single
    [InlineData(6, 21201, "1 bat 0 000 1:0 ")]     // a home run
    [InlineData(18, 23301, "2 field 1 110 1:0 ")]  // a strikeout
    [InlineData(18, 24301, "2 field 2 001 1:0 ")]  // a double play
    [InlineData(40, 21101, "3 bat 1 001 1:1 ")]    // a grounder that advances her
    [InlineData(40, 21401, "3 bat 1 001 1:1 ")]
    [InlineData(42, 21101, "3 bat 1 100 2:1 ")]    // a single
    [InlineData(52, 24201, "4 field 2 001 2:1 ")]  // nobody scores
    [InlineData(52, 23301, "4 field 2 001 2:1 ")]
    [InlineData(54, 24101, "4 bat 0 000 2:1 ")]
    [InlineData(76, 22101, "5 bat 1 110 2:2 ")]
    [InlineData(78, 21101, "5 bat 1 111 2:2 ")]
    [InlineData(78, 21501, "5 bat 1 111 2:2 ")]
    [InlineData(104, 24101, "7 field 1 111 4:2 ")] // a walk, so there was no chance for a double play
    [InlineData(104, 24301, "7 field 1 111 4:2 ")] // a single, but nobody scores
    [InlineData(106, 24301, "7 field 2 111 4:2 ")]
    [InlineData(106, 24101, "7 field 2 111 4:2 ")] // out at home
    [InlineData(120, 23301, "8 field 0 100 4:3 ")] // not every run can be prevented
    [InlineData(120, 24301, "8 field 0 100 4:3 ")]
    [InlineData(122, 24301, "8 field 0 110 4:3 ")] // a single, on which nobody takes two bases
    [InlineData(122, 23101, "8 field 0 110 4:3 ")]
    [InlineData(124, 26101, "8 field 1 110 4:3 ")] // a long fly, caught
    [InlineData(124, 24101, "8 field 1 110 4:3 ")] // a strikeout
    [InlineData(128, 24201, "8 bat 0 000 4:4 ")]
    [InlineData(138, 24101, "9 field 2 000 4:4 ")]
    [InlineData(138, 24301, "9 field 1 100 4:4 ")]
    [InlineData(140, 24101, "9 field 2 100 4:4 ")] // a long fly instead of a double play
    [InlineData(142, 23301, "9 bat 0 000 4:4 ")]   // a strikeout
    [InlineData(142, 26101, "9 bat 0 000 4:4 ")]
    [InlineData(144, 21201, "9 bat 1 000 4:4 ")]   // almost a home run
    [InlineData(144, 21301, "9 bat 1 000 4:4 ")]
    [InlineData(146, 21301, "9 bat 1 100 4:4 ")]   // a walk
    [InlineData(148, 22101, "9 bat 2 010 4:4 ")]   // she steals, or runs on a slow grounder
    [InlineData(148, 26101, "9 bat 2 010 4:4 ")]
    public void An_order_brings_what_it_is_given_for(int step, int order, string next)
    {
        var (usual, ordered) = (Watched(), Watched(given: [(step, order)]));
        Assert.StartsWith(next, ordered[step + 2]);
        foreach (int later in Lessons.scenarioIndex.Where(lesson => lesson.index > step).Select(lesson => lesson.index).Append(usual.Keys.Max()))
            Assert.Equal(usual[later].Split(' ')[..6], ordered[later].Split(' ')[..6]);
    }

    /// As in any other match, whatever orders were given before. Only the sign in the fifth inning isn't a question.
    [Fact]
    public void With_somebody_on_second_or_third_there_is_always_something_to_order()
    {
        var usual = Watched();
        int[] bare = [Lessons.GetIndex("matchPartAInning6_1"), Lessons.GetIndex("matchPartAInning9_2")];     // these lessons ask with nobody on base
        var orders = usual.Where(moment => bare.Contains(moment.Key) || !moment.Value.Contains(" 000 "))
            .SelectMany(moment => OrdersAt(moment.Value).Select(order => (moment.Key, order)));
        foreach (var match in orders.Select(given => Watched(given: [given])).Append(usual))
            foreach (var (step, moment) in match)
                if (step != Lessons.GetIndex("matchPartAInning5_3") && moment.Split(' ')[3][1..] != "00")
                    Assert.True(OrdersAt(moment).Length > 0, $"{step}: {moment}");
    }

    /// Her lead is in danger in the eighth inning.
    [Fact]
    public void Whoever_has_spent_her_energy_can_still_defend_the_lead() =>
        Assert.DoesNotContain(0, LuaObject.To<int[]>(Ask("OrdersWithoutEnergy", Lessons.GetIndex("matchPartAInning8_1")))!);

    static int[] OrdersAt(string moment) =>
        [.. moment.Split('[', ']')[1].Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(order => int.Parse(order))];

    /// A bunt is an order. A grounder also advances the runner.
    [Theory]
    [InlineData(0)]
    [InlineData(26101)]
    public void In_the_last_inning_nobody_bunts_on_her_own(int order) => Assert.Equal(6, ResultAfter(order));

    static int ResultAfter(int order) => LuaObject.To<int>(Ask("ResultAfter", 148, order));

    /// The winning run is on second.
    [Fact]
    public void Whoever_has_stolen_a_base_in_the_last_inning_is_asked_once_more() =>
        Assert.Equal([21101, 26101], LuaObject.To<int[]>(Ask("OrdersAfterSteal", 148, 22101))!.Order());

    /// A double play ends the eighth inning. In the ninth the rivals tie the match after a question, with nobody left on base.
    /// The last half of the player's team is the same.
    [Theory]
    [InlineData(23101)]
    [InlineData(24101)]
    [InlineData(24301)]
    [InlineData(26101)]
    public void An_order_that_holds_the_lead_holds_it_through_the_inning(int order)
    {
        var (usual, held) = (Watched(), Watched(given: [(126, order)]));
        Assert.StartsWith("8 bat 0 000 4:3 ", held[128]);
        Assert.StartsWith("9 field 0 000 4:3 ", held[134]);
        Assert.StartsWith("9 field 1 001 4:3 ", held[138]);
        Assert.StartsWith("9 field 2 000 4:4 ", held[140]);
        Assert.StartsWith("9 field 2 100 4:4 ", held[142]);
        int last = Lessons.GetIndex("matchPartAInning9_2");
        Assert.Equal(usual.Where(moment => moment.Key >= last), held.Where(moment => moment.Key >= last));
        Assert.Equal(held, Watched(given: [(126, order), (138, 24201)]));      // the story needs that run
    }

    /// The story afterwards refers to the fifth inning, and to a film that begins with Mio on second and Mahiro at bat.
    [Fact]
    public void Whatever_the_luck_it_goes_the_same_way()
    {
        for (int seed = 1; seed <= 20; seed++)
        {
            var first = Watched(seed, last: 150);
            Assert.StartsWith("5 bat 1 111 2:2 4 ", first[80]);
            Assert.StartsWith("9 bat 2 010 4:4 1 ", first[150]);
        }
    }
}
