using Quorvin.Model.Master;
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.LocalServer;

/// The stair of chapters and stages, as the player finds it.
sealed class Stairs : Feature
{
    const int MainTab = 0;

    public Stairs()
    {
        Put("/orivelle_stairs/chapters/check_and_migrate", _ => { });
        Get("/orivelle_stairs/series/page/{0}?denominator={1}", c => c.Number(0) == 1 ? Chapters(c) : new());
        Get("/orivelle_stairs/chapters/{0}", c => Detail(c, c.Number(0)));
        Get("/orivelle_stairs/chapters/cache", c => new UnlockedChaptersCacheResponse { unlockedChapters = c.Save.Stair.newChapters });
        Delete("/orivelle_stairs/chapters/cache", c => c.Save.Stair.newChapters.Clear());
        Get("/orivelle_stairs/unlock_conditions/{0}", c => new UnlockConditionHolder { unlockCondition = ConditionOf(c, c.Number(0)) });
        Get("/orivelle_stairs/game_stages/{0}", c => Fixtures.Detail(c.Content, StageOf(c, c.Number(0))));
        Patch("/orivelle_stairs/story_stages/{0}", c => Read(c, c.Number(0)));
    }

    public static OrivelleStairsGameStage StageOf(Call c, int id)
    {
        var stage = Master.OrivelleStairsGameStage.Get(id);
        Refusal.Unless(stage != null && c.Save.Stair.stages.ContainsKey(id), Reason.StageClosed);
        return stage!;
    }

    /// Opens what the school has earned by now.
    public static void Open(GameContent content, Save save, long now)
    {
        var stair = save.Stair;
        foreach (var unlock in content.Table<Unlock>())
            if (unlock.youthRank > save.User.youthRank || unlock.afterStage != 0 && stair.stages.GetValueOrDefault(unlock.afterStage) is not { cleared: true }) continue;
            else if (unlock.kind != "chapter") stair.stages.TryAdd(unlock.id, new() { openedAt = now });
            else if (stair.chapters.TryAdd(unlock.id, new() { openedAt = now })) stair.newChapters.Add((uint)unlock.id);
    }

    static Chapters Chapters(Call c) => new()
    {
        chapters = [.. Master.OrivelleStairsChapter.Where(chapter => chapter.tabCategory == MainTab).Select(chapter => Summary(c, chapter.id))],
    };

    static Chapter Summary(Call c, int chapter)
    {
        var stair = c.Save.Stair;
        var stages = Master.OrivelleStairsGameStage.Where(stage => stage.chapterId == chapter).Select(stage => stair.stages.GetValueOrDefault(stage.id)).ToArray();
        var stories = Master.OrivelleStairsStoryStage.Where(story => story.chapterId == chapter).Select(story => stair.stages.GetValueOrDefault(story.id));
        bool open = stair.chapters.ContainsKey(chapter), clear = stages.All(stage => stage is { cleared: true });
        return new()
        {
            chapterId = (uint)chapter,
            state = open ? 0 : 1,
            unlocked = open,
            flag = !stages.Any(stage => stage is { starts: > 0 }) ? ChapterFlag.IsNew
                : !clear ? 0
                : stories.All(story => story is { cleared: true }) ? ChapterFlag.IsClear | ChapterFlag.IsComplete
                : ChapterFlag.IsClear,
        };
    }

    static ChapterDetail Detail(Call c, int chapter)
    {
        Refusal.Unless(Master.OrivelleStairsChapter.Get(chapter) != null, Reason.StageClosed);
        var matches = Master.OrivelleStairsGameStage.Where(stage => stage.chapterId == chapter).Select(stage => MatchStage(c, stage)).ToArray();
        var stories = Master.OrivelleStairsStoryStage.Where(story => story.chapterId == chapter).Select(story => StoryStage(c, story)).ToArray();
        var detail = new ChapterDetail
        {
            enemyScoreMin = matches.Select(stage => stage.enemyScore).DefaultIfEmpty().Min(),
            enemyScoreMax = matches.Select(stage => stage.enemyScore).DefaultIfEmpty().Max(),
            attentionRewards = [.. matches.SelectMany(stage => stage.firstWinRewards).Where(reward => reward.isAttractive)],
            point = c.Save.Stair.chapters.GetValueOrDefault(chapter)?.cheers ?? 0,
            // The first story opens the chapter, the others close it.
            stages = [.. stories.Take(1), .. matches, .. stories.Skip(1)],
        };
        foreach (var stage in detail.stages)
            if (c.Save.Stair.stages.GetValueOrDefault((int)stage.stageId) is { seen: false } opened)
            {
                detail.unlockStages.Add(new() { stageId = stage.stageId, stageType = stage.stageType });
                opened.seen = true;
            }
        return detail;
    }

    static Stage MatchStage(Call c, OrivelleStairsGameStage stage)
    {
        var record = c.Save.Stair.stages.GetValueOrDefault(stage.id);
        var condition = Master.OrivelleStairsGameStageWinCondition.FirstOrDefault(row => row.gameStageId == stage.id);
        var ofMatch = Master.MatchWinCondition.Get(condition?.matchWinConditionId ?? 0);
        return Common(c, stage.id, new()
        {
            stageType = StageType.Match,
            title = stage.title,
            titlePrefix = stage.titlePrefix,
            isBonus = stage.isBonus,
            resourceAmount = Master.OrivelleStairsGameStageRequireResource.Get(stage.orivelleStairsGameStageRequireResourceId)?.amount ?? 0,
            orivelleStairsGameStageRequireResourceId = stage.orivelleStairsGameStageRequireResourceId,
            enemyScore = Fixtures.SchoolOf(c.Content, stage).PointsBy(c.Content),
            currentWinStreak = (uint)(record?.streak ?? 0),
            bestMatchGrade = record?.mostCheers ?? -1,
            dropRewards = [.. c.Content.Table<Drop>().Where(drop => drop.stageId == stage.id).Select(drop => Shown(drop.giftableType, drop.giftableId, drop.quantity, false))],
            firstWinRewards = [.. FirstWinRewards(c, stage.id).Select(row => Shown(row.giftableType, row.giftableId, row.quantity, row.isAttractive))],
            winCondition = condition == null ? null : new()
            {
                pointConditionExists = ofMatch != null,
                point = (uint)(ofMatch?.value1 ?? 0),
                winStreakConditionExists = condition.requireConditionClearStreak > 1,
                winStreak = (uint)condition.requireConditionClearStreak,
            },
        });
    }

    static Stage StoryStage(Call c, OrivelleStairsStoryStage story) => Common(c, story.id, new()
    {
        stageType = StageType.Story,
        title = story.title,
        titlePrefix = story.titlePrefix,
        isBonus = story.isBonus,
        firstWinRewards = [Shown(story.giftableType, story.giftableId, story.quantity, story.isAttractive)],
    });

    static Stage Common(Call c, int id, Stage stage)
    {
        var record = c.Save.Stair.stages.GetValueOrDefault(id);
        stage.stageId = (uint)id;
        stage.state = record == null ? 1 : 0;
        stage.cleared = record is { cleared: true };
        stage.isNew = record is { starts: 0, cleared: false };
        if (record == null && c.Content.Table<Unlock>().Get(id) is { } unlock)
            stage.unlockCondition = new() { stageName = StageName(c, unlock.afterStage), youthRank = unlock.youthRank };
        return stage;
    }

    public static IEnumerable<OrivelleStairsGameStageFirstWinReward> FirstWinRewards(Call c, int stage) =>
        Master.OrivelleStairsGameStageFirstWinReward.Where(row => row.gameStageId == stage);

    static Reward Shown(string type, int id, int quantity, bool attractive) => new() { giftableType = type, giftableId = id, quantity = quantity, isAttractive = attractive };

    static UnlockCondition ConditionOf(Call c, int chapter)
    {
        var unlock = c.Content.Table<Unlock>().Get(chapter) ?? throw new Refusal(Reason.StageClosed);
        var after = Master.OrivelleStairsGameStage.Get(unlock.afterStage);
        return new()
        {
            chapterId = (uint)(after?.chapterId ?? 0),
            chapterName = Master.OrivelleStairsChapter.Get(after?.chapterId ?? 0)?.title ?? "",
            stageName = StageName(c, unlock.afterStage),
            youthRank = unlock.youthRank == 0 ? "" : $"{unlock.youthRank}",
        };
    }

    static string StageName(Call c, int stage) => Master.OrivelleStairsGameStage.Get(stage) is { } row ? $"{row.titlePrefix} {row.title}" : "";

    // Read again, a story gives nothing more.
    static StairStoryStage Read(Call c, int id)
    {
        var story = Master.OrivelleStairsStoryStage.Get(id);
        Refusal.Unless(story != null && c.Save.Stair.stages.ContainsKey(id), Reason.StageClosed);
        var record = c.Save.Stair.stages[id];
        if (record.cleared) return new();
        record.cleared = true;
        Rewards.Give(c, story!.giftableType, story.giftableId, story.quantity);
        var before = c.Save.Stair.stages.Keys.ToHashSet();
        Open(c.Content, c.Save, c.Now);
        return new()
        {
            rewards = [Shown(story.giftableType, story.giftableId, story.quantity, story.isAttractive)],
            nextStages = [.. c.Save.Stair.stages.Keys.Except(before).Select(next => new NextStage { nextStageId = (uint)next, stageType = Master.OrivelleStairsGameStage.Get(next) == null ? StageType.Story : StageType.Match })],
        };
    }
}
