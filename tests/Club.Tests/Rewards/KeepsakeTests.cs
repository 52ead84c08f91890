/*
 * Drives the keepsake corner through purchases that succeed, fail, are deferred or are answered
 * late. TrialStore stands between the manager and a KeepsakeStore: requests go down through it,
 * and the inner store's answers come back through it, where they can be held back or turned into
 * failures. A test installs it with ShopManager.I.Use before the dialog opens, because opening
 * asks the store for its products. Open and Taken then walk through the dialogs, and the gems
 * counted beforehand show what has really arrived. Limits, ages and the choice of products are
 * checked by direct calls at the end.
 */
using Quorvin.Iap;
using Quorvin.Iap.Android;
using Quorvin.Scene;
using Quorvin.Scene.OrderFormation.Helper;

namespace Quorvin;

/// The keepsake corner with stores that behave like real ones in trouble.
public sealed class KeepsakeTests
{
    /// Behaves like the game's own store unless set otherwise.
    sealed class TrialStore : IStoreService, IStoreListener
    {
        /// <summary>
        /// Does the actual work. It knows only the trial as its listener, so none of its answers
        /// gets past the settings below.
        /// </summary>
        readonly KeepsakeStore store = new();
        /// <summary>
        /// Set by Initialize, which has to come before any purchase.
        /// </summary>
        IStoreListener listener = null!;

        /// <summary>
        /// Can be changed while the game runs, so a test can end the trouble halfway. Null means
        /// that nothing fails.
        /// </summary>
        public PurchaseFailureReason? Failure { get; set; }
        /// <summary>
        /// Looked at only if the purchase hasn't already been passed on as good or refused.
        /// </summary>
        public bool Defers { get; init; }

        /// Its answer waits for an explicit call.
        public bool IsSlow { get; init; }
        /// <summary>
        /// Null until the inner store has its products, so a test can wait for it. Calling it hands
        /// them to the manager.
        /// </summary>
        public Action? Answer { get; private set; }

        /// How many purchases arrive before something happens.
        public int Good { get; set; }

        /// Failed purchases have been charged all the same.
        public bool KeepsFailed { get; init; }

        /// <summary>
        /// Keeps the manager for itself and gives the inner store the trial instead.
        /// </summary>
        public void Initialize(IReadOnlyList<string> productIds, IStoreListener listener)
        {
            this.listener = listener;
            store.Initialize(productIds, this);
        }

        public void InitiatePurchase(string productId)
        {
            // Only for reporting a failure or a delay; a purchase that goes through gets its
            // product from the inner store.
            var product = new StoreProduct(productId, "JPY", 0);
            // Counts down on each attempt, also below zero, and ProcessPurchase relies on that.
            // With Good = 1 the first attempt leaves 0 and passes, the second leaves -1 and meets
            // the failure.
            if (Good-- > 0) store.InitiatePurchase(productId);
            else if (Failure is { } reason && !KeepsFailed) listener.OnPurchaseFailed(product, reason);
            else if (Defers) listener.OnPurchaseDeferred(product);
            else store.InitiatePurchase(productId);
        }

        public void ConfirmPendingPurchase(StoreProduct product) => store.ConfirmPendingPurchase(product);
        public void OnInitialized(IReadOnlyList<StoreProduct> products)
        {
            // Wrapped up instead of called, so that a slow store can deliver the same answer
            // later.
            Answer = () => listener.OnInitialized(products);
            if (!IsSlow) Answer();
        }

        public void OnInitializeFailed(string reason, string? message) => listener.OnInitializeFailed(reason, message);

        public void ProcessPurchase(StoreProduct product)
        {
            // Reached with KeepsFailed: the inner store has made the purchase, but the manager
            // hears of a failure and so doesn't confirm it. Once Failure is null, the same
            // purchase can come through.
            if (Good < 0 && Failure is { } reason) listener.OnPurchaseFailed(product, reason);
            else listener.ProcessPurchase(product);
        }

        public void OnPurchaseFailed(StoreProduct product, PurchaseFailureReason reason) => listener.OnPurchaseFailed(product, reason);
        public void OnPurchaseDeferred(StoreProduct product) => listener.OnPurchaseDeferred(product);
    }

    /// <summary>
    /// Reads the user anew on each call, so a test has to keep the number from before in a
    /// variable.
    /// </summary>
    static int Gems => Player.User.User!.Star;

    /// <summary>
    /// Waits for the dialog and lets a second pass, in which a purchase left behind can already
    /// bring up its question.
    /// </summary>
    static void Open(TestGame game)
    {
        DialogUtil.ShowPurchaseStarDialog();
        game.Until(() => game.Shows<PurchaseStarDialog>());
        game.Host.Seconds(1);
    }

    [Fact]
    public void A_store_may_answer_after_the_player_has_left_the_corner()
    {
        using var game = TestGame.Ready();
        var store = new TrialStore { IsSlow = true };
        ShopManager.I.Use(new IapManagerAndroid(store));
        DialogUtil.ShowPurchaseStarDialog();
        // Waits for the store, not for the dialog, because the answer is still held back and the
        // player is to leave before it comes.
        game.Until(() => store.Answer != null);
        DialogManager.CloseAll();
        game.Host.Seconds(2);
        store.Answer!();
        game.Host.Seconds(1);
        // The late answer must not open anything over the scene the player is in now.
        Assert.Null(DialogManager.FrontDialog);
    }

    [Theory]
    [InlineData(PurchaseFailureReason.UserCancelled, "PurchaseCancelledTitle")]
    [InlineData(PurchaseFailureReason.PaymentDeclined, "PurchaseProductFailedTitle")]
    [InlineData(null, "PurchaseProductDelayTitle")]
    public void Whatever_the_store_says_the_player_hears_once_and_can_go_on(PurchaseFailureReason? failure, string title)
    {
        using var game = TestGame.Ready();
        int gems = Gems;
        // A null reason stands for a purchase that is deferred, so exactly one of the two settings
        // is active in each case.
        ShopManager.I.Use(new IapManagerAndroid(new TrialStore { Failure = failure, Defers = failure == null }));
        Open(game);
        game.Tap("purchaseButton");
        game.Until(() => game.Shows<OkCancelDialog>());
        game.Host.Seconds(1);
        Assert.Equal(Localize.I.Get(title), DialogManager.FrontDialog!.Object.Find("titleText")!.Get<Text>()!.Value);
        game.Tap("okButton");
        game.Host.Seconds(2);
        // No case brings gems. After a cancelled or failed purchase the corner is open again,
        // after a deferred one it is closed.
        Assert.Equal((gems, failure != null), (Gems, game.Shows<PurchaseStarDialog>()));
    }

    /// <summary>
    /// Waits for the result, closes it and returns its contents in the order shown. The type is cut
    /// to what follows the last colon: Item::SkipTicket with id 1000 and amount 5 becomes
    /// SkipTicket1000×5.
    /// </summary>
    static string Taken(TestGame game)
    {
        game.Until(() => game.Shows<PurchaseStarResultDialog>());
        game.Host.Seconds(2);
        string shown = string.Join(' ', DialogManager.FrontDialog!.Object.Find("rewards")!.Get<RewardReveal>()!.Icons
            .Select(icon => icon.Get<GiftableObjectIcon>()!).Select(icon => $"{icon.CurrentTypeString.Split(':')[^1]}{icon.CurrentId}×{icon.CurrentAmount}"));
        game.Tap("okButton");
        game.Host.Seconds(1);
        return shown;
    }

    [Fact]
    public void All_that_waits_comes_together()
    {
        using var game = TestGame.Ready();
        int gems = Gems;
        Open(game);
        game.Tap("takeAllButton");
        // The 630 are three keepsakes of 300, 300 and 30 gems, added up under one icon.
        Assert.Equal("Star1×630 SkipTicket1000×5 RecoverItem901×1", Taken(game));
        Assert.Equal((gems + 630, true), (Gems, game.Shows<PurchaseStarDialog>()));
        BackActionManager.I.BackAction();
        game.Host.Seconds(1);
        // The mark on the home screen has to go once nothing waits any more.
        Assert.False(Player.Mypage.Data!.mypage!.icon!.KeepsakeWaits);
    }

    [Fact]
    public void Only_the_keepsake_of_her_birth_month_wants_to_know_it()
    {
        using var game = TestGame.Ready();
        Open(game);
        var (tabs, question) = (game.Host.Find("sideBar"), game.Host.Find("birthdayButton"));
        // Counted before the month is known, as the comparison at the end is with this number.
        int others = tabs.Children.Count(tab => tab.Active);
        game.Tap("birthdayButton");
        game.Until(() => game.Shows<BirthdayInputDialog>());
        game.Host.Seconds(1);
        // The list starts at 0, so January is 0 and the current month is one less than its number.
        game.Host.Find("month").Get<DropDown>()!.Value = TimeManager.Now.Month - 1;
        game.Tap("okButton");
        game.Until(() => game.Shows<PurchaseStarDialog>());
        game.Host.Seconds(1);
        // The right month adds one tab, and the button that asked for it disappears.
        Assert.Equal((others + 1, false), (tabs.Children.Count(tab => tab.Active), question.Active));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_an_error_leaves_can_be_taken_after_what_has_come(bool keepsFailed)
    {
        using var game = TestGame.Ready();
        int gems = Gems;
        // The first purchase arrives and the second fails. KeepsFailed decides whether the second
        // has been charged, and so which way the rest can be had.
        var store = new TrialStore { Good = 1, Failure = PurchaseFailureReason.Unknown, KeepsFailed = keepsFailed };
        ShopManager.I.Use(new IapManagerAndroid(store));
        Open(game);
        game.Tap("takeAllButton");
        // What came before the error is shown first, and the message about the failure waits
        // behind it.
        Assert.Equal("Star1×300", Taken(game));
        Assert.Equal(gems + 300, Gems);
        Assert.Equal(Localize.I.Get("PurchaseProductFailedTitle"), DialogManager.FrontDialog!.Object.Find("titleText")!.Get<Text>()!.Value);
        // The trouble has to end before the message is closed, since a charged purchase is looked
        // for right after that.
        store.Failure = null;
        game.Tap("okButton");
        game.Host.Seconds(1);
        if (keepsFailed)
        {
            // The charged keepsake is found again and handed over with its 300 gems, so only 30
            // are left for the button afterwards.
            Assert.Equal(Localize.I.Get("ShopUnConsumedItemFoundHeader"), DialogManager.FrontDialog!.Object.Find("titleText")!.Get<Text>()!.Value);
            game.Tap("okButton");
            Assert.Equal("Star1×300", Taken(game));
            game.Tap("purchaseButton");
            Assert.Equal("Star1×30 SkipTicket1000×5 RecoverItem901×1", Taken(game));
        }
        else
        {
            game.Tap("takeAllButton");
            // Nothing was charged, so the failed 300 are still on offer and come together with the
            // last 30.
            Assert.Equal("Star1×330 SkipTicket1000×5 RecoverItem901×1", Taken(game));
        }
        // Both ways end at the same sum: 300 + 300 + 30 or 300 + 330. Nothing is lost and nothing
        // is given twice.
        Assert.Equal(gems + 630, Gems);
    }

    [Fact]
    public void What_was_left_behind_is_received_at_the_next_opening()
    {
        using var game = TestGame.Ready();
        int gems = Gems;
        var store = new KeepsakeStore();
        // This manager isn't the one the shop uses, so the purchase below is made but not handed
        // over.
        store.Initialize([], new IapManagerAndroid(store));     // the player isn't in the shop
        store.InitiatePurchase("101");
        Open(game);
        game.Until(() => game.Shows<OkCancelDialog>());
        game.Host.Seconds(1);
        game.Tap("okButton");
        game.Until(() => game.Shows<PurchaseStarResultDialog>());
        // Opening the corner finds the purchase, and after the question its 300 gems arrive.
        Assert.Equal(gems + 300, Gems);
        game.Host.Seconds(1);
        game.Tap("okButton");
        game.Host.Seconds(2);
        Assert.True(game.Shows<PurchaseStarDialog>());
        BackActionManager.I.BackAction();
        game.Host.Seconds(1);
        Open(game);
        // The second opening must not hand over the same purchase again.
        Assert.Equal(gems + 300, Gems);
    }

    /// <summary>
    /// The damage goes deeper from case to case: no entry, an entry without fields, a receipt
    /// without a payload, and a payload with nothing in it.
    /// </summary>
    [Theory]
    [InlineData("[null]")]
    [InlineData("[{}]")]
    [InlineData("""[{"Id":"101","Receipt":"{}"}]""")]
    [InlineData("""[{"Id":"101","Receipt":"{\"Payload\":\"{}\"}"}]""")]
    public void A_damaged_file_of_what_was_left_behind_keeps_nobody_out(string file)
    {
        using var game = TestGame.Ready();
        int gems = Gems;
        // Has to be written before the corner opens, because that is when it is read. The name
        // holds the user's id.
        File.WriteAllText(DataFolder.Of($"keepsakes-{Player.User.User!.id}.json"), file);
        Open(game);
        game.Tap("takeAllButton");
        // The full 630 include the 300 of keepsake 101, so a broken entry for it neither counts as
        // bought nor stops the others.
        Assert.Equal("Star1×630 SkipTicket1000×5 RecoverItem901×1", Taken(game));
        Assert.Equal(gems + 630, Gems);
    }

    [Fact]
    public void The_store_tells_a_team_that_has_become_strong()
    {
        using var game = TestGame.Ready(celebrates: true);
        game.Become("user", new { loginDaysCount = 2 });
        // The server keeps each card under its id, filled up with zeros to ten digits.
        foreach (var card in Player.Character.Characters.ToArray()) game.Become($"card/{card.id:D10}", new { level = 60, exp = 99_999_999 });
        // The changes above are known only to the server until these three requests have fetched
        // them.
        game.Send(new UserTask(), new OrderTask(), new CharactersTask());
        Assert.True(TeamEvaluationRewardHelper.TakeNewLetter());        // the home screen has already celebrated the new rank
        // Leaves the home screen and comes back, so that it is entered anew with the strong team.
        ShopTopScene.ChangeScene();
        game.Until(() => game.Shows<ShopTopScene>());
        MyPageScene.ChangeScene();
        game.Until(() => game.Shows<MyPageScene>());
        game.Host.Seconds(2);
        Assert.Null(DialogManager.FrontDialog);         // no dialog comes up between the player and the doors
        game.Tap("shopTab");
        // The offer waits for the player to go to the shop, and its button leads on to the corner.
        game.Until(() => game.Shows<IndividualTimingSaleDialog>());
        game.Host.Seconds(1);
        game.Tap("okButton");
        game.Until(() => game.Shows<PurchaseStarDialog>());
        game.Host.Seconds(1);
        game.Tap("purchaseButton");
        game.Until(() => game.Shows<PurchaseStarResultDialog>());       // it costs nothing, so there is no second question
        game.Host.Seconds(1);
        game.Tap("okButton");
        game.Until(() => game.Shows<PurchaseStarDialog>());
        game.Host.Seconds(1);
        BackActionManager.I.BackAction();
        game.Until(() => DialogManager.FrontDialog == null);
    }

    [Fact]
    public void Prices_and_ages_would_be_minded()
    {
        using var game = TestGame.Ready();
        // The caps stand in falling order, yet the lowest one that covers the age must win. 15
        // still belongs to 5,000, 16 to 10,000, and above 19 there is no limit.
        SharedConstants.I.iapRails.agePricePairs = [new() { ageCap = 19, limitPrice = 10000 }, new() { ageCap = 15, limitPrice = 5000 }];
        Assert.Equal([5000, 5000, 10000, 10000, int.MaxValue], new[] { 0, 15, 16, 19, 20 }.Select(PurchaseAgeLimitManager.GetLimitPerMonth));
        var now = TimeManager.Now;
        // The month of birth itself doesn't count as passed: 18 years ago this month gives 17, a
        // month earlier 18. Somebody born this year is 0, not -1.
        Assert.Equal((17, 18, 0), (PurchaseAgeLimitManager.CalculateAge(now.Year - 18, now.Month),
            PurchaseAgeLimitManager.CalculateAge(now.Year - 18, now.Month - 1), PurchaseAgeLimitManager.CalculateAge(now.Year, 12)));
        // 4,600 + 400 is exactly the limit of 5,000 and still allowed, 4,600 + 480 is too much.
        // The sign before the price is skipped, and a price in USD isn't held against the limit.
        Player.User.User!.monthlyBilling = 4600;
        bool IsTooMuch(string currency, string price) => PurchaseItemHelper.IsMonthlyLimitExceeded(new() { currency = currency, price = price }, 5000);
        Assert.Equal((true, false), (new IapProduct { price = "￥0" }.IsFree, new IapProduct { price = "￥480" }.IsFree));
        Assert.Equal((false, true, false), (IsTooMuch("JPY", "400"), IsTooMuch("JPY", "￥480"), IsTooMuch("USD", "480")));
    }

    [Fact]
    public void The_corner_lists_what_can_be_had_and_prefers_sales()
    {
        using var game = TestGame.Ready();
        // There is one of each, so a keepsake bought once can't be had again.
        IapProduct Keepsake(string id, bool sale = false, int bought = 0, int bonus = 0, params Model.ShopItemContent[] contents) =>
            new() { productId = id, currency = "JPY", quantity = 10, additionalQuantity = bonus, totalCount = 1, boughtCount = bought, displaySaleIcon = sale,
                contents = [.. contents] };
        Model.ShopItemContent ticket = new() { giftableType = "Item::SkipTicket", giftableId = 1000, amount = 1 },
            drink = new() { giftableType = "Item::RecoverItem", giftableId = 901, amount = 1 };
        List<IapShopCategoriesWithProducts> categories =
        [
            new() { categoryId = 1, shopStarProducts = [Keepsake("twin", contents: [ticket, drink]), Keepsake("sale", sale: true, contents: [drink, ticket]),
                Keepsake("more", bonus: 5, contents: [ticket]), Keepsake("had", bought: 1)] },
            new() { categoryId = 2, shopStarProducts = [Keepsake("plain")] },
        ];
        string Ids(PurchaseStarDialog.Argument.GiftableFilter? filter) =>
            string.Join(' ', PurchaseStarDialog.GetFilteredProducts(categories, filter).SelectMany(category => category.shopStarProducts)
                .Select(product => product.productId));
        // "twin" holds the same things as "sale" in another order, so only the one on sale is
        // listed. "had" is sold out.
        Assert.Equal("sale more plain", Ids(null));
        // Without an id any skip ticket will do, so "plain", which holds nothing, falls out, and
        // its category with it.
        Assert.Equal("sale more", Ids(new("Item::SkipTicket")));
        // With an id both type and id must match, and of those still listed only "sale" holds 901.
        Assert.Equal("sale", Ids(new("Item::RecoverItem", 901)));
        Player.ItemObtainingRoute.Set(new([new() { starShopRoutes = [Way("more"), Way("had")] }], [], int.MaxValue));
        // The tickets have the id 1000, so asking for id 1 finds none.
        Assert.Equal("", Ids(new("Item::SkipTicket", 1)));
        // Players who need something else can still buy them.
        Assert.Equal(["more"], Player.ItemObtainingRoute.Current!.mappings[0].AvailableStarShopRoutes().Select(way => way.productId));

        static Model.StarShopRoute Way(string product) => new() { productId = product, categoryId = 1, endAt = int.MaxValue };
    }
}
