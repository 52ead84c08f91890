/*
 * Links girls to the skill categories of their boards and finds the best skills that these can
 * teach. For that, each category is replaced by its highest level, and categories without skills
 * or of another kind are left out. A skill without a master row comes last, because null is lower
 * than any grade.
 */
namespace Quorvin.Model.Master;

[MasterTable("trust_node_character_skill_categories")]
public class TrustNodeCharacterSkillCategory : MasterRecord
{
    public int characterProfileId;
    public int trustNodeSkillCategoryId;
}

public class MasterTrustNodeCharacterSkillCategoryController : Table<TrustNodeCharacterSkillCategory>
{
    RowIndex<int, TrustNodeCharacterSkillCategory> Profiles => field ??= new(this, row => row.characterProfileId);

    /// <summary>
    /// Null if the girl has no such category.
    /// </summary>
    public TrustNodeCharacterSkillCategory? Get(int characterProfileId, int skillCategoryId) =>
        GetCategories(characterProfileId).FirstOrDefault(category => category.trustNodeSkillCategoryId == skillCategoryId);

    public IReadOnlyList<TrustNodeCharacterSkillCategory> GetCategories(int characterProfileId) => Profiles.All(characterProfileId);

    /// The best skills of one kind that her board can teach, the strongest first.
    public List<TrustNodeSkill> GetMaximumLearnableTrustSkills(int characterProfileId, int categoryType) =>
    [
        .. GetCategories(characterProfileId).Select(category => Manager.Master.TrustNodeSkill.GetMaximumSkill(category.trustNodeSkillCategoryId))
            .OfType<TrustNodeSkill>().Where(skill => skill.SkillCategory?.skillCategoryType == categoryType)
            .OrderByDescending(skill => skill.SkillMaster?.gradePoint),
    ];
}
