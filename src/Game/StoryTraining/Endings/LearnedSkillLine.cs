using Quorvin.Success.SkillSelection;

namespace Quorvin.GUI;

/// A girl, what she has learned, and what that does in her matches.
public sealed class LearnedSkillLine : Component
{
    [Layout] readonly Text girl = null!, effect = null!;
    [Layout] readonly SkillTitle skill = null!;

    public void Show(LearnedSkill learned)
    {
        girl.Value = learned.Girl.ProfileMaster?.firstName ?? "";
        skill.SetSkill(learned.Skill);
        effect.Value = learned.Skill.description;
    }
}
