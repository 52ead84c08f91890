/*
 * Keeps the finished routes and applies changes from this device to them in place. The routes
 * refer to the same chapter and stage objects as the chapters list, so a change to one of these
 * shows in the routes at once. Ranking and shop routes are separate objects for the items and are
 * changed by walking through the mappings. Ids that aren't found are ignored, and the lists of
 * routes keep their length.
 */
namespace Quorvin.Model;

/// Where items can be obtained, according to the server's last answer and later changes on this device.
public class ItemObtainingRoute(List<ItemObtainingRouteMapping> mappings, List<ChapterState> chapters, int cacheExpireAt)
{
    public readonly List<ItemObtainingRouteMapping> mappings = mappings;
    public readonly List<ChapterState> chapters = chapters; // the same objects as in the routes
    public readonly int cacheExpireAt = cacheExpireAt; // Unix seconds

    /// <summary>
    /// The data is still valid in the second of cacheExpireAt itself: with 1000 it is valid at 1000
    /// and expired at 1001.
    /// </summary>
    public bool IsCacheExpired() => cacheExpireAt < TimeManager.ClientTimeStamp;

    public ItemObtainingRouteMapping? MappingByGiftableTypeAndId(string giftableType, int giftableId) =>
        mappings.Find(mapping => mapping.Is(giftableType, giftableId));

    public void UnlockStages(List<uint> gameStageIds)
    {
        foreach (var stage in chapters.SelectMany(chapter => chapter.gameStages))
            if (gameStageIds.Contains(stage.gameStageId)) stage.stageLocked = false;
    }

    public void UnlockChapters(List<uint> chapterIds)
    {
        // Opens only the chapter itself; its stages keep their own stageLocked.
        foreach (var chapter in chapters)
            if (chapterIds.Contains(chapter.chapterId)) chapter.chapterLocked = false;
    }

    public void ClearGameStage(bool isMain, uint gameStageId)
    {
        // The id is matched only within main chapters or only within event chapters. A first
        // victory route that already exists stays in its list and shows the change through its
        // stage.
        var stages = chapters.Where(chapter => chapter.isMain == isMain).SelectMany(chapter => chapter.gameStages);
        if (stages.FirstOrDefault(stage => stage.gameStageId == gameStageId) is { } stage) stage.stageCleared = true;
    }

    public void UpdateChapterTotalPoint(uint chapterId, int currentTotalPoint)
    {
        // ChapterPointRoute compares its targets with this number on each call, so the next target
        // moves along. With targets of 100 and 300, a new total of 150 makes it 300.
        if (chapters.Find(chapter => chapter.chapterId == chapterId) is { } chapter) chapter.totalPoint = currentTotalPoint;
    }

    public void UpdateRankingTotalPoint(uint rankingId, int currentTotalPoint)
    {
        // The items have their own RankingRoute objects, so the loop can't stop at the first
        // match. An item without a route has null here, which equals no id and is skipped.
        foreach (var route in mappings.Select(mapping => mapping.rankingRoute))
            if (route?.rankingId == rankingId) route.totalPoint = currentTotalPoint;
    }

    public void SoldOutShopProduct(int productId)
    {
        // A product can contain several items and then appears in several mappings.
        foreach (var route in mappings.SelectMany(mapping => mapping.shopRoutes))
            if (route.productId == productId) route.ChangeOutPeriod();
    }

    public void FilterSoldOutStarShopProduct(List<string> onSaleProductIds, int categoryId)
    {
        // The list has to be complete for this category, because a product that isn't in it counts
        // as sold out. An empty list ends the whole category, while other categories stay
        // untouched.
        foreach (var route in mappings.SelectMany(mapping => mapping.starShopRoutes))
            if (route.categoryId == categoryId && !onSaleProductIds.Contains(route.productId)) route.ChangeOutPeriod();
    }

    /// Removes routes through these chapters.
    public void ExcludeChapters(List<uint> chapterIds)
    {
        foreach (var chapter in chapters)
            if (chapterIds.Contains(chapter.chapterId)) chapter.ChangeOutPeriod();
    }
}
