using Quorvin.Match.AtBatDrama;
using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Scripting;
using static Quorvin.Match.AtBatDrama.DramaPlayTimingType;
using Inning = Quorvin.Match.AtBatDrama.Inning;

namespace Quorvin.Match;

public sealed class DuelTimingTests
{
    // A moment without a match: runners are the ids on the bases.
    const string Moment = """
        require('game')
        function Moment(number, top, isPlayerTurn, own, rival, outs, runners, hitter)
            local function runner(base) return function() return runners[base] ~= 0 and { id = runners[base] } or nil end end
            local function team(score) return function() return { score = score } end end
            return {
                OnTop = function() return top end, InningNumber = function() return number end, IsPlayerTurn = function() return isPlayerTurn end,
                PlayerTeam = team(own), OpponentTeam = team(rival), OffenceTeam = team(isPlayerTurn and own or rival), DefenceTeam = team(isPlayerTurn and rival or own),
                currentInning = {
                    Out = function() return outs end, atBatInfo = { hitter = { id = hitter } },
                    ground = { First = runner(1), Second = runner(2), Third = runner(3) },
                },
            }
        end
        """;

    static readonly Selector Tree = DecisionTreeUtility.CreateDefaultDecisionTree();

    public DuelTimingTests()
    {
        _ = new TestHost();
        LuaHelper.Script.Run(Moment);
    }

    static Simulator At(string inning, bool atBat, string score, int outs, string runners, int hitter)
    {
        int[] points = [.. score.Split('-').Select(int.Parse)];
        return new(LuaObject.Of(LuaHelper.Script.Globals.CallPlain("Moment", int.Parse(inning[..^1]), inning[^1] == 't', atBat, points[0], points[1], outs,
            new Lua.LuaTable(runners.Select(runner => (Lua.LuaValue)(runner - '0'))), hitter))!.Value);
    }

    static Inning InningOf(string text) => new(int.Parse(text[..^1]), text[^1] == 't');

    [Theory]
    [InlineData("6t", true, "2-2", 2, "050", "", Offense)]
    [InlineData("6t", true, "2-2", 1, "050", "", Offense)]          // the first of the match
    [InlineData("6t", true, "2-2", 1, "050", "2t", None)]           // more may come of it
    [InlineData("4t", true, "2-2", 0, "567", "", Offense)]
    [InlineData("4t", false, "3-3", 1, "567", "", Defense)]
    [InlineData("4t", false, "2-4", 1, "567", "", Defense)]
    [InlineData("4t", false, "2-4", 1, "567", "2t", None)]          // the rival leads already
    [InlineData("7t", false, "5-2", 2, "050", "", Defense)]         // late, and still none
    [InlineData("7t", false, "5-2", 2, "050", "3b", None)]
    [InlineData("1t", true, "0-0", 2, "560", "", None)]             // too early for so little
    [InlineData("4t", true, "2-2", 2, "500", "", None)]
    [InlineData("6t", true, "2-2", 2, "050", "6t", None)]           // that half has had its duel
    [InlineData("6t", true, "2-2", 2, "050", "5b", Offense)]
    [InlineData("5b", false, "3-1", 2, "500", "", None)]
    [InlineData("8b", false, "3-2", 2, "050", "", Defense)]
    [InlineData("9b", true, "1-2", 2, "000", "", Offense)]          // the last batter
    [InlineData("9t", true, "1-1", 2, "005", "9t", None)]
    [InlineData("9b", false, "8-1", 2, "567", "", None)]
    [InlineData("10t", true, "1-1", 2, "005", "", None)]
    public void Close_moments_bring_a_duel(string inning, bool atBat, string score, int outs, string runners, string played, DramaPlayTimingType timing)
    {
        Inning[] duels = [.. played.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(InningOf)];
        Assert.Equal(timing, Tree.Evaluation(new(At(inning, atBat, score, outs, runners, hitter: 9), duels, IsAfterAtBat: false)));
    }

    [Theory]
    [InlineData("6t", true, "5-6", 2, "090", OffenseSign)]
    [InlineData("6t", false, "6-5", 2, "090", DefenseSign)]
    [InlineData("6t", false, "6-2", 2, "090", None)]
    [InlineData("1t", false, "0-0", 1, "900", None)]
    [InlineData("6t", false, "6-5", 2, "050", None)]        // the last batter was out
    public void Whoever_brings_it_about_announces_it(string inning, bool atBat, string score, int outs, string runners, DramaPlayTimingType timing) =>
        Assert.Equal(timing, Tree.Evaluation(new(At(inning, atBat, score, outs, runners, hitter: 9), [], IsAfterAtBat: true)));
}
