/*
 * Gathers the ways to obtain one item and shows them as rows under headings. Look makes sure that
 * the route data is valid before it opens the dialog. Show then clears the previous result, lets
 * the Set...Routes methods collect sections in ways, sorts these and copies a band or row object
 * into the scroll view for each heading and route. Tapping a row runs its Go action, which in most
 * cases changes the scene through Lead.
 */
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Dialog;

/// Lists where an item can be obtained at the moment. Each line leads there.
public sealed class ItemObtainingRouteDialog : DialogBase<ItemObtainingRouteDialog, ItemObtainingRouteDialog.Argument, bool>
{
    public sealed record Argument(string giftableType, int giftableId);

    /// <summary>
    /// The first three limit the rows under one heading. RankPoints is no limit but the id that
    /// LookForRankPoints passes to Look.
    /// </summary>
    const int MostFirstWins = 2, MostPoints = 2, MostDrops = 3, RankPoints = 11;
    const char Star = '★';

    /// <summary>
    /// Static, so the last item can still be read through Sought without a dialog at hand. Null
    /// until Show has run.
    /// </summary>
    static readonly PerWorld<Argument?> Wanted = new(() => null);

    /// <summary>
    /// Holds the copied bands as well as the route rows, so that the next Show can destroy them.
    /// </summary>
    readonly List<SceneObject> rows = [];
    /// <summary>
    /// Sections wait here until all are known, because Show moves those with nothing but locked
    /// routes to the end. The sort is stable: sections of equal rank keep the order in which they
    /// were added.
    /// </summary>
    readonly List<(string Title, ItemObtainingRouteRow.Content[] Routes)> ways = [];

    [Layout] readonly GiftableObjectIcon thing = null!;
    [Layout] readonly Text titleText = null!, band = null!, tapExplainText = null!;
    [Layout] readonly ItemObtainingRouteRow row = null!;
    [Layout] readonly ScrollView scrollView = null!;
    [Layout] readonly SceneObject emptyAlertText = null!;
    [Layout] readonly Button closeButton = null!;

    /// The item that the player has searched for last.
    public static Argument? Sought => Wanted.Value;

    /// Loads the places from the server and opens the dialog.
    public static void Look(string giftableType, int giftableId) =>
        Player.ItemObtainingRoute.CheckUpdateModel(() => Open(new(giftableType, giftableId)));

    public static void LookForBudget() => Look("PointResource::ClubBudget", Model.MatchResult.ClubBudget);

    public static void LookForRankPoints() => Look("PointResource::YouthPoint", RankPoints);

    public override void Load()
    {
        // Done here and not in Show, because an icon may be registered only once while Show can
        // run for one item after another.
        thing.RegisterItemDetailPopup();
        closeButton.OnOneClick(OnBackEvent);
    }

    protected override void OnBackEvent() => Close(true);

    public override void Show(Argument wanted)
    {
        Wanted.Value = wanted;
        // Copies from an earlier Show would otherwise stay in the scroll view above the new ones.
        rows.ForEach(shown => shown.Destroy());
        rows.Clear();
        ways.Clear();
        thing.SetGiftItem(wanted.giftableType, wanted.giftableId, 0);
        titleText.Value = Localize.I.Format("ItemObtainingRouteDialogTitle", GiftableTypeHelper.GetTitleOfMaster(wanted.giftableType, wanted.giftableId));
        SetSearchRoute(wanted);
        if (Master.SuccessPointExchangeItem.Any(goods => goods.giftableType == wanted.giftableType && goods.giftableId == wanted.giftableId))
            SetSuccessRoutes();
        if (PointResource.GiftableTypeToType(wanted.giftableType) == PointResourceType.ClubBudget) SetBudgetRoutes();
        if (PointResource.GiftableTypeToType(wanted.giftableType) == PointResourceType.YouthPoint) SetRankRoutes();
        if (Player.ItemObtainingRoute.MappingByGiftableTypeAndId(wanted.giftableType, wanted.giftableId) is { } routes)
        {
            // Two passes, so the sections of the main chapters are added before those of the
            // events.
            foreach (bool isMain in (ReadOnlySpan<bool>)[true, false]) SetStairRoutes(routes, isMain);
            SetRankingRoutes(routes);
            SetStarShopRoutes(routes);
            SetShopRoutes(routes);
        }
        // Places that are open come first.
        foreach (var (title, found) in ways.OrderBy(way => Array.TrueForAll(way.Routes, route => route.Locked)))
        {
            AddBand(title);
            foreach (var route in found) Add(route);
        }
        (tapExplainText.Object.Active, emptyAlertText.Active) = (rows.Count > 0, rows.Count == 0);
        scrollView.NormalizedPosition = scrollView.NormalizedPosition with { Y = 1 };
    }

    // During the search of all schools, only one chapter counts.
    void SetSearchRoute(Argument wanted)
    {
        // Leaves unless a search with a current chapter is running and both the type and the id of
        // its item match the wanted one.
        if (Player.CollectingMobilisation.Current is not { CurrentChapterInfo: { ChapterMaster: { } chapter } place } search
            || (search.itemType, search.itemId) != (wanted.giftableType, wanted.giftableId)) return;
        Add("HomeSearch", [new()
        {
            Picture = Picture.Find($"ui/parts/chapter-{chapter.id}"), Title = chapter.title, EndAt = (long)place.endAt,
            Go = () => Lead(StairPlaces.PathTo(chapter)),
        }]);
    }

    /// <summary>
    /// Closed is empty while the place is open. Any other text locks the row and is shown as the
    /// reason.
    /// </summary>
    void SetSuccessRoutes() => Add("ItemObtainingRouteDialogSuccessTitle", [new()
    {
        Picture = Picture.Find("ui/icons/story"), Title = Localize.I.Get("ItemObtainingRouteDialogSuccessTitle"),
        Closed = Places.WhyClosed("success")?.Words ?? "",
        Go = () => Lead("success"),
    }]);

    void SetBudgetRoutes() => Add("ItemObtainingRouteDialogMainGameStageDropTitle",
        [new() { Picture = Picture.Find("ui/icons/coin-color"), Title = Localize.I.Get("StepsGames"), Go = () => Lead("match") }]);

    void SetRankRoutes()
    {
        Add("RankPointGames",
        [
            new() { Picture = Picture.Find("ui/icons/match"), Title = Localize.I.Get("StepsGames"), Go = () => Lead("match") },
            new()
            {
                Picture = Picture.Find("ui/icons/tournament"), Title = Localize.I.Get("CompetitionCup"), Closed = Places.WhyClosed("competition")?.Words ?? "",
                Go = () => Lead("competition"),
            },
        ]);
        // Replaces the explanation with the points missing for the next rank: if the growth row
        // asks for 500 and the user has 420, the text names 80. Skipped without a user, at the
        // highest rank or without a growth row.
        if (Player.User.User is { } user && !YouthUtility.IsYouthRankMax(user.youthRank) && YouthUtility.GetGrowth(user.youthRank) is { } row)
            tapExplainText.Value = ActHeader.WithNextOpening(Localize.I.Format("YouthRankNext", user.youthRank + 1,
                row.youthPoint - user.youthPoint), user.youthRank);
    }

    /// <summary>
    /// isMain selects both the routes and the text keys; true leads to
    /// ItemObtainingRouteDialogMainGameStageDropTitle, for example.
    /// </summary>
    void SetStairRoutes(ItemObtainingRouteMapping routes, bool isMain)
    {
        string kind = isMain ? "Main" : "Event";
        // One stage for each chapter, the first in the list. Stages from chapters 3, 3, 5 and 7
        // leave three candidates, of which Add keeps two.
        Add($"ItemObtainingRouteDialog{kind}GameStageFirstWinTitle",
            routes.AvailableGameStageFirstWinRoutes(isMain).DistinctBy(route => route.chapter.chapterId)
                .Select(route => ToStage(route.chapter, route.gameStage)), MostFirstWins);
        // These routes concern a whole chapter, so no stage is given and the path ends in 0. The
        // caption names the gap: 1500 required and 300 reached leaves 1200.
        Add($"ItemObtainingRouteDialog{kind}ChapterPointTitle", routes.AvailableChapterPointRoutes(isMain)
            .Select(route =>
                ToChapter(route.chapter, null,
                    Localize.I.Format("ObtainingRouteMissing", $"{route.RequireTotalPoint() - route.chapter.totalPoint:N0}"), 0)), MostPoints);
        Add($"ItemObtainingRouteDialog{kind}GameStageDropTitle",
            routes.AvailableGameStageDropRoutes(isMain).Select(route => ToStage(route.chapter, route.gameStage, route.dropRank)), MostDrops);
    }

    /// <summary>
    /// A drop rank of 2 adds two stars to the caption; 0 adds nothing, and Trim removes the spaces
    /// left over. For a main chapter the game becomes the title and the chapter moves into the
    /// caption.
    /// </summary>
    static ItemObtainingRouteRow.Content ToStage(ChapterState chapter, GameStageState stage, int dropRank = 0)
    {
        string name = Localize.I.Format("ObtainingRouteGame", Master.OrivelleStairsGameStage.Get((int)stage.gameStageId)?.titlePrefix);
        string drop = dropRank > 0 ? Localize.I.Format("ObtainingRouteDrop", new string(Star, dropRank)) : "";
        var way = ToChapter(chapter, stage, $"{name}  {drop}".Trim(), stage.gameStageId);
        // The name of a chapter alone isn't recognizable as one.
        return !chapter.isMain ? way
            : way with { Title = name, Caption = $"{Localize.I.Format("ObtainingRouteChapter", way.Title)}  {drop}".Trim() };
    }

    /// <summary>
    /// Either a locked chapter or a locked stage closes the row. WhyClosed prefers the stage's
    /// message, then the chapter's, then a general text, since Locked is derived from Closed not
    /// being empty. Main chapters get an EndAt of 0, which means no end. Stage 12 of main chapter 3
    /// leads to "match/3/12", of an event chapter to "matchevent/3/12".
    /// </summary>
    static ItemObtainingRouteRow.Content ToChapter(ChapterState chapter, GameStageState? stage, string caption, uint stageId) => new()
    {
        Picture = Picture.Find($"ui/parts/chapter-{chapter.chapterId}"),
        Title = Master.OrivelleStairsChapter.Get((int)chapter.chapterId)?.title ?? "",
        Caption = caption,
        EndAt = chapter.isMain ? 0 : chapter.endAt,
        Closed = chapter.chapterLocked || stage is { stageLocked: true } ? WhyClosed(stage?.unlockCondition, chapter.unlockCondition) : "",
        Go = () => Lead($"{(chapter.isMain ? "match" : "matchevent")}/{chapter.chapterId}/{stageId}"),
    };

    // The first game of a chapter unlocks together with the chapter.
    static string WhyClosed(StageUnlockCondition? game, StageUnlockCondition? chapter) => game is { Message: not "" } ? game.Message
        : chapter is { Message: not "" } ? chapter.Message : Localize.I.Get("ObtainingRouteLocked");

    /// <summary>
    /// Builds one heading from the kinds of reward that the ranking gives, so point and rank
    /// rewards yield two words joined by a dot. Without any kind there is no section.
    /// </summary>
    void SetRankingRoutes(ItemObtainingRouteMapping routes)
    {
        if (routes.AvailableRankingRoute() is not { } route) return;
        string[] kinds =
        [
            .. from kind in ((bool Gives, string Name)[])
                [(route.ExistsPointReward(), "Point"), (route.existsDropReward, "Drop"), (route.existsRankReward, "Rank")]
                where kind.Gives select Localize.I.Get($"ItemObtainingRouteDialogRanking{kind.Name}Text"),
        ];
        if (kinds.Length == 0) return;
        // Goes around Add, which expects a text key, while this heading is already formatted.
        ways.Add((Localize.I.Format("ItemObtainingRouteDialogRankingTitle", string.Join('・', kinds)), [new()
        {
            Picture = Picture.Find("ui/icons/ranking"),
            Title = Master.Ranking.Get(route.rankingId)?.title ?? "",
            EndAt = route.endAt,
            Go = () => Lead($"ranking/{route.rankingId}"),
        }]));
    }

    void SetStarShopRoutes(ItemObtainingRouteMapping routes) =>
        Add("ItemObtainingRouteDialogStarShopTitle", routes.AvailableStarShopRoutes().Select(route => new ItemObtainingRouteRow.Content
        {
            Picture = IconAtlasManager.I.GetItemIcon(route.iconImagePath),
            Title = Localize.I.Get($"KeepsakeCategory{route.categoryId}"),
            Caption = Until(route.endAt),
            Go = () =>
            {
                // The purchase opens as another dialog, not through Lead, so this one is closed
                // first.
                Close(true);
                DialogUtil.ShowPurchaseStarDialogAsObservable(null, route.categoryId, null);
            },
        }));

    /// <summary>
    /// Several goods of one category become a single row, which shows the end date of the first.
    /// </summary>
    void SetShopRoutes(ItemObtainingRouteMapping routes) =>
        Add("ItemObtainingRouteDialogShopTitle", routes.AvailableShopRoutes().DistinctBy(route => route.categoryId)
            .Select(route => new ItemObtainingRouteRow.Content
            {
                Picture = IconAtlasManager.I.GetItemIcon(route.categorySpriteName),
                Title = route.categoryTitle,
                Caption = Until(route.endAt),
                Go = () => ShopExchangeItemScene.ChangeSceneDirectlyWithExpiredCheck(route.categoryId, null),
            }));

    // Afterwards the back button leads to where the item was missing.
    static void Lead(string path)
    {
        // Has to run before the scene changes, while the place to return to is still the current
        // one.
        SceneManager.I.ComeBackHere();
        SceneUtility.ChangeSceneByPath(path);
    }

    /// <summary>
    /// int.MaxValue stands for no end and gives an empty text.
    /// </summary>
    static string Until(int endAt) => endAt == int.MaxValue ? "" : Localize.I.Format("ObtainingRouteUntil", $"{TimeUtil.FromUnixTime(endAt):M/d HH:mm}");

    /// <summary>
    /// Collects a section without creating any rows yet. Open routes are sorted to the front before
    /// the limit applies: with a limit of two, one locked and two open routes leave just the open
    /// ones. An empty result adds no section, so no heading stands alone.
    /// </summary>
    void Add(string key, IEnumerable<ItemObtainingRouteRow.Content> routes, int most = int.MaxValue)
    {
        var found = routes.OrderBy(route => route.Locked).Take(most).ToArray();
        if (found.Length > 0) ways.Add((Localize.I.Get(key), found));
    }

    void AddBand(string words)
    {
        var title = band.Object.Copy<Text>(scrollView.Content!.Object);
        title.Value = words;
        rows.Add(title.Object);
    }

    /// <summary>
    /// Creates the visible row, unlike the other Add. Each copy goes to the scroll view's content,
    /// so the order of the calls is the order in the list.
    /// </summary>
    void Add(ItemObtainingRouteRow.Content route)
    {
        var added = row.Object.Copy<ItemObtainingRouteRow>(scrollView.Content!.Object);
        added.Set(route);
        rows.Add(added.Object);
    }
}
