/*
 * Keeps the cached item routes in step with play, so that clears, unlocks and purchases show
 * without asking the server again. CheckUpdateModel fetches them when they are missing or expired.
 * The other methods go through Current and do nothing once the cache is out of date.
 */
using Quorvin.Match;
using Quorvin.Model.OrivelleStairs;
using Quorvin.Scene;
using Quorvin.Scene.Stair;

namespace Quorvin.Model;

public class ItemObtainingRouteController : PlayerModelController<ItemObtainingRoute>
{
    ItemObtainingRoute? Current => IsValid() ? Data : null;

    /// <summary>
    /// Missing data gives null, which is not equal to false, so it counts as invalid too.
    /// </summary>
    public override bool IsValid() => Data?.IsCacheExpired() == false;

    /// Asks the server when what is known is too old.
    public void CheckUpdateModel(Action callBack)
    {
        // With a valid cache the callback runs at once, before this method returns. Otherwise it
        // runs only after the request succeeds; an error is logged and the callback is not called.
        if (IsValid()) callBack();
        else NetworkManager.I.Connect(new TaskListInfo(new ItemObtainingRouteTask()) { OnSuccess = callBack, OnError = error => Log.Error($"error code:{error.error?.code}") });
    }

    public ItemObtainingRouteMapping? MappingByGiftableTypeAndId(string giftableType, int giftableId) => Current?.MappingByGiftableTypeAndId(giftableType, giftableId);

    /// <summary>
    /// Stages of other types are left out, since the routes know only match stages by these ids.
    /// </summary>
    public void UnlockStagesByGameStageClear(List<UnlockStage> unlockStages) =>
        Current?.UnlockStages([.. unlockStages.Where(stage => stage.stageType == StageType.Match).Select(stage => stage.stageId)]);

    /// <summary>
    /// The same filter for the stages a story opens, whose id is in nextStageId.
    /// </summary>
    public void UnlockStagesByStoryStageClear(List<NextStage> unlockStages) =>
        Current?.UnlockStages([.. unlockStages.Where(stage => stage.stageType == StageType.Match).Select(stage => stage.nextStageId)]);

    public void UnlockChapters(List<uint> chapterIds) => Current?.UnlockChapters(chapterIds);

    /// A match is over.
    public void Gameset(MatchResultScene.Argument arg)
    {
        if (Current is not { } routes || arg.Result is not { } result) return;
        // The new total is worked out here: 1200 before the match and a gain of 300 give 1500.
        if (arg.MatchType == MatchCommon.MatchType.RankingMatch)
            routes.UpdateRankingTotalPoint(arg.RankingMatchParam.RankingId, arg.RankingMatchParam.PreRankingTotalPoint + result.gainYell);
        // Ranking matches stop here, as do main matches without a place on the stairs.
        if (arg.MatchType != MatchCommon.MatchType.Main || arg.MainMatchParam.StairSceneArgument is not { } place) return;
        // First win rewards serve as the sign of a first clear, so a repeated win without them
        // skips this.
        if (result.firstWinRewards.Count > 0 && place.StageId is { } stageId) routes.ClearGameStage(place.stairArgument != null, stageId);
        // Points count for the chapter whether or not the stage was newly cleared.
        if (place.ChapterId is { } chapterId) routes.UpdateChapterTotalPoint(chapterId, arg.MainMatchParam.PreMainTotalEvaluationPoint + result.gainYell);
    }

    /// The player has bought something.
    public void SoldOutShopProduct(ShopItemInfo shopItem)
    {
        // Items without a purchase limit stay listed after being bought.
        if (shopItem.IsPurchaseLimit()) Current?.SoldOutShopProduct(shopItem.id);
    }

    public void FilterSoldOutStarShopProduct(List<string> onSaleProductIds, int categoryId) => Current?.FilterSoldOutStarShopProduct(onSaleProductIds, categoryId);

    /// Chapters that can't be won again today.
    public void ExcludeLimitedChapters(List<Chapter> chapters) => Current?.ExcludeChapters(
        [.. chapters.Where(chapter => LimitedEventLock.IsLimited(chapter.limit) && !LimitedEventLock.IsRecoverable(chapter.limit)).Select(chapter => chapter.chapterId)]);
}
