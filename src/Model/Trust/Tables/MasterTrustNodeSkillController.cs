using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterTrustNodeSkillController : Table<TrustNodeSkill>
{
    RowIndex<int, TrustNodeSkill> Categories => field ??= new(this, row => row.trustNodeSkillCategoryId);

    /// The points in a category are its level.
    public TrustNodeSkill? Get(int categoryId, int point) => GetByCategoryId(categoryId).FirstOrDefault(skill => skill.categoryLevel == point);

    public IReadOnlyList<TrustNodeSkill> GetByCategoryId(int categoryId) => Categories.All(categoryId);

    public TrustNodeSkill? GetMinimumSkill(int categoryId) => GetByCategoryId(categoryId).MinBy(skill => skill.categoryLevel);

    /// The last one, should two rows share the highest level.
    public TrustNodeSkill? GetMaximumSkill(int categoryId) => GetByCategoryId(categoryId).Reverse().MaxBy(skill => skill.categoryLevel);
}
