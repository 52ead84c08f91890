using Quorvin.Match;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Scene.OrderFormation.UI;

/// The nine in the order in which they bat, each with a row that tells how well she plays her position.
public sealed class BattingOrderView : PlacesView
{
    /// Above what they have done in earlier matches. Before there is any, it would only raise questions.
    [Layout] readonly SceneObject records = null!;

    /// Changes places with the next one who is tapped.
    TeamCharacter? chosen;

    protected override ViewType Type => ViewType.BattingOrder;

    protected override TeamCharacter? CellOf(PositionUnit unit) => this.Draft.EditingOrder.Find(cell => cell.battingOrder == unit.CorrespondBattingOrder);

    // Two batters change places and go on playing where they do.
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
