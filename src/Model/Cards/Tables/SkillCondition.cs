/*
 * Holds a skill condition as a type name with five numbers as its values.
 */
namespace Quorvin.Model.Master;

[MasterTable("skill_conditions")]
public class SkillCondition : MasterRecord
{
    public string conditionType = "";
    public int conditionValue1;
    public int conditionValue2;
    public int conditionValue3;
    public int conditionValue4;
    public int conditionValue5;
}
