/*
 * Checks what the shop model tells about a product: how many can be had, what paying takes away,
 * under which kind it stands and whether an offer still applies. The answers depend on the
 * player's possessions, which Hold sets and the shared prices Budget and Medals are measured
 * against. Another test goes through the real shop content to see that its prices and goods can be
 * found.
 */
namespace Quorvin.Model;

public class ShopTests
{
    /// <summary>
    /// Runs for each test, as xUnit makes a new instance every time. The host is kept for its
    /// clock.
    /// </summary>
    readonly TestHost host = School.Open();

    /// <summary>
    /// A sale halves the budget price but leaves the medals at 3, so a sale alone doesn't make more
    /// products affordable when medals are short.
    /// </summary>
    static readonly ShopItemRequirement
        Budget = new() { consumableType = "PointResource::ClubBudget", consumableId = 4, consumableAmount = 120, consumableDiscountAmount = 60 },
        Medals = new() { consumableType = "Item::Medal", consumableId = 1, consumableAmount = 3, consumableDiscountAmount = 3 };

    static ShopItemInfo Giving(params string[] types) => new() { contents = [.. types.Select(type => new ShopItemContent { giftableType = type })] };

    /// <summary>
    /// Possessions are looked up when a product is asked, so a test can call this again and get new
    /// answers from the same product.
    /// </summary>
    static void Hold(ulong budget, int medals)
    {
        Player.User.Data!.user!.clubBudget = budget;
        Player.Item.Set(new() { items = [new() { ItemType = ItemType.Medal, ItemId = 1, Amount = medals }] });
    }

    /// <summary>
    /// The smallest bound wins. A budget of 1000 pays for 8, or 16 on sale, but 10 medals only for
    /// 3. A total of 0 means no limit, whatever was bought; otherwise total minus bought remains,
    /// as in 5 - 3 = 2.
    /// </summary>
    [Theory]
    [InlineData(0, 3, false, 3)]
    [InlineData(0, 3, true, 3)]
    [InlineData(5, 3, false, 2)]
    [InlineData(5, 5, false, 0)]
    public void A_product_can_be_had_as_often_as_stock_and_limit_allow(int total, int bought, bool sale, int amount)
    {
        Hold(1000, 10);
        var product = new ShopItemInfo { totalCount = total, boughtCount = bought, isOnSale = sale, requirements = [Budget, Medals] };
        Assert.Equal((amount, amount > 0, total != 0 && total == bought), (product.CanExchangeAmount(), product.CanExchange, product.IsPurchaseLimit()));
        Assert.Equal(sale ? 60 : 120, product.ConsumableAmountFirstRequirement);
        Hold(1000, 2);
        Assert.False(product.CanExchange);
    }

    [Fact]
    public void Items_are_paid_at_once_and_never_overdrawn()
    {
        Hold(1000, 10);
        var product = new ShopItemInfo { requirements = [Budget, Medals] };
        // Two products cost 6 medals, which leaves 4, while the budget isn't touched here. The
        // second call asks for 6 again and stops at 0.
        product.RequirementsSubtract(2);
        Assert.Equal((1000, 4), (Budget.PossessionAmount(), Medals.PossessionAmount()));
        product.RequirementsSubtract(2);
        Assert.Equal(0, Medals.PossessionAmount());
    }

    [Theory]
    [InlineData("Item::AwakeningMaterial", true, false, false, false)]
    [InlineData("Item::GachaTicket", false, true, false, false)]
    [InlineData("Item::Medal", false, false, false, true)]
    [InlineData("Character", false, false, true, false)]
    [InlineData("PointResource::Star", false, false, false, true)]
    [InlineData("PointResource::StarPiece", false, false, false, true)]
    public void Products_stand_under_their_kind(string type, bool awakening, bool ticket, bool character, bool other)
    {
        var product = Giving(type);
        Assert.Equal((awakening, ticket, character, other), (product.IsAwakeningMaterialContainedInContents(), product.IsTicketContainedInContents(),
            product.IsCharacterContainedInContents(), product.IsOtherItemContainedInContents()));
    }

    [Fact]
    public void A_product_without_price_or_content_costs_and_gives_nothing()
    {
        // With both lists empty, the properties for the first entry give an empty text or 0
        // instead of throwing.
        var product = new ShopItemInfo();
        Assert.Equal(("", 0, ""),
            (product.ConsumableTypeFirstRequirement, product.GetPossessionFirstRequirement, product.GiftableTypeFirstContent));
    }

    /// Everything in the shops exists, and so do the prices.
    [Fact]
    public void The_shelves_hold_real_things()
    {
        var products = GameJson.Read<ShopCategoriesWithProducts>(System.Text.Encoding.UTF8.GetString(ContentFiles.Read("server/shop.json")!))!.shopProducts;
        // Assert.All passes on an empty list, so an unread shop would go unnoticed without this.
        Assert.NotEmpty(products);
        Assert.All(products, product =>
        {
            Assert.All(product.requirements, price => Assert.NotEqual("", GiftableTypeHelper.GetTitleOfMaster(price.consumableType, price.consumableId)));
            // A missing item can show as null or as an UnknownItem, and neither may be on sale.
            Assert.All(product.contents,
                content => Assert.False(GiftableTypeHelper.GetMaster(content.giftableType, content.giftableId) is null or UnknownItem, $"{product.id}"));
            Assert.True(product.CanExchangeAmount() >= 0);
        });
    }

    [Fact]
    public void Offers_are_made_once()
    {
        using var rows = School.With(Manager.Master.ShopIndividualSale, new() { id = 1 }, new() { id = 2 }, new() { id = 3 });
        Assert.Equal([2], Manager.Master.ShopIndividualSale.GetExceptSpecified(new() { IndividualIds = [1], OutOfPeriodIds = [3] }).Select(sale => sale.id));
    }

    /// <summary>
    /// Less than 24 hours must be left, so exactly 24 is not yet soon, and a category that ended an
    /// hour ago still counts. The end is set from the host's clock, not the machine's.
    /// </summary>
    [Theory]
    [InlineData(23, true)]
    [InlineData(24, false)]
    [InlineData(-1, true)]
    public void A_category_ends_soon_on_its_last_day(int hours, bool soon) =>
        Assert.Equal(soon, new ShopCategory { endAt = host.World.Clock.GetUtcNow().AddHours(hours).ToUnixTimeSeconds() }.EndingSoon);
}
