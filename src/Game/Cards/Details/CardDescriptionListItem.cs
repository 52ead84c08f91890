namespace Quorvin.Scene;

/// A practice card: what it does, or the points that it brings.
public sealed class CardDescriptionListItem : Component
{
    [Layout] readonly Text title = null!, description = null!, power = null!, technique = null!, speed = null!;
    [Layout] readonly SceneObject statusGroup = null!;

    public void Set(SuccessPlanningCard card)
    {
        (title.Value, description.Value) = (card.title, card.description);
        (power.Value, technique.Value, speed.Value) = ($"{card.pricePointPower}", $"{card.pricePointTechnique}", $"{card.pricePointSpeed}");
        (description.Object.Active, statusGroup.Active) = (card.ActionCard, !card.ActionCard);
    }
}
