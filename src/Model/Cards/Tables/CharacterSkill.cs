/*
 * Decides whether a card can learn a skill, and explains in localized text why not. Each row joins
 * one card with one skill; the skill and an optional condition are looked up by id in their own
 * tables. CanBeLearnedBy and WhyNot make the same two checks, the condition and the skill tree, so
 * a change to one has to be made in the other too. The table's base class leaves out the rows of
 * hidden skills.
 */
namespace Quorvin.Model.Master;

/// A skill that a card has or can learn.
[MasterTable("character_skills")]
public class CharacterSkill : MasterRecord
{
    public int characterId;
    public int skillId;
    public bool isInborn;

    public Skill? SkillMaster => Manager.Master.Skill.Get(skillId);
    /// <summary>
    /// Null when nothing is asked for. The lookup uses this row's id, not the skill's, so the same
    /// skill can have different conditions on different cards.
    /// </summary>
    public CharacterSkillCondition? Condition => Manager.Master.CharacterSkillCondition.GetByCharacterSkillId(id);

    /// <summary>
    /// Without a condition the pattern doesn't match null, so the result is false.
    /// </summary>
    public bool HasTrustCondition => Condition is { HasTrust: true };
    public bool HasExcessesCondition => Condition is { excessCount: > 0 };
    public bool HasCondition => HasTrustCondition || HasExcessesCondition;

    public bool CheckCondition(ICharacter character)
    {
        if (Condition is not { } condition) return true;
        // Without valid player profiles a skill with a condition counts as locked, even if the
        // condition asks for excesses alone.
        if (Player.CharacterProfiles.IsValid()) return condition.Valid(character);
        Log.ErrorOnce("There is no player whose trust could count");
        return false;
    }

    /// <param name="atStrongest">The card is a sample: the conditions count as unmet, and she hasn't learned anything.</param>
    public bool CanBeLearnedBy(ICharacter character, bool atStrongest = false) =>
        !(atStrongest && HasCondition) && CheckCondition(character) && character.IsLearnableSkillInTermOfSkillTree(SkillMaster!, atStrongest);

    /// She has a higher level already, or needs another skill first.
    public string WhyNot(ICharacter character, bool atStrongest = false)
    {
        if (SkillMaster is not { } skill) return "";
        // Returns at once, so conditions and lower levels aren't mentioned next to this reason.
        if (character.GetHighestLevelSkillInTermOfSkillTree(skill) is { } higher)
            return Localize.I.Format("CharacterSkillConditionAlreadyBloomed", higher.TitleWithLevel);
        List<string> reasons = [];
        // The && binds first: a sample card gets the reason for its conditions even if the player
        // would meet them.
        if (!CheckCondition(character) || atStrongest && HasCondition) reasons.Add(ConditionReason(character, atStrongest));
        if (!character.IsLearnableSkillInTermOfSkillTree(skill, atStrongest))
        {
            // For level 3 of a skill, this names level 2 of the same tree. If the table has no
            // such level, the error is logged and no reason is added.
            if (Manager.Master.Skill.GetByTreeId(skill.skillTreeId).GetSkillByTreeIdAndLevel(skill.skillTreeId, skill.level - 1) is { } lower)
                reasons.Add(Localize.I.Format("CharacterSkillConditionSkillAcquisition", lower.TitleWithLevel));
            else Log.Error($"Skill tree {skill.skillTreeId} has a level {skill.level}, but none before it");
        }
        return string.Join("\n", reasons);
    }

    /// The unmet conditions, or with <paramref name="ignoreUserState"/> all of them.
    public string ConditionReason(ICharacter character, bool ignoreUserState)
    {
        if (Condition is not { } condition) return "";
        List<string> asked = [];
        // A trust level of 0 means that the rank alone is asked for, so the text leaves the level
        // out.
        if (condition.HasTrust && (ignoreUserState || !condition.CheckTrust(character)))
            asked.Add(condition.trustLevel == 0
                ? Localize.I.Format("CharacterSkillConditionTrustRankLimit", condition.trustRank)
                : Localize.I.Format("CharacterSkillConditionTrustLevelLimit", condition.trustRank, condition.trustLevel));
        if (condition.excessCount > 0 && (ignoreUserState || !condition.CheckExcesses(character)))
            asked.Add(Localize.I.Format("CharacterSkillConditionExcessLimit", condition.excessCount));
        return string.Join("\n", asked);
    }
}

/// Maps cards to their skills.
public class MasterCharacterSkillController() : SkillTable<CharacterSkill>(row => row.skillId)
{
    RowIndex<int, CharacterSkill> Cards => field ??= new(this, row => row.characterId);
    /// <summary>
    /// Lets IsInborn collect the rows of all levels in a skill's tree, whichever card they belong
    /// to, and judge by one with the lowest level.
    /// </summary>
    RowIndex<int, CharacterSkill> Skills => field ??= new(this, row => row.skillId);

    public IReadOnlyList<CharacterSkill> GetByCharacterId(int characterId) => Cards.All(characterId);

    /// Whether the skill is a talent of any card.
    public bool IsInborn(Skill? skill) => skill != null && Manager.Master.Skill.GetByTreeId(skill.skillTreeId)
        .SelectMany(level => Skills.All(level.id)).MinBy(row => row.SkillMaster!.level) is { isInborn: true };
}
