using Quorvin.Match;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Scene.OrderFormation.UI;

/// The batting order, with a row for each girl that shows how well she plays her position.
public sealed class BattingOrderView : PlacesView
{
    /// The heading for earlier results. Hidden while there are none.
    [Layout] readonly SceneObject records = null!;

    /// The selected girl, who changes places with the next one that is tapped.
    TeamCharacter? chosen;

    protected override ViewType Type => ViewType.BattingOrder;

    protected override TeamCharacter? CellOf(PositionUnit unit) => this.Draft.EditingOrder.Find(cell => cell.battingOrder == unit.CorrespondBattingOrder);

    // Two batters change places in the order, but keep their positions.
    protected override bool MayGo(TeamCharacter newcomer, TeamCharacter place) =>
        DragDropUnit.UnitInDrag?.RootView == ViewType.BattingOrder || base.MayGo(newcomer, place);

    public override void Reload()
    {
        base.Reload();
        var matches = Context.ResultStore.GetRangeResults(0, int.MaxValue) ?? [];
        var days = Icons.Keys.Select(unit => CellOf(unit)?.Character).OfType<Model.Character>()
            .ToDictionary(girl => girl.id, girl => MatchResultStore.CharacterRecordSum(girl, matches));
        records.Active = days.Values.Any(day => day.Bats > 0);
        foreach (var unit in Icons.Keys)
        {
            var (row, cell) = (unit.Object.InChildren<BulletinBoardElement>()!, CellOf(unit));
            row.SetCharacter(cell);
            if (cell != null) row.SetPosition(cell.Position);
            row.SetRecord(records.Active && cell?.Character is { } batter ? days[batter.id] : null);
            row.SetCaptain(this.Draft.EditingCaptainId);
        }
    }

    public override void Enter()
    {
        chosen = null;
        base.Enter();
    }

    protected override bool IsChosen(TeamCharacter cell) => cell.id == chosen?.id;

    protected override void OnTapPlace(PositionUnit unit)
    {
        if (CellOf(unit) is { Character: not null } batter) Choose(batter);
        else ChooseFor(null);
    }

    protected override void OnTapCharacterIcon(OrderCharacterIcon icon) => Choose(icon.TeamCharacterCache!);

    void Choose(TeamCharacter batter)
    {
        var first = chosen;
        chosen = first == null ? batter : null;
        if (first == null || !Swap(() => this.Draft.SwapBattingOrder(first, batter))) ShowFrames();
    }
}
