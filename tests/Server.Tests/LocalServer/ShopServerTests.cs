/*
 * Plays a player's dealings with the local shop server and checks the reasons, balances and
 * shelves it answers with. Trade sends an exchange together with a price, which PriceOf reads from
 * the shelf unless the test gives one; HandIn sends receipts that Shopper gets from a
 * KeepsakeStore. Return moves the clock and logs in again, which is how days, weekends and months
 * pass. The steps inside a test build on the state left by earlier ones, so their order and
 * numbers belong together.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Quorvin.Iap;
using Quorvin.Iap.Android;

namespace Quorvin.LocalServer;

/// The exchange and the keepsake corner, as stored by the server.
public sealed class ShopServerTests : SchoolFixture
{
    const string Daruma = "/shop/categories/4/products/401", Drink = "/shop/categories/7/products/701", Girl = "/shop/categories/2/products/213",
        Corner = "/shop/googleplay/products";

    /// <summary>
    /// The login comes after the clock has moved, so it falls on the new day. Negative days go
    /// back, and fractions such as 1.1 count.
    /// </summary>
    void Return(double days)
    {
        Pass(days);
        player.Login();
    }

    /// <summary>
    /// A given price skips the request for the shelf, which lets a test offer a price that is out
    /// of date.
    /// </summary>
    Visitor.Answer Trade(string product, int amount, int? price = null) => player.Send("PUT", product, new { amount, price = price ?? PriceOf(product) });
    JsonNode[] Products(string category) => [.. player.Send("GET", "/shop/products").Body["shopCategoriesWithProducts"]!.AsArray()
        .Where(shelf => $"{shelf!["categoryId"]}" == category).SelectMany(shelf => shelf!["shopProducts"]!.AsArray()).OfType<JsonNode>()];
    /// <summary>
    /// First throws InvalidOperationException when the item isn't on the shelf; the test for
    /// newcomers relies on that.
    /// </summary>
    JsonNode Product(int category, int id) => Products($"{category}").First(product => (int)product["id"]! == id);

    // The price on the shelf; 0 if the item isn't there.
    int PriceOf(string path)
    {
        // The leading slash makes element 0 empty, so element 3 is the category:
        // "/shop/categories/4/products/401" gives "4". The slash before the id keeps an item 1
        // from matching a path that ends in 401.
        var product = Products(path.Split('/')[3]).FirstOrDefault(product => path.EndsWith($"/{product["id"]}"));
        return (int?)product?["requirements"]![0]![(bool)product["isOnSale"]! ? "consumableDiscountAmount" : "consumableAmount"] ?? 0;
    }

    /// <summary>
    /// Asks the server anew at each use, so a value needed for a later comparison must be kept in a
    /// variable first.
    /// </summary>
    JsonNode User => player.Send("GET", "/user").Body["user"]!;

    [Fact]
    public void What_is_exchanged_is_paid_and_comes_back_with_the_next_morning()
    {
        Change("user", new { clubBudget = 10_000, freeStar = 10, purchasedStar = 10, characterCapacity = 15 });
        // Two at 3000 each leave 4000 of the 10,000, and both come back as one entry in materials.
        var received = Trade(Daruma, 2).Body;
        Assert.Equal((4000, 1), ((int)received["user"]!["clubBudget"]!, received["materials"]!.AsArray().Count));
        Assert.Equal(Reason.NoBudget, Trade("/shop/categories/4/products/405", 1).Code);
        // Two are bought and three is the limit, so two more are too many. The 4000 left wouldn't
        // pay for them either, but the limit is what the server reports.
        Assert.Equal(Reason.NotSoMany, Trade(Daruma, 2).Code);
        Trade(Daruma, 1);
        Assert.Equal(Reason.SoldOut, Trade(Daruma, 1).Code);
        Assert.Equal(Reason.SaleEnded, Trade("/shop/categories/1/products/401", 1).Code);
        Assert.Equal(Reason.NotSoMany, Trade(Drink, 6).Code);
        Assert.Equal(Reason.NotSoMany, Trade(Drink, -1).Code);
        Assert.Equal(Reason.NoItems, Trade("/shop/categories/1/products/101", 1).Code);
        // One drink costs 18 stars: all 10 free ones and 8 of the purchased ones. The 2 left don't
        // pay for another.
        Assert.Equal(200, (int)Trade(Drink, 1).Status);
        Assert.Equal((0, 2), ((int)User["freeStar"]!, (int)User["purchasedStar"]!));      // free gems are used first
        Assert.Equal(Reason.NoStars, Trade(Drink, 1).Code);
        // The medals are handed out first so that the girl is refused for lack of room, with the
        // capacity of 15 set above, and not for lack of items.
        Change("items", new { items = new[] { new { giftableType = "Item::Medal", itemType = 7, itemId = 8, amount = 100 } } });
        Assert.Equal(Reason.RosterFull, Trade(Girl, 1).Code);

        Return(days: 1);
        Assert.Equal(0, (int)Product(4, 401)["boughtCount"]!);
        Return(days: -1);     // setting the clock back brings nothing
        Assert.Equal(3, (int)Product(4, 401)["boughtCount"]!);
    }

    [Fact]
    public void Weekends_are_cheaper_and_newcomers_have_two_weeks()
    {
        Assert.False((bool)Product(4, 401)["isOnSale"]!);
        Return(days: 5);      // from Monday to Saturday
        // 2000 is exactly the weekend price of one, against 3000 on weekdays, so the exchange
        // leaves 0.
        Change("user", new { clubBudget = 2000 });
        Assert.True((bool)Product(4, 401)["isOnSale"]!);
        // The mask looks at the bit of value 2 alone, so other bits of the icon don't matter here.
        Assert.Equal(2, (int)player.Send("GET", "/mypage").Body["mypage"]!["icon"]!["displayShopSaleIcon"]! & 2);
        Assert.Equal(0, (int)Trade(Daruma, 1).Body["user"]!["clubBudget"]!);
        Assert.NotNull(Product(7, 707));

        Return(days: 2);      // the shelf of Saturday is still on the screen
        Change("user", new { clubBudget = 9000 });
        Assert.Equal(Reason.SaleEnded, Trade(Daruma, 1, price: 2000).Code);
        Assert.Equal(6000, (int)Trade(Daruma, 1, price: 3000).Body["user"]!["clubBudget"]!);
        // By now 5 + 2 + 7 = 14 days have passed; item 707 was still on the shelf on day 5.
        Return(days: 7);
        Assert.Throws<InvalidOperationException>(() => Product(7, 707));
    }

    /// Buys items in the game's store.
    sealed class Shopper : IStoreListener
    {
        readonly KeepsakeStore store = new();
        StoreProduct? taken;

        public Shopper() => store.Initialize([], this);

        public StoreReceipt.Payload Take(int id)
        {
            // The next line uses what ProcessPurchase stored, so the store must call it before
            // InitiatePurchase returns.
            store.InitiatePurchase($"{id}");
            store.ConfirmPendingPurchase(taken!);
            var transaction = new IapTransactionAndroid(taken!, null);
            return new() { json = transaction.receipt, signature = transaction.signature };
        }

        public void ProcessPurchase(StoreProduct product) => taken = product;
        public void OnInitialized(IReadOnlyList<StoreProduct> products) { }
        public void OnInitializeFailed(string reason, string? message) { }
        public void OnPurchaseFailed(StoreProduct product, PurchaseFailureReason reason) { }
        public void OnPurchaseDeferred(StoreProduct product) { }
    }

    Visitor.Answer HandIn(StoreReceipt.Payload payload) =>
        player.Send("POST", Corner, new { receipt = payload.json, payload.signature, currency = "JPY", price = "0", quantity = 1 });

    [Fact]
    public void Each_keepsake_is_given_once_in_its_time_and_only_for_a_true_receipt()
    {
        Assert.Equal(200, (int)player.Send("GET", Corner).Status);      // the others can be bought without telling her birthday
        var june = new DateTimeOffset(2000, 6, 1, 0, 0, 0, TimeSpan.Zero);
        player.Send("POST", "/shop/birthday", new { birthday = june.ToUnixTimeSeconds() });
        // This second birthday, two months earlier, must not replace the first: the server still
        // answers with 1 June.
        player.Send("POST", "/shop/birthday", new { birthday = june.AddMonths(-2).ToUnixTimeSeconds() });
        Assert.Equal(june.ToUnixTimeSeconds(), (long)User["birthday"]!["date"]!);
        int gems = (int)User["purchasedStar"]!;

        var store = new Shopper();
        var month = store.Take(101);
        // A changed product under the old signature and a changed signature are tried before the
        // true receipt, whose success then shows that a refused attempt doesn't use it up.
        Assert.Equal(Reason.UsedReceipt, HandIn(new() { json = month.json.Replace("101", "501"), signature = month.signature }).Code);
        Assert.Equal(Reason.UsedReceipt, HandIn(new() { json = month.json, signature = "no" }).Code);
        Assert.Equal(gems + 300, (int)HandIn(month).Body["user"]!["purchasedStar"]!);
        Assert.Equal(Reason.UsedReceipt, HandIn(month).Code);
        Assert.Equal(Reason.UsedReceipt, HandIn(store.Take(101)).Code);     // once a month
        Assert.Equal(Reason.UsedReceipt, HandIn(store.Take(301)).Code);     // it is April
        Assert.Equal(Reason.UsedReceipt, HandIn(store.Take(999)).Code);

        // If the server knows a purchase but hasn't delivered it, it can be claimed once.
        var week = store.Take(201);
        // The receipt travels as a JSON string inside the JSON body and holds both the purchase
        // and its signature.
        player.Send("POST", "/iap_rails/googleplay_process_orders", new { receipt = JsonSerializer.Serialize(new { week.json, week.signature }) });
        Assert.Single(player.Send("GET", "/iap_rails/googleplay_process_orders").Body["googleplayProcessOrders"]!.AsArray());
        Return(days: 8);      // it was bought in time
        Assert.Equal(2, HandIn(week).Body["items"]!.AsArray().Count);
        Assert.Empty(player.Send("GET", "/iap_rails/googleplay_process_orders").Body["googleplayProcessOrders"]!.AsArray());
        Assert.Equal(200, (int)HandIn(store.Take(201)).Status);
        Assert.Equal(Reason.UsedReceipt, HandIn(store.Take(102)).Code);     // the first seven days are over

        Return(days: 60);
        // Refused in April, item 301 is accepted 8 + 60 = 68 days later, with the birthday
        // registered in June.
        Assert.Equal(200, (int)HandIn(store.Take(301)).Status);
        Assert.All(player.Send("GET", "/iap_rails/googleplay_payment_orders").Body["googleplayPaymentOrders"]!.AsArray(),
            order => Assert.Equal(0, (double)order!["price"]!));
    }

    [Fact]
    public void A_strong_team_has_one_offer_at_a_time()
    {
        JsonNode Ask() => player.Send("POST", "/individual_sales", new { individual_sale_ids = new[] { 1, 2, 3, 4, 5 }, team_grade_score = 99999 }).Body;
        Assert.False((bool)Ask()["isOnSale"]!);     // the server calculates this itself
        // The offer is put straight into the stored shop with the present time. Buying 501 takes
        // it off the home page, and 1.1 days later one sale is listed as expired.
        Change("shop", new { offers = new Dictionary<int, long> { [1] = clock.GetUtcNow().ToUnixTimeSeconds() } });
        Assert.True((bool)player.Send("GET", "/mypage").Body["mypage"]!["icon"]!["hasIndividualSale"]!);
        Assert.Equal(200, (int)HandIn(new Shopper().Take(501)).Status);
        Assert.False((bool)player.Send("GET", "/mypage").Body["mypage"]!["icon"]!["hasIndividualSale"]!);
        Return(days: 1.1);
        Assert.Single(player.Send("GET", "/individual_sales").Body["expiredSaleIds"]!.AsArray());
    }
}
