using Quorvin.Model.Master;

namespace Quorvin.Model;

/// The points that the player has assigned to a skill.
public class PlayerCharacterProfileSkillCategories
{
    public int trustNodeSkillCategoryId;
    public int point;

    public TrustNodeSkillCategory? Master => Manager.Master.TrustNodeSkillCategory.Get(trustNodeSkillCategoryId);
    public TrustNodeSkill? TrustNodeSkillMaster => Manager.Master.TrustNodeSkill.Get(trustNodeSkillCategoryId, point);
}
