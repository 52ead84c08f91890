namespace Quorvin.Model.Master;

[MasterTable("trust_node_character_skill_categories")]
public class TrustNodeCharacterSkillCategory : MasterRecord
{
    public int characterProfileId;
    public int trustNodeSkillCategoryId;
}
