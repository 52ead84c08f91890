/*
 * Builds the scrollable map of one series and keeps it in step with tabs, quarter buttons and
 * scenery. Set starts SetUp, in which Build creates the periods and their symbols; a frame later
 * the roads are drawn, the focus chapter is scrolled into view and IsReady is raised. ChangeSeries
 * calls Set behind a loading cover, and OnTransit centers a chapter or goes through Set for
 * another series. CurrentContext must be assigned before Set, because Build reads its cache.
 */
using System.Collections;

namespace Quorvin.Scene.Stair;

/// The map of the year with its chapters.
public sealed partial class ChapterView : Component
{
    const float AutoMoveDuration = 1;

    readonly Dictionary<uint, ChapterSymbol> chapters = [];
    /// <summary>
    /// Scroll targets that OnQuarterClicked picks by index. BuildPeriod adds one for the first
    /// period of a quarter, so their order follows that of the periods.
    /// </summary>
    readonly List<Rect> quarterTransformList = [];
    YearLayout year = null!;
    uint currentSeries;

    [Layout] readonly TimelineChart chart = null!;
    [Layout] readonly BackgroundTransition bgTransition = null!;
    [Layout] readonly YearScenery scenery = null!;
    [Layout] readonly SeasonAir air = null!;
    [Layout] readonly QuarterIndicator quarterIndicator = null!;
    [Layout] readonly SeriesTab seriesTab = null!;
    [Layout] readonly Rect periodLineParent = null!, periodContentParent = null!, connectorParent = null!;
    [Layout] readonly SceneObject periodLine = null!, periodContent = null!, connector = null!;

    /// The empty stretch before the first period.
    [Layout] readonly float spacer = 640;

    public Context CurrentContext { get; set; } = null!;

    /// The map is complete and shows the requested chapter.
    public bool IsReady { get; private set; }

    protected override void OnCreated()
    {
        chart.BgTransition = bgTransition;
        // ChangeQuarter updates the buttons without raising OnQuarterChanged, so scrolling across
        // a boundary doesn't start another scroll through OnQuarterClicked.
        chart.OnBoundaryChangedEvents += quarter =>
        {
            quarterIndicator.ChangeQuarter(quarter);
            air.Show(quarter);
        };
        quarterIndicator.OnQuarterChanged = OnQuarterClicked;
        BindSelection();
    }

    /// Does nothing if the year is already shown.
    public void Set(uint seriesId, uint focusChapterId)
    {
        // Runs before the comparison, so the selection is reset even when the year stays. In that
        // case focusChapterId has no effect.
        selection.Reset();
        if (seriesId == currentSeries) return;
        (IsReady, currentSeries) = (false, seriesId);
        seriesTab.Init(seriesId, series => Run(ChangeSeries(series)));
        PlayerPrefsForCurrentSeries.SetCurrentSeries(seriesId);
        Run(SetUp(focusChapterId));
    }

    IEnumerator SetUp(uint focusChapterId)
    {
        var contents = Build(focusChapterId);
        yield return null;      // waits for the layout
        // Needs the symbols of all periods, because a road can end in a later one, and the places
        // that the layout has given to their ports.
        Connect(contents);
        ShowBonusListNewArrivalBalloon();
        ShowMissingStars();
        if (chapters.TryGetValue(focusChapterId, out var focus))
        {
            chart.AutoMoveToCenter(focus.CachedTransform, 0);
            if (!focus.IsOpened) OnSymbolClicked(focusChapterId);
        }
        else if (quarterTransformList.Count > 0) chart.AutoMoveToLeft(quarterTransformList[0], 0);
        IsReady = true;
        // A player who comes for a match can enter her chapter at once.
        bool comesToPlay = CurrentContext.currentChapterDetail == null && Cache.unlockedChaptersCache.Count == 0;
        yield return ExecuteInitialOperations();
        // With a focus chapter, that one alone qualifies, and it must be open; otherwise the first
        // open chapter does. If none is found, the default pair has the key 0, which the next
        // check rejects.
        var (own, symbol) = chapters.FirstOrDefault(chapter => chapter.Value.IsOpened && (focus == null || chapter.Value == focus));
        if (comesToPlay && own != 0 && !chapterDetailOverlay.IsShown && Cache.GetChapterResponse(own) is not { IsCompleted: true }) Tell(own, symbol);
    }

    List<PeriodContent> Build(uint focusChapterId)
    {
        ClearTimeline();
        year = new(currentSeries);
        foreach (var row in new[] { periodLineParent, periodContentParent }) row.Position = row.Position with { X = spacer };
        int first = year.QuarterOf(focusChapterId);
        bgTransition.SetSprites([.. year.Quarters.Select(quarter => quarter.backgroundImagePath)], first);
        scenery.Build(year, chapter => CurrentContext.apiCache.GetChapterResponse(chapter) is { IsOpened: true });
        var contents = year.Periods.Select(BuildPeriod).ToList();
        // The scroll limit is negative, or 0 when the map fits the view: a width of 1280, a year
        // of 4200 and a spacer of 640 give 1280 - 4200 - 640 = -3560.
        chart.Set(Math.Min(0, Rect.Width - year.Length - spacer), first, Boundaries());
        return contents;
    }

    PeriodContent BuildPeriod(PeriodLayout period)
    {
        var quarter = year.Quarters.First(quarter => quarter.periodIds.Contains(period.periodId));
        int place = quarter.periodIds.IndexOf(period.periodId);
        var line = periodLine.Copy<PeriodLine>(periodLineParent.Object);
        // Colors repeat within a quarter: with three of them, the fifth period (place 4) takes
        // index 4 % 3 = 1. The list must not be empty.
        line.Set(Master.OrivelleStairsPeriod.Get((int)period.periodId)?.period ?? "", quarter.lineColors[place % quarter.lineColors.Count], period.laneLength);
        if (place == 0) quarterTransformList.Add(line.GetLeftTargetTransform());

        var content = periodContent.Copy<PeriodContent>(periodContentParent.Object, $"P{period.periodId}");
        content.Set(period, CurrentContext.apiCache.chapters?.chapters ?? [], (chapter, _) => OnSymbolClicked(chapter));
        foreach (var (id, symbol) in content.Symbols) chapters.TryAdd(id, symbol);
        return content;
    }

    /// The scroll positions at which the middle of the map leaves each quarter, and its end position.
    List<float> Boundaries()
    {
        // The lambda adds to this sum as the spread runs. With a width of 1280, a spacer of 640
        // and quarters of 1000, 1200, 900 and 1100, it starts at 0 and gives 1000, 2200 and 3100;
        // the end position is 4200 + 640 - 1280 = 3560.
        float end = spacer - Rect.Width / 2;
        return [.. year.Quarters.SkipLast(1).Select(quarter => end += year.LengthOf(quarter)), year.Length + spacer - Rect.Width];
    }

    void Connect(List<PeriodContent> contents)
    {
        foreach (var (i, content) in contents.Index())
        {
            var (layout, symbols) = (content.Layout, content.Symbols);
            foreach (var road in layout.connectorLayout)
                if (symbols.TryGetValue(road.fromSymbolId, out var from) && symbols.TryGetValue(road.toSymbolId, out var to))
                    Connect($"P{i}F{road.fromSymbolId}T{road.toSymbolId}", from.GetPort(road.fromPort), to.GetPort(road.toPort), from.IsOpened && to.IsOpened);
                else Log.Warning($"A road leads from chapter {road.fromSymbolId} to {road.toSymbolId}, and one of them doesn't exist");
            // The end chapter is looked up in this period, the next one in the whole map. If
            // either is missing, no road is drawn and nothing is logged. Whether the road is open
            // depends on the next chapter alone.
            if (symbols.TryGetValue(layout.endChapterId, out var end) && chapters.TryGetValue(layout.nextChapterId, out var next))
                Connect($"InterP{i}F{layout.endChapterId}T{layout.nextChapterId}", end.GetPort(Port.Right), next.GetPort(Port.Left), next.IsOpened);
        }
    }

    void Connect(string name, Rect from, Rect to, bool open) => connector.Copy<SymbolConnector>(connectorParent.Object, name).Set(from, to, open ? 1 : 0);

    void ClearTimeline()
    {
        foreach (var parent in new[] { periodLineParent, periodContentParent, connectorParent }) parent.Object.DestroyChildren();
        chapters.Clear();
        quarterTransformList.Clear();
    }

    void OnQuarterClicked(int quarter)
    {
        if (quarterTransformList.ElementAtOrDefault(quarter) is { } target)
            Run(ExecuteOperationWithInputLock(new AutoMoveTo(chart, target, AutoMoveDuration, AutoMoveTo.Alignment.Left)));
    }

    IEnumerator ChangeSeries(uint series)
    {
        // The direction must be chosen before Set changes currentSeries. The cover is released
        // when this coroutine ends, after IsReady.
        using var cover = ModalScreenManager.I.GetLoadingHandler(series > currentSeries
            ? LoadingScreen.ScreenType.RightInTransition
            : LoadingScreen.ScreenType.LeftInTransition);
        yield return cover.WaitForShown();
        chart.ResetPosition();
        Set(series, 0);
        while (!IsReady) yield return null;
    }

    IEnumerator ExecuteOperationWithInputLock(IOperatable operation)
    {
        using var hold = new PreventInputScene(CurrentContext.ownerScene);
        yield return operation.Play();
    }

    /// The player opens a chapter. When she returns, it will be in the middle.
    public void OnTransit()
    {
        IsReady = false;
        Run(CenterSelected(CurrentContext.currentSelectedChapter));
    }

    IEnumerator CenterSelected(uint chapter)
    {
        // A series id of 0 leaves the year as it is. With series 3 shown, a chapter of series 4
        // rebuilds the map and SetUp raises IsReady; a chapter of series 3 is just centered.
        if (ChapterUtility.GetSeriesIdByChapterId(chapter) is not 0 and var series && series != currentSeries)
        {
            selection.Reset();
            chart.ResetPosition();
            Set(series, chapter);
            yield break;
        }
        if (chapters.TryGetValue(chapter, out var symbol)) chart.AutoMoveToCenter(symbol.CachedTransform, 0);
        yield return null;
        IsReady = true;
    }
}
