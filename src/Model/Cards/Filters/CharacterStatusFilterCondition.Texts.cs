/*
 * Turns a filter condition into two texts, the name of what is tested and the requirement. Both
 * switch on ConditionType and look the words up in the localization, the constants or the master
 * tables.
 */
using Quorvin.Model.Constants;
using Quorvin.Model.Master;

namespace Quorvin.Dialog.CharacterSort;

// The condition as text for the player.
public partial class CharacterStatusFilterCondition
{
    /// The name of the value.
    public string ColumnName => ConditionType switch
    {
        FilterConditionType.Status => SharedConstants.I.statusType.GetName(ConditionSubId),
        FilterConditionType.AttributeType => SharedConstants.I.attributeType.GetName(ConditionSubId),
        FilterConditionType.HasSkill => Localize.I.Get("SkillAndInbornSkill"),
        _ => Localize.I.Get($"{ConditionType}"),
    };

    /// The required value.
    public string GetValueText() => ConditionType switch
    {
        FilterConditionType.EvaluationScore or FilterConditionType.Status => Localize.I.Format("StatusFilterAtLeast", $"{ConditionValue:N0}"),
        FilterConditionType.HasSkill => Manager.Master.Skill.Get(ConditionValue)?.title ?? "",
        FilterConditionType.AttributeType => GetAttributeTypeText(ConditionSubId, ConditionValue),
        _ => Localize.I.Get($"FilterConditionCompareType{(FilterConditionCompareType)ConditionValue}"),
    };

    /// <summary>
    /// Other attribute types and unknown profiles give an empty text.
    /// </summary>
    static string GetAttributeTypeText(int attributeType, int value)
    {
        var types = SharedConstants.I.attributeType;
        // The value becomes part of the key for the batting hand, so 1 looks up "Batting1".
        // OgSchoolGrade is tested before the general format because it has a text of its own
        // instead of a number.
        return attributeType == types.battingHand ? Localize.I.Get($"Batting{value}")
            : attributeType == types.schoolGrade ? value == CharacterProfile.OgSchoolGrade ? Localize.I.Get("Og")
            : Localize.I.Format("SchoolGradeFormat", value)
            : attributeType == types.profileId ? Manager.Master.CharacterProfile.Get(value)?.FullName ?? ""
            : "";
    }
}
