/*
 * Fills one side of the comparison from the draft: viewMode decides whether it shows ReplaceBefore
 * or ReplaceAfter, both rated for Draft.ReplacePosition. Reload sets the card and the form, then
 * ShowFit explains a loss through the position and ShowValues writes the numbers. It keeps no copy
 * of the girl, so Reload must be called again after a change of the draft.
 */
using Quorvin.Model.Enum;

namespace Quorvin.Scene.OrderFormation.UI;

/// One of the two girls in a comparison, with her values in the place to fill.
public sealed class ReplaceCompareCharacterDisplay : Component
{
    public enum ViewMode { Before, After }

    const string Nothing = "-";

    [Layout] readonly ViewMode viewMode;
    [Layout] readonly OrderCharacterIcon characterIcon = null!;
    [Layout] readonly Text strength = null!, meet = null!, power = null!, agility = null!, defence = null!, form = null!, ballSpeed = null!,
        control = null!, stamina = null!, loss = null!, job = null!;
    [Layout] readonly List<SceneObject> fielderRows = [], pitcherRows = [];
    [Layout] readonly SceneObject lowered = null!;
    [Layout] readonly RankMark skillRankIcon = null!;
    [Layout] readonly PositionMark positionIcon = null!;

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
        // Without a girl the condition counts as Normal. The text is hidden for an effect of 0,
        // and the format writes the sign, as in +5 or -5.
        int formEffect = ConditionMark.EffectOf((Condition?)character?.Condition ?? Condition.Normal);
        form.Object.Active = formEffect != 0;
        form.Value = Localize.I.Format("LineUpFormEffect", $"{formEffect:+0;-0}");
        positionIcon.Object.Active = character != null && position > Position.Index.Bench;
        positionIcon.Position = position;
        ShowFit(character, position);
        ShowValues(position);
    }

    // The card of a reliever shows her as a pitcher. Without an explanation, she would just look weaker than that.
    void ShowFit(Character? character, Position.Index position)
    {
        // Without a girl the share is 1, so nothing counts as lowered. A share of 0.85 shows a
        // loss of 15%.
        float share = character?.GetPositionCoefficientForEvaluationScore(position) ?? 1;
        lowered.Active = share < 1;
        loss.Value = $"−{(1 - share) * 100:0}%";
        var best = character?.GetMaximumSuitabilityPitcherPosition() ?? Position.Index.None;
        // Names her best pitching job only if she would do better there than here. The first test
        // fails without a girl, so character! is read only when she exists.
        job.Object.Active = lowered.Active && Position.IsPositionRelatePitcher(position) && character!.GetPositionCoefficient(best) > share;
        job.Value = Localize.I.Format("LineUpJob", Localize.I.Get($"PositionIndex{best}"));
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

        // Rounds up, so 71.2 is shown and compared as 72.
        Func<TeamCharacter, int> Status(int type) => cell => (int)MathF.Ceiling(cell.Character!.FetchStatusByType(type, position));

        // The color tells whether the candidate is better or worse than the current girl.
        void Show(Text text, Func<TeamCharacter, int> valueOf, string unit = "")
        {
            // Only the candidate's side has something to compare with. Comparisons with null are
            // false, so the current girl, a missing partner and equal values get the neutral
            // color; 80 against 75 is success, 70 against 75 danger.
            int? value = Of(CharacterOnDisplay), other = viewMode == ViewMode.After ? Of(this.Draft.ReplaceBefore) : null;
            text.Value = value == null ? Nothing : $"{value:N0}{unit}";
            text.Color = Theme.Color(value > other ? "success.text" : value < other ? "danger.text" : "ink.text");

            // Null, shown as a dash, without a girl or a position; this also keeps valueOf from
            // reading a missing Character.
            int? Of(TeamCharacter? cell) => cell?.Character == null || position == Position.Index.None ? null : valueOf(cell);
        }
    }
}
