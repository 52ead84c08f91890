/*
 * Shows one offer of the shop and reports taps on it. Init fills it with the product and the purse
 * of that moment. A tap only calls the callback; the shop answers by setting IsSelected.
 */
namespace Quorvin.SuccessCardGame.UI;

/// A card in the shop.
public sealed class ChoiceSuccessShopProduct : Component
{
    [Layout] readonly SuccessCardImage card = null!;
    [Layout] readonly CardPrice price = null!;
    [Layout] readonly SceneObject selectedFrame = null!, shortMask = null!;
    [Layout] readonly Button touchButton = null!;

    Action<ChoiceSuccessShopProduct>? onSelected;

    public SuccessCardGameShopProduct Model { get; private set; } = null!;
    public bool IsSelected { set => selectedFrame.Active = value; }

    /// <summary>
    /// The callback is looked up at the tap, so Init may set it later; before that a tap does
    /// nothing.
    /// </summary>
    protected override void OnCreated() => touchButton.OnClick(() => onSelected?.Invoke(this));

    /// <param name="purse">The player's points.</param>
    public void Init(SuccessCardGameShopProduct product, SuccessCardScore purse, Action<ChoiceSuccessShopProduct> onSelected)
    {
        (Model, this.onSelected) = (product, onSelected);
        card.Init(product.CardModel, smallCard: false);
        card.HideCategoryLabel();
        price.Show(product.CardModel.Price, purse);
        shortMask.Active = !purse.IsEnoughOf(product.CardModel.Price);
        IsSelected = false;
    }
}
