using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.GUI;

/// A place for a skill: empty, or lit as the skill in it is worth.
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

    /// The skill in it has just been chosen.
    public void SetNew(bool isNew) => newMark?.Active = isNew;
}
