/*
 * Switches a slot between a skill's plate and a placeholder that looks locked or unacquired;
 * SetSkill and SetUnowned each undo what the other showed, so a cell can be reused.
 */
namespace Quorvin.GUI;

/// A skill slot with its skill. Without one, it is free or still locked.
public sealed class SkillTitleWithUnowned : Component
{
    public enum UnownedStatus { Locked, Unacquired }

    [Layout] readonly SkillTitleListItem skillTitleListItem = null!;
    [Layout] readonly SceneObject unowned = null!, locked = null!, unacquired = null!, newMark = null!;

    public SkillTitleListItem SkillTitleListItem => skillTitleListItem;
    public Skill? Skill { get; private set; }

    public void SetSkill(Skill skill, bool isNew = false)
    {
        Skill = skill;
        SetActiveSkillTitle(true);
        skillTitleListItem.SetSkill(skill);
        newMark.Active = isNew;
    }

    public void SetUnowned(UnownedStatus status)
    {
        Skill = null;
        SetActiveSkillTitle(false);
        locked.Active = status == UnownedStatus.Locked;
        unacquired.Active = status == UnownedStatus.Unacquired;
        // Otherwise a reused cell would keep the mark of its earlier skill.
        newMark.Active = false;
    }

    /// <summary>
    /// Sets both together, so that exactly one of them is active.
    /// </summary>
    void SetActiveSkillTitle(bool active) => (skillTitleListItem.Object.Active, unowned.Active) = (active, !active);
}
