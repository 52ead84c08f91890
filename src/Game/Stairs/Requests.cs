using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Network;

/// Loads the chapters that suit a girl.
public class CharacterRecommendEpisodeTask(int profileId)
    : ApiTask<CharacterRecommendEpisodeList>(Get, $"/orivelle_stairs/profiles/{profileId}/chapters/recommend_chapters")
{
    public CharacterRecommendEpisodeList? Result => Answer;
}

/// Asks whether the progress in the chapters still has the old format. If so, the server refuses with 290006.
public class MainMatchMigrateCheckTask() : ApiTask(Put, "/orivelle_stairs/chapters/check_and_migrate")
{
    public override float TimeoutSecond => 60;
}

/// Converts the progress in the chapters to the new format, once.
public class MainMatchMigrateTask() : ApiTask(Put, "/orivelle_stairs/chapters/migrate")
{
    public override float TimeoutSecond => 120;
    protected override bool RetryEnabledDefault => false;
}

/// Loads the stages of several chapters.
public class StairChapterDetailBulkTask(List<uint> chapterIds) : ApiTask<ChapterDetailBulk>(Get, "/orivelle_stairs/chapters/bulk")
{
    public ChapterDetailBulk? Response => Answer;

    public override float TimeoutSecond => 30;

    protected override void PrepareRequest() => AddRequestBody("chapterIds", chapterIds);

    protected override void UpdateModel()
    {
        foreach (var chapter in Answer?.chapters ?? [])
            if (chapter.details != null) Player.ItemObtainingRoute.UnlockStagesByGameStageClear(chapter.details.unlockStages);
    }
}

/// Loads the stages of a chapter.
public class StairChapterDetailTask(uint chapterId) : ApiTask<ChapterDetail>(Get, $"/orivelle_stairs/chapters/{chapterId}")
{
    public uint ChapterId => chapterId;
    public ChapterDetail? ChapterDetail => Answer;

    protected override void UpdateModel() => Player.ItemObtainingRoute.UnlockStagesByGameStageClear(Answer?.unlockStages ?? []);
}

/// Loads the temporary chapters.
public class StairChapterEventTask() : ApiTask<Chapters>(Get, "/orivelle_stairs/series/event")
{
    public Chapters? Chapters => Answer;
}

/// Loads one page of the chapters.
public class StairChapterSeriesTask(int pageNumerator)
    : ApiTask<Chapters>(Get, $"/orivelle_stairs/series/page/{pageNumerator}?denominator={PageDenominator}")
{
    /// The number of series per page.
    public static int PageDenominator => SharedConstants.I.orivelleStairs.pageDenominator;
    public Chapters? Chapters => Answer;
}

/// Loads the condition that unlocks a chapter.
public class StairChapterUnlockConditionTask(uint chapterId) : ApiTask<UnlockConditionHolder>(Get, $"/orivelle_stairs/unlock_conditions/{chapterId}")
{
    public UnlockConditionHolder? UnlockCondition => Answer;

    public override float TimeoutSecond => 5;
}

/// Reports that the player has seen the new stars.
public class StairDeleteObtainClearStarCacheTask(uint chapterId) : ApiTask(Delete, $"/orivelle_stairs/chapters/{chapterId}/obtain_clear_star_cache");

/// Reports that the player has seen the new chapters of these series.
public class StairDeleteUnlockedChaptersCacheTask(List<uint>? seriesIds = null) : ApiTask(Delete, "/orivelle_stairs/chapters/cache")
{
    protected override void PrepareRequest() => AddRequestBody("seriesIds", seriesIds);
}

/// Loads the opponent of a stage.
public class StairGameStageTask(uint stageId) : ApiTask<MatchDetail>(Get, $"/orivelle_stairs/game_stages/{stageId}")
{
    public MatchDetail? StairGameStage => Answer;
}

/// Loads the stars that were won in a chapter since the last visit.
public class StairGetObtainClearStarCacheTask(uint chapterId)
    : ApiTask<ObtainedClearStars>(Get, $"/orivelle_stairs/chapters/{chapterId}/obtain_clear_star_cache")
{
    /// One bit for each star.
    public uint ClearStars => Answer?.clearStars ?? 0;
}

/// Loads the chapters that were unlocked since the last visit.
public class StairGetUnlockedChaptersCacheTask() : ApiTask<UnlockedChaptersCacheResponse>(Get, "/orivelle_stairs/chapters/cache")
{
    public List<uint> UnlockedChapters => Answer?.unlockedChapters ?? [];

    protected override void UpdateModel() => Player.ItemObtainingRoute.UnlockChapters(UnlockedChapters);
}

/// Starts the match of a stage. The match engine reads <see cref="ApiTask.ResponseText"/>.
public class StairPlayballTask(int stageId, int chapterId) : ApiTask(Post, $"/orivelle_stairs/game_stages/{stageId}/playball")
{
    protected override bool Parse() => true;

    protected override void UpdateModel()
    {
        if (Master.OrivelleStairsChapter.Get(chapterId) is { IsFestival: true }) MarketingService.TrackEvent(MarketingDefine.TrackEvent.PlayEventGameStage);
        if (stageId == SharedConstants.I.orivelleStairs.firstGameStageId) MarketingService.TrackEvent(MarketingDefine.TrackEvent.PlayFirstGameStage);
        if (ChapterEvent is { } name) MarketingService.TrackEvent(name);
    }

    string? ChapterEvent => chapterId switch
    {
        MarketingDefine.Constant.ItemEventChapterId => MarketingDefine.TrackEvent.PlayItemStage,
        MarketingDefine.Constant.MondayEventChapterId => MarketingDefine.TrackEvent.PlayMondayStage,
        MarketingDefine.Constant.ExpEventChapterId => MarketingDefine.TrackEvent.PlayExpStage,
        _ => null,
    };
}

/// Loads the stories of a chapter.
public class StairStoryChapterStageTask(int chapterId) : ApiTask<StorySection>(Get, $"/orivelle_stairs/stories/{chapterId}")
{
    public StorySection? results => Answer;
}

/// Loads the chapters whose stories the player has read.
public class StairStoryChapterTask() : ApiTask<StoryChapter>(Get, "/orivelle_stairs/stories")
{
    public List<int> GetResultIds() => Answer?.chapterIds ?? [];
}

/// Reports that the player has read the story of a stage.
public class StairStoryStageTask(int stageId) : ApiTask<StairStoryStage>(Patch, $"/orivelle_stairs/story_stages/{stageId}")
{
    public StairStoryStage? StairStoryStage => Answer;

    protected override void UpdateModel()
    {
        Player.ItemObtainingRoute.UnlockStagesByStoryStageClear(Answer?.nextStages ?? []);
        if (stageId == SharedConstants.I.orivelleStairs.firstStoryStageId) MarketingService.TrackEvent(MarketingDefine.TrackEvent.PlayFirstStoryStage);
    }
}
