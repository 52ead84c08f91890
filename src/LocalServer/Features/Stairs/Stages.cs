/*
 * Lists the games and stories of a chapter as this player sees them, and handles the reading of
 * stories. Detail builds the list through Game and Story, and both pass their stage to Common,
 * which adds what the save knows. A stage is open when the save has a record under its id; Of and
 * Read refuse it otherwise, and Common shows what unlocks it. Games and stories share these
 * records, so their ids mustn't overlap.
 */
using Quorvin.Model.Master;
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.LocalServer;

/// The games and stories of a chapter.
sealed class Stages : Feature
{
    public Stages()
    {
        Get("/orivelle_stairs/chapters/{0}", c => Detail(c, c.Number(0)));
        // Each id goes through Detail, so one unknown chapter refuses the whole bulk request.
        Get("/orivelle_stairs/chapters/bulk", c => new ChapterDetailBulk { chapters = [.. c.Read<int[]>("chapterIds").Select(id => Entry(c, id))] });
        Get("/orivelle_stairs/game_stages/{0}", c => Fixtures.Detail(c, Of(c, c.Number(0))));
        Patch("/orivelle_stairs/story_stages/{0}", c => Read(c, c.Number(0)));
    }

    /// Refuses the request if the player can't play the stage.
    public static OrivelleStairsGameStage Of(Call c, int id)
    {
        var stage = Master.OrivelleStairsGameStage.Get(id);
        Refusal.Unless(stage != null && c.Save.Stair.stages.ContainsKey(id), Reason.StageClosed);
        // The result isn't used; the call is there only for what ChapterOf itself does with the
        // chapter.
        Stairs.ChapterOf(c, stage!.chapterId);
        return stage;
    }

    static ChapterDetailBulk.Entry Entry(Call c, int chapter) =>
        new() { chapterId = (uint)chapter, details = Detail(c, chapter), clearStarCache = Stairs.StarsToCelebrate(c, chapter) };

    static ChapterDetail Detail(Call c, int chapter)
    {
        // Only unknown chapters are refused. One that the player hasn't opened yet is still
        // listed, with 0 points and its stages locked.
        Refusal.Unless(Master.OrivelleStairsChapter.Get(chapter) != null, Reason.StageClosed);
        // The array makes Game run once per stage, although the games are used four times below.
        // That matters because Game asks RivalStrength.Of, which can store the strength of an
        // opponent in the save.
        var games = Master.OrivelleStairsGameStage.Where(stage => stage.chapterId == chapter).OrderBy(stage => stage.id)
            .Select(stage => Game(c, stage)).ToArray();
        var stories = Master.OrivelleStairsStoryStage.Where(story => story.chapterId == chapter).Select(story => Story(c, story));
        // DefaultIfEmpty gives 0 for a chapter without games, where Min and Max would otherwise
        // throw.
        var detail = new ChapterDetail
        {
            enemyScoreMin = games.Select(stage => stage.enemyScore).DefaultIfEmpty().Min(),
            enemyScoreMax = games.Select(stage => stage.enemyScore).DefaultIfEmpty().Max(),
            attentionRewards = [.. games.SelectMany(stage => stage.firstWinRewards).Where(reward => reward.isAttractive)],
            point = c.Save.Stair.chapters.GetValueOrDefault(chapter)?.cheers ?? 0,
            skipFreeTicket = Skips.FreeTickets(c),
            stages = [.. games, .. stories],
        };
        // Stages that were never visibly locked aren't announced as unlocked.
        detail.unlockStages.AddRange(from stage in detail.stages
            where c.Save.Stair.stages.GetValueOrDefault((int)stage.stageId) is { seen: false, cleared: false }
                && c.Save.Stair.IsCleared(c.Content.Table<Unlock>().Get((int)stage.stageId)?.afterStage ?? 0)
            select new UnlockStage { stageId = stage.stageId, stageType = stage.stageType });
        return detail;
    }

    static Stage Game(Call c, OrivelleStairsGameStage stage)
    {
        var record = c.Save.Stair.stages.GetValueOrDefault(stage.id);
        var condition = stage.WinCondition;
        var rival = Fixtures.SchoolOf(c.Content, stage);
        // Only a condition of type 0 can be shown as a number of points. With another type, or no
        // condition, cheers is null and the stage reports no point condition.
        var cheers = Master.MatchWinCondition.Get(condition?.matchWinConditionId ?? 0) is { conditionType: 0 } wanted ? wanted : null;
        // Without a record the streak is 0 and the best grade -1. Drops count as certain from 100
        // percent, which agrees with the roll in StairMatches.Drops. A required streak of 1 isn't
        // announced as a streak, since a single victory is enough for it.
        return Common(c, stage.id, new()
        {
            stageType = StageType.Match,
            title = stage.title,
            titlePrefix = stage.titlePrefix,
            isBonus = stage.isBonus,
            resourceAmount = stage.Price?.amount ?? 0,
            orivelleStairsGameStageRequireResourceId = stage.orivelleStairsGameStageRequireResourceId,
            school = rival.name,
            schoolSuffix = rival.suffix,
            enemyScore = RivalStrength.Of(c, stage),
            recommendedTeamGrade = RivalStrength.RecommendedGrade(c, stage),
            currentWinStreak = (uint)(record?.streak ?? 0),
            isStarterResting = Fixtures.IsStarterResting(record),
            beatenScore = RivalStrength.WhenBeaten(c, stage),
            bestMatchGrade = record?.mostCheers ?? -1,
            dropRewards = [.. c.Content.Table<Drop>().Where(drop => drop.stageId == stage.id)
                .Select(drop => new Reward { giftableType = drop.giftableType, giftableId = drop.giftableId, quantity = drop.quantity,
                    isCertain = drop.percent >= 100 })],
            firstWinRewards = [.. FirstWinRewards(stage.id).Select(row => Shown(row.giftableType, row.giftableId, row.quantity, row.isAttractive))],
            winCondition = condition == null ? null : new()
            {
                pointConditionExists = cheers != null,
                point = (uint)(cheers?.value1 ?? 0),
                winStreakConditionExists = condition.requireConditionClearStreak > 1,
                winStreak = (uint)condition.requireConditionClearStreak,
            },
        });
    }

    /// <summary>
    /// The reward for reading takes the place of the first win rewards, because Read also gives it
    /// only once.
    /// </summary>
    static Stage Story(Call c, OrivelleStairsStoryStage story) => Common(c, story.id, new()
    {
        stageType = StageType.Story,
        title = story.title,
        titlePrefix = story.titlePrefix,
        isBonus = story.isBonus,
        firstWinRewards = [Shown(story.giftableType, story.giftableId, story.quantity, story.isAttractive)],
    });

    /// <summary>
    /// Completes a game or story with what depends on the player. No record means locked, which is
    /// state 1, and only then is the unlock condition looked up.
    /// </summary>
    static Stage Common(Call c, int id, Stage stage)
    {
        var record = c.Save.Stair.stages.GetValueOrDefault(id);
        stage.stageId = (uint)id;
        stage.state = record == null ? 1 : 0;
        stage.cleared = record is { cleared: true };
        // Reading a story sets cleared but doesn't raise starts, so starts alone would keep a read
        // story new.
        stage.isNew = record is { starts: 0, cleared: false };
        if (record == null) stage.unlockCondition = ConditionOf(c, id);
        return stage;
    }

    /// The condition that unlocks a stage or chapter.
    public static StageUnlockCondition? ConditionOf(Call c, int id) => c.Content.Table<Unlock>().Get(id) is { } unlock
        ? new() { stageName = Master.OrivelleStairsGameStage.Get(unlock.afterStage)?.titlePrefix ?? "", youthRank = unlock.youthRank } : null;

    /// <summary>
    /// The stage list and StairMatches.Clear both use these rows, so the rewards shown are the ones
    /// that are given.
    /// </summary>
    public static IEnumerable<OrivelleStairsGameStageFirstWinReward> FirstWinRewards(int stage) =>
        Master.OrivelleStairsGameStageFirstWinReward.Where(row => row.gameStageId == stage);

    static Reward Shown(string type, int id, int quantity, bool attractive) =>
        new() { giftableType = type, giftableId = id, quantity = quantity, isAttractive = attractive };

    // Reading a story again brings no reward.
    static StairStoryStage Read(Call c, int id)
    {
        var story = Master.OrivelleStairsStoryStage.Get(id);
        Refusal.Unless(story != null && c.Save.Stair.stages.ContainsKey(id), Reason.StageClosed);
        Stairs.ChapterOf(c, story!.chapterId);
        var record = c.Save.Stair.stages[id];
        if (record.cleared) return new();
        // Marked before Stairs.Open gets the save, so that stages waiting for this story can find
        // it cleared. It also makes a second request end at the check above.
        record.cleared = true;
        Missions.Count(c, MissionType.StoryRead);
        Rewards.Give(c, story.giftableType, story.giftableId, story.quantity);
        // A copy of the ids is needed, because Keys follows later changes and Except would then
        // find nothing new. If 101 and 102 were open and 103 joins them, only 103 is reported.
        var before = c.Save.Stair.stages.Keys.ToHashSet();
        Stairs.Open(c.Content, c.Save, c.Now);
        // An id that isn't found among the games is reported as a story.
        return new()
        {
            rewards = [Shown(story.giftableType, story.giftableId, story.quantity, story.isAttractive)],
            nextStages = [.. c.Save.Stair.stages.Keys.Except(before).Select(next => new NextStage
            {
                nextStageId = (uint)next, stageType = Master.OrivelleStairsGameStage.Get(next) == null ? StageType.Story : StageType.Match,
            })],
        };
    }
}
