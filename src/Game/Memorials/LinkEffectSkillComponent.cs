/*
 * Rebuilds the skill list on each call: the old rows are destroyed first, then one row is copied
 * for each skill.
 */
namespace Quorvin.Scene;

/// The skills that links add.
public sealed class LinkEffectSkillComponent : Component
{
    [Layout] readonly SceneObject skillListRoot = null!, skillListItemTemplate = null!;

    public void Set(params IReadOnlyList<MemorialLink> links)
    {
        skillListRoot.DestroyChildren();
        foreach (var skill in links.SelectMany(link => link.ToSkills())) skillListItemTemplate.Copy<SkillListDialogListItem>(skillListRoot).Set(skill);
    }
}
