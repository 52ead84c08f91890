using Quorvin.Model.Enum;
using Quorvin.Scene.OrderFormation.Helper;

namespace Quorvin.Scene.OrderFormation.UI;

/// One of the two who are compared, as she would play in the place that is to be filled.
public sealed class ReplaceCompareCharacterDisplay : Component
{
    public enum ViewMode { Before, After }

    const string Nothing = "-";

    [Layout] readonly ViewMode viewMode;
    [Layout] readonly OrderCharacterIcon characterIcon = null!;
    [Layout] readonly Text strength = null!, meet = null!, power = null!, agility = null!, defence = null!, form = null!, ballSpeed = null!,
        control = null!, stamina = null!;
    [Layout] readonly List<SceneObject> fielderRows = [], pitcherRows = [];
    [Layout] readonly RankMark skillRankIcon = null!;
    [Layout] readonly PositionMark positionIcon = null!;

    /// Why she is weaker there than her card says.
    [Layout] readonly Text fit = null!;

    public TeamCharacter? CharacterOnDisplay => viewMode == ViewMode.Before ? this.Draft.ReplaceBefore : this.Draft.ReplaceAfter;

    public void Reload()
    {
        var cell = CharacterOnDisplay;
        var character = cell?.Character;
        var position = this.Draft.ReplacePosition;
        characterIcon.Object.Active = skillRankIcon.Object.Active = character != null;
        if (character != null)
        {
            characterIcon.Set(cell!);
            characterIcon.HideThumbnailMask();
            characterIcon.DragAndDropUnit?.ForceFixed = true;
            skillRankIcon.Rank = character.AvailableSkills.GetSkillRank();
        }
        int formEffect = ConditionMark.EffectOf((Condition?)character?.Condition ?? Condition.Normal);
        form.Object.Active = formEffect != 0;
        form.Value = Localize.I.Format("LineUpFormEffect", $"{formEffect:+0;-0}");
        positionIcon.Object.Active = character != null && position > Position.Index.Bench;
        positionIcon.Position = position;
        var suitability = cell == null ? PositionSuitabilityEnum.None : SuitabilityHelper.GetSuitabilityForTargetPosition(cell, position);
        fit.Object.Active = positionIcon.Object.Active && suitability < PositionSuitabilityEnum.SingleCircle;
        fit.Value = Localize.I.Get($"LineUpFit{suitability}");
        ShowValues(position);
    }

    void ShowValues(Position.Index position)
    {
        bool pitches = Position.IsPositionRelatePitcher(position);
        fielderRows.ForEach(row => row.Active = !pitches);
        pitcherRows.ForEach(row => row.Active = pitches);
        var types = SharedConstants.I.statusType;
        Show(strength, cell => cell.EvaluationScore);
        Show(meet, cell => Fielding(cell).meet);
        Show(power, cell => Fielding(cell).power);
        Show(agility, cell => Fielding(cell).agility);
        Show(defence, cell => Fielding(cell).defence);
        Show(ballSpeed, Status(types.ballSpeed), Localize.I.Get("KPH"));
        Show(control, Status(types.control));
        Show(stamina, Status(types.stamina));

        FielderStatus Fielding(TeamCharacter cell) => cell.Character!.GetSuitabilityAppliedFielderStatus(position);

        Func<TeamCharacter, int> Status(int type) => cell => (int)MathF.Ceiling(cell.Character!.FetchStatusByType(type, position));

        // Whoever would come is better or worse than who is there.
        void Show(Text text, Func<TeamCharacter, int> valueOf, string unit = "")
        {
            int? value = Of(CharacterOnDisplay), other = viewMode == ViewMode.After ? Of(this.Draft.ReplaceBefore) : null;
            text.Value = value == null ? Nothing : $"{value:N0}{unit}";
            text.Colour = Theme.Colour(value > other ? "success.text" : value < other ? "danger.text" : "ink.text");

            int? Of(TeamCharacter? cell) => cell?.Character == null || position == Position.Index.None ? null : valueOf(cell);
        }
    }
}
