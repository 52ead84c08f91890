using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Logic;
using R3;

namespace Quorvin.Scene.OrderFormation.UI;

/// The field with the nine who start.
public sealed class FormationView : PlacesView
{
    protected override ViewType Type => ViewType.Formation;

    protected override TeamCharacter? CellOf(PositionUnit unit) => Context.EditingOrder.Find(cell => cell.Position == unit.CorrespondPosition);

    // The list may show others by the time of the answer.
    protected override void OnDrop(DragDropUnit dragged, DragDropUnit place)
    {
        if (dragged.RootView == ViewType.ReplaceList && dragged.CharacterInformation is { } newcomer && OrderManipulationLogic.SameUniqCharacterInOrderExist(newcomer))
        {
            var cell = place.CharacterInformation!;
            Own(Context.CheckUrAssign().Where(agreed => agreed).Subscribe(_ => OrderManipulationLogic.AppointAsMember(newcomer, cell)));
        }
        else base.OnDrop(dragged, place);
    }
}
