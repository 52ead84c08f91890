/*
 * Gives access to the stored ItemObtainingRoute only while it is valid. Lookups and updates go
 * through Current, so with missing or expired data a lookup gives null and an update does nothing.
 * The update methods turn the results of matches, stories, purchases and chapter limits into the
 * ids that ItemObtainingRoute expects.
 */
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Model;

public class ItemObtainingRouteController : PlayerModelController<ItemObtainingRoute>
{
    /// Null when the data is too old.
    public ItemObtainingRoute? Current => IsValid() ? Data : null;

    /// <summary>
    /// Without data the left side is null, which isn't equal to false, so missing data is invalid
    /// too.
    /// </summary>
    public override bool IsValid() => Data?.IsCacheExpired() == false;

    public ItemObtainingRouteMapping? MappingByGiftableTypeAndId(string giftableType, int giftableId) =>
        Current?.MappingByGiftableTypeAndId(giftableType, giftableId);

    /// <summary>
    /// ItemObtainingRoute compares bare ids and can't tell types of stages apart, so only those of
    /// type Match are passed on.
    /// </summary>
    public void UnlockStagesByGameStageClear(List<UnlockStage> unlockStages) =>
        Current?.UnlockStages([.. unlockStages.Where(stage => stage.stageType == StageType.Match).Select(stage => stage.stageId)]);

    public void UnlockStagesByStoryStageClear(List<NextStage> unlockStages) =>
        Current?.UnlockStages([.. unlockStages.Where(stage => stage.stageType == StageType.Match).Select(stage => stage.nextStageId)]);

    public void UnlockChapters(List<uint> chapterIds) => Current?.UnlockChapters(chapterIds);

    /// Called after a purchase.
    public void SoldOutShopProduct(ShopItemInfo shopItem)
    {
        // The routes stay unless the purchase limit applies. The id is compared with the productId
        // of the routes.
        if (shopItem.IsPurchaseLimit()) Current?.SoldOutShopProduct(shopItem.id);
    }

    public void FilterSoldOutStarShopProduct(List<string> onSaleProductIds, int categoryId) =>
        Current?.FilterSoldOutStarShopProduct(onSaleProductIds, categoryId);

    /// Chapters without victories left today.
    public void ExcludeLimitedChapters(List<Chapter> chapters) => Current?.ExcludeChapters(
        [.. chapters.Where(chapter => chapter.limit is { IsLimited: true, IsRecoverable: false }).Select(chapter => chapter.chapterId)]);
}
