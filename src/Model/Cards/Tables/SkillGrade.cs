/*
 * Pairs a skill grade with the minimum score for it.
 */
namespace Quorvin.Model.Master;

[MasterTable("skill_grades")]
public class SkillGrade : MasterRecord
{
    public int grade;
    public int minimumScore;
}
