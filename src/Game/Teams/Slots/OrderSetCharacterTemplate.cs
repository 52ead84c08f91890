/*
 * Shows one member of a saved line-up, or nothing for a cell without a character, where even the
 * captain's mark stays hidden.
 */
using Quorvin.Scene.OrderFormation.UI;

namespace Quorvin.GUI;

/// A place of a line-up that can't be edited.
public sealed class OrderSetCharacterTemplate : Component
{
    [Layout] readonly OrderCharacterIcon characterIcon = null!;
    [Layout] readonly SceneObject captainImage = null!;

    public void DisplayCharacter(TeamCharacter cell, bool isCaptain)
    {
        characterIcon.Object.Active = cell.Character != null;
        captainImage.Active = isCaptain && cell.Character != null;
        if (cell.Character != null) characterIcon.Set(cell);
    }
}
