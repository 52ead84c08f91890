using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// A talent and what the honour makes of it.
public sealed class HallOfFameInbornSkillSwitcher : Component
{
    [Layout] readonly SkillTitle beforeSkill = null!, afterSkill = null!;

    public void SetSkill(CharacterHallOfFameInbornSkill row)
    {
        beforeSkill.SetSkill(new Model.Skill { skillId = row.beforeSkillId, isInborn = true });
        afterSkill.SetSkill(new Model.Skill { skillId = row.afterSkillId, isInborn = true });
    }
}
