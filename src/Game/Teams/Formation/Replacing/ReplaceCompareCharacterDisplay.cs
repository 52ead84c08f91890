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
    [Layout] readonly Text meet = null!, power = null!, agility = null!, defence = null!, form = null!, ballSpeed = null!, control = null!, stamina = null!;
    [Layout] readonly List<SceneObject> fielderRows = [], pitcherRows = [];
    [Layout] readonly RankMark skillRankIcon = null!;
    [Layout] readonly PositionMark positionIcon = null!;
    [Layout] readonly SuitabilityMark suitabilityIcon = null!;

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
        positionIcon.Object.Active = suitabilityIcon.Object.Active = character != null && position > Position.Index.Bench;
        positionIcon.Position = position;
        if (character != null) suitabilityIcon.Suitability = SuitabilityHelper.GetSuitabilityForTargetPosition(cell!, position);
        ShowStatuses(character, position);
    }

    void ShowStatuses(Character? character, Position.Index position)
    {
        bool pitches = Position.IsPositionRelatePitcher(position);
        fielderRows.ForEach(row => row.Active = !pitches);
        pitcherRows.ForEach(row => row.Active = pitches);
        var types = SharedConstants.I.statusType;
        meet.Value = Value(types.meet);
        power.Value = Value(types.power);
        agility.Value = Value(types.agility);
        defence.Value = Value(types.defence);
        ballSpeed.Value = Value(types.ballSpeed, Localize.I.Get("KPH"));
        control.Value = Value(types.control);
        stamina.Value = Value(types.stamina);

        string Value(int type, string unit = "") => character == null || position == Position.Index.None ? Nothing
            : $"{MathF.Ceiling(character.FetchStatusByType(type, position))}{unit}";
    }
}
