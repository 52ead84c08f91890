/*
 * Builds the map of one chapter and holds the state that its events, selection, matches and
 * stories share. Set runs SetUp for a different or outdated chapter, and otherwise just restores
 * the place's picture, sound and title. SetUp clears the old map, loads the layout, creates the
 * symbols, waits a frame, connects them and finally runs Arrive. CurrentContext must be assigned
 * before Set is called, because the chapter's data, the cache and the owner scene come from it.
 */
using System.Collections;
using System.Globalization;
using Quorvin.Model.Master;
using Quorvin.Model.OrivelleStairs;
using Quorvin.Tutorial;

namespace Quorvin.Scene.Stair;

/// The map of a chapter's games and stories.
public sealed partial class StageView : Component
{
    /// <summary>
    /// The chapter number is padded to seven digits: 12 gives chapterlayout_0000012.
    /// </summary>
    const string LayoutPath = "OrivelleStair/Layout/Chapter/chapterlayout_{0:D7}", DefaultBgm = "bgm_047";

    // The width of the repeated background, and how far left of the first stage one begins.
    const float GroundWidth = 1600, GroundBegins = 80;

    // The empty space after the last stage.
    const float GroundBehind = 160;

    /// The chapter with the national final.
    const int ChapterOfTitle = 7;

    /// <summary>
    /// By stage id. Stages without a place in the layout are missing here, so look them up with
    /// TryGetValue or GetValueOrDefault unless the symbol is known to exist.
    /// </summary>
    readonly Dictionary<uint, StageSymbol> stageSymbols = [];
    readonly Dictionary<(uint From, uint To), SymbolConnector> connectors = [];
    /// <summary>
    /// Differs from the ids passed to Set, so the first call builds the map.
    /// </summary>
    uint currentChapterId = uint.MaxValue;
    ChapterLayout currentLayout = new();

    [Layout] readonly TimelineChart chart = null!;
    [Layout] readonly Image ground = null!;
    [Layout] readonly SceneObject air = null!, airParticles = null!, light = null!;
    [Layout] readonly Rect contentParent = null!, connectorParent = null!;
    [Layout] readonly SceneObject matchStageSymbol = null!, storyStageSymbol = null!, connector = null!;
    [Layout] readonly ChapterInfoHeader infoHeader = null!;
    [Layout] readonly ChapterPointRewardInformation rewardInfo = null!;

    /// The number of games won in the chapter, and the next goal of the year.
    [Layout] readonly Text way = null!, goal = null!;

    [Layout] readonly Button announcementButton = null!;
    [Layout] readonly LimitedEventLock limitedEventLock = null!;

    public Context CurrentContext { get; set; } = null!;

    ApiCache Cache => CurrentContext.apiCache;
    Chapter? CurrentChapter => Cache.GetChapterResponse(currentChapterId);
    OrivelleStairsChapter? ChapterMaster => Master.OrivelleStairsChapter.Get((int)currentChapterId);
    /// <summary>
    /// An empty list until the chapter's detail is loaded, so callers can search it without a check
    /// for null.
    /// </summary>
    List<Stage> Stages => CurrentContext.currentChapterDetail?.stages ?? [];

    protected override void OnCreated()
    {
        // The chapter is looked up at the press, since the button outlives a change of chapter.
        announcementButton.OnOneClick(() => MatchEventDetailsDialog.ShowSpecifiedAnnouncement((uint)(ChapterMaster?.announcementId ?? 0)));
        // Matches can be skipped without leaving the map.
        Watch(() => CurrentContext?.currentChapterDetail?.point, _ => { if (currentChapterId != 0) ShowPoints(); });
    }

    /// Does nothing if the map is already shown, unless its chapter is marked for a refresh.
    public void Set(uint chapterId)
    {
        // Remove stands first on purpose: it also takes the mark away when the chapter changes
        // anyway. The other way round, the mark would survive and cause a needless second build.
        if (CurrentContext.forceRefreshChapters.Remove(chapterId) || chapterId != currentChapterId) Run(SetUp(chapterId));
        else ShowPlace();
    }

    IEnumerator SetUp(uint chapterId)
    {
        // The remembered stage belongs to one chapter. It is reset for another one, but kept when
        // the player returns to the same chapter, where Arrive goes on from it.
        if (chapterId != Context.lastSelectedChapterBeforeMatch)
            (Context.lastSelectedStageBeforeMatch, Context.lastSelectedChapterBeforeMatch, Context.lastSelectedRootViewMode) =
                (0, chapterId, CurrentContext.rootViewMode);
        // Set before anything is shown, because CurrentChapter, ChapterMaster and the methods
        // below look up their data with it.
        currentChapterId = chapterId;
        ClearTimeline();
        chart.ResetPosition();
        string path = string.Format(CultureInfo.InvariantCulture, LayoutPath, chapterId);
        var layout = ResourceManager.I.LoadObject<ChapterLayout>(path);
        // A damaged file was already logged by its reader.
        if (layout == null && ResourceManager.I.LoadObject<string>(path) == null) Log.Error($"There is no layout {path}");
        // With an empty layout the map still opens, but without symbols: SetupContents logs each
        // stage as having no place.
        currentLayout = layout ?? new();
        ShowPlace();
        ShowChapter();
        SetupContents();
        yield return null;      // waits for the layout
        SetupConnectors();
        if (StairMode.IsFestival(chapterId))
        {
            EventGuide.TellOnce("festivalGuide", CommentaryPosition.Bottom);
            while (DialogManager.FrontDialog != null) yield return null;
        }
        // Comes last, since the events move to symbols and must not start under the guide's
        // dialog.
        yield return Arrive();
    }

    void ClearTimeline()
    {
        DetachPin();
        contentParent.Object.DestroyChildren();
        connectorParent.Object.DestroyChildren();
        stageSymbols.Clear();
        connectors.Clear();
    }

    /// Sets the picture and the sounds of the chapter's place.
    void ShowPlace()
    {
        var background = CurrentContext.ownerScene.StageBackgroundImage;
        string picture = currentLayout.backgroundImagePath;
        background.Picture = picture == "" ? null : ResourceManager.I.LoadObject<Picture>(picture);
        background.Object.Active = background.Picture != null;
        // The ground belongs to the picture and shares its name with the ending -ground. Without a
        // background there is no ground picture either.
        ground.Picture = background.Picture == null ? null : Picture.Find($"{picture}-ground");
        light.Active = background.Picture != null && !StairMode.IsFestival(currentChapterId);      // festivals have their own time of day
        air.DestroyChildren();
        foreach (string kind in currentLayout.air) airParticles.Copy<Particles>(air).Kind = ParticleKind.Parse(kind);
        AudioManager.I.PlayBgm(currentLayout.bgmName == "" ? DefaultBgm : currentLayout.bgmName, isLoop: true, fade: false);
        if (ChapterMaster is not { title: var title }) return;
        var detail = CurrentContext.currentChapterDetail;
        // A numbered chapter has its number in the name and no caption. Others show the plain
        // title with a caption.
        var (name, caption) = ChapterUtility.NumberOf(detail) is { } number
            ? (Localize.I.Format("StageMapChapter", number, title), "") : (title, ChapterUtility.GetCaption(detail));
        CurrentContext.ownerScene.Header.SetTitle("StageMapTitle", name, caption);
    }

    void ShowWay()
    {
        // Stories and bonus games don't count. Of eight stages with two stories and one bonus
        // game, five remain, and three victories give 3 of 5.
        var games = Stages.FindAll(stage => stage is { stageType: StageType.Match, isBonus: false });
        way.Object.Parent!.Active = !StairMode.IsFestival(currentChapterId);
        way.Value = Localize.I.Format("StageMapWins", games.Count(game => game.cleared), games.Count);
        // Parsing fails for a chapter without a number, which hides the goal. Chapter 7 still
        // shows it, chapter 8 doesn't.
        goal.Object.Active = int.TryParse(ChapterUtility.NumberOf(CurrentContext.currentChapterDetail), out int number) && number <= ChapterOfTitle;
        goal.Value = Localize.I.Format("StageMapGoal", ChapterOfTitle);
    }

    void ShowChapter()
    {
        infoHeader.Object.Active = CurrentChapter != null;
        if (CurrentChapter is { } chapter) infoHeader.Set(chapter, currentLayout, Cache.IsSorvaneDay);
        ShowPoints();
        ShowWay();
        announcementButton.Object.Active = ChapterMaster?.announcementId > 0;
        limitedEventLock.Set(currentChapterId, CurrentChapter?.limit);
    }

    void ShowPoints()
    {
        // Also called by the watcher in OnCreated, possibly before the data is there: then it
        // shows 0 points and no bonus period.
        rewardInfo.Set(new(CurrentContext.currentChapterDetail?.point ?? 0, currentChapterId, CurrentChapter?.IsInBonusPeriod() == true));
    }

    void SetupContents()
    {
        foreach (var stage in Stages)
        {
            if (currentLayout.symbolLayout.Find(symbol => symbol.id == stage.stageId) is not { } place)
            {
                Log.Warning($"Stage {stage.stageId} has no place on the map");
                continue;
            }
            var symbol = (stage.stageType == StageType.Story ? storyStageSymbol : matchStageSymbol).Copy<StageSymbol>(contentParent.Object,
                $"S{stage.stageId}");
            // A stage unlocked since the last visit is drawn as waiting at first, so that the
            // events in Arrive can open it before the player's eyes.
            bool waits = CurrentContext.currentChapterDetail!.unlockStages.Exists(unlock => unlock.stageId == stage.stageId);
            symbol.Set(new(stage, (pressed, symbol) => Choose(pressed, symbol), waits, currentLayout.CustomStageIconDictionary.GetValueOrDefault(stage.stageId),
                Road.IsPassedBy(stage)));
            // The layout counts Y in the opposite direction: 120 there becomes -120 here.
            symbol.Rect.Position = place.position with { Y = -place.position.Y };
            stageSymbols[stage.stageId] = symbol;
        }
        // Enough whole backgrounds to cover the lane and one more screen, plus one in reserve. A
        // lane of 3000 and a chart of 1280 reach 4360, which takes three widths, so the ground
        // becomes 6400 wide.
        float reach = GroundBegins + currentLayout.laneLength + chart.Rect.Width;
        ground.Rect.Width = GroundWidth * (1 + MathF.Ceiling(reach / GroundWidth));
        // The furthest scroll to the left. With the content at X 0, a chart of 1280 and a lane of
        // 3000 give -1880. A lane of 500 would give 620, which is cut to 0, so a short map doesn't
        // scroll.
        chart.Set(Math.Min(0, chart.Rect.Width - GroundBehind - contentParent.Position.X - currentLayout.laneLength), 0, []);
        // Shown at once, so that an early press doesn't miss the next stage.
        if (stageSymbols.TryGetValue(Context.lastSelectedStageBeforeMatch, out var first) || stageSymbols.TryGetValue(Road.Next?.stageId ?? 0, out first))
            chart.AutoMoveToCenter(MiddleFor(first), 0);
        chart.ReturnToEnd(0);
    }

    void SetupConnectors()
    {
        var open = Stages.Where(stage => stage.IsOpen).Select(stage => stage.stageId).ToHashSet();
        // The roads after them are open for reading stories. Drawn as completed, they would make a lost game look won.
        var toBeWon = Stages.Where(stage => stage is { stageType: StageType.Match, cleared: false } && !StairMode.IsFestival(currentChapterId))
            .Select(stage => stage.stageId).ToHashSet();
        // Needs the finished symbols, because each road is attached to ports on both of its ends.
        foreach (var road in currentLayout.connectorLayout)
        {
            var ends = (From: road.fromSymbolId, To: road.toSymbolId);
            if (!stageSymbols.TryGetValue(ends.From, out var from) || !stageSymbols.TryGetValue(ends.To, out var to))
            {
                Log.Warning($"A road leads from stage {ends.From} to {ends.To}, and one of them doesn't exist");
                continue;
            }
            var made = connectors[ends] = connector.Copy<SymbolConnector>(connectorParent.Object, $"F{ends.From}T{ends.To}");
            // A road is filled if both ends are open and it doesn't start at a match still to be
            // won. In festivals toBeWon is empty, so there open ends are enough.
            made.Set(from.GetPort(road.fromPort), to.GetPort(road.toPort),
                open.Contains(ends.From) && open.Contains(ends.To) && !toBeWon.Contains(ends.From) ? 1 : 0);
        }
    }
}
