namespace Quorvin.SuccessCardGame.UI;

/// A card on sale.
public sealed class ChoiceSuccessShopProduct : Component
{
    [Layout] readonly SuccessCardImage card = null!;
    [Layout] readonly SceneObject selectedFrame = null!, shortMask = null!;
    [Layout] readonly Button touchButton = null!;

    Action<ChoiceSuccessShopProduct>? onSelected;

    public SuccessCardGameShopProduct Model { get; private set; } = null!;
    public bool IsSelected { set => selectedFrame.Active = value; }

    protected override void OnCreated() => touchButton.OnClick(() => onSelected?.Invoke(this));

    /// <param name="enough">The player could pay for it.</param>
    public void Init(SuccessCardGameShopProduct product, bool enough, Action<ChoiceSuccessShopProduct> onSelected)
    {
        (Model, this.onSelected) = (product, onSelected);
        card.Init(product.CardModel, smallCard: false);
        shortMask.Active = !enough;
        IsSelected = false;
    }
}
