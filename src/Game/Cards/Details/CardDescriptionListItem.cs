/*
 * Shows a practice card with its picture, its title and one of two blocks: an action card has its
 * description visible, another card its three values. Both blocks are filled in for either kind,
 * so only their visibility depends on it.
 */
using Quorvin.SuccessCardGame.UI;

namespace Quorvin.Scene;

/// A practice card with its effect, or with the points that it brings.
public sealed class CardDescriptionListItem : Component
{
    [Layout] readonly Text title = null!, description = null!, power = null!, speed = null!, technique = null!;
    [Layout] readonly SceneObject statusGroup = null!;
    [Layout] readonly SuccessCardImage picture = null!;

    public void Set(ISuccessPlanningCard card)
    {
        picture.Init(card, smallCard: true);
        (title.Value, description.Value) = (card.Title ?? "", card.Description ?? "");
        (power.Value, speed.Value, technique.Value) = ($"{card.PowerPoint}", $"{card.SpeedPoint}", $"{card.TechniquePoint}");
        (description.Object.Active, statusGroup.Active) = (card.ActionCard, !card.ActionCard);
    }
}
