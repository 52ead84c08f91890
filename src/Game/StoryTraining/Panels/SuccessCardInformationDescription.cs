/*
 * Fills the title, text and icon for one card and replaces what the last card left.
 */
namespace Quorvin.SuccessCardGame.UI;

/// The description of an action, a task or homework.
public sealed class SuccessCardInformationDescription : Component
{
    [Layout] readonly Text cardTitle = null!, cardDescription = null!;
    [Layout] readonly Image icon = null!;

    public void SetCardInfo(ISuccessPlanningCard card)
    {
        cardTitle.Value = card.Title ?? "";
        cardTitle.Color = SuccessCardResources.ColorOf(card);
        cardDescription.Value = card.Description ?? "";
        // Bomb cards have an icon set of their own. Just the first icon is used, and none gives
        // null.
        icon.Picture = (card.BombCard ? SuccessCardResources.GetBombEffectIcons(card) : SuccessCardResources.GetActionEffectIcons(card)).FirstOrDefault();
    }
}
