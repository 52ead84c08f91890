/*
 * Shows products as cards and lets the player narrow them with a filter. SetProducts takes a new
 * list with its currency sprite and calls Refresh, which filters, sorts and draws; closing the
 * filter dialog with a result calls Refresh too. The filter belongs to this list, not to the
 * products, so it stays when the section changes.
 */
using R3;

namespace Quorvin.Scene;

/// The products of a section of the exchange.
public sealed class ExchangeItemsList : Component
{
    /// The filter for products.
    public sealed class FilterOrder
    {
        public bool item = true, awakeningMaterial = true, ticket = true, character = true;
        public bool canExchange;

        /// <summary>
        /// True as soon as one setting differs from its default, which is four kinds on and
        /// canExchange off.
        /// </summary>
        public bool OnFilter => !item || !awakeningMaterial || !ticket || !character || canExchange;

        /// <summary>
        /// A kind that is off excludes products. One that holds both a ticket and a character
        /// disappears when either is off.
        /// </summary>
        public bool Shows(ShopItemInfo product) =>
            (item || !product.IsOtherItemContainedInContents()) && (awakeningMaterial || !product.IsAwakeningMaterialContainedInContents())
            && (ticket || !product.IsTicketContainedInContents()) && (character || !product.IsCharacterContainedInContents())
            && (!canExchange || product.CanExchange);
    }

    readonly List<ExchangeItemParts> cards = [];
    readonly FilterOrder filterOrder = new();
    List<ShopItemInfo> products = [];
    string currency = "";

    [Layout] readonly ScrollView scrollView = null!;
    [Layout] readonly ExchangeItemParts card = null!;
    [Layout] readonly SceneObject place = null!, emptyText = null!;
    [Layout] readonly Button filterButton = null!;
    [Layout] readonly Text filterText = null!;

    public Action<ShopItemInfo>? OnClickItem { get; set; }

    protected override void OnCreated() => filterButton.OnOneClick(() => ShopItemFilterDialog.OpenAsObservable(filterOrder).Subscribe(_ => Refresh()));

    public void SetProducts(List<ShopItemInfo> products, string spriteName)
    {
        (this.products, currency) = (products, spriteName);
        Refresh();
        // Refresh leaves the scroll position alone, so it is reset here, for a new list, and not
        // after a purchase or a change of filter.
        scrollView.NormalizedPosition = scrollView.NormalizedPosition with { Y = 1 };
    }

    /// Sold-out products come last.
    public static List<ShopItemInfo> Filter(IEnumerable<ShopItemInfo> products, FilterOrder order) =>
        [.. products.Where(order.Shows).OrderBy(product => product.IsPurchaseLimit())];

    public void Refresh()
    {
        // False sorts before true and OrderBy is stable, so the given order survives within the
        // available and the sold-out products.
        var shown = Filter(products, filterOrder);
        // Cards are reused and never removed: with 3 cards and 5 products, two copies are added.
        while (cards.Count < shown.Count)
        {
            cards.Add(card.Object.Copy<ExchangeItemParts>(place));
            // The handler is looked up at the click, so it may be set after the card was made.
            cards[^1].OnClickItem = item => OnClickItem?.Invoke(item);
        }
        cards.Fill(shown, (card, product) => card.SetData(product, currency));
        emptyText.Active = shown.Count == 0;
        filterText.Value = Localize.I.Get(filterOrder.OnFilter ? "ShopExchangeItemListFilterOn" : "ShopExchangeItemListFilterOff");
        filterButton.Get<ButtonFace>()!.Kind = filterOrder.OnFilter ? "primary" : "secondary";
    }
}
