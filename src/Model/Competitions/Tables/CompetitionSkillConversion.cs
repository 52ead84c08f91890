namespace Quorvin.Model.Master;

[MasterTable("competition_skill_conversions")]
public class CompetitionSkillConversion : MasterRecord
{
    public int groupId;
    public int beforeSkillId;
    public int afterSkillId;
}
