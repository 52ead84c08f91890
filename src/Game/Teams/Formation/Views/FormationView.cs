using Quorvin.Scene.OrderFormation.Helper;
using Quorvin.Scene.OrderFormation.Logic;
using Element = Quorvin.Model.Enum.Element;

namespace Quorvin.Scene.OrderFormation.UI;

/// The field with the nine who start.
public sealed class FormationView : PlacesView
{
    protected override ViewType Type => ViewType.Formation;

    /// They say what the marks mean, of those that somebody has.
    [Layout] readonly SceneObject formNote = null!, partnerNote = null!, fitNote = null!, tiredNote = null!, spareNote = null!, elementNote = null!;
    [Layout] readonly FitNote fitLine = null!;
    [Layout] readonly Text spareText = null!, elementText = null!;
    [Layout] readonly ElementMark elementMark = null!;

    readonly List<FitNote> fitLines = [];

    protected override TeamCharacter? CellOf(PositionUnit unit) => this.Draft.EditingOrder.Find(cell => cell.Position == unit.CorrespondPosition);

    public override void Reload()
    {
        base.Reload();
        var members = this.Draft.EditingOrder;      // the bench has marks, too
        formNote.Active = members.Exists(cell => cell.Character is { } girl && ConditionMark.EffectOf((Model.Enum.Condition)girl.condition) != 0);
        partnerNote.Active = members.Exists(cell => cell.id != 0 && cell.id == Player.Mypage.PartnerId);
        List<PositionSuitabilityEnum> fits = [.. members.Where(cell => cell.IsStrengthChanged)
            .Select(cell => SuitabilityHelper.GetSuitabilityForTargetPosition(cell, cell.JudgedPosition)).Distinct().OrderDescending()];
        fitNote.Active = fits.Count > 0;
        fitLines.Fill(fits, () => fitLine.Object.Copy<FitNote>(fitNote), (line, fit) => line.Show(fit));
        var spare = StrongSpare(members);
        spareNote.Active = spare != null;
        if (spare != null)
            spareText.Value = Localize.I.Format("LineUpOnlyAt", spare.ProfileMaster?.firstName, Position.GetPositionName(spare.GetThumbnailPositionIndex()).ToLowerInvariant());
        tiredNote.Active = this.Draft.CompetitionId != null && members.Exists(cell => cell.Character is { TirednessStage: > 0 });
        TellElement(members.GetStartingMembers());
    }

    /// How many starters share one, which makes the whole team stronger. It also tells what the marks on the cards are.
    void TellElement(List<TeamCharacter> starters)
    {
        var most = starters.Select(cell => cell.Character?.CharacterMaster?.Element).OfType<Element>().GroupBy(element => element).MaxBy(same => same.Count());
        elementNote.Active = most != null && FromSecondDay.HasCome;
        if (most == null) return;
        elementMark.Element = most.Key;
        elementText.Value = Localize.I.Format("LineUpElement", most.Key.GetAttributeDescription(), most.Count(), MyOrder.StartingMemberOrderMax);
    }

    /// Stronger than somebody who starts, and yet no gain in any place.
    static Model.Character? StrongSpare(List<TeamCharacter> members)
    {
        var starters = members.FindAll(cell => cell is { IsStartingMember: true, pitcherTurn: 0, Character: not null });
        return members.Where(cell => cell is { IsBenchMember: true, pitcherTurn: 0 }).Select(cell => cell.Character).OfType<Model.Character>()
            .Where(girl => starters.Exists(cell => cell.EvaluationScore < girl.Evaluation.EvaluationScore)
                && !starters.Exists(cell => cell.PlayedBy(girl).EvaluationScore > cell.EvaluationScore))
            .MaxBy(girl => girl.Evaluation.EvaluationScore);
    }
}
