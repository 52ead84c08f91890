/*
 * Puts practice cards into the pictures of an animation, either one model in all of them or one
 * model each, and sets the text if the layout has one.
 */
namespace Quorvin.SuccessCardGame.UI;

/// An animation that contains cards.
public sealed class CardImageAnimationController : SuccessCardAnimationController
{
    [Layout] readonly SuccessCardImage[] cardImages = [];
    [Layout] readonly Text? cardDescription;

    /// <param name="description">Replaces the text on the card.</param>
    public void SetAllCardsToSameImage(ISuccessPlanningCard model, string? description = null)
    {
        foreach (var image in cardImages) image.Init(model, smallCard: false);
        cardDescription?.Value = description ?? model.Description ?? "";
    }

    public void SetCardImages(IReadOnlyList<ISuccessPlanningCard> models, string? description = null)
    {
        cardImages.Fill(models, (image, card) => image.Init(card, smallCard: false));
        // Several cards share one text, the first card's unless a description is given; an empty
        // list gives an empty text.
        cardDescription?.Value = description ?? models.FirstOrDefault()?.Description ?? "";
    }
}
