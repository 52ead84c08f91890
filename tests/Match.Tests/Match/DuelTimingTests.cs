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
        function Moment(number, top, isPlayerTurn, own, rival, outs, runners, hitter, place)
            local function runner(base) return function() return runners[base] ~= 0 and { id = runners[base] } or nil end end
            local function team(score) return function() return { score = score } end end
            return {
                OnTop = function() return top end, InningNumber = function() return number end, IsPlayerTurn = function() return isPlayerTurn end,
                PlayerTeam = team(own), OpponentTeam = team(rival), OffenceTeam = team(isPlayerTurn and own or rival), DefenceTeam = team(isPlayerTurn and rival or own),
                currentInning = {
                    Out = function() return outs end, atBatInfo = { hitter = { id = hitter, battingOrder = place } },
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

    static Simulator At(string inning, bool atBat, string score, int outs, string runners, int hitter, int place)
    {
        int[] points = [.. score.Split('-').Select(int.Parse)];
        return new(LuaObject.Of(LuaHelper.Script.Globals.CallPlain("Moment", int.Parse(inning[..^1]), inning[^1] == 't', atBat, points[0], points[1], outs,
            new Lua.LuaTable(runners.Select(runner => (Lua.LuaValue)(runner - '0'))), hitter, place))!.Value);
    }

    static Inning InningOf(string text) => new(int.Parse(text[..^1]), text[^1] == 't');

    [Theory]
    [InlineData("4t", true, "2-2", 2, "050", "", Offense)]
    [InlineData("4t", true, "2-2", 1, "050", "", None)]             // more may come of it
    [InlineData("4t", true, "2-2", 0, "567", "", Offense)]
    [InlineData("4t", true, "2-2", 2, "500", "", None)]
    [InlineData("4t", true, "2-2", 2, "050", "4t", None)]           // that half has had its duel
    [InlineData("4t", true, "2-2", 2, "050", "3b", Offense)]
    [InlineData("5b", false, "3-1", 2, "500", "", None)]            // a home run would only tie
    [InlineData("5b", false, "3-2", 2, "500", "", Defense)]
    [InlineData("9t", true, "1-1", 0, "005", "", Offense)]
    [InlineData("9t", true, "1-1", 1, "050", "9t", None)]           // the second one waits
    [InlineData("9t", true, "1-1", 2, "005", "9t", Offense)]
    [InlineData("9t", true, "1-1", 2, "005", "9t 9t", None)]
    [InlineData("9b", true, "1-1", 0, "000", "9t", Offense)]
    [InlineData("9b", false, "3-1", 0, "500", "", Defense)]         // a tie is too much now
    [InlineData("10t", true, "1-1", 2, "005", "", None)]
    public void Close_moments_bring_a_duel(string inning, bool atBat, string score, int outs, string runners, string played, DramaPlayTimingType timing)
    {
        Inning[] duels = [.. played.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(InningOf)];
        Assert.Equal(timing, Tree.Evaluation(new(At(inning, atBat, score, outs, runners, hitter: 9, place: 7), duels, IsAfterAtBat: false)));
        Assert.Equal(None, Tree.Evaluation(new(At(inning, atBat, score, outs, runners, hitter: 9, place: 8), duels, IsAfterAtBat: false)));
    }

    [Theory]
    [InlineData("6t", true, "5-6", 2, "900", 6, OffenseSign)]
    [InlineData("6t", false, "6-5", 2, "900", 6, DefenseSign)]
    [InlineData("6t", false, "6-5", 2, "900", 7, None)]     // a weak one follows
    [InlineData("6t", false, "6-5", 2, "900", 9, DefenseSign)]
    [InlineData("6t", false, "6-4", 2, "900", 6, None)]
    [InlineData("6t", false, "6-5", 1, "900", 6, None)]
    [InlineData("6t", false, "6-5", 2, "500", 6, None)]     // the last batter was out
    public void Whoever_brings_it_about_announces_it(string inning, bool atBat, string score, int outs, string runners, int place, DramaPlayTimingType timing) =>
        Assert.Equal(timing, Tree.Evaluation(new(At(inning, atBat, score, outs, runners, hitter: 9, place), [], IsAfterAtBat: true)));
}
