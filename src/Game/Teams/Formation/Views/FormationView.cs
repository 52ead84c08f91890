using Quorvin.Scene.OrderFormation.Logic;
using Element = Quorvin.Model.Enum.Element;

namespace Quorvin.Scene.OrderFormation.UI;

/// The field with the nine starters.
public sealed class FormationView : PlacesView
{
    protected override ViewType Type => ViewType.Formation;

    /// Explains the marks that are visible. Elements are marked only in this legend, because they matter for few decisions.
    [Layout] readonly SceneObject legend = null!;
    [Layout] readonly Button legendButton = null!;
    [Layout] readonly SceneObject formNote = null!, partnerNote = null!, gainNote = null!, fitNote = null!, tiredNote = null!, elementNote = null!;
    [Layout] readonly Text elementText = null!;
    [Layout] readonly ElementMark elementMark = null!;

    protected override TeamCharacter? CellOf(PositionUnit unit) => this.Draft.EditingOrder.Find(cell => cell.Position == unit.CorrespondPosition);

    protected override void OnCreated()
    {
        base.OnCreated();
        legendButton.OnOneClick(() => ShowLegend(!legend.Active));
    }

    public override void Enter()
    {
        base.Enter();
        ShowLegend(false);      // it describes the previous view
    }

    void ShowLegend(bool on)
    {
        legend.Active = on;
        gainNote.Active = this.Draft.ReplaceBefore != null;
        ShowElements(on);
        (this.LineUpScreen?.GetView(ViewType.BenchMemberSideBar) as PlacesView)?.ShowElements(on);
    }

    public override void Reload()
    {
        base.Reload();
        var members = this.Draft.EditingOrder;      // girls on the bench have marks, too
        formNote.Active = members.Exists(cell => cell.Character is { } girl && ConditionMark.EffectOf((Model.Enum.Condition)girl.condition) != 0);
        partnerNote.Active = members.Exists(cell => cell.id != 0 && cell.id == Player.Mypage.PartnerId);
        fitNote.Active = members.Exists(cell => cell.IsLowered());
        tiredNote.Active = this.Draft.CompetitionId != null && members.Exists(cell => cell.Character is { TirednessStage: > 0 });
        TellElement(members.GetStartingMembers());
    }

    /// The number of starters with the same element, which makes the whole team stronger. Also explains the marks on the cards.
    void TellElement(List<TeamCharacter> starters)
    {
        var most = starters.Select(cell => cell.Character?.CharacterMaster?.Element).OfType<Element>().GroupBy(element => element).MaxBy(same => same.Count());
        elementNote.Active = most != null && FromSecondDay.HasCome;
        if (most == null) return;
        elementMark.Element = most.Key;
        elementText.Value = Localize.I.Format("LineUpElement", most.Key.GetAttributeDescription(), most.Count(), MyOrder.StartingMemberOrderMax);
    }
}
