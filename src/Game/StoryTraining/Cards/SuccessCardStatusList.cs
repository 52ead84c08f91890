using Quorvin.SuccessCardGame.UI;

namespace Quorvin.GUI;

/// A card that a girl brings to the training run, or the mark of an empty place.
public sealed class SuccessCardStatusList : Component
{
    [Layout] readonly Text? labelText;
    [Layout] readonly SuccessCardImage successCardImage = null!;
    [Layout] readonly SceneObject? noCardObject;

    public void SetCard(SuccessPlanningCard? card, bool isShopCard)
    {
        successCardImage.Object.Active = card != null;
        successCardImage.Init(card, smallCard: false);
        successCardImage.HideCategoryLabel();
        noCardObject?.Active = card == null;
        labelText?.Value = Localize.I.Get(isShopCard ? "CardForShop" : "CardForDeck");
    }
}
