using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.GUI;

/// A skill slot: empty, or lit in the color of the skill's rank.
public sealed class SkillIndicator : Component
{
    [Layout] readonly SceneObject normalSkill = null!, rareSkill = null!;
    [Layout] readonly SceneObject? worry, newMark;

    public void SetSkill(Skill? skill)
    {
        bool worries = skill?.isWorry == true && worry != null;
        worry?.Active = worries;
        rareSkill.Active = !worries && skill?.RareSkill == true;
        normalSkill.Active = !worries && skill?.RareSkill == false;
    }

    /// Marks a skill that was just chosen.
    public void SetNew(bool isNew) => newMark?.Active = isNew;
}
