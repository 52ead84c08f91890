/*
 * Declares the endpoint expectations for competitions and league matches, as rows that pair a
 * request with the task that makes it and the state expected afterwards. Competition rows that
 * depend on stored state call Enter first, run their task and then read the result back through
 * Cup, so the id 3 in Enter, Cup, the paths and the task arguments must agree. League rows seed
 * and read the status and opponent-list controllers instead. Other rows look only at what the task
 * itself exposes, and a few check the request alone.
 */
using Quorvin.Match;
using Quorvin.Model;

namespace Quorvin.Endpoints;

public partial class EndpointTests
{
    /// <summary>
    /// Looks competition 3 up again on each read, so a check sees the store as the task left it and
    /// not an earlier snapshot. The `!` only quiets the compiler: unless Enter or a task has stored
    /// competition 3, member access on the result fails with a null reference.
    /// </summary>
    static Competition Cup => Player.Competition.GetCompetitionById(3)!;

    /// <summary>
    /// Seeds the store with competition 3 alone, in one of three states. Enter(0) means not yet
    /// entered and has no Status, so the entry row proves that CompetitionEntryTask creates one,
    /// with point 10 and class 2 from the answer and localId 7 from its argument. Enter(1) means
    /// entered and still running. Enter(1, over: true) means ended and aggregated, which the
    /// result-reward row uses before expecting IsReceivedResultReward.
    /// </summary>
    static void Enter(int localId, bool over = false) => Player.Competition.Set(new()
    {
        Competitions =
        [
            new()
            {
                // EndAt takes the extremes 1 and long.MaxValue so that the outcome doesn't hang on
                // the clock. The Status numbers below are read back by rows: converting match
                // times moves the 3 remaining matches into HomeMatchCountForMatchTimesRewards and
                // leaves 0, and class promotion copies class 2 into BestCompetitionClassId.
                // Changing either number means changing those checks.
                Id = 3, LocalId = localId, EndAt = over ? 1 : long.MaxValue, IsAggregated = over,
                Status = localId == 0 ? null : new() { TodayRemainMatchCount = 3, CompetitionClassId = 2 },
            },
        ],
    });

    /// <summary>
    /// Some expected values are worked out by the task and are absent from the answer. Visitor
    /// draws are 5 matches - 2 wins - 1 loss = 2, and a score of 3 to 1 counts as a win. Drawing a
    /// set raises the seeded drawCount from 1 to 2, and retiring also empties the opponent list.
    /// Reward counts change name: class promotion turns `amount` into `quantity`, while league
    /// promotion does the reverse. In the unread row Enter must run before Cup is touched, since
    /// the flag is set on the Status it creates. The rate-reward row needs a VIP level in the
    /// master data, or First throws.
    /// </summary>
    static Row[] CompetitionRows =>
    [
        Wish("GET /competitions", () => new CompetitionTask(), answer: """{"competitions":[{"id":3,"endAt":9999999999}]}""",
            then: _ => Player.Competition is { CurrentCompetition.Id: 3, CacheExpActive: true }),
        Wish("GET /competitions/3", () => new CurrentCompetitionTask(3), answer: """{"point":40}""", given: () => Enter(1), then: _ => Cup.Status!.Point == 40),
        Wish("POST /competitions/3/entry", () => new CompetitionEntryTask(3, 7), """{"localId":7}""",
            """{"point":10,"competitionClassId":2,"isFirstEntry":true}""", given: () => Enter(0),
            then: _ => You.localId == 7 && Cup is { LocalId: 7, Status: { Point: 10, CompetitionClassId: 2 } } && Player.Competition.FirstEntry),
        Wish("GET /competitions/3/matches", () => new CompetitionMatchTask(3, 2, true), """{"competitionClassId":2,"isNationalChallenge":true}""",
            """{"matches":[{}]}""", then: task => task.MatchResponse!.matches.Count == 1),
        Wish("PUT /competitions/3/matches/rematch", () => new CompetitionRematchTask(3, 2, false), """{"competitionClassId":2,"isNationalChallenge":false}"""),
        Wish("PATCH /competitions/3/matches", () => new CompetitionMatchFixTask(3, 6, 2, false),
            """{"competitionClassId":2,"isNationalChallenge":false,"opponentUserId":6}"""),
        Wish("POST /competitions/3/matches/6/playball", () => new CompetitionPlayballTask(3, 6, [4]), """{"competition_challenge_tag_ids":[4]}""",
            """{"order":{}}""",
            then: task => task.DetailOrder!.matchType == MatchCommon.MatchType.Competition),
        Wish("GET /competitions/3/rankings", () => new CompetitionRankingTask(3, CompetitionRankingType.Area, 4), """{"rankingType":2,"detailId":4}""", "{}",
            then: task => task.RankingResponse != null),
        Wish("GET /competition/character_pitcher_statuses", () => new CompetitionPitcherStatusTask(), answer: "{}",
            then: _ => Player.CompetitionPitcherStatus.Data != null),
        Wish("POST /competitions/3/rewards/match_times_convert", () => new CompetitionMatchCountConversionTask(3), answer: """{"matchTimesRewards":[{}]}""",
            given: () => Enter(1),
            then: task => task.Rewards.Count == 1 && Cup is { HomeMatchCountForMatchTimesRewards: 3, Status.TodayRemainMatchCount: 0 }),
        Wish("POST /competitions/3/rewards/class_promotion", () => new CompetitionClassPromotionTask(3),
            answer: """{"classPromotionRewards":[{"giftableType":"Item::Medal","giftableId":1,"amount":5}]}""",
            given: () => Enter(1), then: task => task.Rewards is [{ giftableType: "Item::Medal", giftableId: 1, quantity: 5 }]
                && Cup.Status!.BestCompetitionClassId == 2),
        Wish("POST /competitions/3/rewards/result", () => new CompetitionResultRewardTask(3), given: () => Enter(1, over: true),
            then: _ => Cup.IsReceivedResultReward),
        Wish("GET /competition/champions", () => new CompetitionChampionsTask(), answer: """{"champions":[{}]}""",
            then: task => task.ChampionUsers!.Count == 1),
        Wish("GET /competition/champions/glorious_history", () => new CompetitionGloriousHistoryTask(),
            answer: """{"gloriousHistory":{"homeMatchWinCount":7,"homeMatchLoseCount":47}}""",
            then: task => task.GloriousHistory is { HomeMatchWinCount: 7, HomeMatchLoseCount: 47 }),

        Wish("GET /league_matches/status", () => new LeagueMatchStatusTask(), answer: """{"vipRate":5}""",
            then: _ => Player.LeagueMatchStatusController.Data!.vipRate == 5),
        Wish("GET /league_match/set_matches", () => new GetLeagueMatchOpponentTask(), answer: """{"opponents":[{}]}""",
            then: _ => Player.LeagueMatchOpponentListController.Data!.opponents.Count == 1),
        Wish("POST /league_match/set_matches/draw", () => new LeagueMatchDrawSetTask(), answer: """{"opponents":[{}]}""",
            given: () => Player.LeagueMatchStatusController.Set(new() { set = new() { drawCount = 1 } }),
            then: _ => Player.LeagueMatchOpponentListController.Data != null && Player.LeagueMatchStatusController.Data!.set!.drawCount == 2),
        Wish("GET /league_match/set_matches/next", () => new LeagueMatchOpponentOrderTask(), answer: """{"boss":{}}""",
            then: task => task.Response!.boss != null),
        Wish("GET /league_match/set_matches/3", () => new LeagueMatchOpponentOrderTask(3)),
        Wish("POST /league_matches/matches/playball", () => new LeagueMatchPlayBallTask(), answer: "{}"),
        Wish("DELETE /league_match/set_matches/retire", () => new LeagueMatchSetMatchesRetireTask(),
            answer: """{"set":{"matchCount":0},"continuousClearSetBonus":{"setCount":0}}""",
            given: () => Player.LeagueMatchStatusController.Set(new() { set = new() { matchCount = 4 } }),
            then: _ => Player.LeagueMatchStatusController.Data!.set!.matchCount == 0 && Player.LeagueMatchOpponentListController.Data == null),
        Wish("GET /league_match/career_statistic/histories", () => new LeagueMatchCareerStatisticTask(), answer: "{}", then: task => task.Response != null),
        Wish("GET /league_match/levels/promotions", () => new LeagueMatchPromotionTask(),
            answer: """{"leagueMatchPromotedLevels":[{"leagueMatchLevelId":2},{"leagueMatchLevelId":1,"rewardReceived":true}]}""",
            then: task => task.GetPromotedLevelIds() is [2, 1] && task.AlreadyReceivedPromotionReward(1) && !task.AlreadyReceivedPromotionReward(2)),
        Wish("POST /league_matches/recover_vip_top_medal_limit", () => new LeagueMatchRecoverVipTopMedalLimitTask(),
            answer: """{"user":{"freeStar":5},"vipTopMedalStatus":{"freeMedalNum":4}}""",
            given: () => Player.LeagueMatchStatusController.Set(new()),
            then: _ => You.freeStar == 5 && Player.LeagueMatchStatusController.Data!.vipTopMedalStatus!.freeMedalNum == 4),
        Wish("GET /competitions/3/matches/visitor_histories", () => new CompetitionVisitorHistoryTask(3),
            answer: """{"visitorMatchHistories":[{"userScore":3,"visitorUserScore":1}]}""",
            then: task => task.VisitorHistories is [{ Win: true }]),
        Wish("PUT /competitions/3/matches/visitor_histories/check_unread", () => new CompetitionVisitorUnreadTask(3),
            answer: """{"visitorMatchCount":5,"visitorMatchWinCount":2,"visitorMatchLoseCount":1}""",
            given: () => { Enter(1); Cup.Status!.HasUnreadVisitorMatchHistory = true; },
            then: task => task.VisitorGameConclusion!.VisitorMatchDrawCount == 2 && !Cup.Status!.HasUnreadVisitorMatchHistory),
        Wish("POST /league_match/levels/2/rewards", () => new LeagueMatchPromotionReceiveTask(2),
            answer: """{"leagueMatchLevelPromoteRewards":[{"giftableType":"Item::Medal","giftableId":1,"quantity":5}]}""",
            then: task => task.Response is [{ giftableType: "Item::Medal", giftableId: 1, amount: 5 }]),
        Wish("POST /league_match/rate_rewards/receive", () => new LeagueMatchReceiveRateRewardImmediateTask(), answer: """{"leagueMatchRateRewards":[1]}""",
            given: () =>
                Player.LeagueMatchStatusController.Set(new() { leagueMatchLevelId = Master.LeagueMatchLevel.ObjectList.First(level => level.IsVip).id }),
                then: task => task.RewardExist),
    ];
}
