namespace Quorvin.Model.Master;

public class TrustNodeCharacterSkillCategory : MasterRecord
{
    public int characterProfileId;
    public int trustNodeSkillCategoryId;
}

public class TrustNodeCharacterSkillCategoryContainer : ArrayContainer<TrustNodeCharacterSkillCategory>;
