using System.Collections;
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

// What the map has to say by itself: stars, what has opened, and what comes next.
public sealed partial class StageView
{
    const int StopsBesideMiddle = 4;
    const float OperationDelay = 0.6f, AutoMoveDuration = 1, UnlockAutoMoveDuration = 0.5f;

    OperationQueue operationsQueue = new();
    bool isHurried;
    Stage? pressed;

    IEnumerator ExecuteInitialOperations()
    {
        (operationsQueue, pressed) = (new(), null);
        if (TutorialData.IsTutorialProgress(Tutorial.TutorialProgress.MatchPartBStart_1)) ShowFirstGame();
        var notice = AddNotices(CreateInitClearStarsOperation());
        var unlocks = CurrentChapter is { unlocked: true } ? CreateUnlockOperations(movePinEnable: notice == null) : [];
        if (unlocks.Count > 0)
        {
            operationsQueue.Add(unlocks);
            yield return RunLocked();
            CurrentContext.currentChapterDetail!.unlockStages.Clear();
        }
        bool selected = false, comesToPlay = notice == null && TutorialData.GetTutorialFinished()
            && (CurrentContext.fromChapterSelected || CurrentContext is { fromSceneUtility: true, currentSelectedStage: 0 } || SceneManager.I.PreviousSceneIs("CharacterMenu"));
        if (notice == null && Stages.Count > 0 && CurrentChapter is null or { limit.IsLimited: false })
        {
            var read = Stages.Find(stage => stage.stageId == Context.lastSelectedStageBeforeMatch);
            if (pressed != null)
            {
                selected = true;
                Choose(pressed, stageSymbols[pressed.stageId]);
            }
            else if (read is { cleared: true } && (unlocks.Count > 0 || SceneManager.I.PreviousSceneIs("MatchResult") && !CurrentContext.fromChapterSelected))
                yield return AutoSelectNextStage(read, unlocks.Count > 0, found => selected = found);
            CurrentContext.fromChapterSelected = false;
        }
        if (!selected && (unlocks.Count == 0 || CurrentContext.fromSceneUtility))
            operationsQueue.Add(CreateInitMoveOperation(moveImmediately: true,
                unlocks.Count == 0 ? AutoMoveTo.Alignment.Center : AutoMoveTo.Alignment.InSight));
        // A press may have ended the way there.
        else if (!selected && (NextMatch ?? Waiting.FirstOrDefault()) is { } coming && stageSymbols.TryGetValue(coming.stageId, out var place))
            operationsQueue.Add(new AutoMoveTo(chart, place.CachedTransform, UnlockAutoMoveDuration, AutoMoveTo.Alignment.InSight));
        if (notice != null) operationsQueue.Add(notice);
        yield return operationsQueue.Run();
        if (!selected) chart.ReturnToEnd(0);
        TellPlace();
        if (comesToPlay && !selected && !limitedEventLock.IsLimited && NextMatch is { } next)
            Choose(next, stageSymbols.GetValueOrDefault(next.stageId));
    }

    List<Stage> Waiting => StagesInOrder.FindAll(stage => stage is { state: 0, cleared: false, isBonus: false });

    List<Stage> WaitingMatches => Waiting.FindAll(stage => stage.stageType == StageType.Match);

    /// With which game the player goes on.
    Stage? NextMatch => BeginsWithStory ? null : StairMode.IsFestival(currentChapterId) ? HardestMatch : WaitingMatches.FirstOrDefault();

    /// A festival opens several games at once. This one the player can pay for.
    Stage? HardestMatch => WaitingMatches.FindLast(match =>
        Master.OrivelleStairsGameStageRequireResource.Get(match.orivelleStairsGameStageRequireResourceId)?.IsEnoughAmount(match.resourceAmount) != false)
            ?? WaitingMatches.LastOrDefault();

    /// Nobody has played beyond it yet.
    bool BeginsWithStory => Waiting.FirstOrDefault() is { stageType: StageType.Story } story
        && !StagesInOrder.SkipWhile(stage => stage != story).Any(stage => stage is { stageType: StageType.Match, cleared: true });

    /// The story behind the last game, once it can be read and until it was.
    Stage? Ending => StagesInOrder.FindLast(stage => !stage.isBonus) is { stageType: StageType.Story, state: 0, cleared: false } last ? last : null;

    // Scripts that play the game read in its log where to press next.
    void TellPlace()
    {
        if ((NextMatch ?? Waiting.FirstOrDefault()) is { } next && stageSymbols.TryGetValue(next.stageId, out var symbol))
            Log.Info($"Stage {next.stageId} {symbol.Rect.Middle.X:0},{symbol.Rect.Middle.Y:0}");
    }

    /// Nobody touches anything meanwhile: a press only makes it quicker. A game that it was meant for opens afterwards.
    IEnumerator RunLocked()
    {
        using var scene = new PreventInputScene(CurrentContext.ownerScene);
        using var map = new PreventInputTimeline(chart);
        bool held = World.Pointer.Down;     // by the press that has led here
        (isHurried, pressed) = (false, null);
        using var press = Watch(() => World.Pointer.Down, down =>
        {
            if (down && !held) (isHurried, pressed) = (true, Stages.Find(IsUnderPointer));
            held = down;
        });
        yield return operationsQueue.Run();
    }

    bool IsUnderPointer(Stage stage) => stageSymbols.GetValueOrDefault(stage.stageId) is { IsPointedAt: true };

    // Who doesn't come from a match has seen them there, or doesn't care. Stars that have opened a chapter come with it.
    IOperatable? CreateInitClearStarsOperation() => ChapterWaitsForEnding || CreateDisplayClearStarsOperation() is not { } display ? null
        : CurrentContext.fromMatchResult ? display : new DeleteClearStarsOnly(CurrentContext, currentChapterId);

    DisplayClearStars? CreateDisplayClearStarsOperation() => Cache.GetChapterClearStarsCache(currentChapterId) is not 0 and var stars
        && CurrentChapter is { clearStarExists: not 0 }
        ? new(CurrentContext, currentChapterId, stars, OperationDelay) : null;

    /// New stars come first. Where they have opened a chapter, one celebration tells of both.
    /// <returns>What tells of new chapters, once the map has shown its own news.</returns>
    IOperatable? AddNotices(IOperatable? stars)
    {
        var chapters = CreateUnlockChaptersOperation();
        if (chapters != null && stars is DisplayClearStars celebration)
        {
            celebration.Opened = chapters;
            return celebration;
        }
        if (stars != null) operationsQueue.Add(stars);
        return chapters;
    }

    bool ChapterWaitsForEnding => Cache.unlockedChaptersCache.Count > 0 && Ending != null;

    UnlockChapters? CreateUnlockChaptersOperation() => Cache.unlockedChaptersCache.Count == 0 || ChapterWaitsForEnding ? null : new(CurrentContext, OperationDelay, chapter =>
    {
        if (chapter != 0)
            OrivelleStairTopSceneProxy.ChangeScene(new()
            {
                rootViewMode = OrivelleStairTopScene.RootViewMode.Stage, stairArgument = new() { chapterId = chapter },
            });
    });

    float PlaceOf(uint stageId) => currentLayout.symbolLayout.Find(symbol => symbol.id == stageId)?.position.X ?? 0;

    /// What has opened since the last visit, from left to right.
    List<IOperatable> CreateUnlockOperations(bool movePinEnable)
    {
        if (!TutorialData.GetTutorialFinished()) return [];
        var unlockStages = CurrentContext.currentChapterDetail?.unlockStages ?? [];
        return CreateUnlockOperations([.. unlockStages.Select(unlock => unlock.stageId)], movePinEnable);
    }

    List<IOperatable> CreateUnlockOperations(IReadOnlyCollection<uint> unlocks, bool movePinEnable)
    {
        var opened = unlocks.OrderBy(PlaceOf).Select(id => stageSymbols.GetValueOrDefault(id)).OfType<StageSymbol>().ToList();
        if (opened.Count == 0) return [];
        List<IOperatable> operations = [];
        if (stageSymbols.TryGetValue(Context.lastSelectedStageBeforeMatch, out var last)) operations.Add(new MovePin(last, AttachPin));
        // Whoever comes by herself may be about to press something.
        var alignment = last == null ? AutoMoveTo.Alignment.InSight : AutoMoveTo.Alignment.Center;
        foreach (var symbol in opened)
            operations.Add(new UnlockSymbol(symbol, new(chart, symbol.CachedTransform, UnlockAutoMoveDuration, alignment), () => isHurried));
        // Whoever doesn't come from a match may have something to read before it.
        if (last == null && StagesInOrder.Find(stage => stage is { isNew: true, isBonus: false, state: 0 }) is { stageType: StageType.Story } unread
            && stageSymbols.TryGetValue(unread.stageId, out var story))
            operations.AddRange([new AutoMoveTo(chart, story.CachedTransform, UnlockAutoMoveDuration, alignment), new MovePin(story, AttachPin)]);
        else if (movePinEnable && unlocks.Count == 1 && !opened[0].IsBonus) operations.Add(new MovePin(opened[0], AttachPin));
        return operations;
    }

    /// Brings the stage into sight at which the player will want to go on.
    List<IOperatable> CreateInitMoveOperation(bool moveImmediately, AutoMoveTo.Alignment alignment = AutoMoveTo.Alignment.Center)
    {
        if (FindStageOfInterest(followsLink: moveImmediately && CurrentContext.fromSceneUtility) is not { } stage
            || !stageSymbols.TryGetValue(stage.stageId, out var symbol)) return [];
        // Behind the last stage there is only ground.
        var road = stageSymbols.Values.OrderBy(stop => stop.Rect.Position.X).ToList();
        var middle = road[Math.Min(road.IndexOf(symbol), Math.Max(0, road.Count - 1 - StopsBesideMiddle))];
        return [new AutoMoveTo(chart, middle.CachedTransform, moveImmediately ? 0 : AutoMoveDuration, alignment), new MovePin(symbol, AttachPin)];
    }

    List<Stage> StagesInOrder => [.. currentLayout.stages.Select(id => Stages.Find(stage => stage.stageId == id)).OfType<Stage>()];

    /// <param name="followsLink">Opens what the player has come for.</param>
    Stage? FindStageOfInterest(bool followsLink)
    {
        var stages = StagesInOrder;
        var wanted = followsLink ? stages.Find(stage => stage.stageId == CurrentContext.currentSelectedStage) : null;
        if (wanted is { state: 0 } && !limitedEventLock.IsLimited)
        {
            if (wanted.stageType == StageType.Story) Run(ReadStory(wanted, comesByItself: true));
            else Choose(wanted, null);
        }
        // What a win has opened comes before the game that was won.
        var fromLast = stages.SkipWhile(stage => stage.stageId != Context.lastSelectedStageBeforeMatch).ToList();
        if (fromLast is [{ cleared: true }, ..]) wanted ??= fromLast.Find(stage => stage is { isNew: true, cleared: false, isBonus: false, state: 0 });
        wanted ??= fromLast.FirstOrDefault();
        if (wanted is { state: 0 } and not { stageType: StageType.Story, cleared: true }) return wanted;
        if (wanted != null) Context.lastSelectedStageBeforeMatch = 0;
        return NextMatch ?? stages.Find(stage => stage is { isNew: true, isBonus: false, state: 0 }) ?? stages.FindLast(stage => stage is { isBonus: false, state: 0 })
            ?? stages.FirstOrDefault();
    }

    /// Stories that were read are passed by.
    List<Stage> FollowersOf(Stage stage) =>
    [
        .. from road in currentLayout.connectorLayout
           where road.fromSymbolId == stage.stageId
           from next in Stages.FindAll(next => next.stageId == road.toSymbolId)
           from follower in next is { stageType: StageType.Story, cleared: true } ? FollowersOf(next) : [next]
           select follower,
    ];

    /// Goes on to the stage that follows one that is done, if only one does. After the opening story that is the first that fits the school.
    /// <param name="callback">Gets whether there was one.</param>
    IEnumerator AutoSelectNextStage(Stage readStage, bool hasUnlockOperation, Action<bool>? callback)
    {
        var next = readStage.stageType == StageType.Story ? NextMatch : FollowersOf(readStage) is [{ state: 0, cleared: false } only] ? only : null;
        if (next != null && stageSymbols.TryGetValue(next.stageId, out var symbol))
        {
            if (!hasUnlockOperation)
            {
                operationsQueue.Add(new AutoMoveTo(chart, symbol.CachedTransform, AutoMoveDuration));
                if (!next.isBonus) operationsQueue.Add(new MovePin(symbol, AttachPin));
                yield return RunLocked();
                if (pressed != null) (next, symbol) = (pressed, stageSymbols[pressed.stageId]);
            }
            Choose(next, symbol);
        }
        callback?.Invoke(next != null);
    }
}
