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
