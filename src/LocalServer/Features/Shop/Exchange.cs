namespace Quorvin.LocalServer;

/// The exchange, where players spend what they have earned.
sealed class Exchange : Feature
{
    const int Never = int.MaxValue, MostAtOnce = 9999;

    public Exchange()
    {
        Get("/shop/categories", c => new ShopCategoriesModel
        {
            shopCategories = [.. OpenCategories(c).Select(category => Shown(c, category).GetShopCategory())],
        });
        Get("/shop/products", c => new ShopCategoriesWithProductsModel
        {
            shopCategoriesWithProducts = [.. OpenCategories(c).Select(category => Shown(c, category))],
        });
        Put("/shop/categories/{0}/products/{1}", c => Trade(c, c.Number(0), c.Number(1), c.Number("amount"), c.Number("price")));
    }

    /// Prices are reduced from Saturday until early on Monday.
    public static bool IsWeekend(Call c) => DateOnly.FromDayNumber(c.Today).DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday;

    static ExchangeGoods GoodsOf(Call c) => c.Content.Record<ExchangeGoods>();

    static IEnumerable<Model.Master.ShopCategory> OpenCategories(Call c) => Master.ShopCategory.Where(category => IsOpen(c, category));

    static bool IsOpen(Call c, Model.Master.ShopCategory category) =>
        c.Content.Table<Schedule>().Get(category.scheduleId)?.IsOn(c.Now) == true;

    static ShopCategoriesWithProducts Shown(Call c, Model.Master.ShopCategory category)
    {
        var products = ProductsOf(c, category.id);
        return new()
        {
            categoryId = category.id,
            title = category.title,
            description = category.description,
            priority = category.priority,
            bannerImagePath = category.bannerImagePath,
            spriteName = category.spriteName,
            endAt = Math.Min(c.Content.Table<Schedule>().Get(category.scheduleId)!.endAt, Never),
            isOnSale = products.Exists(product => product.isOnSale),
            shopProducts = products,
        };
    }

    /// Empty when the section is closed.
    public static List<ShopItemInfo> ProductsOf(Call c, int categoryId) => Master.ShopCategory.Get(categoryId) is { } category && IsOpen(c, category)
        ? [.. GoodsOf(c).shopProducts.Where(product => product.categoryId == categoryId && HasTurn(c, product)).Select(product => Offer(c, product))
            .Where(offer => offer.endAt > c.Now)]
        : [];

    // Rotating products are available for a week each.
    static bool HasTurn(Call c, ExchangeGoods.Product product) =>
        product.turn == 0 || product.turn == Renewal.Week.FirstDay(c.Today) / 7 % GoodsOf(c).shopProducts.Max(other => other.turn) + 1;

    static ShopItemInfo Offer(Call c, ExchangeGoods.Product product)
    {
        bool sale = product.weekendSale && IsWeekend(c);
        var offer = new ShopItemInfo
        {
            id = product.id,
            title = product.title,
            description = product.description,
            requirements = product.requirements,
            totalCount = product.totalCount,
            boughtCount = IsEarned(c, product) ? product.totalCount
                : c.Save.Shop.bought.GetValueOrDefault(product.id)?.On(product.reset.FirstDay(c.Today)) ?? 0,
            isSingle = product.totalCount > 0 && product.reset == Renewal.None,
            individualType = product.individualType,
            contents = product.contents,
            iconImagePath = product.iconImagePath,
            isOnSale = sale,
        };
        (offer.startAt, offer.endAt) = sale ? (c.StartOf(Renewal.Week.NextFirstDay(c.Today) - 2), c.StartOf(Renewal.Week.NextFirstDay(c.Today)))
            : product.turn > 0 ? (c.StartOf(Renewal.Week.FirstDay(c.Today)), c.StartOf(Renewal.Week.NextFirstDay(c.Today)))
            : offer.IsStartDash() ? (c.Save.Login.founded, c.StartOf(c.DayOf(c.Save.Login.founded) + GoodsOf(c).startDashDays))
            : (0, Never);
        return offer;
    }

    // Titles that the school already has can't be bought.
    static bool IsEarned(Call c, ExchangeGoods.Product product) =>
        product.contents.Exists(content => content.giftableType == nameof(GiftableType.Epithet) && Epithets.Owned(c).Contains(content.giftableId));

    // The sale may have ended since the player saw the price. The answer only contains what was received: the game subtracts the price itself.
    static ShopProductsResponse Trade(Call c, int category, int id, int amount, int price)
    {
        var product = ProductsOf(c, category).Find(product => product.id == id) ?? throw new Refusal(Reason.SaleEnded);
        Refusal.Unless(price == product.ConsumableAmountFirstRequirement, Reason.SaleEnded);
        Refusal.Unless(product.PurchaseLimit > 0, Reason.SoldOut);
        Refusal.Unless(amount is > 0 and <= MostAtOnce && amount <= product.PurchaseLimit, Reason.NotSoMany);
        Refusal.Unless(product.contents.TrueForAll(content => Rewards.HasRoom(c, content.giftableType, content.giftableId, content.amount * amount)),
            Reason.RosterFull);
        foreach (var part in product.requirements) Prices.PayThing(c, part.consumableType, part.consumableId, part.GetRequireAmount(product.isOnSale) * amount);

        var given = new Given();
        foreach (var content in product.contents) Rewards.Give(c, content.giftableType, content.giftableId, content.amount * amount, given);
        var goods = GoodsOf(c).shopProducts.Find(goods => goods.id == id)!;
        if (!c.Save.Shop.bought.TryGetValue(id, out var bought)) c.Save.Shop.bought[id] = bought = new();
        bought.Add(goods.reset.FirstDay(c.Today), amount);
        Missions.Count(c, MissionType.ShopBuy, amount);
        return new() { user = Club.Settled(c), characters = given.Characters, materials = given.Materials, items = given.Items, memorialPhotos = given.Photos };
    }
}
