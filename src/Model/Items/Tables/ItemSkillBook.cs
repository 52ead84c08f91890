namespace Quorvin.Model.Master;

public class ItemSkillBook : MasterRecord
{
    public string title = "";
    public string description = "";
    public string overrideImagePath = "";
}

public class ItemSkillBookContainer : ArrayContainer<ItemSkillBook>;
