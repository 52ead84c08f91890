using System.Collections;
using Quorvin.Model.OrivelleStairs;
using Quorvin.Scene.MyPage;

namespace Quorvin.Scene.Stair;

// What the map has to say by itself: stars, what has opened, and what comes next.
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

    /// Where a link has led.
    Stage? Linked => CurrentContext.fromSceneUtility ? Road.Find(CurrentContext.currentSelectedStage) : null;

    /// A link leads past what has opened meanwhile.
    bool LeadsElsewhere => Linked is { IsOpen: true } linked
        && CurrentContext.currentChapterDetail?.unlockStages.Exists(unlock => unlock.stageId == linked.stageId) != true;

    /// All that may be due when somebody comes to the map, in its order. Of what opens by itself only the first does.
    IEnumerator Arrive()
    {
        (operationsQueue, pressed) = (new(), null);
        var (stars, notice) = InOrder(CreateInitClearStarsOperation());
        var openings = CurrentChapter is { unlocked: true } ? CreateUnlockOperations(movePinEnable: notice == null) : [];
        bool hasOpened = openings.Count > 0, mayPlay = notice == null && !limitedEventLock.IsLimited;
        bool goesOn = mayPlay && !LeadsElsewhere && (hasOpened || ComesFromMatch), comesToPlay = mayPlay && ComesToPlay;
        bool endsEvening = mayPlay && ComesFromMatch && ClubRoomGuide.Waits;        // the first one has enough with one match, also without a win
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

    // Scripts that play the game read in its log where to press next.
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

    /// Nobody touches anything meanwhile: a press only makes it quicker. A game that it was meant for opens afterwards, and the way back is taken then.
    IEnumerator PlayLocked(IEnumerable<IOperatable> operations)
    {
        var owner = CurrentContext.ownerScene;
        using var scene = new PreventInputScene(owner);
        using var map = new PreventInputTimeline(chart);
        bool held = World.Pointer.Down;     // by the press that has led here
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

    /// What would come next waits on the map.
    bool GoesBack()
    {
        bool goes = CurrentContext.ownerScene.WantsBack;
        if (goes) CurrentContext.ownerScene.SceneBackKeyDelegate();
        return goes;
    }

    bool IsUnderPointer(Stage stage) => stageSymbols.GetValueOrDefault(stage.stageId) is { IsPointedAt: true };

    // Whoever doesn't come from a match has seen the stars there already, or doesn't care. Stars that have opened a chapter come with it.
    IOperatable? CreateInitClearStarsOperation() => ChapterWaitsForEnding || CreateDisplayClearStarsOperation() is not { } display ? null
        : CurrentContext.fromMatchResult ? display : new DeleteClearStarsOnly(CurrentContext, currentChapterId);

    DisplayClearStars? CreateDisplayClearStarsOperation() => Cache.GetChapterClearStarsCache(currentChapterId) is not 0 and var stars
        && CurrentChapter is { clearStarExists: not 0 }
        ? new(CurrentContext, currentChapterId, stars, OperationDelay) : null;

    /// New stars come first, new chapters once the map has shown its own news. Where stars have opened one, one celebration tells of both.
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

    /// What has opened since the last visit, from left to right.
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
        // Whoever comes by herself may be about to press something.
        var alignment = last == null ? AutoMoveTo.Alignment.InSight : AutoMoveTo.Alignment.Center;
        foreach (var symbol in opened)
            operations.Add(new UnlockSymbol(symbol, new(chart, symbol.CachedTransform, UnlockAutoMoveDuration, alignment), () => isHurried));
        // Whoever doesn't come from a match may have something to read before it.
        if (last == null && Road.FirstNew is { stageType: StageType.Story } unread && stageSymbols.TryGetValue(unread.stageId, out var story))
            operations.AddRange([new AutoMoveTo(chart, story.CachedTransform, UnlockAutoMoveDuration, alignment), new MovePin(story, AttachPin)]);
        else if (movePinEnable && unlocks.Count == 1 && !opened[0].IsBonus) operations.Add(new MovePin(opened[0], AttachPin));
        return operations;
    }

    IEnumerator ShowOpenings(List<IOperatable> openings)
    {
        yield return PlayLocked(openings);
        CurrentContext.currentChapterDetail!.unlockStages.Clear();
    }

    /// Behind the stage that was left for a match, if it is done.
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

    /// The first evening has enough with one win. The next game waits at home.
    bool LeadsToClubRoom => ClubRoomGuide.Waits && Stages.Exists(stage => stage is { stageType: not StageType.Story, cleared: true });

    IEnumerator ShowWhereToGoOn(bool hasOpened)
    {
        yield return Play(!hasOpened ? WayToInterest(0, Linked)
            : CurrentContext.fromSceneUtility ? WayToInterest(0, Linked, AutoMoveTo.Alignment.InSight) : WayToNext());
        chart.ReturnToEnd(0);
    }

    /// A press may have ended the way there.
    List<IOperatable> WayToNext() => Road.Next is { } next && stageSymbols.TryGetValue(next.stageId, out var symbol)
        ? [new AutoMoveTo(chart, symbol.CachedTransform, UnlockAutoMoveDuration, AutoMoveTo.Alignment.InSight)] : [];

    /// Brings the stage into sight at which the player will want to go on.
    List<IOperatable> WayToInterest(float duration, Stage? linked = null, AutoMoveTo.Alignment alignment = AutoMoveTo.Alignment.Center)
    {
        if (FindStageOfInterest(linked) is not { } stage || !stageSymbols.TryGetValue(stage.stageId, out var symbol)) return [];
        return [new AutoMoveTo(chart, MiddleFor(symbol), duration, alignment), new MovePin(symbol, AttachPin)];
    }

    /// What stands in the middle when she looks at that stage. Behind the last one there is only ground.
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

    /// Nobody has pressed it.
    void OpenLinked(Stage stage)
    {
        if (stage.stageType == StageType.Story) Run(ReadStory(stage, comesByItself: true));
        else Choose(stage, stageSymbols.GetValueOrDefault(stage.stageId));
    }
}
