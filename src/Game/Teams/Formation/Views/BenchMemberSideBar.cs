using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Scene.OrderFormation.UI;

/// The bench, in the strip under the main view.
public sealed class BenchMemberSideBar : PlacesView
{
    protected override ViewType Type => ViewType.BenchMemberSideBar;

    protected override TeamCharacter? CellOf(PositionUnit unit) => Context.EditingOrder.Find(cell => cell.battingOrder == unit.CorrespondBattingOrder);

    protected override bool IsOpen(PositionUnit unit) => OrderManipulationLogic.IsAvailableBench(unit.CorrespondBattingOrder);
}
