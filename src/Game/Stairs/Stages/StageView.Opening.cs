using System.Collections;
using Quorvin.Model.OrivelleStairs;
using Quorvin.Scene.MyPage;

namespace Quorvin.Scene.Stair;

// The automatic events of the map: stars, unlocked stages, and the next stage.
public sealed partial class StageView
{
    const int StopsBesideMiddle = 4;
    const float OperationDelay = 0.6f, AutoMoveDuration = 1, UnlockAutoMoveDuration = 0.5f;

    OperationQueue operationsQueue = new();
    bool isHurried;
    Stage? pressed;

    StageRoad Road => new(Stages, currentLayout, StairMode.IsFestival(currentChapterId));

    bool ComesFromMatch => SceneManager.I.PreviousSceneIs("MatchResult") && !CurrentContext.fromChapterSelected;

    bool ComesToPlay => CurrentContext.fromChapterSelected || CurrentContext is { fromSceneUtility: true, currentSelectedStage: 0 }
        || SceneManager.I.PreviousSceneIs("CharacterMenu");

    /// The stage that a link has opened.
    Stage? Linked => CurrentContext.fromSceneUtility ? Road.Find(CurrentContext.currentSelectedStage) : null;

    /// A link has priority over newly unlocked stages.
    bool LeadsElsewhere => Linked is { IsOpen: true } linked
        && CurrentContext.currentChapterDetail?.unlockStages.Exists(unlock => unlock.stageId == linked.stageId) != true;

    /// Everything that may happen automatically when the player opens the map, in order. Only the first dialog opens.
    IEnumerator Arrive()
    {
        (operationsQueue, pressed) = (new(), null);
        var (stars, notice) = InOrder(CreateInitClearStarsOperation());
        var openings = CurrentChapter is { unlocked: true } ? CreateUnlockOperations(movePinEnable: notice == null) : [];
        bool hasOpened = openings.Count > 0, mayPlay = notice == null && !limitedEventLock.IsLimited;
        bool goesOn = mayPlay && !LeadsElsewhere && (hasOpened || ComesFromMatch), comesToPlay = mayPlay && ComesToPlay;
        bool endsEvening = mayPlay && ComesFromMatch && ClubRoomGuide.Waits;        // on the first evening one match is enough, even if it was lost
        CurrentContext.fromChapterSelected = false;

        if (stars != null) yield return Play([stars]);
        if (hasOpened) yield return ShowOpenings(openings);
        if (GoesBack()) yield break;
        if (mayPlay && pressed != null) Choose(pressed, stageSymbols[pressed.stageId]);
        else if (goesOn && FollowerOfLast is { } follower) yield return GoOnTo(follower, isInSight: hasOpened);
        else if (endsEvening) MyPageScene.ChangeScene();
        else
        {
            yield return ShowWhereToGoOn(hasOpened);
            if (Linked is { IsOpen: true } linked && !limitedEventLock.IsLimited) OpenLinked(linked);
            else if (comesToPlay && Road.NextMatch is { } match) Choose(match, stageSymbols.GetValueOrDefault(match.stageId));
            if (notice != null) yield return Play([notice]);
        }
        TellPlace();
    }

    // Writes to the log where scripts that play the game have to press next.
    void TellPlace()
    {
        if (Road.Next is { } next && stageSymbols.TryGetValue(next.stageId, out var symbol))
            Log.Info($"Stage {next.stageId} {symbol.Rect.Middle.X:0},{symbol.Rect.Middle.Y:0}");
    }

    IEnumerator Play(IEnumerable<IOperatable> operations)
    {
        operationsQueue.Add(operations);
        return operationsQueue.Run();
    }

    /// Blocks input during the events: a press only speeds them up. Afterwards it opens the game that was pressed, or goes back.
    IEnumerator PlayLocked(IEnumerable<IOperatable> operations)
    {
        var owner = CurrentContext.ownerScene;
        using var scene = new PreventInputScene(owner);
        using var map = new PreventInputTimeline(chart);
        bool held = World.Pointer.Down;     // the press that has opened the map doesn't count
        (isHurried, pressed, owner.WantsBack) = (false, null, false);
        using var press = Watch(() => World.Pointer.Down, down =>
        {
            if (down && !held)
            {
                (isHurried, pressed) = (true, Stages.Find(IsUnderPointer));
                if (owner.Header.CommonBackButton.IsPointedAt) owner.SceneBackKeyDelegate();
            }
            held = down;
        });
        yield return Play(operations);
    }

    /// The next event can wait, because the player goes back.
    bool GoesBack()
    {
        bool goes = CurrentContext.ownerScene.WantsBack;
        if (goes) CurrentContext.ownerScene.SceneBackKeyDelegate();
        return goes;
    }

    bool IsUnderPointer(Stage stage) => stageSymbols.GetValueOrDefault(stage.stageId) is { IsPointedAt: true };

    // A player who doesn't come from a match has already seen the stars. Stars that have unlocked a chapter are shown together with it.
    IOperatable? CreateInitClearStarsOperation() => ChapterWaitsForEnding || CreateDisplayClearStarsOperation() is not { } display ? null
        : CurrentContext.fromMatchResult ? display : new DeleteClearStarsOnly(CurrentContext, currentChapterId);

    DisplayClearStars? CreateDisplayClearStarsOperation() => Cache.GetChapterClearStarsCache(currentChapterId) is not 0 and var stars
        && CurrentChapter is { clearStarExists: not 0 }
        ? new(CurrentContext, currentChapterId, stars, OperationDelay) : null;

    /// New stars come first, new chapters after the map's own news. If stars have unlocked a chapter, both are shown together.
    (IOperatable? Stars, IOperatable? Notice) InOrder(IOperatable? stars)
    {
        var chapters = CreateUnlockChaptersOperation();
        if (chapters == null || stars is not DisplayClearStars celebration) return (stars, chapters);
        celebration.Opened = chapters;
        return (null, celebration);
    }

    bool ChapterWaitsForEnding => Cache.unlockedChaptersCache.Count > 0 && Road.Ending != null;

    UnlockChapters? CreateUnlockChaptersOperation() => Cache.unlockedChaptersCache.Count == 0 || ChapterWaitsForEnding ? null
        : new(CurrentContext, OperationDelay, chapter =>
    {
        if (chapter != 0)
            OrivelleStairTopSceneProxy.ChangeScene(new()
            {
                rootViewMode = OrivelleStairTopScene.RootViewMode.Stage, stairArgument = new() { chapterId = chapter },
            });
    });

    float PlaceOf(uint stageId) => currentLayout.symbolLayout.Find(symbol => symbol.id == stageId)?.position.X ?? 0;

    /// The stages that were unlocked since the last visit, from left to right.
    List<IOperatable> CreateUnlockOperations(bool movePinEnable)
    {
        var unlockStages = CurrentContext.currentChapterDetail?.unlockStages ?? [];
        return CreateUnlockOperations([.. unlockStages.Select(unlock => unlock.stageId)], movePinEnable);
    }

    List<IOperatable> CreateUnlockOperations(IReadOnlyCollection<uint> unlocks, bool movePinEnable)
    {
        var opened = unlocks.OrderBy(PlaceOf).Select(id => stageSymbols.GetValueOrDefault(id)).OfType<StageSymbol>().ToList();
        if (opened.Count == 0) return [];
        if (LeadsElsewhere) return [.. opened.Select(symbol => new UnlockSymbol(symbol, new(chart, symbol.CachedTransform, 0), () => true))];
        List<IOperatable> operations = [];
        if (stageSymbols.TryGetValue(Context.lastSelectedStageBeforeMatch, out var last)) operations.Add(new MovePin(last, AttachPin));
        // A player who opened the map herself may be about to press something.
        var alignment = last == null ? AutoMoveTo.Alignment.InSight : AutoMoveTo.Alignment.Center;
        foreach (var symbol in opened)
            operations.Add(new UnlockSymbol(symbol, new(chart, symbol.CachedTransform, UnlockAutoMoveDuration, alignment), () => isHurried));
        // A story may have to be read first. After a match, it is in sight.
        if (Road.FirstNew is { stageType: StageType.Story } unread && stageSymbols.TryGetValue(unread.stageId, out var story))
        {
            if (last == null) operations.Add(new AutoMoveTo(chart, story.CachedTransform, UnlockAutoMoveDuration, alignment));
            operations.Add(new MovePin(story, AttachPin));
        }
        else if (movePinEnable && unlocks.Count == 1 && !opened[0].IsBonus) operations.Add(new MovePin(opened[0], AttachPin));
        return operations;
    }

    IEnumerator ShowOpenings(List<IOperatable> openings)
    {
        yield return PlayLocked(openings);
        CurrentContext.currentChapterDetail!.unlockStages.Clear();
    }

    /// The stage after the one where the player's last match was, if that is completed.
    Stage? FollowerOfLast => Stages.Find(stage => stage.stageId == Context.lastSelectedStageBeforeMatch) is { cleared: true } last ? FollowerOf(last) : null;

    Stage? FollowerOf(Stage done) => Road.Behind(done) is { } next && stageSymbols.ContainsKey(next.stageId) ? next : null;

    IEnumerator GoOnTo(Stage next, bool isInSight)
    {
        if (!isInSight)
        {
            var symbol = stageSymbols[next.stageId];
            yield return PlayLocked([new AutoMoveTo(chart, symbol.CachedTransform, AutoMoveDuration),
                .. next.isBonus ? [] : new[] { new MovePin(symbol, AttachPin) }]);
            next = pressed ?? next;
            if (GoesBack()) yield break;
        }
        if (LeadsToClubRoom && pressed == null && next.stageType != StageType.Story) MyPageScene.ChangeScene();
        else Choose(next, stageSymbols[next.stageId], comesByItself: pressed == null);
    }

    /// On the first evening one victory is enough. The home screen offers the next game.
    bool LeadsToClubRoom => ClubRoomGuide.Waits && Stages.Exists(stage => stage is { stageType: not StageType.Story, cleared: true });

    IEnumerator ShowWhereToGoOn(bool hasOpened)
    {
        yield return Play(!hasOpened ? WayToInterest(0, Linked)
            : CurrentContext.fromSceneUtility ? WayToInterest(0, Linked, AutoMoveTo.Alignment.InSight) : WayToNext());
        chart.ReturnToEnd(0);
    }

    /// A press may have stopped the movement.
    List<IOperatable> WayToNext() => Road.Next is { } next && stageSymbols.TryGetValue(next.stageId, out var symbol)
        ? [new AutoMoveTo(chart, symbol.CachedTransform, UnlockAutoMoveDuration, AutoMoveTo.Alignment.InSight)] : [];

    /// Scrolls to the stage with which the player will probably continue.
    List<IOperatable> WayToInterest(float duration, Stage? linked = null, AutoMoveTo.Alignment alignment = AutoMoveTo.Alignment.Center)
    {
        if (FindStageOfInterest(linked) is not { } stage || !stageSymbols.TryGetValue(stage.stageId, out var symbol)) return [];
        return [new AutoMoveTo(chart, MiddleFor(symbol), duration, alignment), new MovePin(symbol, AttachPin)];
    }

    /// The object in the middle of the screen when that stage is shown. After the last one there is only empty ground.
    Rect MiddleFor(StageSymbol symbol)
    {
        var stops = stageSymbols.Values.OrderBy(stop => stop.Rect.Position.X).ToList();
        return stops[Math.Min(stops.IndexOf(symbol), Math.Max(0, stops.Count - 1 - StopsBesideMiddle))].CachedTransform;
    }

    Stage? FindStageOfInterest(Stage? linked)
    {
        var road = Road;
        var wanted = linked ?? road.OpenedBy(Context.lastSelectedStageBeforeMatch);
        if (wanted is { IsOpen: true } and not { stageType: StageType.Story, cleared: true }) return wanted;
        if (wanted != null) Context.lastSelectedStageBeforeMatch = 0;
        return road.NextMatch ?? road.FirstNew ?? road.LastOpen;
    }

    /// Opened by a link, not by a press.
    void OpenLinked(Stage stage)
    {
        if (stage.stageType == StageType.Story) Run(ReadStory(stage, comesByItself: true));
        else Choose(stage, stageSymbols.GetValueOrDefault(stage.stageId));
    }
}
