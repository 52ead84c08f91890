using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Network;

/// The chapters that suit a girl.
public class CharacterRecommendEpisodeTask(int profileId)
    : ApiTask<CharacterRecommendEpisodeList>(Get, $"/orivelle_stairs/profiles/{profileId}/chapters/recommend_chapters")
{
    public CharacterRecommendEpisodeList? Result => Answer;
}

/// Asks whether the progress in the chapters is still kept the old way. The refusal 290006 says so.
public class MainMatchMigrateCheckTask() : ApiTask(Put, "/orivelle_stairs/chapters/check_and_migrate")
{
    public override float TimeoutSecond => 60;
}

/// Brings the progress in the chapters to the new way, once.
public class MainMatchMigrateTask() : ApiTask(Put, "/orivelle_stairs/chapters/migrate")
{
    public override float TimeoutSecond => 120;
    protected override bool RetryEnabledDefault => false;
}

/// The stages of several chapters at once.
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

/// The stages of a chapter.
public class StairChapterDetailTask(uint chapterId) : ApiTask<ChapterDetail>(Get, $"/orivelle_stairs/chapters/{chapterId}")
{
    public uint ChapterId => chapterId;
    public ChapterDetail? ChapterDetail => Answer;

    protected override void UpdateModel() => Player.ItemObtainingRoute.UnlockStagesByGameStageClear(Answer?.unlockStages ?? []);
}

/// The chapters that are open for a while only.
public class StairChapterEventTask() : ApiTask<Chapters>(Get, "/orivelle_stairs/series/event")
{
    public Chapters? Chapters => Answer;
}

/// One page of the chapters.
public class StairChapterSeriesTask(int pageNumerator)
    : ApiTask<Chapters>(Get, $"/orivelle_stairs/series/page/{pageNumerator}?denominator={PageDenominator}")
{
    /// Series on a page.
    public static int PageDenominator => SharedConstants.I.orivelleStairs.pageDenominator;
    public Chapters? Chapters => Answer;
}

/// What opens a chapter.
public class StairChapterUnlockConditionTask(uint chapterId) : ApiTask<UnlockConditionHolder>(Get, $"/orivelle_stairs/unlock_conditions/{chapterId}")
{
    public UnlockConditionHolder? UnlockCondition => Answer;

    public override float TimeoutSecond => 5;
}

/// The player has seen the stars.
public class StairDeleteObtainClearStarCacheTask(uint chapterId) : ApiTask(Delete, $"/orivelle_stairs/chapters/{chapterId}/obtain_clear_star_cache");

/// The player has been told about the new chapters of these series.
public class StairDeleteUnlockedChaptersCacheTask(List<uint>? seriesIds = null) : ApiTask(Delete, "/orivelle_stairs/chapters/cache")
{
    protected override void PrepareRequest() => AddRequestBody("seriesIds", seriesIds);
}

/// The opponent of a stage.
public class StairGameStageTask(uint stageId) : ApiTask<MatchDetail>(Get, $"/orivelle_stairs/game_stages/{stageId}")
{
    public MatchDetail? StairGameStage => Answer;
}

/// The stars won in a chapter since the last look.
public class StairGetObtainClearStarCacheTask(uint chapterId)
    : ApiTask<ObtainedClearStars>(Get, $"/orivelle_stairs/chapters/{chapterId}/obtain_clear_star_cache")
{
    /// A bit for each star.
    public uint ClearStars => Answer?.clearStars ?? 0;
}

/// The chapters opened since the last look.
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

/// The stories of a chapter.
public class StairStoryChapterStageTask(int chapterId) : ApiTask<StorySection>(Get, $"/orivelle_stairs/stories/{chapterId}")
{
    public StorySection? results => Answer;
}

/// The chapters whose stories the player has read.
public class StairStoryChapterTask() : ApiTask<StoryChapter>(Get, "/orivelle_stairs/stories")
{
    public List<int> GetResultIds() => Answer?.chapterIds ?? [];
}

/// The player has read the story of a stage.
public class StairStoryStageTask(int stageId) : ApiTask<StairStoryStage>(Patch, $"/orivelle_stairs/story_stages/{stageId}")
{
    public StairStoryStage? StairStoryStage => Answer;

    protected override void UpdateModel()
    {
        Player.ItemObtainingRoute.UnlockStagesByStoryStageClear(Answer?.nextStages ?? []);
        if (stageId == SharedConstants.I.orivelleStairs.firstStoryStageId) MarketingService.TrackEvent(MarketingDefine.TrackEvent.PlayFirstStoryStage);
    }
}
