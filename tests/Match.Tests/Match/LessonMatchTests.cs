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

        function Watch(text, seed, last)
            local data, moments = CreatInitialDataByJson(text), {}
            data.seed = seed
            local match = Simulator.new(data)
            match:Playball()
            while not match:CheckGameSet() and match.processCount <= last do
                local half = match.currentInning
                half:BeforeAtBat()
                local bases, orders = half.ground, {}
                for _, tactic in ipairs(GetActiveTactics(match)) do orders[#orders + 1] = tactic.id end
                local function on(base) return base and '1' or '0' end
                moments[#moments + 1] = table.concat({
                    half.number, half.offenceTeam == match:PlayerTeam() and 'bat' or 'field', half.outs, on(bases.first) .. on(bases.second) .. on(bases.third),
                    match:PlayerTeam().score .. ':' .. match:OpponentTeam().score, half.atBatInfo.hitter.id, '[' .. table.concat(orders, ' ') .. ']', match:PlayerTeam().tide.tier > 0 and 'ride' or '' }, ' ')
                match:ProcessInning()
                match:ProcessInning()
                match:FinishInning()
            end
            return moments
        end
        """;

    static readonly GameContent Content = new(GameServer.FindAssets(), "ja");

    /// The moments by the steps before them, with the moods that the game puts in.
    static Dictionary<int, string> Watched(string match, int seed = 1, int last = int.MaxValue)
    {
        string text = File.ReadAllText(Path.Combine(GameServer.FindAssets(), "ja", "data", "tutorial", $"tutorialPlayball{match}.json"));
        string mark = $"\"tutorial_tide_{match.ToLowerInvariant()}_";
        var start = GameJson.Read<MatchStart>(text.Replace($"{mark}f\"", "1").Replace($"{mark}b\"", "1"))!;
        using var rules = Content.Rules.Consult();
        text = text.Replace($"{mark}f\"", Tide(start.fieldFirstTeam)).Replace($"{mark}b\"", Tide(start.batFirstTeam));
        var scripts = new ScriptHost(Content.MatchScript);
        scripts.Run(Watch);
        return LuaObject.To<string[]>(scripts.Globals.CallPlain("Watch", text, seed, last))!.Select((moment, atBat) => (moment, atBat))
            .ToDictionary(seen => seen.atBat * 2, seen => seen.moment);

        static string Tide(MatchSide side) => $"{TideExtension.ConvertDefaultTideFromTeamEvaluation(side.order.teamGradeScore)}";
    }

    static MatchTutorialScenarioIndex Lessons =>
        GameJson.Read<MatchTutorialScenarioIndex>(Encoding.UTF8.GetString(ContentFiles.Read("data/Match/MatchTutorialScenarioIndex.json")!))!;

    [Theory]
    [InlineData("A", "matchPartAInning6_1", "1 bat 0 010 0:1 4 [21101 21201]")]
    [InlineData("A", "matchPartAInning3_1", "2 field 0 000 2:1 1000005 []")]  // the order has turned the match
    [InlineData("A", "matchPartAInning2_1", "2 field 0 110 2:1 ")]
    [InlineData("A", "matchPartAInning5_1", "4 field 0 000 2:1 ")]              // from here on there is more to decide
    [InlineData("A", "matchPartAInning6_2", "4 field 1 101 2:1 ")]
    [InlineData("A", "matchPartAInning5_2", "5 bat 1 110 2:2 ")]
    [InlineData("A", "matchPartAInning5_3", "5 bat 1 111 2:2 4 ")]
    [InlineData("A", "PartADrama", "7 field 1 111 3:2 1000002 [24201 23301]")]  // she has two hits already
    [InlineData("A", "matchPartAInning8_1", "8 field 1 001 3:2 ")]
    [InlineData("A", "matchPartAInning9_2", "9 bat 0 100 3:3 3 ")]              // Mio, who then steals
    [InlineData("A", "matchPartAInning9_1", "9 bat 2 010 3:3 1 ")]              // the film shows what comes of it
    [InlineData("B", "matchPartBInning2_1", "2 bat 0 010 0:0 ")]
    [InlineData("B", "matchPartBInning3_1", "3 field 1 111 0:0 ")]
    [InlineData("B", "matchPartBInning4_1", "4 bat 1 001 0:0 ")]
    [InlineData("B", "matchPartBInning5_1", "5 field 1 101 1:0 ")]
    [InlineData("B", "matchPartBInning7_1", "7 field 0 110 1:0 ")]              // the home run that follows turns the match
    [InlineData("B", "matchPartBInning7_2", "7 bat 0 100 1:3 ")]
    [InlineData("B", "matchPartBInning8_1", "8 bat 2 110 2:3 5 ")]
    [InlineData("B", "PartBDrama", "8 bat 2 111 2:3 3 [21101 21201 21301] ride")]  // boosted orders need this momentum
    public void A_lesson_finds_what_it_speaks_of(string match, string key, string moment) => Assert.StartsWith(moment, Watched(match)[Lessons.GetIndex(key)]);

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
            Assert.Equal("8 bat 2 111 2:3 3 [21101 21201 21301] ride", second[130]);
            Assert.StartsWith("8 bat 2 101 4:3 ", second[132]);     // a hit, as any order makes likely
        }
    }
}
