namespace Quorvin.Model;

/// A skill that a card holds. It counts in a match while it is active.
public class Skill
{
    public int skillId;
    public bool isInborn;
    public bool active;

    public Master.Skill? SkillMaster => Manager.Master.Skill.Get(skillId);
}
