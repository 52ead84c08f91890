namespace Quorvin.GUI;

/// One card that she brings to the practice game, or the mark of an empty place.
public sealed class SuccessCardStatusList : Component
{
    [Layout] readonly Text labelText = null!, cardTitle = null!;
    [Layout] readonly SceneObject successCardImage = null!;
    [Layout] readonly SceneObject? noCardObject;

    public void SetCard(SuccessPlanningCard? card, bool isShopCard)
    {
        successCardImage.Active = card != null;
        noCardObject?.Active = card == null;
        cardTitle.Value = card?.title ?? "";
        labelText.Value = Localize.I.Get(isShopCard ? "CardForShop" : "CardForDeck");
    }
}
