using Quorvin.Match.AtBatDrama;
using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Scripting;
using static Quorvin.Match.AtBatDrama.DramaPlayTimingType;
using Inning = Quorvin.Match.AtBatDrama.Inning;

namespace Quorvin.Match;

public sealed class DuelTimingTests
{
    // A moment without a match: innings are the runs of finished halves, runners the ids on the bases.
    const string Moment = """
        require('game')
        function Moment(number, top, batFirst, own, rival, running, finished, runners, hitter)
            local function runner(base) return function() return runners[base] ~= 0 and { id = runners[base] } or nil end end
            local function team(score) return function() return { score = score } end end
            local isPlayerTurn = top == batFirst
            local sim = {
                batFirst = batFirst, OnTop = function() return top end, InningNumber = function() return number end, IsPlayerTurn = function() return isPlayerTurn end,
                PlayerTeam = team(own), OpponentTeam = team(rival), OffenceTeam = team(isPlayerTurn and own or rival), DefenceTeam = team(isPlayerTurn and rival or own),
                currentInning = { inningScore = running, atBatInfo = { hitter = { id = hitter } }, ground = { First = runner(1), Second = runner(2), Third = runner(3) } },
                batFirstTeam = { innings = {} }, fieldFirstTeam = { innings = {} },
            }
            for i, runs in ipairs(finished) do
                local innings = (i % 2 == 1 and sim.batFirstTeam or sim.fieldFirstTeam).innings
                innings[#innings + 1] = { inningScore = runs }
            end
            return sim
        end
        """;

    static readonly Selector Tree = DecisionTreeUtility.CreateDefaultDecisionTree();

    public DuelTimingTests()
    {
        _ = new TestHost();
        LuaHelper.Script.Run(Moment);
    }

    static Simulator At(string inning, bool atBat, string score, string runners, int hitter, int running, params int[] finished)
    {
        bool top = inning[^1] == 't';
        int[] points = [.. score.Split('-').Select(int.Parse)];
        return new(LuaObject.Of(LuaHelper.Script.Globals.CallPlain("Moment", int.Parse(inning[..^1]), top, top == atBat, points[0], points[1], running,
            new Lua.LuaTable(finished.Select(runs => (Lua.LuaValue)runs)),
            new Lua.LuaTable(runners.Select(runner => (Lua.LuaValue)(runner - '0'))), hitter))!.Value);
    }

    static Inning InningOf(string text) => new(int.Parse(text[..^1]), text[^1] == 't');

    [Theory]
    [InlineData("4t", true, "2-2", "050", "", false, Offense)]
    [InlineData("4t", true, "2-2", "500", "", false, None)]
    [InlineData("4t", true, "2-2", "050", "2b", false, None)]            // there was one already
    [InlineData("5b", false, "3-1", "500", "", false, None)]             // a home run would only tie
    [InlineData("5b", false, "3-2", "500", "", false, Defense)]
    [InlineData("6t", true, "2-6", "900", "", true, None)]               // too far behind for a sign
    [InlineData("6t", true, "3-6", "900", "", true, OffenseSign)]
    [InlineData("6t", false, "6-3", "900", "", true, DefenseSign)]
    [InlineData("6t", false, "6-3", "500", "", true, None)]              // the last batter was out
    [InlineData("9t", true, "1-1", "005", "5b", false, Offense)]
    [InlineData("9b", true, "1-1", "000", "9t", false, Offense)]
    [InlineData("9b", true, "1-1", "000", "9b", false, None)]
    [InlineData("9b", false, "3-1", "500", "", false, Defense)]          // a tie is too much now
    [InlineData("10t", true, "1-1", "005", "", false, None)]
    public void Close_moments_bring_a_duel(string inning, bool atBat, string score, string runners, string played, bool after, DramaPlayTimingType timing)
    {
        HashSet<Inning> duels = [.. played.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(InningOf)];
        Assert.Equal(timing, Tree.Evaluation(new(At(inning, atBat, score, runners, hitter: 9, running: 0), duels, after)));
    }

    [Theory]
    [InlineData(5, 0, 5, Offense)]     // the rival's five runs of the first half, made good
    [InlineData(4, 0, 4, None)]
    public void Early_duels_are_for_those_who_were_far_behind(int rival, int own, int running, DramaPlayTimingType timing) =>
        Assert.Equal(timing, Tree.Evaluation(new(At("2b", true, $"{own + running}-{rival}", "005", 9, running, rival, own, 0), new HashSet<Inning>(), false)));
}
