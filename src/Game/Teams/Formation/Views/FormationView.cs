using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Scene.OrderFormation.UI;

/// The field with the nine who start.
public sealed class FormationView : PlacesView
{
    protected override ViewType Type => ViewType.Formation;

    protected override TeamCharacter? CellOf(PositionUnit unit) => Context.EditingOrder.Find(cell => cell.Position == unit.CorrespondPosition);

    // The list may show others by the time of the answer.
    protected override void OnDrop(DragDropUnit dragged, DragDropUnit place)
    {
        if (dragged is { RootView: ViewType.ReplaceList, CharacterInformation: { } newcomer } && place.CharacterInformation is { } cell)
            Context.MakeRoomFor(newcomer, () => OrderManipulationLogic.AppointAsMember(newcomer, cell));
        else base.OnDrop(dragged, place);
    }
}
