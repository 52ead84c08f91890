/*
 * Ties a skill to a level of a node category and its points.
 */
namespace Quorvin.Model.Master;

public class TrustNodeSkill : MasterRecord
{
    public int trustNodeSkillCategoryId;
    public int categoryLevel;
    public int requirePoint;
    public int skillId;
}

public class TrustNodeSkillContainer : ArrayContainer<TrustNodeSkill>;
