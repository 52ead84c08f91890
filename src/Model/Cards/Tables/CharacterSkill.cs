namespace Quorvin.Model.Master;

/// A skill that a card has or can learn.
[MasterTable("character_skills")]
public class CharacterSkill : MasterRecord
{
    public int characterId;
    public int skillId;
    public bool isInborn;

    public Skill? SkillMaster => Manager.Master.Skill.Get(skillId);
    public Character? CharacterMaster => Manager.Master.Character.Get(characterId);
    public CharacterSkillCondition? Condition => Manager.Master.CharacterSkillCondition.GetByCharacterSkillId(id);

    public bool HasTrustCondition => Condition is { HasTrust: true };
    public bool HasExcessesCondition => Condition is { excessCount: > 0 };
    public bool HasCondition => HasTrustCondition || HasExcessesCondition;

    public bool CheckCondition(ICharacter character)
    {
        if (Condition is not { } condition) return true;
        if (Player.CharacterProfiles.IsValid()) return condition.Valid(character);
        Log.ErrorOnce("[CharacterSkillTrustCondition] PlyaerData is InValid");
        return false;
    }

    /// Why she can't learn it: she is beyond it, or something else comes first.
    public string WhyNot(ICharacter character, bool ignoreUpper = false)
    {
        if (SkillMaster is not { } skill) return "";
        if (character.GetHighestLevelSkillInTermOfSkillTree(skill) is { } higher) return Localize.I.Format("CharacterSkillConditionAllreadyBloomed", higher.TitleWithLevel);
        List<string> reasons = [];
        if (!CheckCondition(character)) reasons.Add(ConditionReason(character, ignoreUserState: false));
        if (!character.IsLearnableSkillInTermOfSkillTree(skill, ignoreUpper))
        {
            if (Manager.Master.Skill.GetByTreeId(skill.skillTreeId).GetSkillByTreeIdAndLevel(skill.skillTreeId, skill.level - 1) is { } lower)
                reasons.Add(Localize.I.Format("CharacterSkillConditionSkillAcquisition", lower.TitleWithLevel));
            else Log.Error($"同skillTreeIdでlevelが一つ小さいスキルがマスタに存在しない skillTreeId: {skill.skillTreeId}, level: {skill.level}");
        }
        return string.Join("\n", reasons);
    }

    /// What the player still has to do, or with <paramref name="ignoreUserState"/> all that is asked.
    public string ConditionReason(ICharacter character, bool ignoreUserState)
    {
        if (Condition is not { } condition) return "";
        bool excessesMet = condition.CheckExcesses(character);
        string reason = "";
        if (condition.HasTrust && (ignoreUserState || !condition.CheckTrust(character)))
        {
            reason = condition.trustLevel == 0
                ? Localize.I.Format("CharacterSkillConditionTrustRankLimit", condition.trustRank)
                : Localize.I.Format("CharacterSkillConditionTrustLevelLimit", condition.trustRank, condition.trustLevel);
            if (!excessesMet) reason += "\n";
        }
        return excessesMet && !ignoreUserState ? reason : reason + Localize.I.Format("CharacterSkillConditionExcessLimit", condition.excessCount);
    }
}
