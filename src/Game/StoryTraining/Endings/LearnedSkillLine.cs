using Quorvin.Success.SkillSelection;

namespace Quorvin.GUI;

/// A girl, and what she has learned.
public sealed class LearnedSkillLine : Component
{
    [Layout] readonly Text girl = null!;
    [Layout] readonly SkillTitle skill = null!;

    public void Show(LearnedSkill learned)
    {
        girl.Value = learned.Girl.ProfileMaster?.firstName ?? "";
        skill.SetSkill(learned.Skill);
    }
}
