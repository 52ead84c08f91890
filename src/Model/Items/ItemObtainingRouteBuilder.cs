/*
 * Turns one answer of the server into an ItemObtainingRoute. The constructor splits the chapters
 * and preselects table rows by the types of the requested items; Build then creates one mapping
 * for each item, in the same order, and narrows the rows down to the exact item. Chapter and stage
 * objects are passed on, not copied, so that ItemObtainingRoute can change them later. Point
 * targets already reached and first victories already won are left out at this moment. References
 * to stages or shop categories that don't exist are logged and skipped.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

/// Combines the server's data about where to get items with the rewards in the tables.
public class ItemObtainingRouteBuilder
{
    /// <summary>
    /// The limits apply to one item, separately for main and event chapters. The last of the three
    /// places for drops is reserved for an open chapter.
    /// </summary>
    const int ChapterPointRouteSetLimit = 5, FirstWinRouteSetLimit = 10, GameStageDropRouteSetLimit = 3;

    readonly ItemObtainingRouteBaseInfo baseInfo;
    readonly List<ChapterState> mainChapters, eventChapters;
    readonly List<OrivelleStairsPointReward> pointRewards;
    readonly List<OrivelleStairsGameStageFirstWinReward> firstWinRewards;
    readonly List<ShopProductContent> shopProductContents;
    readonly List<RankingPointReward> rankingPointRewards = [];
    readonly List<RankingDropReward> rankingDropRewards = [];
    readonly List<RankingRankRewardContent> rankingRankRewardContents = [];

    // Filters the tables once, because they are long and most rows are about other items.
    public ItemObtainingRouteBuilder(ItemObtainingRouteBaseInfo baseInfo)
    {
        this.baseInfo = baseInfo;
        mainChapters = baseInfo.chapters.FindAll(chapter => chapter.isMain);
        eventChapters = baseInfo.chapters.FindAll(chapter => !chapter.isMain);

        // Only the type text is compared here, so rows for other ids of the same type remain. The
        // methods for the single routes check the id as well.
        var types = baseInfo.items.Select(item => item.giftableType).ToHashSet();
        pointRewards = Manager.Master.OrivelleStairsPointReward.ObjectList.FindAll(row => types.Contains(row.giftableType));
        firstWinRewards = Manager.Master.OrivelleStairsGameStageFirstWinReward.ObjectList.FindAll(row => types.Contains(row.giftableType));
        shopProductContents = Manager.Master.ShopProductContent.ObjectList.FindAll(row => types.Contains(row.giftableType));
        // Without a ranking, the three lists for it stay empty. Preparations for other routes have
        // to come before this line, or they would be skipped too.
        if (baseInfo.ranking is not { rankingId: var ranking }) return;

        // Drop rewards refer to a group and rank rewards to a sheet, not to the ranking itself.
        // The ids that belong to this ranking are therefore collected first.
        var groups = Manager.Master.RankingDropRewardGroup.Where(row => row.rankingId == ranking).Select(row => row.groupId).ToHashSet();
        var sheets = Manager.Master.RankingRankRewardSheet.Where(row => row.rankingId == ranking).Select(row => row.id).ToHashSet();
        rankingPointRewards = Manager.Master.RankingPointReward.ObjectList.FindAll(row => row.rankingId == ranking && types.Contains(row.giftableType));
        rankingDropRewards = Manager.Master.RankingDropReward.ObjectList.FindAll(row => groups.Contains(row.groupId) && types.Contains(row.giftableType));
        rankingRankRewardContents = Manager.Master.RankingRankRewardContent.ObjectList
            .FindAll(row => sheets.Contains(row.rankingRankRewardSheetId) && types.Contains(row.giftableType));
    }

    /// <summary>
    /// The complete list of chapters is handed over, including those without a route, because later
    /// unlocks and points are applied through it.
    /// </summary>
    public ItemObtainingRoute Build() => new(baseInfo.items.ConvertAll(Build), baseInfo.chapters, baseInfo.cacheExpireAt);

    /// <summary>
    /// Kinds of routes that don't exist for the item become empty lists, which ItemObtainingRoute
    /// can walk through without a null check. Only rankingRoute can be null.
    /// </summary>
    ItemObtainingRouteMapping Build(ObtainingRouteItem item) => new()
    {
        giftableType = item.giftableType,
        giftableId = item.giftableId,
        mainChapterPointRoutes = BuildChapterPointRoutes(item, mainChapters),
        eventChapterPointRoutes = BuildChapterPointRoutes(item, eventChapters),
        mainGameStageFirstWinRoutes = BuildGameStageFirstWinRoutes(item, mainChapters),
        eventGameStageFirstWinRoutes = BuildGameStageFirstWinRoutes(item, eventChapters),
        mainGameStageDropRoutes = BuildGameStageDropRoutes(item, isMain: true),
        eventGameStageDropRoutes = BuildGameStageDropRoutes(item, isMain: false),
        rankingRoute = BuildRankingRoute(item),
        shopRoutes = BuildShopRoutes(item),
        starShopRoutes = baseInfo.starShopRouteMappings.Find(mapping => mapping.Is(item.giftableType, item.giftableId))?.routes ?? [],
    };

    List<ChapterPointRoute> BuildChapterPointRoutes(ObtainingRouteItem item, List<ChapterState> chapters)
    {
        // A chapter gets a route only if a target is still ahead. With 150 points and rewards at
        // 100, 200 and 300, the route holds 200 and 300. The targets keep the order of the table
        // rows, and RequireTotalPoint later takes the first one above the current points.
        var rewards = pointRewards.FindAll(row => item.Is(row.giftableType, row.giftableId));
        return
        [
            .. chapters.Select(chapter => new ChapterPointRoute(chapter, [.. rewards.Where(row => IsAhead(row, chapter)).Select(row => row.requireTotalPoint)]))
                .Where(route => route.requireTotalPoints.Count > 0).Take(ChapterPointRouteSetLimit),
        ];

        // A target equal to the current points counts as reached. Bonus rows count only while the
        // chapter is in its bonus phase.
        static bool IsAhead(OrivelleStairsPointReward row, ChapterState chapter) =>
            row.chapterId == chapter.chapterId && row.requireTotalPoint > chapter.totalPoint && (chapter.inBonus || !row.isBonus);
    }

    List<GameStageFirstWinRoute> BuildGameStageFirstWinRoutes(ObtainingRouteItem item, List<ChapterState> chapters)
    {
        // Converted to uint because the stages' ids have this type and the set is searched with
        // them.
        var stageIds = firstWinRewards.Where(row => item.Is(row.giftableType, row.giftableId)).Select(row => (uint)row.gameStageId).ToHashSet();
        // The order is that of the chapters and then of their stages, so the limit keeps the ones
        // listed first. Locked chapters and stages aren't filtered out.
        var routes = from chapter in chapters
            from stage in chapter.gameStages
            where !stage.stageCleared && stageIds.Contains(stage.gameStageId)
            select new GameStageFirstWinRoute(chapter, stage);
        return [.. routes.Take(FirstWinRouteSetLimit)];
    }

    /// The first two, and an open one if both are locked.
    List<GameStageDropRoute> BuildGameStageDropRoutes(ObtainingRouteItem item, bool isMain)
    {
        var drops = baseInfo.gameStageDropRouteMappings.Find(mapping => mapping.Is(item.giftableType, item.giftableId))?.routes ?? [];
        // RouteTo gives null for a stage that the server doesn't list. OfType removes these, so
        // they don't take one of the few places.
        var routes = drops.Where(drop => drop.isMain == isMain).Select(drop => RouteTo(drop, isMain ? mainChapters : eventChapters))
            .OfType<GameStageDropRoute>().ToList();
        var first = routes.Take(GameStageDropRouteSetLimit - 1).ToList();
        // The third place is filled only if two routes exist and both chapters are locked. For
        // locked, locked, locked, open, the result is the first, second and fourth route; for
        // locked, open, open, it is just the first two. Only the lock of the chapter matters here,
        // not that of the stage.
        if (first.Count == GameStageDropRouteSetLimit - 1 && first.TrueForAll(route => route.chapter.chapterLocked)
            && routes.Find(route => !route.chapter.chapterLocked) is { } open)
            first.Add(open);
        return first;
    }

    static GameStageDropRoute? RouteTo(GameStageDropInfo drop, List<ChapterState> chapters)
    {
        var chapter = chapters.Find(chapter => chapter.chapterId == drop.chapterId);
        // An unknown chapter gives null as well, so this one condition covers both a missing
        // chapter and a missing stage.
        if (chapter?.gameStages.Find(stage => stage.gameStageId == drop.gameStageId) is { } stage) return new(chapter, stage, drop.dropRank);
        Log.ErrorOnce($"A way to an item leads to stage {drop.gameStageId} of chapter {drop.chapterId}, which the server doesn't list");
        return null;
    }

    RankingRoute? BuildRankingRoute(ObtainingRouteItem item)
    {
        if (baseInfo.ranking is not { } ranking) return null;
        // Created anew for each item, because the targets and the two flags depend on the item,
        // while the points and the end are those of the ranking.
        var route = new RankingRoute
        {
            rankingId = ranking.rankingId,
            endAt = ranking.endAt,
            totalPoint = ranking.totalPoint,
            requireTotalPoints =
            [
                .. rankingPointRewards.Where(row => item.Is(row.giftableType, row.giftableId) && row.requireTotalRankingPoint > ranking.totalPoint)
                    .Select(row => row.requireTotalRankingPoint),
            ],
            existsDropReward = rankingDropRewards.Exists(row => item.Is(row.giftableType, row.giftableId)),
            existsRankReward = rankingRankRewardContents.Exists(row => item.Is(row.giftableType, row.giftableId)),
        };
        // A ranking that has nothing more to offer for this item isn't a route. A drop or rank
        // reward is enough even if the point targets are all reached.
        return route.requireTotalPoints.Count > 0 || route.existsDropReward || route.existsRankReward ? route : null;
    }

    List<ShopRoute> BuildShopRoutes(ObtainingRouteItem item)
    {
        // The contents are matched first and the products afterwards, so a product that contains
        // the item in two rows still leads to one route.
        var productIds = shopProductContents.Where(row => item.Is(row.giftableType, row.giftableId)).Select(row => row.productId).ToHashSet();
        // Only products in the server's answer count, in its order, even if the table has others
        // with this item.
        return [.. baseInfo.shopProducts.Where(product => productIds.Contains(product.productId)).Select(RouteTo).OfType<ShopRoute>()];
    }

    static ShopRoute? RouteTo(ShopProduct product)
    {
        // The product brings its id and its end, and the table adds the title and sprite of the
        // category. Without the category there is nothing to show, so the product is left out.
        if (Manager.Master.ShopCategory.Get(product.categoryId) is { } category)
            return new()
            {
                categoryId = category.id,
                categoryTitle = category.title,
                categorySpriteName = category.spriteName,
                endAt = product.endAt,
                productId = product.productId,
            };
        Log.ErrorOnce($"Product {product.productId} is sold in category {product.categoryId}, which doesn't exist");
        return null;
    }
}
