/*
 * Builds the answer that tells the game which things can be obtained and where: stage drops, shop
 * products, gem shop offers and the current ranking. Routes collects the shop goods and keepsakes
 * once and passes them on, Things merges the sources into one list, and the mappings group the
 * routes by thing. The chapter states are added so that the game can tell which of these places
 * are still locked.
 */
using Quorvin.Iap;
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// Finds where items can be obtained at the moment.
sealed class ObtainingRoutes : Feature
{
    /// <summary>
    /// Never caps long end times before they are cast to int: 4,000,000,000 becomes 2,147,483,647
    /// instead of a negative number. Life is the 3600 seconds for which the answer stays valid.
    /// </summary>
    const int Never = int.MaxValue, Life = (int)TimeSpan.SecondsPerHour;

    public ObtainingRoutes() => Get("/items/obtaining_routes", Routes);

    static ItemObtainingRouteBaseInfo Routes(Call c)
    {
        // An array, because the goods are read twice below, once for the things and once for the
        // shop products. A product in two categories appears twice, each time with its own
        // category.
        var goods = Master.ShopCategory.SelectMany(category => Exchange.ProductsOf(c, category.id).Select(product => (Category: category.id, Product: product)))
            .ToArray();
        var keepsakes = Keepsakes.Waiting(c).ToArray();
        var ranking = RankingEvents.NowOn(c);
        // Distinct works because the pairs are compared by value. The filter then keeps items,
        // point resources and those character cards that are materials; ordinary girls are left
        // out.
        return new()
        {
            items = [.. Things(c, goods, keepsakes).Concat(ranking == null ? [] : RankingEvents.ThingsIn(ranking.rankingId)).Distinct()
                .Where(thing => Item.GetGiftableType(thing.Type) is GiftableType.Item or GiftableType.PointResource
                    || GiftableTypeHelper.IsCharacter(thing.Type) && Master.Character.Get(thing.Id) is { } card && card.IsMaterial())
                .Select(thing => new ObtainingRouteItem { giftableType = thing.Type, giftableId = thing.Id })],
            chapters = [.. Master.OrivelleStairsChapter.Where(chapter => !chapter.IsFestival || Stairs.IsOpen(c, chapter))
                .Select(chapter => StateOf(c, chapter))],
            gameStageDropRouteMappings = [.. Drops(c)],
            ranking = ranking,
            shopProducts = [.. goods.Where(offer => !offer.Product.IsPurchaseLimit())
                .Select(offer => new ShopProduct { productId = offer.Product.id, categoryId = offer.Category, endAt = (int)offer.Product.endAt })],
            starShopRouteMappings =
            [
                .. from keepsake in keepsakes
                    from thing in ThingsIn(keepsake.Product)
                    group RouteTo(keepsake.Category, keepsake.Product) by thing into same
                    select new StarShopRouteMapping { giftableType = same.Key.Type, giftableId = same.Key.Id, routes = [.. same] },
            ],
            cacheExpireAt = (int)c.Now + Life,
        };
    }

    /// <summary>
    /// Drops from main chapters count even while the chapter is locked, those from other chapters
    /// only while it is open. Rows whose stage is missing from the master table are skipped. A
    /// thing that drops in three stages gives one mapping with three routes.
    /// </summary>
    static IEnumerable<GameStageDropRouteMapping> Drops(Call c) =>
        from drop in c.Content.Table<Drop>()
        let stage = Master.OrivelleStairsGameStage.Get(drop.stageId)
        where stage != null && (Stairs.IsMain(stage.chapterId) || Stairs.IsOpen(c, Master.OrivelleStairsChapter.Get(stage.chapterId)!))
        group WayTo(stage, drop) by (drop.giftableType, drop.giftableId) into same
        select new GameStageDropRouteMapping { giftableType = same.Key.giftableType, giftableId = same.Key.giftableId, routes = [.. same] };

    static GameStageDropInfo WayTo(OrivelleStairsGameStage stage, Drop drop) => new()
    {
        isMain = Stairs.IsMain(stage.chapterId),
        chapterId = (uint)stage.chapterId,
        gameStageId = (uint)stage.id,
        dropRank = drop.treasureRank,
    };

    /// <summary>
    /// Takes drops and stage rewards without looking at what is open, so a thing can be listed
    /// although Drops has no route for it now. Duplicates are left for Routes to remove.
    /// </summary>
    static IEnumerable<(string Type, int Id)> Things(Call c, IEnumerable<(int Category, ShopItemInfo Product)> goods,
        IEnumerable<(int Category, IapProduct Product)> keepsakes) =>
    [
        .. Master.OrivelleStairsGameStageFirstWinReward.Select(reward => (reward.giftableType, reward.giftableId)),
        .. Master.OrivelleStairsPointReward.Select(reward => (reward.giftableType, reward.giftableId)),
        .. c.Content.Table<Drop>().Select(drop => (drop.giftableType, drop.giftableId)),
        .. goods.SelectMany(offer => offer.Product.contents).Select(content => (content.giftableType, content.giftableId)),
        .. keepsakes.SelectMany(keepsake => ThingsIn(keepsake.Product)),
    ];

    /// <summary>
    /// A chapter or stage that is in the save gets no unlock condition. The lock of the chapter
    /// itself comes from Stairs.IsOpen, that of a stage from the save alone. A chapter without a
    /// schedule gets an end time of 0.
    /// </summary>
    static ChapterState StateOf(Call c, OrivelleStairsChapter chapter) => new()
    {
        chapterId = (uint)chapter.id,
        isMain = !chapter.IsFestival,
        chapterLocked = !Stairs.IsOpen(c, chapter),
        unlockCondition = c.Save.Stair.chapters.ContainsKey(chapter.id) ? null : Stages.ConditionOf(c, chapter.id),
        totalPoint = c.Save.Stair.chapters.GetValueOrDefault(chapter.id)?.cheers ?? 0,
        endAt = (int)Math.Min(c.Content.Table<Schedule>().Get(chapter.scheduleId)?.endAt ?? 0, Never),
        gameStages =
        [
            .. Master.OrivelleStairsGameStage.Where(stage => stage.chapterId == chapter.id).Select(stage => new GameStageState
            {
                gameStageId = (uint)stage.id,
                stageLocked = !c.Save.Stair.stages.ContainsKey(stage.id),
                unlockCondition = c.Save.Stair.stages.ContainsKey(stage.id) ? null : Stages.ConditionOf(c, stage.id),
                stageCleared = c.Save.Stair.IsCleared(stage.id),
            }),
        ],
    };

    // Gems that count as bought are spent like all others, so a search for gems finds them, too.
    static IEnumerable<(string Type, int Id)> ThingsIn(IapProduct keepsake) =>
        keepsake.contents.Select(content => (content.giftableType, content.giftableId))
            .Prepend(($"{GiftableType.PointResource}::{PointResourceType.Star}", Master.PointResource.GetByType(PointResourceType.Star)!.id));

    static StarShopRoute RouteTo(int category, IapProduct keepsake) => new()
    {
        productId = keepsake.productId,
        iconImagePath = keepsake.iconImagePath,
        iconType = keepsake.iconType,
        endAt = (int)Math.Min(keepsake.endAt, Never),
        categoryId = category,
        displaySaleIcon = keepsake.displaySaleIcon,
    };
}
