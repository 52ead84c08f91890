/*
 * Declares the endpoint expectations for rankings, scarecrows, team contests and collecting
 * mobilisations. Rows that update an existing record seed it first, through Join, Collect or an
 * inline `given`, and then read the same Player store to see what the task merged, expired or
 * cleared. The seeds use id 3 to match the paths and task arguments.
 */
using Quorvin.Match;
using Quorvin.Model;

namespace Quorvin.Endpoints;

public partial class EndpointTests
{
    /// <summary>
    /// UserRanking and RankingRecord are linked caches. Fetching ranking 3 stores ranked 8 and must
    /// expire the matching record, which is seeded with expireAt long.MaxValue so that only the
    /// task can have expired it; fetching the records writes ranked 9 back into the seeded user
    /// ranking. A scarecrow ranking is filed under the requested id 2, although its answer carries
    /// rankingId 9. The opponent's batFirst is the inverse of the answer's, so true becomes false.
    /// </summary>
    static Row[] EventRows =>
    [
        Wish("GET /rankings", () => new RankingsTask(), answer: """{"rankings":[{"id":3}]}""", then: task => task.Rankings!.rankings is [{ id: 3 }]),
        Wish("GET /rankings/3", () => new UserRankingTask(3), answer: """{"rankingId":3,"ranked":8}""",
            given: () => Player.RankingRecord.Set(new() { rankingId = 3, expireAt = long.MaxValue }),
            then: _ => Player.UserRanking.Get(3) is { ranked: 8, IsExpired: false } && Player.RankingRecord.Get(3)!.IsExpired),
        Wish("GET /rankings/3/records", () => new RankingRecordsTask(3), answer: """{"userInfo":{"ranked":9}}""",
            given: () => Player.UserRanking.Set(new() { rankingId = 3 }),
            then: _ => Player.RankingRecord.Get(3) is { IsExpired: false } && Player.UserRanking.Get(3)!.ranked == 9),
        Wish("GET /rankings/3/matches", () => new RankingMatchTask(3, true), """{"isRematchMaking":true}""",
            """{"rankingMatches":[{"order":{"matchType":9}}]}""",
            then: task => task.RankingMatches!.rankingMatches[0].order!.matchType == MatchCommon.MatchType.RankingMatch),
        Wish("POST /rankings/3/matches/2/playball", () => new RankingMatchPlayballTask(3, MatchSlot.Unfair, MatchCommon.RankingTicketType.Special, 3),
            """{"ticket_type":1,"difficulty_id":3}""",
            """{"rankingMatch":{}}""", then: task => task.RankingMatch != null),
        Wish("POST /rankings/3/rewards", () => new RankingRewardTask(3)),

        Wish("GET /scarecrows", () => new ScarecrowsTask(), answer: """{"scarecrows":[{"id":3}]}""",
            then: _ => Player.Scarecrow.Data!.scarecrows is [{ id: 3 }]),
        Wish("GET /scarecrows/3", () => new ScarecrowDetailTask(3), answer: """{"ticketNum":2}""", then: _ => Player.ScarecrowDetail.Data!.ticketNum == 2),
        Wish("GET /scarecrows/3/matches", () => new ScarecrowMatchTask(3),
            answer: """{"schoolName":"A","schoolSuffix":1,"batFirst":true,"order":{"characters":[{"id":5}]}}""",
            then: task =>
                task.ScarecrowMatch!.GetOpponentMatchConfirmationUser() is { schoolName: "A", schoolSuffix: 1, batFirst: false, characters: [{ id: 5 }] }),
        Wish("POST /scarecrows/3/matches/playball", () => new ScarecrowPlayballTask(3, true, 500), """{"isRegulationValid":true,"teamGradeScore":500}"""),
        Wish("GET /scarecrows/3/rankings/2/show", () => new ScarecrowRankingTask(3, 2), answer: """{"rankingId":9}""",
            then: _ => Player.ScarecrowRanking.Get(2)!.RankingRecord.rankingId == 9),
        Wish("POST /scarecrows/3/rewards", () => new ScarecrowRewardTask(3)),

        Wish("GET /team_contests", () => new TeamContestTask(), answer: """{"contest":{"teamContestId":3}}""", given: () => You.youthRank = 999,
            then: _ => Player.TeamContest.Current!.teamContestId == 3),
        Wish("GET /team_contests/3", () => new TeamContestBattleTask(3), answer: """{"youthRankAtEntry":5,"battles":[],"totalPoints":[{}]}""", given: Join,
            then: _ => Player.TeamContest.Current is { YouthRankAtEntry: 5, ContestBattles: [], totalPoints.Count: 1 }),
        Wish("GET /team_contests/3/battles/4/rankings", () => new TeamContestBattleRankingTask(3, 4), answer: """{"scores":[{}]}""",
            then: task => task.Scores!.Count == 1),
        Wish("POST /team_contests/3/entry", () => new TeamContestEntryTask(3, 1), """{"teamId":1}""", """{"teamId":2}""", given: Join,
            then: _ => Player.TeamContest.Current!.teamId == 2),
        Wish("POST /team_contests/3/rewards", () => new TeamContestRewardTask(3), given: Join, then: _ => Player.TeamContest.Current!.isReceived),
        Wish("GET /collecting_mobilisations", () => new CollectingMobilisationPreviewTask(), answer: """{"collectingMobilisation":{"id":0}}""", given: Collect,
            then: _ => Player.CollectingMobilisation.Current == null),
        Wish("GET /collecting_mobilisations/3", () => new CollectingMobilisationDetailTask(3),
            answer: """{"totalAmount":100,"rewardSets":[{"requireAmount":50}]}""",
            given: Collect, then: _ => Player.CollectingMobilisation.Current is { totalAmount: 100, rewardSets: [{ requireAmount: 50 }] }),
    ];

    /// <summary>
    /// Seeds mobilisation 3 for both rows. The preview answer has id 0, which must turn Current
    /// into null; without a seed that check could pass on an empty store. The detail answer has no
    /// id, and its totalAmount and rewardSets must show up on Current.
    /// </summary>
    static void Collect() => Player.CollectingMobilisation.Set(new() { collectingMobilisation = new() { id = 3 } });

    /// <summary>
    /// Makes contest 3 the current one for the battle, entry and reward rows, whose checks go
    /// through Current. Entry asks for team 1 but is answered with team 2, and the answer wins. The
    /// reward row names no answer, so isReceived is set by the task.
    /// </summary>
    static void Join() => Player.TeamContest.Set(new() { teamContestId = 3 });
}
