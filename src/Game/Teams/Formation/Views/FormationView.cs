namespace Quorvin.Scene.OrderFormation.UI;

/// The field with the nine who start.
public sealed class FormationView : PlacesView
{
    protected override ViewType Type => ViewType.Formation;

    /// Says what the marks beside the strengths mean.
    [Layout] readonly SceneObject fitNote = null!, tiredNote = null!;

    protected override TeamCharacter? CellOf(PositionUnit unit) => this.Draft.EditingOrder.Find(cell => cell.Position == unit.CorrespondPosition);

    public override void Reload()
    {
        base.Reload();
        fitNote.Active = this.Draft.EditingOrder.Exists(cell => cell.IsStrengthChanged);     // the bench has marks, too
        tiredNote.Active = this.Draft is { CompetitionId: not null } draft && draft.EditingOrder.Exists(cell => cell.Character is { TirednessStage: > 0 });
    }
}
