/*
 * Plays through the exchange as a player does, and checks the rules that sort and filter its
 * goods. Enter and Choose bring a running game to the confirm dialog, and TextOf reads what the
 * screen shows. Become changes the state on the server's side only, which lets a test put the
 * client out of date and watch it catch up. The last tests hand made-up routes, categories and
 * products to the code directly, so their results don't depend on the goods on sale.
 */
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Scene.Stair;

namespace Quorvin;

/// The exchange: where players spend what they have earned.
public sealed class ExchangeTests
{
    static string TextOf(TestGame game, string name) => game.Find(name).Get<Text>()!.Value;

    /// <summary>
    /// Goes by path, so it works from whichever scene is open, and waits a second more before
    /// anything is tapped.
    /// </summary>
    static void Enter(TestGame game)
    {
        SceneUtility.ChangeSceneByPath("shop/exchange/4");
        game.Until(() => game.Shows<ShopExchangeItemScene>());
        game.Host.Seconds(1);
    }

    /// <summary>
    /// Expects the exchange scene to be open, and stops at the question before anything is paid.
    /// </summary>
    static void Choose(TestGame game)
    {
        game.Tap("exchangeButton");
        game.Until(() => game.Shows<ExchangeMultipleItemConfirmDialog>());
        game.Host.Seconds(1);
    }

    [Fact]
    public void What_is_exchanged_is_paid_once_and_a_refusal_renews_all_shelves()
    {
        using var game = TestGame.Ready();
        Enter(game);
        Choose(game);
        game.Tap("increaseButton");
        game.Tap("confirm");
        game.Until(() => game.Shows<ExchangeItemResultDialog>());
        game.Host.Seconds(1);
        // One press on the increase button makes two exchanges, which bring four pieces.
        Assert.EndsWith(" ×4.", TextOf(game, "resultText"));
        game.Tap("okButton");
        game.Host.Seconds(1);
        // The game starts with 30,000, so 6,000 have been paid; a second charge would show here.
        Assert.Equal(("24,000", "1 left"), (TextOf(game, "itemCount"), TextOf(game, "underLimit")));

        Choose(game);
        // Comes after the dialog has opened, so the client confirms with numbers that no longer
        // hold and is refused.
        game.Become("shop", new { bought = new Dictionary<int, object>       // on another device
            { [401] = new { day = 9999999, count = 3 }, [801] = new { day = 9999999, count = 4 } } });
        game.Tap("confirm");
        game.Until(() => game.Shows<OkCancelDialog>());
        game.Host.Seconds(1);
        game.Tap("okButton");
        game.Host.Seconds(1);
        // The budget is still 24,000, so the refusal has cost nothing.
        Assert.Equal((24000ul, "3 left"), (Player.User.User!.clubBudget, TextOf(game, "underLimit")));     // sold-out goods come last
        game.Tap("downButton");
        game.Host.Seconds(1);
        // The goods further down have to show the new numbers too, though the refused exchange
        // wasn't about them.
        Assert.Equal("6 left", TextOf(game, "underLimit"));

        var shelf = game.Find("sideBar").AllInChildren<ShopCategoryItemSmall>().ElementAt(4);
        var place = shelf.Rect.ScreenPosition;
        // Tap looks for a name, so this one shelf gets a name of its own.
        shelf.Object.Name = "shelf";
        game.Tap("shelf");
        game.Host.Seconds(1);
        Assert.Equal(place, shelf.Rect.ScreenPosition);     // a second press in the same place reaches the same shelf
        BackActionManager.I.BackAction();
        game.Until(() => game.Shows<MyPageScene>());
    }

    [Fact]
    public void What_is_lacking_leads_to_where_it_can_be_had()
    {
        using var game = TestGame.Ready();
        // The dialog is opened from the callback, once the routes have been checked for an update.
        Player.ItemObtainingRoute.CheckUpdateModel(() => ItemObtainingRouteDialog.Open(new("Item::TrainingMaterial", 2)));
        game.Until(() => game.Shows<ItemObtainingRouteDialog>());
        game.Host.Seconds(1);
        game.Tap("row");
        game.Until(() => game.Shows<ShopExchangeItemScene>());
        game.Host.Seconds(1);
        Assert.Equal("30,000", TextOf(game, "itemCount"));
        // The client doesn't know of this until the request below; then the open scene has to show
        // it without being entered again.
        game.Become("user", new { clubBudget = 90_000 });       // from the present box
        game.Send(new UserTask());
        game.Host.Seconds(0.1f);
        Assert.Equal("90,000", TextOf(game, "itemCount"));
        BackActionManager.I.BackAction();
        game.Until(() => game.Shows<MyPageScene>());
    }

    [Fact]
    public void A_way_that_is_closed_names_what_opens_it()
    {
        using var game = TestGame.Ready();
        Player.ItemObtainingRoute.CheckUpdateModel(() => ItemObtainingRouteDialog.Open(new("PointResource::YouthPoint", 11)));
        game.Until(() => game.Shows<ItemObtainingRouteDialog>());
        var chapters = Player.ItemObtainingRoute.Data!.chapters;
        // Without a locked chapter the next check would prove only half of the rule.
        Assert.Contains(chapters, chapter => chapter.chapterLocked);
        // Locked and having a message must go together: a closed way without a reason fails, and
        // so does an open one with a reason.
        Assert.All(chapters, chapter => Assert.Equal(chapter.chapterLocked, chapter.unlockCondition is { Message: not "" }));
        // Stages are checked only in open chapters; in a locked one it is the chapter that names
        // the condition.
        Assert.All(chapters.Where(chapter => !chapter.chapterLocked).SelectMany(chapter => chapter.gameStages),
            stage => Assert.Equal(stage.stageLocked, stage.unlockCondition is { Message: not "" }));
    }

    [Fact]
    public void Ways_that_end_count_down()
    {
        using var game = TestGame.Ready();
        int now = (int)TimeManager.ClientTimeStamp;
        // The extra 60 seconds keep the count whole while the game runs on: 3 * 86,400 + 60 still
        // reads as 3 days after a second.
        GameStageDropRoute Way(bool isMain, int days) => new(new() { chapterId = 1001101, isMain = isMain, endAt = now + days * 86400 + 60 }, new(), 1);
        Player.ItemObtainingRoute.Set(new([new()
        {
            giftableType = "Item::TrainingMaterial", giftableId = 2,
            mainGameStageDropRoutes = [Way(true, 4)], eventGameStageDropRoutes = [Way(false, 3), Way(false, 100)],
        }], [], now + 60));
        ItemObtainingRouteDialog.Open(new("Item::TrainingMaterial", 2));
        game.Host.Seconds(1);
        // Of three routes only the event that ends in 3 days counts down. The main route with 4
        // days and the event with 100 show nothing, and labels that are hidden are left out.
        Assert.Equal(["3 days left"], game.Host.World.Scenes.Find<ItemObtainingRouteDialog>()!.Object.AllInChildren<RemainingTimeComponent>()
            .Where(time => time.Object.ActiveInTree).Select(time => time.Object.Find("textTime")!.Get<Text>()!.Value));
    }

    [Fact]
    public void The_order_of_the_parts_follows_what_ends_today()
    {
        using var game = TestGame.Ready();
        long now = TimeManager.ClientTimeStamp;
        ShopCategory Part(int id, int priority, int hours) => new() { id = id, priority = priority, endAt = now + hours * 3600 };
        // Part 3 leads in spite of the lowest priority, as it ends in five hours and the callback
        // holds for it. Then come the priorities 9, 7, 5 and 5, and the equal parts 1 and 2 stay
        // as they were.
        var sorted = ShopCategoriesSideBar.Sort([Part(1, 5, 99), Part(2, 5, 99), Part(3, 1, 5), Part(4, 9, 5), Part(5, 7, 99)], id => id == 3);
        Assert.Equal([3, 4, 5, 1, 2], sorted.Select(category => category.id));
    }

    [Fact]
    public void Filters_leave_what_can_be_had_first()
    {
        using var game = TestGame.Ready();
        // There is one of each, so a product bought once is sold out.
        ShopItemInfo Product(int id, string type, int bought = 0) =>
            new() { id = id, totalCount = 1, boughtCount = bought, contents = [new() { giftableType = type }] };
        List<ShopItemInfo> products =
            [Product(1, "Item::Medal", bought: 1), Product(2, "Item::GachaTicket"), Product(3, "Character"), Product(4, "Item::AwakeningMaterial")];
        int[] Ids(ExchangeItemsList.FilterOrder order) => [.. ExchangeItemsList.Filter(products, order).Select(product => product.id)];
        // The sold-out 1 goes to the end, and the others keep their order.
        Assert.Equal([2, 3, 4, 1], Ids(new()));
        // Drops 3 as a character and 1 as sold out.
        Assert.Equal([2, 4], Ids(new() { character = false, canExchange = true }));
        // Without canExchange the sold-out 1 stays, but still last.
        Assert.Equal([3, 1], Ids(new() { ticket = false, awakeningMaterial = false }));
    }
}
