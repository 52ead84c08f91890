/*
 * Sets trust and excess thresholds for a CharacterSkill row, which it names by characterSkillId,
 * not skillId.
 */
namespace Quorvin.Model.Master;

public class CharacterSkillCondition : MasterRecord
{
    public int characterSkillId;
    public int trustRank;
    public int trustLevel;
    public int excessCount;
}

public class CharacterSkillConditionContainer : ArrayContainer<CharacterSkillCondition>;
