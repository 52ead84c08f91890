/*
 * Checks by requests how cards move between the roster and the reserve, what a sale pays, which
 * moves are refused and how more room is bought. The constructor brings the school into a known
 * state, and the expected numbers in the tests follow from it. Move and Sell return the reason of
 * the answer, while the effects are read back with separate GET requests. A change to the starting
 * amounts or card ids therefore means new numbers in the tests.
 */
using System.Text.Json.Nodes;

namespace Quorvin.LocalServer;

public sealed class WarehouseTests : SchoolFixture
{
    /// <summary>
    /// These are ids of cards in this school. The constructor takes the favorite mark from card 1
    /// and gives it to card 14, so a refusal for card 1 can't come from the mark.
    /// </summary>
    const ulong Favorite = 1, HomeGirl = 10, Locked = 14;

    /// A school with nine girls in the team and six others. The reserve has room for three, and the roster for sixteen.
    public WarehouseTests()
    {
        var team = player.Send("GET", "/order").Body["order"]!;
        // The tests expect this card on the home screen once HomeGirl has left the roster.
        team["captainId"] = 8;
        // A JSON node can have just one parent, so the places are cloned before they go into a new
        // array. Dropping those after the ninth frees the girls on the bench for the reserve and
        // for sale.
        team["characters"] =
            new JsonArray([.. team["characters"]!.AsArray().Where(place => (int)place!["battingOrder"]! <= 9).Select(place => place!.DeepClone())]);
        player.Send("PATCH", "/order", new { order = team });
        player.Send("PUT", "/user/home_character", new { playerHomeCharacterId = HomeGirl });
        player.Send("PUT", "/characters/favorite", new { favorites = new[] { Locked }, unfavorites = new[] { Favorite } });
        Change("user", "{\"warehouseCapacity\":3,\"characterCapacity\":16,\"freeStar\":10,\"purchasedStar\":25,\"clubBudget\":24000}");
        Change("materials", """{"materials":[{"id":1,"characterId":2000011,"amount":3},{"id":2,"characterId":2000021,"amount":3}]}""");
    }

    Reason Move(string way, params ulong[] ids) => player.Send("PUT", $"/characters/warehouses/{way}", new { character_ids = ids }).Code;

    Reason Sell(ulong[] ids, params object[] materials) => player.Send("PUT", "/characters/sell", new { stuffs = ids, materials }).Code;

    /// <summary>
    /// Sorted, so that the tests can compare lists without relying on the order in the answer.
    /// </summary>
    ulong[] Ids(string path) => [.. player.Send("GET", path).Body["characters"]!.AsArray().Select(card => (ulong)card!["id"]!).Order()];

    JsonNode User => player.Send("GET", "/user").Body["user"]!;

    ulong AtHome => (ulong)player.Send("GET", "/mypage").Body["mypage"]!["playerHomeCharacterId"]!;

    [Fact]
    public void Girls_go_to_the_reserve_and_come_back()
    {
        // Neither the home screen nor the favorite mark keeps a girl out of the reserve, though
        // the mark does forbid a sale.
        Assert.Equal(Reason.None, Move("put_in", HomeGirl, Locked, 15));
        Assert.Equal(8u, AtHome);
        Assert.Equal([HomeGirl, Locked, 15], Ids("/characters/warehouses"));
        Assert.Equal(3, (int)player.Send("GET", "/characters/warehouses/count").Body["count"]!);
        // Three cards fill the three places, so a fourth finds no room.
        Assert.Equal(Reason.NoRoom, Move("put_in", 13));
        Assert.Equal(Reason.None, Move("put_out", Locked, HomeGirl));
        Assert.Equal([15], Ids("/characters/warehouses"));
        // Of fifteen girls three left and two came back, which makes 14. With the capacity lowered
        // to that number, the last one can't return.
        Assert.Equal(14, Ids("/characters").Length);
        Change("user", "{\"characterCapacity\":14}");
        Assert.Equal(Reason.NoRoom, Move("put_out", 15));
    }

    [Fact]
    public void A_farewell_pays_for_girls_and_materials_wherever_they_are()
    {
        // Has to be read before the sale, while both cards are still in the roster. Levels 5 and 3
        // would count as 4 + 2 = 6 and add 1800 to the price.
        int levels = player.Send("GET", "/characters").Body["characters"]!.AsArray().Where(card => (ulong)card!["id"]! is HomeGirl or 15)
            .Sum(card => (int)card!["level"]! - 1);
        Move("put_in", 15);
        // One girl is sold from the roster and one from the reserve. An amount of 0 is accepted
        // and pays nothing.
        Assert.Equal(Reason.None, Sell([HomeGirl, 15], new { materialId = 1, amount = 2 }, new { materialId = 2, amount = 0 }));
        Assert.Equal(8u, AtHome);
        Assert.Empty(Ids("/characters/warehouses"));
        Assert.DoesNotContain(HomeGirl, Ids("/characters"));
        var cards = host.Server.Content.Table<Model.Master.Character>();
        int budget = cards.Get(1100011)!.sellPriceClubBudget + cards.Get(1160010)!.sellPriceClubBudget + levels * 300
            + 2 * cards.Get(2000011)!.sellPriceClubBudget;
        Assert.Equal(24000 + budget, (int)User["clubBudget"]!);
    }

    [Fact]
    public void What_must_stay_is_refused_and_nothing_has_changed()
    {
        Move("put_in", 15);
        // Joins the plain text of five answers, so that a difference in any of them shows up.
        string Look() => string.Concat(new[] { "/user", "/mypage", "/characters", "/characters/warehouses", "/character/materials" }
            .Select(path => player.Send("GET", path).Text));
        string before = Look();
        // Needs a type of its own, because a member of an anonymous object can't be given a bare
        // [].
        ulong[] nobody = [];
        // Many cases pair card 13, who could go, with something that is refused, so a request that
        // was carried out by half would show in the final comparison. Amounts are added up per
        // material: 2 + 2 is refused with 3 in stock, although each entry alone would do.
        foreach (var (answer, reason) in new (Func<Reason>, Reason)[]
        {
            (() => Move("put_in"), Reason.NotPossible),
            (() => Move("put_in", 13, 13), Reason.NotPossible),
            (() => Move("put_in", 13, 999), Reason.UnknownCard),
            (() => Move("put_in", 13, 15), Reason.UnknownCard),
            (() => Move("put_in", 13, 2), Reason.CardInUse),
            (() => Move("put_in", 13, Favorite), Reason.CardInUse),
            (() => Move("put_out", 13), Reason.UnknownCard),
            (() => Sell([13, 13]), Reason.NotPossible),
            (() => Sell([13, 999]), Reason.UnknownCard),
            (() => Sell([13, 2]), Reason.CardInUse),
            (() => Sell([13, Locked]), Reason.CardInUse),
            (() => Sell(nobody), Reason.NotPossible),
            (() => Sell(nobody, [null!]), Reason.NotPossible),
            (() => Sell([13], new { materialId = 1, amount = 4 }), Reason.NotPossible),
            (() => Sell([13], new { materialId = 1, amount = -1 }), Reason.NotPossible),
            (() => Sell([13], new { materialId = 1, amount = 2 }, new { materialId = 1, amount = 2 }), Reason.NotPossible),
            (() => player.Send("PUT", "/characters/favorite", new { favorites = new[] { 13, 999 }, unfavorites = nobody }).Code, Reason.UnknownCard),
        })
            Assert.Equal(reason, answer());
        Assert.Equal(before, Look());
    }

    [Fact]
    public void Room_is_paid_for_until_the_money_or_the_limit_ends()
    {
        Reason Extend(string what) => player.Send("PUT", $"/user/{what}_capacity").Code;
        Change("user", "{\"warehouseCapacity\":100}");
        Assert.Equal([Reason.None, Reason.NoBudget], [Extend("warehouse"), Extend("warehouse")]);
        // The first extension costs 10000 and adds 20 places. The second is refused with 14000
        // left, so it must cost more than the first.
        Assert.Equal((14000, 120), ((int)User["clubBudget"]!, (int)User["warehouseCapacity"]!));
        Assert.Equal([Reason.None, Reason.NoStars], [Extend("character"), Extend("character")]);
        // The price is 30 stars, and the free ones go first: 10 free and 20 of the 25 purchased.
        // The 5 that remain don't pay for another extension.
        Assert.Equal((0, 5, 26), ((int)User["freeStar"]!, (int)User["purchasedStar"]!, (int)User["characterCapacity"]!));
        Change("user", "{\"warehouseCapacity\":1000,\"characterCapacity\":495,\"clubBudget\":2000000,\"freeStar\":1000}");
        // The last extension before the limit is cut short: 495 + 10 would be 505, but the roster
        // ends at 500. After that even a rich school gets AtLimit.
        Assert.Equal([Reason.AtLimit, Reason.None, Reason.AtLimit], [Extend("warehouse"), Extend("character"), Extend("character")]);
        Assert.Equal(500, (int)User["characterCapacity"]!);
    }
}
