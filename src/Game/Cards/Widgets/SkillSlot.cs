namespace Quorvin.GUI;

/// A skill slot, which may be empty.
public sealed class SkillSlot : Component
{
    [Layout] readonly SkillTitle title = null!;

    public void Show(Skill? skill)
    {
        title.Object.Active = skill != null;
        if (skill != null) title.SetSkill(skill);
    }
}
