/*
 * Describes the levels of the skills on a trust board and finds the lowest, highest or next level
 * of a category. A row passes its category to the controller, which searches the rows that its
 * index has for it. Points are compared with categoryLevel, so 3 points in a category mean the row
 * with level 3.
 */
namespace Quorvin.Model.Master;

/// One level of a skill on the trust board.
[MasterTable("trust_node_skills")]
public class TrustNodeSkill : MasterRecord
{
    public int trustNodeSkillCategoryId;
    public int categoryLevel;
    public int requirePoint;
    public int skillId;

    /// <summary>
    /// A new object on each access, so changes to it aren't kept.
    /// </summary>
    public Model.Skill SkillModel => new() { skillId = skillId, active = true };
    public Skill? SkillMaster => Manager.Master.Skill.Get(skillId);
    public TrustNodeSkillCategory? SkillCategory => Manager.Master.TrustNodeSkillCategory.Get(trustNodeSkillCategoryId);

    public TrustNodeSkill? MinimumSkill => Manager.Master.TrustNodeSkill.GetMinimumSkill(trustNodeSkillCategoryId);
    public TrustNodeSkill? MaximumSkill => Manager.Master.TrustNodeSkill.GetMaximumSkill(trustNodeSkillCategoryId);
    /// <summary>
    /// At level 3 this looks for exactly 4, so it is null after the highest level or before a gap.
    /// </summary>
    public TrustNodeSkill? Next => Manager.Master.TrustNodeSkill.Get(trustNodeSkillCategoryId, categoryLevel + 1);
    public bool IsMinimum => MinimumSkill?.id == id;
    /// <summary>
    /// Compares ids, so of two rows that share the highest level only the last is the maximum.
    /// </summary>
    public bool IsMaximum => MaximumSkill?.id == id;
}

public class MasterTrustNodeSkillController : Table<TrustNodeSkill>
{
    RowIndex<int, TrustNodeSkill> Categories => field ??= new(this, row => row.trustNodeSkillCategoryId);

    /// The number of points is the level.
    public TrustNodeSkill? Get(int categoryId, int point) => GetByCategoryId(categoryId).FirstOrDefault(skill => skill.categoryLevel == point);

    public IReadOnlyList<TrustNodeSkill> GetByCategoryId(int categoryId) => Categories.All(categoryId);

    public TrustNodeSkill? GetMinimumSkill(int categoryId) => GetByCategoryId(categoryId).MinBy(skill => skill.categoryLevel);

    /// If two rows have the highest level, the last one counts.
    public TrustNodeSkill? GetMaximumSkill(int categoryId) => GetByCategoryId(categoryId).Reverse().MaxBy(skill => skill.categoryLevel);
}
