namespace Quorvin.Scene.OrderFormation.UI;

/// The field with the nine who start.
public sealed class FormationView : PlacesView
{
    protected override ViewType Type => ViewType.Formation;

    /// They say what the marks mean, of those that somebody has.
    [Layout] readonly SceneObject formNote = null!, partnerNote = null!, fitNote = null!, tiredNote = null!;
    [Layout] readonly SuitabilityMark fitMark = null!;
    [Layout] readonly Text fitText = null!;

    protected override TeamCharacter? CellOf(PositionUnit unit) => this.Draft.EditingOrder.Find(cell => cell.Position == unit.CorrespondPosition);

    public override void Reload()
    {
        base.Reload();
        var members = this.Draft.EditingOrder;      // the bench has marks, too
        formNote.Active = members.Exists(cell => cell.Character is { } girl && ConditionMark.EffectOf((Model.Enum.Condition)girl.condition) != 0);
        partnerNote.Active = members.Exists(cell => cell.id != 0 && cell.id == Player.Mypage.PartnerId);
        var moved = members.Find(cell => cell.IsStrengthChanged);
        fitNote.Active = moved != null;
        if (moved != null)
        {
            fitMark.ShowIfItCounts(moved);
            fitText.Value = Localize.I.Format("LineUpFitHere", Localize.I.Get($"LineUpFit{fitMark.Suitability}"));
        }
        tiredNote.Active = this.Draft.CompetitionId != null && members.Exists(cell => cell.Character is { TirednessStage: > 0 });
    }
}
