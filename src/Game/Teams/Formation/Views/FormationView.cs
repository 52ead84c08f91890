namespace Quorvin.Scene.OrderFormation.UI;

/// The field with the nine who start.
public sealed class FormationView : PlacesView
{
    protected override ViewType Type => ViewType.Formation;

    protected override TeamCharacter? CellOf(PositionUnit unit) => this.Draft.EditingOrder.Find(cell => cell.Position == unit.CorrespondPosition);
}
