using Quorvin.Model.Master;

namespace Quorvin.Model;

/// What a drill has done for a card.
public abstract class DrillEffectOrigin
{
    public abstract DrillEffectType Type { get; }
}

public sealed class DrillEffectExp(int addedExp) : DrillEffectOrigin
{
    public override DrillEffectType Type => DrillEffectType.Exp;
    public int AddedExp => addedExp;
}

public sealed class DrillEffectInbornSkill(int[] afterSkillIds) : DrillEffectOrigin
{
    public override DrillEffectType Type => DrillEffectType.InbornSkill;
    public int[] AfterSkillIds => afterSkillIds;
}

public sealed class DrillEffectSkill(int skillId) : DrillEffectOrigin
{
    public override DrillEffectType Type => DrillEffectType.Skill;
    public int SkillId => skillId;
}

public sealed class DrillEffectPotential(int statusType, int afterValue) : DrillEffectOrigin
{
    public override DrillEffectType Type => DrillEffectType.Potential;
    public int StatusType => statusType;
    public int AfterValue => afterValue;
}

public sealed class DrillEffectStatusEffort(int statusType, int afterValue) : DrillEffectOrigin
{
    public override DrillEffectType Type => DrillEffectType.StatusEffort;
    public int StatusType => statusType;
    public int AfterValue => afterValue;
}

/// A skill that only this drill teaches.
public sealed class DrillEffectOriginalSkill(int skillId) : DrillEffectOrigin
{
    public override DrillEffectType Type => DrillEffectType.OriginalSkill;
    public int SkillId => skillId;
}
