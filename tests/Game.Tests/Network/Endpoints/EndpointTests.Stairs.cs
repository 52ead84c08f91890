/*
 * Declares the endpoint expectations for the stairs chapters, stages and stories, match skipping
 * and the game-set report. Rows about unlocking call Lock to seed ItemObtainingRoute with a locked
 * chapter and stage, then read the flags back after the task has applied its answer. The other
 * rows check the request, the parsed result, or the timeout and retry settings on the task.
 * GameSet builds the one task that needs several calls before it is sent.
 */
using Quorvin.Model;
namespace Quorvin.Endpoints;

public partial class EndpointTests
{
    /// <summary>
    /// Reads the first stage of the first chapter by position, so it works only after Lock has
    /// seeded the route and fails on an empty one.
    /// </summary>
    static GameStageState Stage => Player.ItemObtainingRoute.Data!.chapters[0].gameStages[0];

    /// <summary>
    /// Starts chapter 8 and its stage 80 locked, so an open flag afterwards is the task's doing.
    /// Stage type decides the outcome: an unlock entry for stage 80 with stageType 0 opens it in
    /// the bulk row, while the same id with stageType 1 leaves it locked in the single-chapter row.
    /// The cache row opens the chapter itself through unlockedChapters [8].
    /// </summary>
    static void Lock() => Player.ItemObtainingRoute.Set(
        new([], [new() { chapterId = 8, chapterLocked = true, gameStages = [new() { gameStageId = 80, stageLocked = true }] }], int.MaxValue));

    /// <summary>
    /// The series row replaces SharedConstants.I as a whole, because the `denominator=5` in its
    /// path comes from pageDenominator there. For skips, a last argument of 1 adds recoverItemId to
    /// the body and 0 leaves the field out.
    /// </summary>
    static Row[] StairRows =>
    [
        Wish("PUT /orivelle_stairs/chapters/check_and_migrate", () => new MainMatchMigrateCheckTask(), then: task => task.TimeoutSecond == 60),
        Wish("PUT /orivelle_stairs/chapters/migrate", () => new MainMatchMigrateTask(), then: task => task is { TimeoutSecond: 120, RetryEnabled: false }),
        Wish("GET /orivelle_stairs/series/event", () => new StairChapterEventTask(), answer: """{"isSorvaneDay":true}""",
            then: task => task.Chapters!.isSorvaneDay),
        Wish("GET /orivelle_stairs/series/page/2?denominator=5", () => new StairChapterSeriesTask(2), answer: "{}",
            given: () => SharedConstants.I = new() { orivelleStairs = new() { pageDenominator = 5 } }, then: task => task.Chapters != null),
        Wish("GET /orivelle_stairs/unlock_conditions/8", () => new StairChapterUnlockConditionTask(8), answer: "{}",
            then: task => task.UnlockCondition != null && task.TimeoutSecond == 5),
        Wish("DELETE /orivelle_stairs/chapters/8/obtain_clear_star_cache", () => new StairDeleteObtainClearStarCacheTask(8)),
        Wish("GET /orivelle_stairs/chapters/8/obtain_clear_star_cache", () => new StairGetObtainClearStarCacheTask(8), answer: """{"clearStars":5}""",
            then: task => task.ClearStars == 5),
        Wish("DELETE /orivelle_stairs/chapters/cache", () => new StairDeleteUnlockedChaptersCacheTask([1, 2]), """{"seriesIds":[1,2]}"""),
        Wish("GET /orivelle_stairs/game_stages/8", () => new StairGameStageTask(8), answer: """{"schoolName":"A"}""",
            then: task => task.StairGameStage!.schoolName == "A"),
        Wish("POST /orivelle_stairs/game_stages/8/playball", () => new StairPlayballTask(8, 2000001), answer: """{"seed":1}""",
            then: task => task.ResponseText == """{"seed":1}"""),
        Wish("GET /orivelle_stairs/stories", () => new StairStoryChapterTask(), answer: """{"chapterIds":[4]}""", then: task => task.GetResultIds() is [4]),
        Wish("GET /orivelle_stairs/stories/4", () => new StairStoryChapterStageTask(4), answer: """{"stageIds":[9]}""",
            then: task => task.results!.stageIds is [9]),
        Wish("GET /orivelle_stairs/profiles/1/chapters/recommend_chapters", () => new CharacterRecommendEpisodeTask(1), answer: """{"chapters":[{}]}""",
            then: task => task.Result!.chapters.Count == 1),
        Wish("POST /orivelle_stairs/game_stages/8/skip", () => new MatchSkipTask(8, 3, 1), """{"skipCount":3,"recoverItemId":901}""",
            """{"gainYouthPoint":4}""", then: task => task.Result!.gainYouthPoint == 4),
        Wish("POST /orivelle_stairs/game_stages/8/skip", () => new MatchSkipTask(8, 3, 0), """{"skipCount":3}"""),
        Wish("POST /match/gameset", () => new GameSetTask(), """{"requestLive":false,"isSkip":false}""", "{}", then: task => task.GameSetContent != null),
        Wish("POST /match/gameset", () => GameSet(),
            """{"playerScore":3,"rivalScore":1,"seed":"5","logicVersion":"1","operationHistory":"a","requestLive":false,"isSkip":true}"""),
        Wish("GET /orivelle_stairs/chapters/bulk", () => new StairChapterDetailBulkTask([8]), """{"chapterIds":[8]}""",
            """{"chapters":[{"chapterId":8,"details":{"unlockStages":[{"stageType":0,"stageId":80}]},"clearStarCache":5}]}""", given: Lock,
            then: task => task.Response!.chapters is [{ clearStarCache: 5 }] && task.TimeoutSecond == 30 && Stage is { stageLocked: false }),
        Wish("GET /orivelle_stairs/chapters/8", () => new StairChapterDetailTask(8), answer: """{"unlockStages":[{"stageType":1,"stageId":80}]}""",
            given: Lock, then: task => task.ChapterDetail != null && Stage.stageLocked),
        Wish("GET /orivelle_stairs/chapters/cache", () => new StairGetUnlockedChaptersCacheTask(), answer: """{"unlockedChapters":[8]}""", given: Lock,
            then: task => task.UnlockedChapters is [8] && !Player.ItemObtainingRoute.Data!.chapters[0].chapterLocked),
        Wish("PATCH /orivelle_stairs/story_stages/9", () => new StairStoryStageTask(9), answer: """{"nextStages":[{"stageType":0,"nextStageId":80}]}""",
            given: Lock, then: _ => !Stage.stageLocked),
    ];

    /// <summary>
    /// Builds a filled-in game-set task, in contrast to the bare one in the row before it, whose
    /// body has just requestLive and isSkip, both false.
    /// </summary>
    static GameSetTask GameSet()
    {
        var task = new GameSetTask();
        // The arguments become playerScore 3, rivalScore 1, seed "5" and logicVersion "1", in that
        // order; the last two stay strings in the JSON.
        task.AddValidationInfoToRequestBody(3, 1, "5", "1");
        task.AddHistoryToRequestBody("a");
        // Turns isSkip from its default false to true and leaves requestLive false.
        task.SetSkip();
        return task;
    }
}
