namespace Quorvin.Model.Master;

public class SkillWorry : MasterRecord
{
    public int skillId;
    public string description = "";
}

public class SkillWorryContainer : ArrayContainer<SkillWorry>;
