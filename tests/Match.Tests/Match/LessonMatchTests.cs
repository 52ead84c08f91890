using System.Text;
using Quorvin.LocalServer;
using Quorvin.Match.Game.Sequence;
using Quorvin.Scripting;

namespace Quorvin.Match;

/// The two matches of the first evening: what happens in them, and what the lessons at their steps speak of.
public sealed class LessonMatchTests
{
    // Before each at-bat: who comes up, and the moment as "inning side outs bases own:rival". And what can be ordered.
    const string Watch = """
        require('game')

        function Watch(text, seed, last, orderAt, order)
            local data, moments = CreatInitialDataByJson(text), {}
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
                if match.processCount == orderAt + 1 then match:OperateTactics(order, false) end -- as the game does
                match:ProcessInning()
                match:FinishInning()
            end
            return moments
        end
        """;

    static readonly GameContent Content = new(GameServer.FindAssets(), "ja");

    /// The moments by the steps before them, with the moods that the game puts in.
    static Dictionary<int, string> Watched(string match, int seed = 1, int last = int.MaxValue, (int Step, int Order) given = default)
    {
        string text = File.ReadAllText(Path.Combine(GameServer.FindAssets(), "ja", "data", "tutorial", $"tutorialPlayball{match}.json"));
        string mark = $"\"tutorial_tide_{match.ToLowerInvariant()}_";
        var start = GameJson.Read<MatchStart>(text.Replace($"{mark}f\"", "1").Replace($"{mark}b\"", "1"))!;
        using var rules = Content.Rules.Consult();
        text = text.Replace($"{mark}f\"", Tide(start.fieldFirstTeam)).Replace($"{mark}b\"", Tide(start.batFirstTeam));
        var scripts = new ScriptHost(Content.MatchScript);
        scripts.Run(Watch);
        return LuaObject.To<string[]>(scripts.Globals.CallPlain("Watch", text, seed, last, given.Step, given.Order))!.Select((moment, atBat) => (moment, atBat))
            .ToDictionary(seen => seen.atBat * 2, seen => seen.moment);

        static string Tide(MatchSide side) => $"{TideExtension.ConvertDefaultTideFromTeamEvaluation(side.order.teamGradeScore)}";
    }

    static MatchTutorialScenarioIndex Lessons =>
        GameJson.Read<MatchTutorialScenarioIndex>(Encoding.UTF8.GetString(ContentFiles.Read("data/Match/MatchTutorialScenarioIndex.json")!))!;

    [Theory]
    [InlineData("A", "matchPartAInning6_1", "1 bat 0 010 0:1 4 [21101 21401]")]
    [InlineData("A", "matchPartAInning3_1", "2 field 0 000 2:1 1000005 []")]  // the order has turned the match
    [InlineData("A", "matchPartAInning2_1", "2 field 0 110 2:1 ")]
    [InlineData("A", "matchPartAInning6_2", "4 field 1 101 2:1 ")]
    [InlineData("A", "matchPartAInning5_1", "5 field 2 010 2:2 ")]              // the rivals have just scored
    [InlineData("A", "matchPartAInning5_2", "5 bat 1 110 2:2 ")]
    [InlineData("A", "matchPartAInning5_3", "5 bat 1 111 2:2 4 ")]
    [InlineData("A", "matchPartAInning6_3", "6 bat 1 100 3:2 ")]
    [InlineData("A", "matchPartAInning7_2", "7 field 1 110 3:2 ")]
    [InlineData("A", "PartADrama", "7 field 1 111 3:2 1000002 [23301 23101]")]  // she has two hits already
    [InlineData("A", "matchPartAInning8_1", "8 field 1 001 3:2 ")]
    [InlineData("A", "matchPartAInning8_2", "8 bat 1 100 3:3 6 ")]              // she has hit one out
    [InlineData("A", "matchPartAInning9_2", "9 bat 0 000 3:3 ")]                // An, who gets on base
    [InlineData("A", "matchPartAInning9_3", "9 bat 1 100 3:3 ")]
    [InlineData("A", "matchPartAInning9_1", "9 bat 2 010 3:3 1 ")]              // the film shows what comes of it
    [InlineData("B", "matchPartBInning2_1", "2 bat 0 010 0:0 ")]
    [InlineData("B", "matchPartBInning2_2", "2 bat 0 100 1:0 ")]                // whom she has put in the line-up has brought the run
    [InlineData("B", "PartBDrama1", "3 field 1 111 1:0 ")]
    [InlineData("B", "matchPartBInning4_1", "4 bat 2 110 1:0 ")]
    [InlineData("B", "matchPartBInning5_1", "5 field 1 101 1:0 ")]
    [InlineData("B", "matchPartBInning7_1", "7 field 0 110 1:0 ")]              // the home run that follows turns the match
    [InlineData("B", "matchPartBInning7_2", "7 bat 0 100 1:3 ")]
    [InlineData("B", "matchPartBInning8_1", "8 field 0 110 1:3 ")]
    [InlineData("B", "matchPartBInning8_2", "8 bat 2 110 2:3 ")]                // two on, and a hit ties it
    [InlineData("B", "PartBDrama2", "8 bat 2 111 2:3 3 [21101 21301] ride")]  // boosted orders need this momentum
    public void A_lesson_finds_what_it_speaks_of(string match, string key, string moment) => Assert.StartsWith(moment, Watched(match)[Lessons.GetIndex(key)]);

    /// Each brings its own play, and later lessons find what they speak of all the same.
    [Theory]
    [InlineData("A", 10, 21101, "1 bat 0 100 1:1 ")]    // contact: a single ties it
    [InlineData("A", 10, 21401, "1 bat 1 001 0:1 ")]    // a bunt: she waits on third
    [InlineData("A", 22, 23201, "2 field 1 110 2:1 ")]  // a strikeout
    [InlineData("A", 22, 24101, "2 field 2 001 2:1 ")]  // a double play
    [InlineData("A", 52, 24201, "4 field 2 101 2:1 ")]  // nobody comes home
    [InlineData("A", 70, 23301, "5 bat 0 000 2:2 ")]
    [InlineData("A", 78, 21101, "5 bat 1 111 2:2 ")]
    [InlineData("A", 94, 21301, "6 bat 1 110 3:2 ")]
    [InlineData("A", 104, 24101, "7 field 1 111 3:2 ")] // the duel that follows needs her on third
    [InlineData("A", 106, 23101, "7 field 2 111 3:2 ")]
    [InlineData("A", 128, 21201, "8 bat 1 110 3:3 ")]
    [InlineData("A", 142, 22101, "9 bat 2 010 3:3 ")]   // the runner steals
    [InlineData("B", 22, 21101, "2 bat 0 100 1:0 ")]
    [InlineData("B", 22, 21201, "2 bat 0 010 1:0 ")]
    [InlineData("B", 22, 21401, "2 bat 1 001 0:0 ")]
    [InlineData("B", 22, 22201, "2 bat 0 100 1:0 ")]    // she was ready to run
    [InlineData("B", 38, 24201, "3 field 2 111 1:0 ")]
    [InlineData("B", 104, 21101, "7 bat 0 110 1:3 ")]
    [InlineData("B", 130, 21301, "8 bat 2 111 3:3 ")]   // a walk ties it, and the next batter brings the lead
    public void An_order_brings_what_it_is_given_for(string match, int step, int order, string next)
    {
        var (usual, ordered) = (Watched(match), Watched(match, given: (step, order)));
        Assert.StartsWith(next, ordered[step + 2]);
        const string Praise = "matchPartBInning2_2";    // only for what has just come of it
        foreach (int later in Lessons.scenarioIndex.Where(lesson => lesson.key.Contains($"Part{match}") && lesson.index > step && lesson.key != Praise)
            .Select(lesson => lesson.index).Append(usual.Keys.Max()))
            Assert.Equal(usual[later].Split(' ')[..6], ordered[later].Split(' ')[..6]);
    }

    [Theory]
    [InlineData("A"), InlineData("B")]
    public void Halves_that_pass_unseen_bring_neither_a_run_nor_a_lesson(string match)
    {
        var seen = Watched(match);
        foreach (int begin in match == "A" ? Lessons.quietHalvesA : Lessons.quietHalvesB)
        {
            int end = begin;
            while (Half(end) == Half(begin)) end += 2;
            Assert.NotEqual(Half(begin), Half(begin - 2));
            Assert.Equal(Score(begin), Score(end));
            Assert.DoesNotContain(Lessons.scenarioIndex, lesson => lesson.key.Contains($"Part{match}") && lesson.index >= begin && lesson.index < end);
        }

        string Half(int step) => string.Join(' ', seen[step].Split(' ')[..2]);
        string Score(int step) => seen[step].Split(' ')[4];
    }

    /// The story afterwards tells of the fifth inning, and of a film that begins with Mio on second and Mahiro at bat.
    [Fact]
    public void Whatever_the_luck_both_matches_go_the_same_way()
    {
        for (int seed = 1; seed <= 20; seed++)
        {
            var first = Watched("A", seed, last: 144);
            Assert.StartsWith("5 bat 1 111 2:2 4 ", first[80]);
            Assert.StartsWith("9 bat 2 010 3:3 1 ", first[144]);
            var second = Watched("B", seed, last: 132);
            Assert.Equal("8 bat 2 111 2:3 3 [21101 21301] ride", second[130]);
            Assert.StartsWith("8 bat 2 101 4:3 ", second[132]);     // a hit, as any order makes likely
        }
    }
}
