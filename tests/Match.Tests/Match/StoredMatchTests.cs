/*
 * Checks that stored JSON of a broken-off match can still be read for each listed type of match.
 * `All` holds a text, the values expected from it and a function that asks for them. The test
 * reads the text, compares mode and values, then writes the match, reads it again and asks once
 * more, so that both directions are covered.
 */
using Quorvin.Scene;
using Quorvin.Scene.MatchConfirmation;
using MatchType = Quorvin.Match.MatchCommon.MatchType;

namespace Quorvin;

/// Matches that broke off in the first published version.
public sealed class StoredMatchTests
{
    sealed record Stored(string Text, string Known, Func<MatchRestoreInformation, string> Ask)
    {
        /// <summary>
        /// For modes that keep their data in `Argument`: wraps the part in the whole text and asks
        /// the argument alone. The entries for the other two modes give their lambda an explicit
        /// parameter type, which selects the primary constructor.
        /// </summary>
        public Stored(string part, string known, Func<MatchConfirmationScene.Argument, string> ask)
            : this($$"""{"Argument":{{part}},"CompetitionInfo":null,"AdventureInfo":null}""", known, match => ask(match.Argument!)) { }
    }

    /// <summary>
    /// An empty value shows up as a gap: in the first entry, `argRanking` is null, so only the dash
    /// follows the 8. The league id has 20 digits, too many for a signed 64-bit number, and must
    /// survive unchanged.
    /// </summary>
    static readonly Dictionary<MatchType, Stored> All = new()
    {
        [MatchType.Main] = new(
            """{"stadiumId":3,"matchType":"Main","argRanking":null,"argMain":{"stageId":5,"stairSceneArgument":{"eventArgument":{"chapterId":8}}}}""",
            "3 5 8 -", match => $"{match.stadiumId} {match.argMain?.stageId} {match.argMain?.stairSceneArgument?.ChapterId} {match.argRanking?.slot}-"),
        [MatchType.RankingMatch] = new(
            """{"matchType":"RankingMatch","argRanking":{"rankingId":6,"slot":"Unfair","bestScores":[900,40]},"argMain":null}""",
            "6 Unfair 940", match => $"{match.argRanking?.rankingId} {match.argRanking?.slot} {match.argRanking?.bestScores.Sum()}"),
        [MatchType.LeagueMatch] = new(
            """{"matchType":"LeagueMatch","argLeague":{"opponentUserId":"12345678901234567890","detailEnemyOrder":null}}""",
            "12345678901234567890", match => $"{match.argLeague?.opponentUserId}"),
        [MatchType.Practice] = new(
            """{"matchType":"Practice","argPractice":{"Friend":null,"TeamSkillAvailability":true}}""",
            "True", match => $"{match.argPractice?.TeamSkillAvailability}"),
        [MatchType.Scarecrow] = new(
            """{"matchType":"Scarecrow","argScarecrow":{"scarecrowId":4,"rankings":[{"rank":3}]}}""",
            "4 3", match => $"{match.argScarecrow?.scarecrowId} {match.argScarecrow?.rankings[0].rank}"),
        [MatchType.Competition] = new(
            """{"Argument":null,"CompetitionInfo":{"CompetitionMatch":{"winPoint":30,"order":null},"CompetitionId":9},"AdventureInfo":null}""",
            "9 30", (MatchRestoreInformation match) => $"{match.CompetitionInfo?.CompetitionId} {match.CompetitionInfo?.CompetitionMatch?.WinPoint}"),
        [MatchType.Adventure] = new(
            """{"Argument":null,"CompetitionInfo":null,"AdventureInfo":{"AdventureMatch":{"MatchDetail":{"stadiumId":2},"RestoreGame":false}}}""",
            "2", (MatchRestoreInformation match) => $"{match.AdventureInfo?.AdventureMatch?.MatchDetail?.stadiumId}"),
    };

    public StoredMatchTests()
    {
        // The host and the modes are set up before each case, because the test asks the match for
        // its `Mode`.
        _ = new TestHost();
        Modes.Enter();
    }

    [Theory]
    [InlineData(MatchType.Main)]
    [InlineData(MatchType.RankingMatch)]
    [InlineData(MatchType.LeagueMatch)]
    [InlineData(MatchType.Practice)]
    [InlineData(MatchType.Scarecrow)]
    [InlineData(MatchType.Competition)]
    [InlineData(MatchType.Adventure)]
    public void Their_modes_know_them_again_also_when_they_were_written_anew(MatchType type)
    {
        var stored = All[type];
        var match = GameJson.Read<MatchRestoreInformation>(stored.Text)!;
        Assert.Equal((type, stored.Known), (match.Mode.Type, stored.Ask(match)));
        // Written and read again, the match must give the same values, so a field that is read but
        // not written fails here.
        Assert.Equal(stored.Known, stored.Ask(GameJson.Read<MatchRestoreInformation>(GameJson.Write(match))!));
    }
}
