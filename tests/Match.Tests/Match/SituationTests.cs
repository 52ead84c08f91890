/*
 * Checks what is worked out from the score, the runners and the scoreboard. Small helpers turn
 * short strings into game data, so that each row of a theory reads like a moment of a match.
 */
using Quorvin.Match.Data;
using Quorvin.Model;
using static Quorvin.Match.Data.GameSituation;
using static Quorvin.Match.MatchCommon;

namespace Quorvin.Match;

public class SituationTests
{
    static GameSituation Situation(int offence, int defence, params ulong[] bases) =>
        new(true, new MatchGameSituation { offenceScore = offence, defenseScore = defence, baseSituation = bases });

    /// <summary>
    /// A home run brings in the batter and all runners. At 0-2 with full bases it makes four runs,
    /// which turns the match, and the three runners alone would already lead 3-2.
    /// </summary>
    [Theory]
    [InlineData(0, 1, "---", true, false, false)]
    [InlineData(0, 1, "1--", false, true, false)]
    [InlineData(0, 0, "1--", false, false, true)]
    [InlineData(0, 0, "---", false, false, false)]
    [InlineData(0, 2, "123", false, true, true)]
    [InlineData(3, 0, "123", false, false, false)]
    public void What_a_home_run_and_the_runners_could_do(int offence, int defence, string bases, bool tie, bool turn, bool lead)
    {
        var situation = Situation(offence, defence, [.. bases.Select(name => name == '-' ? 0 : (ulong)name)]);
        Assert.Equal((tie, turn, lead), (situation.IsOffenceEqualChance, situation.IsOffenceReversalChance, situation.IsLeadOfRunnerExisting));
    }

    [Fact]
    public void Whose_run_counts()
    {
        // Two behind, with runner 1 on first and runner 3 on third: the second run home ties, so
        // the one on first counts. Second base is empty, so only runner 1 is forced.
        var corners = Situation(0, 2, 1, 0, 3);
        Assert.Equal((RunnerPosition.First, RunnerPosition.None),
            (corners.GetReturnToTieRunnerPosition(2, false), corners.GetReturnToTieRunnerPosition(2, true)));
        Assert.Equal(1UL, corners.baseSituation.ForceOutAvailableTopRunnerId);
        Assert.Equal([3UL, 1UL], corners.baseSituation.Runners);
    }

    /// <summary>
    /// Each digit is one inning's runs. Ten ahead after five innings ends the match: 0055 needs no
    /// bottom half, while 00091 gets there during it.
    /// </summary>
    [Theory]
    [InlineData("000000000", "00000001", MatchGameSetStatus.NoAfter)]
    [InlineData("000000000", "000000001", MatchGameSetStatus.WalkOff)]
    [InlineData("000000001", "000000000", MatchGameSetStatus.Normal)]
    [InlineData("00000", "0009", MatchGameSetStatus.DuringGame)]
    [InlineData("00000", "00091", MatchGameSetStatus.WalkOff)]
    [InlineData("00000", "0055", MatchGameSetStatus.NoAfter)]
    public void How_a_scoreboard_ends(string top, string bottom, MatchGameSetStatus status) =>
        Assert.Equal(status, GetMatchGameSetStatus(new() { top = [.. top.Select(run => run - '0')], bottom = [.. bottom.Select(run => run - '0')] }));
}
