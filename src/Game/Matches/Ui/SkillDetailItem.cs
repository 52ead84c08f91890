/*
 * Shows one skill's title and description, both toned down while the skill is inactive;
 * SkillDetailView makes a copy for each skill and calls Show on it.
 */
namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;
using Quorvin.Match.Data;

/// A skill with its effect. Inactive skills are gray.
public sealed class SkillDetailItem : Component
{
    [Layout] readonly SkillTitle title = null!;
    [Layout] readonly Text description = null!;

    public void Show(Skill skill)
    {
        title.SetSkill(skill);
        title.SetMask(skill.inActive);
        description.Value = skill.SkillMaster?.description ?? "";
        description.Color = Theme.Color(skill.inActive ? "ink.textSoft" : "ink.text");
    }
}
