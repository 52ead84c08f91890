/*
 * Fills one row with a skill's title, effect and level, all based on its master data.
 */
namespace Quorvin.GUI;

/// A skill with its effect and level.
public sealed class SkillListDialogListItem : Component
{
    [Layout] readonly SkillTitle plate = null!;
    [Layout] readonly Text description = null!, rankText = null!;
    [Layout] readonly SceneObject troubleText = null!;

    public void Set(Skill skill)
    {
        // Without master data the row keeps the state it already has.
        if (skill.SkillMaster is not { } master) return;
        plate.SetSkill(skill);
        description.Value = master.description;
        (troubleText.Active, rankText.Object.Active) = (master.isWorry, !master.isWorry);
        rankText.Value = master.ExSkill ? Localize.I.Get("SkillLevelExInTree") : Localize.I.Format("SkillLevelInTree", master.level, skill.MaxLevelInTree());
    }
}
