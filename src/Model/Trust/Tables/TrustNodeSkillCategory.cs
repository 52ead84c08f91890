namespace Quorvin.Model.Master;

public class TrustNodeSkillCategory : MasterRecord
{
    public string name = "";
    public int skillCategoryType;
}

public class TrustNodeSkillCategoryContainer : ArrayContainer<TrustNodeSkillCategory>;
