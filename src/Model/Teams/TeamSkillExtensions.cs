/*
 * Collects the conditions offered for filtering lists of cards, and translates batting and
 * fielding groups into bonus types. GetFilterSelectableConditions reads thresholds and skills from
 * the master tables at each call, so a new table row becomes selectable without a change here. Its
 * local Add turns each value into one condition, and repeated conditions are dropped at the end.
 * ConditionNotForIdeal judges a single condition by its type and value and needs no tables.
 */
using Quorvin.Dialog.CharacterSort;
using Quorvin.Dialog.TeamSkillInformation;
using Quorvin.Model.Master;

namespace Quorvin.Model.TeamSkill;

using TargetBattingOrderType = TeamSkillElementBattingOrder.TargetBattingOrderType;
using TargetPositionType = TeamSkillPosition.TargetPositionType;

public static class TeamSkillExtensions
{
    /// <summary>
    /// Each state of the comparison becomes a condition of its own, once for gold skills and once
    /// for heaven skills.
    /// </summary>
    static readonly int[] SkillStates = [.. System.Enum.GetValues<FilterConditionCompareType>().Select(state => (int)state)];

    /// <summary>
    /// Null for any other group, so callers must handle a group without a bonus type.
    /// </summary>
    public static TeamSkillBonusType? ToBonusType(this TargetBattingOrderType battingOrderType) => battingOrderType switch
    {
        TargetBattingOrderType.Lead => TeamSkillBonusType.Lead,
        TargetBattingOrderType.Cleanup => TeamSkillBonusType.Cleanup,
        TargetBattingOrderType.Bottom => TeamSkillBonusType.Bottom,
        _ => null,
    };

    public static TeamSkillBonusType? ToBonusType(this TargetPositionType positionType) => positionType switch
    {
        TargetPositionType.Infielder => TeamSkillBonusType.Infielder,
        TargetPositionType.Outfielder => TeamSkillBonusType.Outfielder,
        TargetPositionType.CenterLine => TeamSkillBonusType.CenterLine,
        _ => null,
    };

    /// The conditions by which lists of cards can be filtered: all that team bonuses and crests require, and a few more.
    public static List<CharacterStatusFilterCondition> GetFilterSelectableConditions()
    {
        var (statuses, attributes) = (SharedConstants.I.statusType, SharedConstants.I.attributeType);
        var conditions = new List<CharacterStatusFilterCondition>();
        // The second argument says which status or attribute is meant. Types without such a choice
        // pass 0.
        Add(FilterConditionType.EvaluationScore, 0, Manager.Master.TeamSkillRank.Select(row => row.requireEvaluationScore));
        // Each row names its own status, so rows are added one at a time. An average of 0 demands
        // nothing and would only give a filter that excludes nobody.
        foreach (var row in Manager.Master.TeamSkillElementBattingOrder)
            if (row.requireStatusAverage > 0) Add(FilterConditionType.Status, row.requireStatusType, [row.requireStatusAverage]);
        // Rows for positions name no status. Their average refers to defence, the same status that
        // TeamSkillOracle passes to CalculatePositionRank.
        Add(FilterConditionType.Status, statuses.defence, Manager.Master.TeamSkillPosition.Select(row => row.requireStatusAverage)
            .Where(average => average > 0));
        IEnumerable<TeamSkillBonusRow> bonuses =
        [
            .. Manager.Master.TeamSkillElementCount, .. Manager.Master.TeamSkillElementBattingOrder,
            .. Manager.Master.TeamSkillPosition, .. Manager.Master.TeamSkillPitcher,
        ];
        Add(FilterConditionType.HasSkill, 0, bonuses.Where(row => row.HasPreferentialSkill).Select(row => row.preferentialSkillId));
        // Crests name a skill tree, while the filter needs a skill id, so the first level stands
        // for the tree. OfType also drops the nulls of trees for which no skill is found.
        Add(FilterConditionType.HasSkill, 0, Manager.Master.EmblemCondition
            .Select(row => Manager.Master.Skill.GetByTreeId(row.requireSkillTreeId).GetFirstLevelSkillByTreeId(row.requireSkillTreeId))
            .OfType<Master.Skill>().Select(skill => skill.id));
        Add(FilterConditionType.AttributeType, attributes.profileId, Manager.Master.CharacterProfile.PlayableCharacterProfiles.Select(girl => girl.id));
        Add(FilterConditionType.AttributeType, attributes.battingHand, [0, 1]);
        Add(FilterConditionType.AttributeType, attributes.schoolGrade, [1, 2, 3, CharacterProfile.OgSchoolGrade]);
        Add(FilterConditionType.GoldSkill, 0, SkillStates);
        Add(FilterConditionType.HeavenSkill, 0, SkillStates);
        // Several rows may demand the same value, for example two ranks with the same average.
        // Without this step the choice would appear twice.
        return [.. conditions.DistinctBy(condition => (condition.ConditionType, condition.ConditionSubId, condition.ConditionValue))];

        void Add(FilterConditionType type, int subId, IEnumerable<int> values) =>
            conditions.AddRange(values.Select(
                value => new CharacterStatusFilterCondition { ConditionType = type, ConditionSubId = subId, ConditionValue = value }));
    }

    /// The condition refers to the card's current state, not to its potential.
    public static bool ConditionNotForIdeal(this CharacterStatusFilterCondition condition) =>
        condition.ConditionType is FilterConditionType.HeavenSkill or FilterConditionType.GoldSkill
            && condition.ConditionValue != (int)FilterConditionCompareType.Learnable;
}
