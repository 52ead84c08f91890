using Quorvin.Match;

namespace Quorvin.Scene.OrderFormation.UI;

/// The nine in the order in which they bat, each with a row that tells how well she plays her position.
public sealed class BattingOrderView : PlacesView
{
    protected override ViewType Type => ViewType.BattingOrder;

    protected override TeamCharacter? CellOf(PositionUnit unit) => this.Draft.EditingOrder.Find(cell => cell.battingOrder == unit.CorrespondBattingOrder);

    // Two batters change places and go on playing where they do.
    protected override bool MayGo(TeamCharacter newcomer, TeamCharacter place) =>
        DragDropUnit.UnitInDrag?.RootView == ViewType.BattingOrder || base.MayGo(newcomer, place);

    public override void Reload()
    {
        base.Reload();
        var matches = Context.ResultStore.GetRangeResults(0, int.MaxValue);
        foreach (var unit in Icons.Keys)
        {
            var (row, cell) = (unit.Object.InChildren<BulletinBoardElement>()!, CellOf(unit));
            row.SetCharacter(cell);
            if (cell != null) row.SetPosition(cell.Position);
            if (cell?.Character is { } batter) row.SetRecord(MatchResultStore.CharacterRecordSum(batter, matches));
            row.SetCaptain(this.Draft.EditingCaptainId);
        }
    }

    // Whoever looks for a batter may want to change the field as well.
    protected override void OnTapPlace(PositionUnit unit) => ChooseFor(CellOf(unit) is { Character: not null } member ? member : null);
}
