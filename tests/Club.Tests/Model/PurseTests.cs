/*
 * Checks the player's belongings: how things are named, counted, merged, spent and shown, from
 * stars and stamina to items that expire. A thing is known by a text such as Item::Medal and a
 * number, which GiftableTypeHelper turns into a kind, a table row or an amount. Most tests set
 * fields of the current user or stacks in Player.Item and read the results. Each starts with a
 * newly opened school, and one goes through all the game's tables.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class PurseTests
{
    readonly TestHost host = School.Open();

    /// <summary>
    /// Looked up at each use, so it follows Player.User if its data is replaced. It needs a loaded
    /// user.
    /// </summary>
    static User You => Player.User.Data!.user!;

    /// <summary>
    /// Names are case-sensitive, and numbers or a third part don't count as a kind: Item::7 keeps
    /// its category, but its kind is Unknown. The kind is an int because its enum depends on the
    /// category, PointResourceType for point resources and ItemType for items and photos.
    /// </summary>
    [Theory]
    [InlineData("Character", GiftableType.Character, 0)]
    [InlineData("Item", GiftableType.Item, (int)ItemType.Unknown)]
    [InlineData("Item::Medal", GiftableType.Item, (int)ItemType.Medal)]
    [InlineData("Item::7", GiftableType.Item, (int)ItemType.Unknown)]
    [InlineData("Item::Medal::X", GiftableType.Item, (int)ItemType.Unknown)]
    [InlineData("item::Medal", GiftableType.Unknown, 0)]
    [InlineData("MemorialPhoto::LootBox", GiftableType.MemorialPhoto, (int)ItemType.LootBox)]
    [InlineData("PointResource::Star", GiftableType.PointResource, (int)PointResourceType.Star)]
    [InlineData("", GiftableType.Unknown, 0)]
    public void Things_are_named_by_category_and_kind(string text, GiftableType type, int kind)
    {
        GiftableTypeHelper.Parse(text, out var foundType, out int foundKind);
        Assert.Equal((type, kind), (foundType, foundKind));
    }

    /// Every kind of thing that a table gives or takes has a name that players know.
    [Fact]
    public void Every_reward_of_the_tables_exists()
    {
        var faults = new List<string>();
        // Finds the tables by reflection, so a new one is covered without a change here. Each
        // property of Manager.Master must be static and hold a table, or the cast below throws.
        foreach (var table in typeof(Manager.Master).GetProperties().Select(table => table.GetValue(null)!))
        {
            var rows = (IEnumerable<MasterRecord>)table;
            var row = rows.FirstOrDefault()?.GetType();
            // The first row tells the type of all. Empty tables, and those without both fields,
            // have nothing to check.
            if (row?.GetField("giftableType") is not { } type || row.GetField("giftableId") is not { } id) continue;
            foreach (var one in rows)
            {
                var (text, number) = ((string)type.GetValue(one)!, (int)id.GetValue(one)!);
                if (text == "OrivelleStairs::StoryStage") continue;
                if (GiftableTypeHelper.GetMaster(text, number) is null or UnknownItem || Nameless(text, number))
                    faults.Add($"{row.Name} {one.id}: {text} {number}");
            }
        }
        // Twenty are enough to see a pattern and keep the message readable.
        Assert.Empty(faults.Take(20));

        // These three categories are let off having a title, but GetMaster must still find their
        // rows.
        static bool Nameless(string text, int id) =>
            Item.GetGiftableType(text) is not (GiftableType.Epithet or GiftableType.TrustPoint or GiftableType.StoryStage)
            && GiftableTypeHelper.GetTitleOfMaster(text, id) == "";
    }

    [Fact]
    public void A_thing_is_counted_by_its_kind_and_judged_by_its_row()
    {
        (You.freeStar, You.purchasedStar, You.starPiece, You.clubBudget) = (30, 100, 7, ulong.MaxValue);
        int piece = Manager.Master.PointResource.GetByType(PointResourceType.StarPiece)!.id;
        // The text says Star while the number is the row of star pieces. Counting follows the
        // text, 30 free and 100 purchased, and IsStarPiece follows the row.
        Assert.Equal(130, GiftableTypeHelper.GetAmount("PointResource::Star", piece));
        Assert.True(new GiftableReward("PointResource::Star", piece, 1).IsStarPiece());
        // The budget is a ulong and the amount an int, so it is capped instead of wrapping round
        // to a wrong number.
        Assert.Equal(int.MaxValue, PointResource.CurrentAmount(PointResourceType.ClubBudget));
        Assert.Equal(0, GiftableTypeHelper.GetAmount("Epithet", 1));

        int owned = Player.Character.Characters[0].characterId;
        Assert.Equal(Player.Character.Characters.Count(card => card.characterId == owned), GiftableTypeHelper.GetAmount("Character", owned));
        Assert.Equal(0, GiftableTypeHelper.GetAmount("Character", -1));
    }

    /// <summary>
    /// One point returns every 300 seconds. In the first row 1000 seconds give 3 points, 5 + 3 = 8,
    /// with 100 seconds over: 200 to the next and 200 + 300 to the tenth. Points above the maximum
    /// stay. In the third row the record lies 700 seconds ahead of the clock: the value stops at 0,
    /// the next point takes 300 + 100, and all ten take 400 + 9 × 300 = 3100.
    /// </summary>
    [Theory]
    [InlineData(5, 10, 1000, 8, 200, 500)]
    [InlineData(12, 10, 1000, 12, 0, 0)]
    [InlineData(1, 10, -700, 0, 400, 3100)]
    [InlineData(9, 10, 300, 10, 0, 0)]
    public void Stamina_comes_back(int act, int max, int secondsAgo, int current, int next, int all)
    {
        SharedConstants.I.client.actRecoverTime = 300;
        var user = new User { act = act, actMax = max, actUpdatedAt = TimeManager.ClientTimeStamp - secondsAgo };
        Assert.Equal((current, next, all), (user.CurrentAct, (int)user.RemainingTime.TotalSeconds, user.AllRemainingSeconds));
    }

    [Fact]
    public void Free_stars_are_spent_first_and_long_numbers_are_cut()
    {
        var user = new User { freeStar = 30, purchasedStar = 100, clubBudget = 100000000 };
        // 30 is covered by free stars, 50 needs 20 purchased ones, and 200 would need 170 but
        // can't include more than the 100 owned.
        Assert.Equal([0, 20, 100], new[] { 30, 50, 200 }.Select(user.IncludedPurchasedStar));
        Assert.Equal("99,999,999+", user.ClubBudget);
        // StarText adds both kinds, and the plus appears only above 999,999, not at it.
        Assert.Equal(("999,999", "999,999+"), (new User { freeStar = 999999 }.StarText, new User { freeStar = 999999, purchasedStar = 1 }.StarText));
    }

    [Fact]
    public void The_server_counts_stacks_by_expiry_and_the_game_spends_the_first()
    {
        long later = TimeManager.ClientTimeStamp + 60;
        Item Ticket(int amount, long expireAt) => new() { ItemType = ItemType.GachaTicket, ItemId = 5, Amount = amount, ExpireAt = expireAt };
        Player.Item.Set(new() { items = [Ticket(3, later)] });
        var inventory = Player.Item.Data!;
        inventory.AddItem(Ticket(2, later));
        inventory.AddItem(Ticket(1, 0));
        // A stack is the same only if its expiry matches too: 3 and 2 merge, and the one without
        // expiry stays apart.
        Assert.Equal([5, 1], inventory.items.Select(stack => stack.Amount));

        using var log = new LogLines();
        // Both stacks hold 6 together, but only the first is used, and its 5 are too few. Nothing
        // is taken and one line is logged.
        Player.Item.ConsumeItem(ItemType.GachaTicket, 5, 6);
        Assert.Equal(5, inventory.GetItemAmount(ItemType.GachaTicket, 5));
        Assert.Single(log.Lines);
        Player.Item.ConsumeItem(ItemType.GachaTicket, 5, 4);
        Assert.Equal(1, inventory.GetItemAmount(ItemType.GachaTicket, 5));

        host.World.Clock.Start += TimeSpan.FromMinutes(1);
        // The minute brings the clock exactly to the expiry, which already counts as expired. A
        // stack with 0 never expires.
        Assert.Equal(0, Player.Item.NonExpiredItems.Single().ExpireAt);
        Assert.Equal(0, Player.Item.GetRequireItem(ItemType.SkillBook, 9).Amount);
        // The expired stack is only hidden and not removed, and asking for a book that isn't owned
        // adds no stack.
        Assert.Equal(2, inventory.items.Count);
    }

    [Fact]
    public void Soul_stones_are_never_overdrawn()
    {
        You.skillPoints = new() { medium = 4 };
        // A price above the amount takes nothing at all, rather than emptying the purse.
        PointResource.ConsumeSoulStoneAmount(PointResourceType.SoulStoneMedium, 5);
        Assert.Equal(4, You.skillPoints.medium);
        PointResource.ConsumeSoulStoneAmount(PointResourceType.SoulStoneMedium, 4);
        Assert.Equal(0, You.skillPoints.medium);
    }

    [Fact]
    public void Rewards_of_one_thing_become_one()
    {
        // Amounts are added where type and number agree, and the order of first appearance is
        // kept.
        var merged = GiftableReward.Merge([new("Item::Medal", 3, 5), new("PointResource::Star", 1, 10), new("Item::Medal", 3, 2)]);
        Assert.Equal([("Item::Medal", 7), ("PointResource::Star", 10)], merged.Select(reward => (reward.giftableType, reward.amount)));
    }

    /// An item that this version doesn't know stays in the inventory, and is logged once.
    [Fact]
    public void Unknown_items_are_kept()
    {
        // Clears what Log remembers, so that a message reported before this test can't be missing
        // from the count below.
        Log.Forget();
        using var log = new LogLines(LogLevel.Error);
        var items = GameJson.Read<PlayerItem>(
            """{"items":[{"itemId":1,"itemType":"Spaceship","amount":2,"expireAt":"9"},{"itemId":1,"itemType":"Medal","amount":3}]}""")!.items;
        // An unknown type becomes Unknown without upsetting the item after it. A number in quotes
        // is read as a number, and a missing expiry is 0.
        Assert.Equal([(ItemType.Unknown, 2, 9L), (ItemType.Medal, 3, 0L)], items.Select(item => (item.ItemType, item.Amount, item.ExpireAt)));
        Assert.Equal(["unknown", "unknown"], Enumerable.Range(0, 2).Select(_ => items[0].MasterItem().title));
        Assert.Equal(2, log.Lines.Count);
    }
}
