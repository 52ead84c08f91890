/*
 * Answers requests about the chapters of the steps and works out from the save which are unlocked,
 * open and completed. A request for a list first calls Open, which writes newly earned chapters
 * and stages into c.Save.Stair, and then makes a summary of each chapter that passes the filter.
 * Completion isn't stored: FlagsOf derives it from the stage records, and StarsOf turns the flags
 * into stars. The save keeps the stars already seen, so StarsToCelebrate can return the rest.
 */
using Quorvin.Model.Master;
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.LocalServer;

/// The chapters of the steps, with the player's progress.
sealed class Stairs : Feature
{
    /// <summary>
    /// In percent, with integer division: against a strength of 300, a team needs 300 * 133 / 100 =
    /// 399.
    /// </summary>
    const int WalkoverPercent = 133; // relative to an opponent's strength

    public Stairs()
    {
        Put("/orivelle_stairs/chapters/check_and_migrate", _ => { });
        // The first page holds the whole list, so other pages are answered with an empty one, and
        // the denominator is ignored.
        Get("/orivelle_stairs/series/page/{0}?denominator={1}", c => c.Number(0) == 1 ? Chapters(c, chapter => !chapter.IsFestival) : new());
        // Festivals are hidden until the school can take part.
        Get("/orivelle_stairs/series/event", c => Chapters(c, chapter => chapter.IsFestival && IsOpen(c, chapter)));
        Get("/orivelle_stairs/chapters/cache", c => new UnlockedChaptersCacheResponse { unlockedChapters = c.Save.Stair.newChapters });
        Delete("/orivelle_stairs/chapters/cache", c => c.Save.Stair.newChapters.Clear());
        Get("/orivelle_stairs/chapters/{0}/obtain_clear_star_cache", c => new ObtainedClearStars { clearStars = NewStars(c, ChapterOf(c, c.Number(0))) });
        Delete("/orivelle_stairs/chapters/{0}/obtain_clear_star_cache", c =>
        {
            var chapter = ChapterOf(c, c.Number(0));
            // ChapterOf has refused chapters without a record, so the indexer finds one. The
            // current stars are stored whole, which leaves nothing to celebrate until another star
            // is earned.
            c.Save.Stair.chapters[chapter.id].seenStars = (uint)StarsOf(FlagsOf(c, chapter.id));
        });
        Get("/orivelle_stairs/unlock_conditions/{0}", c => new UnlockConditionHolder { unlockCondition = ConditionOf(c, c.Number(0)) });
    }

    public static bool IsMain(int chapter) => Master.OrivelleStairsChapter.Get(chapter) is { IsFestival: false };

    /// The first stage, in which all players learn the game.
    public static bool IsFirst(Call c, int chapter) => ChapterOfStage(c.Constants.orivelleStairs.firstGameStageId) == chapter;

    /// Refuses the request if the chapter isn't available.
    public static OrivelleStairsChapter ChapterOf(Call c, int id)
    {
        var chapter = Master.OrivelleStairsChapter.Get(id);
        Refusal.Unless(chapter != null && IsOpen(c, chapter), Reason.StageClosed);
        return chapter!;
    }

    /// The school's current chapter. Null when all available ones are completed.
    public static OrivelleStairsChapter? Next(Call c) =>
        Master.OrivelleStairsChapter.FirstOrDefault(chapter => !chapter.IsFestival && IsOpen(c, chapter)
            && !FlagsOf(c, chapter.id).HasFlag(ChapterFlag.IsClear));

    /// <summary>
    /// A chapter whose schedule isn't in the table counts as closed, since null == true is false.
    /// </summary>
    public static bool IsOpen(Call c, OrivelleStairsChapter chapter) =>
        c.Save.Stair.chapters.ContainsKey(chapter.id) && c.Content.Table<Schedule>().Get(chapter.scheduleId)?.IsOn(c.Now) == true;

    /// Unlocks everything that the school has earned.
    public static void Open(GameContent content, Save save, long now)
    {
        var stair = save.Stair;
        // Lazy, because the strength is needed only when a stage outside the main chapters is
        // unlocked but not cleared.
        var strength = new Lazy<int>(() => Orders.Of(save, save.Team).teamGradeScore);
        // An afterStage of 0 means that no stage has to be passed first. TryAdd keeps existing
        // records, so this can run again without resetting progress or announcing a chapter twice.
        foreach (var unlock in content.Table<Unlock>())
            if (unlock.youthRank > save.User.youthRank || unlock.afterStage != 0 && !IsPassed(unlock.afterStage)) continue;
            else if (unlock.kind != "chapter")
            {
                // A stage waits until its chapter is unlocked. If the chapter's row comes later in
                // the table, the stage is added by the next call of Open.
                if (stair.chapters.ContainsKey(ChapterOfStage(unlock.id))) stair.stages.TryAdd(unlock.id, new());
            }
            // The very first chapter and festivals aren't announced.
            else if (stair.chapters.TryAdd(unlock.id, new() { openedAt = now }) && unlock.afterStage != 0) stair.newChapters.Add((uint)unlock.id);

        // A stage without a record isn't passed, however strong the team is.
        bool IsPassed(int stage) =>
            stair.stages.GetValueOrDefault(stage) is { } record && (record.cleared || IsWalkover(Master.OrivelleStairsGameStage.Get(stage)));

        // A strong school starts a festival at a suitable stage. The easier ones stay available.
        bool IsWalkover(OrivelleStairsGameStage? game) => game != null && !IsMain(game.chapterId)
            && Fixtures.SchoolOf(content, game).strength * WalkoverPercent / 100 <= strength.Value;
    }

    static int ChapterOfStage(int id) => Master.OrivelleStairsGameStage.Get(id)?.chapterId ?? Master.OrivelleStairsStoryStage.Get(id)?.chapterId ?? 0;

    // A new rank or a new version of the game may have unlocked something since the last match.
    static Chapters Chapters(Call c, Func<OrivelleStairsChapter, bool> isMeant)
    {
        // Has to run before the summaries are made, or chapters just earned would still be shown
        // as locked.
        Open(c.Content, c.Save, c.Now);
        return new()
        {
            isSorvaneDay = ChapterBonuses.IsClubDay(c),
            chapters = [.. Master.OrivelleStairsChapter.Where(isMeant).Select(chapter => Summary(c, chapter))],
        };
    }

    static Chapter Summary(Call c, OrivelleStairsChapter chapter)
    {
        var flags = FlagsOf(c, chapter.id);
        var record = c.Save.Stair.chapters.GetValueOrDefault(chapter.id);
        return new()
        {
            chapterId = (uint)chapter.id,
            state = record == null ? 1 : 0,
            unlocked = record != null,
            flag = flags,
            limit = ChapterLimits.Of(c, chapter),
            startAt = (int)(record?.openedAt ?? 0),
            endAt = c.Content.Table<Schedule>().Get(chapter.scheduleId) is { endAt: <= int.MaxValue and var end } ? (int)end : 0,
            bonus = ChapterBonuses.Of(c, chapter.id),
            clearStars = (uint)StarsOf(flags),
            clearStarExists = (uint)(chapter.displayStars ? ClearStarFlags.ChapterCleared | ClearStarFlags.ChapterCompleted : 0),
        };
    }

    /// A chapter is complete when all games are won, all stories are read, and the last reward for cheers was received.
    public static ChapterFlag FlagsOf(Call c, int chapter)
    {
        var stair = c.Save.Stair;
        // A stage without a record becomes null and fails the patterns below, so a stage that is
        // still locked keeps the chapter from being cleared.
        var games = Master.OrivelleStairsGameStage.Where(stage => stage.chapterId == chapter)
            .Select(stage => stair.stages.GetValueOrDefault(stage.id)).ToArray();
        var stories = Master.OrivelleStairsStoryStage.Where(story => story.chapterId == chapter).Select(story => stair.stages.GetValueOrDefault(story.id));
        if (!games.Any(stage => stage is { starts: > 0 })) return ChapterFlag.IsNew;
        // Zero means that the chapter is in progress: with two of three games won, it gets no star
        // yet.
        if (!games.All(stage => stage is { cleared: true })) return 0;
        // Without a chapter record the comparison with null is false, so the chapter is cleared
        // but not complete.
        bool complete = stories.All(story => story is { cleared: true })
            && stair.chapters.GetValueOrDefault(chapter)?.cheers >= Master.OrivelleStairsPointReward.GetMaxRewardPoint(chapter);
        return complete ? ChapterFlag.IsClear | ChapterFlag.IsComplete : ChapterFlag.IsClear;
    }

    static ClearStarFlags StarsOf(ChapterFlag flags) =>
        (flags.HasFlag(ChapterFlag.IsClear) ? ClearStarFlags.ChapterCleared : 0) | (flags.HasFlag(ChapterFlag.IsComplete)
            ? ClearStarFlags.ChapterCompleted : 0);

    /// <summary>
    /// Takes the seen stars away from the earned ones: if ChapterCleared was seen and the chapter
    /// is now complete, just ChapterCompleted is left.
    /// </summary>
    public static uint StarsToCelebrate(Call c, int chapter) =>
        (uint)StarsOf(FlagsOf(c, chapter)) & ~(c.Save.Stair.chapters.GetValueOrDefault(chapter)?.seenStars ?? 0);

    /// This request means that the player opens the chapter and sees its new stages.
    static uint NewStars(Call c, OrivelleStairsChapter chapter)
    {
        // The stages are marked here, but the stars stay unseen until the client sends the Delete
        // request.
        foreach (var (id, stage) in c.Save.Stair.stages)
            if (!stage.seen && ChapterOfStage(id) == chapter.id) stage.seen = true;
        return StarsToCelebrate(c, chapter.id);
    }

    public static UnlockCondition ConditionOf(Call c, int chapter)
    {
        var unlock = c.Content.Table<Unlock>().Get(chapter) ?? throw new Refusal(Reason.StageClosed);
        // If no game has this id, the answer has chapter 0 and empty names.
        var after = Master.OrivelleStairsGameStage.Get(unlock.afterStage);
        return new()
        {
            chapterId = (uint)(after?.chapterId ?? 0),
            chapterName = Master.OrivelleStairsChapter.Get(after?.chapterId ?? 0)?.title ?? "",
            stageName = after?.titlePrefix ?? "",
            youthRank = unlock.youthRank == 0 ? "" : $"{unlock.youthRank}",
        };
    }
}
