/*
 * Finds the cell at its position in the edited line-up and shows what GainBy returns for putting
 * the girl there.
 */
namespace Quorvin.Scene.OrderFormation.UI;

/// The team's gain or loss at one position.
public sealed class SuitabilityOverlayUnit : Component
{
    [Layout] readonly Position.Index positionIndex;
    [Layout] readonly SceneObject plate = null!;
    [Layout] readonly Text gain = null!;

    public void Show(TeamCharacter? newcomer)
    {
        var place = this.Draft.EditingOrder.Find(cell => cell.Position == positionIndex);
        // Null, which hides the plate, also when she already has this position; a change of 0 is
        // still shown.
        int? change = newcomer == null || place == null || place.id == newcomer.id ? null : this.Draft.GainBy(newcomer, place);
        plate.Active = change != null;
        if (change == null) return;
        gain.Value = OrderCharacterIcon.TextOf(change.Value);
        plate.Get<Shape>()!.Fill = OrderCharacterIcon.FillOf(change);
    }
}
