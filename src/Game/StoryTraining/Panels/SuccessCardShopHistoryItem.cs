/*
 * Shows one bought card with its small picture, title and description.
 */
namespace Quorvin.SuccessCardGame.UI;

/// A card that was bought.
public sealed class SuccessCardShopHistoryItem : Component
{
    [Layout] readonly SuccessCardImage cardImage = null!;
    [Layout] readonly Text cardTitle = null!, cardDescription = null!;

    public void Init(SuccessCardGameShopProduct product)
    {
        ISuccessPlanningCard card = product.CardModel;
        cardImage.Init(card, smallCard: true);
        cardTitle.Value = card.Title ?? "";
        // A task keeps its title but gets no description here, as in the shop's product details.
        cardDescription.Value = card.TrialCard ? "" : card.Description ?? "";
    }
}
