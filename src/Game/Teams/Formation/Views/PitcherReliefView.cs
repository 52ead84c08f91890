/*
 * Shows who holds each pitching role, with an icon and a row for each place. PitcherOf finds the
 * holder for the icons, the rows and the taps, so they agree. A tap on an icon or an empty place
 * either opens the candidates through ChooseFor or appoints a pitcher at once through Swap.
 */
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Scene.OrderFormation.UI;

/// The pitching order: the starting pitcher, the relievers and the closer.
public sealed class PitcherReliefView : PlacesView
{
    protected override ViewType Type => ViewType.PitcherRelief;

    // A free role is not a separate place: the girl who gets it stays on the bench.
    protected override TeamCharacter CellOf(PositionUnit unit) =>
        PitcherOf(unit.CorrespondPitcherTurn) ?? new() { pitcherTurn = (int)unit.CorrespondPitcherTurn };

    TeamCharacter? PitcherOf(Position.PitcherTurn turn) =>
        this.Draft.EditingOrder.GetPitcherMembers().Find(cell => cell.PitcherPosition == Position.GetIndexByPitcherTurn(turn));

    protected override bool MayGo(TeamCharacter newcomer, TeamCharacter place) => newcomer.Character?.IsPitcher() == true;

    public override void Reload()
    {
        base.Reload();
        foreach (var unit in Icons.Keys)
        {
            var row = unit.Object.InChildren<BulletinBoardElement>()!;
            row.SetCharacter(PitcherOf(unit.CorrespondPitcherTurn));
            row.SetPitcherTurn(unit.CorrespondPitcherTurn);
            row.SetCaptain(this.Draft.EditingCaptainId);
        }
    }

    protected override void OnTapCharacterIcon(OrderCharacterIcon icon) => ChooseFor(icon.TeamCharacterCache, icon.TeamCharacterCache?.pitcherTurn ?? 0);

    protected override void OnTapPlace(PositionUnit unit)
    {
        var turn = unit.CorrespondPitcherTurn;
        var cells = this.Draft.EditingOrder;
        // If nobody has the role, the starter's seat is the pitcher's position on the field, while
        // another role needs an empty bench seat that is available.
        var seat = PitcherOf(turn) ?? cells.Find(cell => turn == Position.PitcherTurn.Starter
            ? cell.Position == Position.Index.Pitcher
            : cell is { IsBenchMember: true, id: 0 } && this.Draft.IsAvailableBench(cell.battingOrder));
        // Without a seat, the bench pitcher with the highest score among those without a role gets
        // it directly. If there is none, a bench member has to give way: false sorts before true,
        // so the captain is chosen only when nobody else without a role sits there.
        if (seat != null) ChooseFor(seat, (int)turn);
        else if (cells.GetPitcherMembers().FindAll(cell => cell is { IsBenchMember: true, pitcherTurn: 0 })
            .MaxBy(cell => cell.Character!.Evaluation.EvaluationScore) is { } idle)
            Swap(() => this.Draft.AppointPitcherTurn(new() { pitcherTurn = (int)turn }, idle));
        // The new pitcher replaces the weakest girl on the bench.
        else ChooseFor(cells.Where(cell => cell is { IsBenchMember: true, pitcherTurn: 0, id: not 0 })
            .MinBy(cell => (cell.id == this.Draft.EditingCaptainId, cell.EvaluationScore)), (int)turn);
    }
}
