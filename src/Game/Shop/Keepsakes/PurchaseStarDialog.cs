/*
 * Loads the store, filters its products and shows them by category as cards, from which they are
 * bought or taken. Show starts InitStore, whose products reach InitAll through a shop event;
 * InitAll fills the dictionary and the side bar, which selects a category and so calls
 * OnTabChanged and SetContents. A purchase runs as a coroutine that waits for shop events and then
 * loads the store again. The flag isPurchasing blocks a second purchase and closing in the
 * meantime.
 */
using System.Collections;
using Quorvin.Iap;
using R3;

namespace Quorvin.Dialog;

/// The keepsake corner: free gems and other items for special days.
public sealed class PurchaseStarDialog : DialogBase<PurchaseStarDialog, PurchaseStarDialog.Argument>
{
    public sealed class Argument
    {
        /// Shows only products that contain a certain reward.
        /// <param name="GiftableId">Null for all rewards of the type.</param>
        public sealed record GiftableFilter(string GiftableString, int? GiftableId = null);

        public GiftableFilter? ContentForFilter;
        public int? InitialCategoryId;
        public Action? OnClose;
    }

    const int CardsInSight = 3;

    /// <summary>
    /// Filtered products by category id. Each category in the side bar must have an entry here,
    /// because OnTabChanged looks it up without a check.
    /// </summary>
    readonly Dictionary<int, List<IapProduct>> products = [];
    readonly List<PurchaseItem> cards = [];
    Argument argument = new();
    /// <summary>
    /// The unfiltered list, which is saved as seen on closing. Null until the store has answered,
    /// and then nothing is saved.
    /// </summary>
    IapProductList? latestProducts;
    int currentSelectedCategoryId;
    /// <summary>
    /// The first flag makes the next InitAll return to the last selected category; InitAll clears
    /// it again.
    /// </summary>
    bool requireReloadingAsLastSelected, isPurchasing;

    [Layout] readonly PurchaseCategoriesSideBar sideBar = null!;
    [Layout] readonly ScrollView scrollView = null!;
    [Layout] readonly PurchaseItem starCard = null!, packCard = null!;
    [Layout] readonly SceneObject available = null!, unavailable = null!, manager = null!;
    [Layout] readonly Text possession = null!;
    [Layout] readonly Button closeButton = null!, takeAllButton = null!, birthdayButton = null!, settlementActButton = null!, commercialActButton = null!;

    public override void Load()
    {
        closeButton.OnOneClick(PrepareClose);
        takeAllButton.OnOneClick(TakeAll);
        birthdayButton.OnOneClick(AskBirthday);
        settlementActButton.OnOneClick(() => PurchaseStarDialogHelper.ShowPage("settlement_act"));
        commercialActButton.OnOneClick(() => PurchaseStarDialogHelper.ShowPage("commercial_act"));
        sideBar.OnCategorySelected = OnTabChanged;
        Watch(() => Player.User.User, user => possession.Value = user?.StarText ?? "");
    }

    public override void Show(Argument shown)
    {
        (argument, isPurchasing, requireReloadingAsLastSelected) = (shown, false, false);
        available.Active = unavailable.Active = takeAllButton.Object.Active = birthdayButton.Object.Active = false;
        // An empty list selects nothing, so OnTabChanged isn't called before there are products.
        sideBar.Init([], 0);
        ShopManager.I.InitStoreCoroutine = InitStore;
        Run(InitStore());
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.TransToPurchaseStar);
        PurchaseStarDialogHelper.NotifyAgeLimitChangedIfRequired();
    }

    /// <summary>
    /// The coroutine ends when the products have been requested, so its end doesn't mean that
    /// InitAll has run.
    /// </summary>
    IEnumerator InitStore() => PurchaseStarDialogHelper.InitStoreAsCoroutine(InitAll);

    void InitAll(IapProductList list)
    {
        if (Destroyed) return;      // the dialog may have closed while the store was loading
        latestProducts = list;
        var shown = GetFilteredProducts(list.shopStarCategoriesWithProducts ?? [], argument.ContentForFilter);
        // Must be filled before the side bar, whose Init selects a category at once.
        products.Clear();
        foreach (var category in shown) products[category.categoryId] = category.shopStarProducts;
        (available.Active, unavailable.Active) = (shown.Count > 0, shown.Count == 0);
        // If neither a last nor an initial category is given, 0 is passed, and the side bar takes
        // the first category unless one has that id.
        int wanted = requireReloadingAsLastSelected ? currentSelectedCategoryId : argument.InitialCategoryId ?? 0;
        requireReloadingAsLastSelected = false;
        sideBar.Init(shown, wanted);
        // Appears from two free products on; a single one can be taken by its own card.
        takeAllButton.Object.Active = FreeOnes().Skip(1).Any();
        birthdayButton.Object.Active = !PurchaseAgeLimitManager.IsAlreadyBirthdaySet && argument.ContentForFilter == null;
    }

    /// <summary>
    /// Evaluated anew each time it is enumerated, so expiry and limit are those of that moment.
    /// </summary>
    IEnumerable<string> FreeOnes() =>
        from product in products.Values.SelectMany(category => category)
        where product.IsFree && product.endAt >= TimeManager.ClientTimeStamp
            && !PurchaseItemHelper.IsMonthlyLimitExceeded(product, PurchaseAgeLimitManager.CurrentLimitPerMonth)
        select product.productId;

    /// The available products. Those that are also on sale are listed only once.
    public static List<IapShopCategoriesWithProducts> GetFilteredProducts(List<IapShopCategoriesWithProducts> categories, Argument.GiftableFilter? filter)
    {
        var left = new List<IapShopCategoriesWithProducts>();
        foreach (var category in categories)
        {
            // FindAll makes a new list, so the removals below leave the category's own list
            // intact, which is still needed for the log of seen products. A totalCount of 0 means
            // unlimited stock.
            var products = category.shopStarProducts.FindAll(product =>
                product.currency != "" && (product.totalCount == 0 || product.totalCount > product.boughtCount));
            // Called before the reward filter, so that it gets the ids of all products still to be
            // had in the category, not just the ones shown.
            Player.ItemObtainingRoute.FilterSoldOutStarShopProduct(products.ConvertAll(product => product.productId), category.categoryId);
            // Without a GiftableId, the content's id is compared with itself, so any reward of the
            // type matches.
            if (filter != null) products.RemoveAll(product => !product.contents.Exists(content => content.giftableType == filter.GiftableString
                && (filter.GiftableId ?? content.giftableId) == content.giftableId));
            // The inner FindAll is a separate list, which allows removal from products during the
            // loop. Of two products with the same contents, the one with the sale icon stays.
            foreach (var sale in products.FindAll(product => product.displaySaleIcon))
                products.RemoveAll(product => !product.displaySaleIcon && PurchaseStarDialogHelper.IsSameContentsProduct(product, sale));
            // Empty categories are left out; SetContents relies on this when it reads the first
            // product.
            if (products.Count > 0) left.Add(new() { categoryId = category.categoryId, shopStarProducts = products });
        }
        return left;
    }

    void OnTabChanged(int categoryId)
    {
        currentSelectedCategoryId = categoryId;
        SetContents(products[categoryId]);
    }

    void SetContents(List<IapProduct> shown)
    {
        scrollView.Content!.Object.DestroyChildren();
        cards.Clear();
        // The first product decides on the kind of card for the whole category. Gem cards are
        // sorted by quantity, largest first, without the additional gems.
        bool stars = shown[0].iconType == 0;
        foreach (var product in stars ? [.. shown.OrderByDescending(product => product.quantity)] : shown)
        {
            var card = (stars ? starCard : packCard).Object.Copy<PurchaseItem>(scrollView.Content.Object);
            card.Set(product, PurchaseAgeLimitManager.CurrentLimitPerMonth);
            card.OnPurchaseButtonClicked = OnClickPurchaseButton;
            cards.Add(card);
        }
        // One or two cards leave room beside them, which this object takes up.
        manager.Active = cards.Count < CardsInSight;
        // The layout must be rebuilt first, because the next line reads the content's width. With
        // 1200 available and 700 used by cards, the object becomes 500 wide.
        World.Arranger.Rebuild(scrollView.Content.Object);
        manager.Rect.Size = manager.Rect.Size with { X = available.Rect.Width - scrollView.Content.Width };
        scrollView.NormalizedPosition = new(0, 1);
    }

    void OnClickPurchaseButton(IapProduct product)
    {
        if (!isPurchasing) Run(ProceedPurchase(product));
    }

    // Only the birthday keepsake depends on the date. It may become available at once.
    void AskBirthday() => BirthdayInputDialog.OpenAsObservable().Where(birth => birth != null).Subscribe(_ =>
    {
        requireReloadingAsLastSelected = true;
        Run(InitStore());
    });

    void TakeAll()
    {
        // Copied into an array, so that the check and the purchase use the same ids.
        string[] free = [.. FreeOnes()];
        if (!isPurchasing) Run(free.Length > 0 ? Purchase(free) : InitStore());     // they may have expired in the meantime
    }

    IEnumerator ProceedPurchase(IapProduct product)
    {
        bool confirmed = false;
        // Stays false unless the answer is yes. Products that need no confirmation are answered
        // with true at once.
        yield return PurchaseStarDialogHelper.WaitForItemPackageDetailDialog(product, answer => confirmed = answer);
        if (confirmed) yield return Purchase(product.productId);
    }

    IEnumerator Purchase(params string[] productIds)
    {
        // Set before the purchase starts, as an event that came earlier would otherwise be
        // overwritten.
        isPurchasing = true;
        var shop = ShopManager.I;
        // Each of these events ends the wait below. They are assigned for every purchase, because
        // loading the store may put its own handler into ReceiveErrorEvent.
        shop.ReceiveErrorEvent = _ => isPurchasing = false;
        shop.PurchaseSuccessEvent = _ => isPurchasing = false;
        shop.PurchaseDelayEvent = shop.PurchaseResultDialogShowEvent = () => isPurchasing = false;
        shop.Purchase(productIds);
        // The loading screen lasts only for this loop and is gone before the wait for the result
        // to be closed.
        using (ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.Transparent))
            while (isPurchasing) yield return null;
        // Remaining products are offered again, but only after the player has closed the result.
        while (DialogManager.FrontDialog != this) yield return null;
        // Set before the reload, so that the player stays in the category she bought from.
        requireReloadingAsLastSelected = true;
        yield return InitStore();
    }

    protected override void OnBackEvent() => PrepareClose();

    void PrepareClose()
    {
        // Closing now would take away the dialog whose coroutine still waits for the shop.
        if (isPurchasing) return;
        PurchaseItemDisplayLog.Save(latestProducts);
        Close();
        argument.OnClose?.Invoke();
    }
}
