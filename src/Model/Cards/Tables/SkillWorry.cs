/*
 * Holds the description of a worry for a skill id.
 */
namespace Quorvin.Model.Master;

[MasterTable("skill_worries")]
public class SkillWorry : MasterRecord
{
    public int skillId;
    public string description = "";
}
