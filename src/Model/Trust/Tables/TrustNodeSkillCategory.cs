/*
 * Names a category of trust skills and gives its kind, by which learnable skills are filtered.
 */
namespace Quorvin.Model.Master;

[MasterTable("trust_node_skill_categories")]
public class TrustNodeSkillCategory : MasterRecord
{
    public string name = "";
    public int skillCategoryType;
}
