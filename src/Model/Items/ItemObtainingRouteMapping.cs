/*
 * Collects the ways to get one item, and filters them for what is still open. The lists hold
 * routes regardless of their state; each Available method checks expiry anew when called and
 * returns a new list, so the stored lists stay complete. The routes in the result are the stored
 * objects themselves, not copies.
 */
namespace Quorvin.Model;

/// All routes to one item. Locked ones are included and marked.
public class ItemObtainingRouteMapping : ObtainingRouteItem
{
    public List<GameStageFirstWinRoute> mainGameStageFirstWinRoutes = [], eventGameStageFirstWinRoutes = [];
    public List<ChapterPointRoute> mainChapterPointRoutes = [], eventChapterPointRoutes = [];
    public List<GameStageDropRoute> mainGameStageDropRoutes = [], eventGameStageDropRoutes = [];
    public RankingRoute? rankingRoute;
    public List<StarShopRoute> starShopRoutes = [];
    public List<ShopRoute> shopRoutes = [];

    /// <summary>
    /// A cleared stage drops out here, while AvailableGameStageDropRoutes keeps it.
    /// </summary>
    public List<GameStageFirstWinRoute> AvailableGameStageFirstWinRoutes(bool isMain) =>
        (isMain ? mainGameStageFirstWinRoutes : eventGameStageFirstWinRoutes).FindAll(route => !route.chapter.IsExpired() && !route.gameStage.stageCleared);

    public List<ChapterPointRoute> AvailableChapterPointRoutes(bool isMain) =>
        (isMain ? mainChapterPointRoutes : eventChapterPointRoutes).FindAll(route => !route.chapter.IsExpired() && route.ExistsPointReward());

    public List<GameStageDropRoute> AvailableGameStageDropRoutes(bool isMain) =>
        (isMain ? mainGameStageDropRoutes : eventGameStageDropRoutes).FindAll(route => !route.chapter.IsExpired());

    /// <summary>
    /// Without a ranking the comparison is null == false, which is false, so the result is null, as
    /// for an expired one.
    /// </summary>
    public RankingRoute? AvailableRankingRoute() => rankingRoute?.IsExpired() == false ? rankingRoute : null;

    public List<StarShopRoute> AvailableStarShopRoutes() => starShopRoutes.FindAll(route => !route.IsExpired());

    public List<ShopRoute> AvailableShopRoutes() => shopRoutes.FindAll(route => !route.IsExpired());
}
