namespace Quorvin.Model.Master;

public class CompetitionSkillConversion : MasterRecord
{
    public int groupId;
    public int beforeSkillId;
    public int afterSkillId;
}

public class CompetitionSkillConversionContainer : ArrayContainer<CompetitionSkillConversion>;
