namespace Quorvin.GUI;

/// A place for a skill, or for none yet.
public sealed class SkillSlot : Component
{
    [Layout] readonly SkillTitle title = null!;

    public void Show(Skill? skill)
    {
        title.Object.Active = skill != null;
        if (skill != null) title.SetSkill(skill);
    }
}
