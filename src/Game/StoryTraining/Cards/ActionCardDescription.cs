using Quorvin.SuccessCardGame;

namespace Quorvin.Success;

/// A balloon with the picture of a practice card and its effect.
public sealed class ActionCardDescription : Component
{
    [Layout] readonly Image image = null!;
    [Layout] readonly Text title = null!, description = null!;

    public void SetCardInfo(ISuccessPlanningCard card)
    {
        image.Picture = SuccessCardResources.GetCardSprite(card);
        (title.Value, description.Value) = (card.Title ?? "", card.Description ?? "");
        title.Color = SuccessCardResources.ColorOf(card);
    }
}
