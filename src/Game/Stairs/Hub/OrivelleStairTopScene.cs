/*
 * Opens on a chapter, the festivals, another mode or the stages of a chapter, then moves between
 * these views through one state machine. SceneStart runs Open, which gets the data, builds the
 * Context shared with the views and lets ShowFirstView pick the first state. Later a tab press
 * goes from RootTab to OnTabChanged and ChangeViewMode, while slower changes go through
 * TransitBehindScreen. The stages have no tab of their own, so the tab stays as it was and tells
 * the back key where to return.
 */
using System.Collections;
using Quorvin.Model.OrivelleStairs;
using Quorvin.Scene.Stair;
using Quorvin.Storage;

namespace Quorvin.Scene;

/// The steps: the map of the year, the festivals, and the map of a chapter's stages. Open it through <see cref="OrivelleStairTopSceneProxy"/>.
[TipsTag("match")]
[SceneManifest("OrivelleStairTop", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed partial class OrivelleStairTopScene : SceneBase<OrivelleStairTopScene, OrivelleStairTopScene.Argument>
{
    /// <summary>
    /// One set holds two kinds of number: chapter ids, and the day number on which a ranking began.
    /// They stay apart as long as chapter ids are far lower, since day numbers are above 730000 for
    /// dates from 2000 on.
    /// </summary>
    static readonly PlayedIds Seen = new("ChaptersSeen");

    Context context = null!;

    /// <summary>
    /// Null until Open has built it, so OnFrame and the back key check it first. The states are
    /// keyed by the names of RootViewMode members, which is why Transit gets the enum value as
    /// text.
    /// </summary>
    StateMachine<BaseViewState, Context>? stateMachine;

    [Layout] readonly CommonHeader commonHeader = null!;
    [Layout] readonly RootTab rootTab = null!;
    [Layout] readonly ChapterView chapterView = null!;
    [Layout] readonly StageView stageView = null!;
    [Layout] readonly LimitedEventView limitedEventView = null!;
    [Layout] readonly Image stageBackgroundImage = null!;
    [Layout] readonly SceneObject modeView = null!, preventTouch = null!;
    [Layout] readonly List<ChapterCurtain> curtains = [];

    public CommonHeader Header => commonHeader;

    /// The background of the map of stages, which differs between chapters.
    public Image StageBackgroundImage => stageBackgroundImage;

    /// See <see cref="PreventInputScene"/>.
    internal int TouchHolds
    {
        // A count and not a flag, so that holds may overlap: two PreventInputScene objects make 2,
        // disposing of one leaves 1 and touches stay blocked, and 0 lifts the block.
        get;
        set => preventTouch.Active = (field = value) > 0;
    }

    /// The player has pressed the back key while input was blocked.
    internal bool WantsBack { get; set; }

    protected override void SceneStart(Argument? argument) => Run(Open(argument ?? new()));

    IEnumerator Open(Argument argument)
    {
        using (ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.None))
        {
            // When the player comes back from another screen, there is nothing to announce.
            if (argument.apiCache == null) yield return OrivelleStairTopSceneProxy.Fetch(argument);
            // The views can't be built without the cache, so if Fetch brought none the player goes
            // to MyPageScene, and nothing below runs.
            if (argument.apiCache == null)
            {
                MyPageScene.ChangeScene();
                yield break;
            }
            context = new(this, argument) { currentSelectedChapter = WantedChapter(argument) };
            // WantedChapter has already read the cache, and the context now holds it. Clearing it
            // here makes a later opening with the same argument fetch fresh data.
            argument.apiCache = null;
            if (ChapterUtility.GetSeriesIdByChapterId(context.currentSelectedChapter) is not 0 and var series)
                PlayerPrefsForCurrentSeries.SetCurrentSeries(series);
            // The states read the context through their views, so it must be in place before
            // ShowFirstView enters one of them.
            chapterView.CurrentContext = stageView.CurrentContext = limitedEventView.CurrentContext = context;
            rootTab.OnTabChanged = OnTabChanged;
            stateMachine = new(new()
            {
                [nameof(RootViewMode.Chapter)] = new ChapterViewState(chapterView),
                [nameof(RootViewMode.Stage)] = new StageViewState(stageView, rootTab, stageBackgroundImage),
                [nameof(RootViewMode.Limited)] = new LimitedEventViewState(limitedEventView),
                [nameof(RootViewMode.Ranking)] = new ModeViewState(RootViewMode.Ranking, modeView),
                [nameof(RootViewMode.League)] = new ModeViewState(RootViewMode.League, modeView),
                [nameof(RootViewMode.Competition)] = new ModeViewState(RootViewMode.Competition, modeView),
            }, context);
            // The loading handler stays until the first state is ready, so the player doesn't see
            // a half-built view.
            yield return ShowFirstView(argument);
            while (stateMachine.CurrentState is { IsReady: false }) yield return null;
        }
        OrivelleStairTopSceneProxy.LogChangeSceneTime();
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.TransToMainMatch);
    }

    /// The requested chapter, unless it is completed and there is a new one. Otherwise the newest one with a game to win, or the player's last one.
    static uint WantedChapter(Argument argument)
    {
        var open = argument.apiCache?.chapters?.chapters.Where(chapter => chapter.IsOpened
            && Master.OrivelleStairsChapter.Get((int)chapter.chapterId) is { IsFestival: false }).Skip(1).ToList() ?? [];
        // FindLast goes by the order of the list, so of several unfinished chapters the last one
        // wins.
        var ahead = open.FindLast(chapter => chapter is { IsCleared: false, IsCompleted: false });
        if (argument.stairArgument is { chapterId: not 0 and var wanted })
        {
            // Suppose chapter 12 is requested. If it isn't won, it is returned. If it is won and
            // the chapter ahead is 15, the result is 15 when that is new and 12 when it isn't. A
            // requested chapter that isn't in the list counts as not won.
            bool isWon = open.Exists(chapter => chapter.chapterId == wanted && (chapter.IsCleared || chapter.IsCompleted));
            if (!isWon || ahead is not { IsNew: true }) return wanted;
        }
        if (ahead != null) return ahead.chapterId;
        // After a festival, the player isn't led to the next chapter.
        if (Context.lastSelectedChapterBeforeMatch is not 0 and var last && Master.OrivelleStairsChapter.Get((int)last) is { IsFestival: false }) return last;
        return open.LastOrDefault()?.chapterId ?? 0;
    }

    IEnumerator ShowFirstView(Argument argument)
    {
        // The first match decides when several arguments are set: a stair argument beats an event
        // argument. With none of them, the view of the last visit returns.
        var root = argument switch
        {
            { stairArgument: not null } => RootViewMode.Chapter,
            { eventArgument: not null } => RootViewMode.Limited,
            { leagueArgument: not null } => RootViewMode.League,
            { rankingArgument: not null } => RootViewMode.Ranking,
            { competitionArgument: not null } => RootViewMode.Competition,
            _ => Context.lastSelectedRootViewMode,
        };
        // A link may lead to a mode whose button can't be pressed now, and a remembered tab may
        // have closed since. Both end at the chapters.
        if (!rootTab.IsOpen(root)) root = RootViewMode.Chapter;
        (context.rootViewMode, context.eventTabMode) =
            (root == RootViewMode.Limited ? root : RootViewMode.Chapter, argument.eventArgument?.eventTabMode ?? Context.lastSelectedEventTabMode);
        // This raises no event, so LookAt and the transition have to be called here rather than
        // through OnTabChanged.
        rootTab.ShowInitialActiveTab(root);
        LookAt(root);
        if (argument is { rootViewMode: RootViewMode.Stage, ChapterId: not (null or 0) and var chapter })
        {
            // Stages need the details of their chapter first. If the request fails or the chapter
            // is closed, root keeps its value and the player lands on the tab instead.
            ChapterDetail? detail = null;
            yield return StairChapterDetailTaskComponent.Execute(context.apiCache, chapter.Value, found => detail = found,
                error => Log.Warning($"[Stair] chapter {chapter}: {error.errorMessage}"));
            if (detail != null && context.apiCache.GetChapterStatus(chapter.Value) != ApiCache.ChapterStatus.Closed)
            {
                (context.currentChapterDetail, context.currentSelectedChapter, context.currentSelectedStage) = (detail, chapter.Value, argument.StageId ?? 0);
                root = RootViewMode.Stage;
            }
        }
        // This static flag outlives the scene. It is true only if the stages are opened directly,
        // and the back key then leaves by SceneManager.GoBack instead of showing the list. Any
        // other first view clears it.
        Context.passedLists = root == RootViewMode.Stage && (argument.FromSceneUtility || Context.passedLists);
        stateMachine!.Transit($"{root}");
    }

    /// Chapters are identified by their numbers, events by their first day.
    IEnumerable<int> NewOn(RootViewMode tab) => (tab switch
    {
        RootViewMode.Chapter or RootViewMode.Limited => ChaptersOf(festivals: tab == RootViewMode.Limited)
            .Where(chapter => chapter is { IsNew: true, IsOpened: true }).Select(chapter => (int)chapter.chapterId),
        RootViewMode.Ranking when MatchRankingCommonTopView.BegunAt(context.apiCache.rankingMatch) is { } begun => [DateOnly.FromDateTime(begun).DayNumber],
        _ => [],
    }).Where(id => !Seen.Contains(id));

    /// Marks the contents as seen.
    void LookAt(RootViewMode tab)
    {
        // NewOn is lazy and filters by Seen, so ToList fixes the ids before Seen grows.
        foreach (int id in NewOn(tab).ToList()) Seen.Add(id);
        // Runs after the ids are stored, so the tab being looked at loses its mark while the
        // others keep theirs.
        rootTab.SetBalloons(view => NewOn(view).Any(), WaitsOn, context.apiCache.IsSorvaneDay);
    }

    /// <summary>
    /// Unlike NewOn, this doesn't depend on Seen: looking at a tab doesn't clear the mark. A
    /// festival keeps it until it has a win today.
    /// </summary>
    bool WaitsOn(RootViewMode tab) => tab switch
    {
        RootViewMode.Limited => ChaptersOf(festivals: true).Any(chapter => chapter is { IsOpened: true, limit: { limitExistence: true, todayWinCount: 0 } }),
        RootViewMode.Ranking => MyPageRankingButton.ResultWaits,
        RootViewMode.League => Player.Mypage.LeagueRewardWaits,
        _ => false,
    };

    /// <summary>
    /// A chapter without a master row is in neither group, because null equals neither true nor
    /// false.
    /// </summary>
    IEnumerable<Chapter> ChaptersOf(bool festivals) =>
        context.apiCache.chapters!.chapters.Where(chapter => Master.OrivelleStairsChapter.Get((int)chapter.chapterId)?.IsFestival == festivals);

    protected override void OnFrame() => stateMachine?.Update();

    /// <summary>
    /// Does nothing if the tab is already current, even while the stages are shown. To get from the
    /// stages to their list, use ChangeViewMode.
    /// </summary>
    public void ChangeTab(RootViewMode type) => rootTab.ChangeTab(type);

    void OnTabChanged(RootViewMode type)
    {
        // The next visit starts with the tab that the player last opened herself, not one that a link has opened.
        if (type is RootViewMode.Chapter or RootViewMode.Limited) Context.lastSelectedRootViewMode = type;
        LookAt(type);
        ChangeViewMode(type);
    }

    public void ChangeViewMode(RootViewMode type)
    {
        // The view is now reached from inside the scene, so the back key on the stages has to show
        // the list again.
        Context.passedLists = false;
        if (stateMachine!.CurrentStateName != $"{type}") stateMachine.Transit($"{type}");
        // The first view doesn't pass through here, so opening the scene directly on one of these
        // modes sends only the event in Open.
        string? tracked = type switch
        {
            RootViewMode.Limited => MarketingDefine.TrackEvent.TransToEventMatch,
            RootViewMode.Ranking => MarketingDefine.TrackEvent.TransToRankingMatch,
            RootViewMode.League => MarketingDefine.TrackEvent.TransToLeagueMatch,
            _ => null,
        };
        if (tracked != null) MarketingService.TrackEvent(tracked);
    }

    /// The same behind a loading screen. The old view can clean up during it.
    public void ChangeViewModeWithTransition(RootViewMode type, LoadingScreen.ScreenType screenType) => Run(TransitBehindScreen(type, screenType));

    IEnumerator TransitBehindScreen(RootViewMode type, LoadingScreen.ScreenType screenType)
    {
        if (stateMachine!.CurrentStateName == $"{type}") yield break;
        // A chapter with its own curtain uses that and ignores screenType. Touches are held until
        // the curtain has opened again, since no loading screen covers the scene.
        if (type == RootViewMode.Stage && curtains.Find(curtain => curtain.Chapter == context.currentSelectedChapter) is { } own)
        {
            using var _ = new PreventInputScene(this);
            yield return own.Cover();
            yield return Transit(type);
            yield return own.Open();
            yield break;
        }
        using var cover = ModalScreenManager.I.GetLoadingHandler(screenType);
        yield return cover.WaitForShown();
        yield return Transit(type);
    }

    IEnumerator Transit(RootViewMode type)
    {
        // The old state is told first and gets time to finish while OnFrame keeps updating it.
        // Only then does the view change.
        var leaving = stateMachine!.CurrentState!;
        leaving.OnTransit();
        while (!leaving.IsReady) yield return null;
        ChangeViewMode(type);
        // Readiness is asked only after the end of the frame, and of the state that is current by
        // then, not of the one that left.
        yield return Wait.EndOfFrame;
        while (!stateMachine.CurrentState!.IsReady) yield return null;
    }

    public override void SceneBackKeyDelegate()
    {
        // During a hold the press is only noted in WantsBack. A press without a hold clears the
        // note and is carried out.
        WantsBack = TouchHolds > 0;
        if (WantsBack || stateMachine == null) return;
        // Opens the scene anew at the same chapter with stage 0. The argument carries the cache
        // along, so Open doesn't fetch again.
        if (context.forceSceneChange) OrivelleStairTopSceneProxy.ChangeScene(CreateArgument(stage: 0));
        else if (stateMachine.CurrentStateName == nameof(RootViewMode.Stage))
        {
            if (Context.passedLists) SceneManager.I.GoBack(ShowList);
            else ShowList();
        }
        else SceneManager.I.ChangePrevious();

        void ShowList() => ChangeViewMode(rootTab.CurrentTab);
    }

    /// An argument that leads back to the current position.
    public Argument CreateArgument() => CreateArgument(context.currentSelectedStage);

    Argument CreateArgument(uint stage)
    {
        var argument = new Argument { rootViewMode = context.rootViewMode, apiCache = context.apiCache };
        if (context.rootViewMode == RootViewMode.Limited)
            argument.eventArgument = new() { chapterId = context.currentSelectedChapter, stageId = stage, eventTabMode = context.eventTabMode };
        else argument.stairArgument = new() { chapterId = context.currentSelectedChapter, stageId = stage };
        return argument;
    }
}
