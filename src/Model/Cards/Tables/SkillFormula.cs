/*
 * Names the consumable, and the amount of it, that a formula asks for a skill.
 */
namespace Quorvin.Model.Master;

[MasterTable("skill_formulas")]
public class SkillFormula : MasterRecord
{
    public string title = "";
    public string description = "";
    public int skillId;
    public string consumableType = "";
    public int consumableId;
    public int consumableAmount;
    public int priority;
}
