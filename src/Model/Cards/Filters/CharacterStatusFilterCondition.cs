/*
 * Decides whether a card meets one condition of a list filter, and offers a status condition as a
 * set of required values. Valid picks the check by ConditionType and leaves the choice of skills
 * to SkillsToCheck. ToFielderStatus and ToPitcherStatus ask Wanted for each of their values.
 */
using System.Globalization;
using Quorvin.Model;

namespace Quorvin.Dialog.CharacterSort;

/// A condition for the cards in a list.
public partial class CharacterStatusFilterCondition
{
    public FilterConditionType ConditionType;
    public int ConditionSubId; // the server's number of the value or attribute
    /// <summary>
    /// A minimum for scores and status values, a skill's id for HasSkill, an exact value for
    /// attributes, and a FilterConditionCompareType for the two skill rarities.
    /// </summary>
    public int ConditionValue;

    /// Conditions with the same key refer to the same value.
    public string Key => string.Create(CultureInfo.InvariantCulture, $"{(int)ConditionType}{ConditionSubId}");

    /// <param name="idealCharacter">The same card fully raised, to check whether she could ever meet it.</param>
    public bool Valid(Character character, Position.Index targetPosition, Character? idealCharacter)
    {
        // The raised card replaces the real one in the first four checks. The two rarity checks
        // still read the real card and only need to know whether an ideal one was given.
        var subject = idealCharacter ?? character;
        // The weighted score is rounded up, so 99.2 meets a minimum of 100.
        return ConditionType switch
        {
            FilterConditionType.EvaluationScore =>
                MathF.Ceiling(subject.Evaluation.EvaluationScore * subject.GetPositionCoefficientForEvaluationScore(targetPosition)) >= ConditionValue,
            FilterConditionType.Status => subject.FetchStatusByType(ConditionSubId, PositionOf(subject, targetPosition)) >= ConditionValue,
            FilterConditionType.HasSkill => Manager.Master.Skill.Get(ConditionValue) is { } skill && subject.HasSkill(skill, needActive: true),
            FilterConditionType.AttributeType => subject.FetchByAttributeType(ConditionSubId) == ConditionValue,
            FilterConditionType.HeavenSkill => SkillsToCheck(character, idealCharacter != null).Any(skill => skill.HeavenSkillWithoutSkySkill),
            FilterConditionType.GoldSkill => SkillsToCheck(character, idealCharacter != null).Any(skill => skill.GoldSkill),
            _ => throw new ArgumentOutOfRangeException(nameof(ConditionType), ConditionType, null),
        };
    }

    /// <summary>
    /// Without a place on the field, the card is judged at her best position.
    /// </summary>
    static Position.Index PositionOf(Character subject, Position.Index target) =>
        target is Position.Index.None or Position.Index.Bench ? subject.GetMaximumSuitabilityPosition() : target;

    /// <summary>
    /// The ideal flag only matters for learnable skills, where it drops their conditions.
    /// </summary>
    IEnumerable<Model.Master.Skill> SkillsToCheck(Character character, bool ideal) => (FilterConditionCompareType)ConditionValue switch
    {
        FilterConditionCompareType.Equipped => character.Skills.Masters(),
        FilterConditionCompareType.Learnable => ideal ? character.GetLearnableSkillsIgnoreCondition() : character.GetLearnableSkills(),
        FilterConditionCompareType.Acquired => character.AllSkills.Masters(),
        _ => throw new ArgumentOutOfRangeException(nameof(ConditionValue), ConditionValue, "There is no such condition"),
    };

    /// The required batting values; all others are 0.
    public FielderStatus ToFielderStatus()
    {
        // A condition for power of at least 80 gives power 80 and 0 elsewhere.
        var types = SharedConstants.I.statusType;
        return new() { meet = Wanted(types.meet), power = Wanted(types.power), agility = Wanted(types.agility), defence = Wanted(types.defence) };
    }

    /// The same for pitching.
    public PitcherStatus ToPitcherStatus()
    {
        var types = SharedConstants.I.statusType;
        return new() { ballSpeed = Wanted(types.ballSpeed), accuracy = Wanted(types.control), stamina = Wanted(types.stamina) };
    }

    /// <summary>
    /// The type must match too, because an attribute's number could equal that of a status value.
    /// </summary>
    int Wanted(int statusType) => ConditionType == FilterConditionType.Status && ConditionSubId == statusType ? ConditionValue : 0;
}
