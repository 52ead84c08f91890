/*
 * Gives each kind of drill gain its own type, so that callers select by type, not by class name.
 * DrillEffectBase.ParseEffect creates them from the transfer format, and DrillEffect keeps the
 * list and filters it.
 */
namespace Quorvin.Model;

/// The effect of a drill on a card.
public abstract class DrillEffectOrigin;

/// <summary>
/// An amount to add, unlike the values after the drill in the status effects.
/// </summary>
public sealed class DrillEffectExp(int addedExp) : DrillEffectOrigin
{
    public int AddedExp => addedExp;
}

public sealed class DrillEffectInbornSkill(int[] afterSkillIds) : DrillEffectOrigin
{
    /// <summary>
    /// Returns the very array that was passed in, so a change to it shows here.
    /// </summary>
    public int[] AfterSkillIds => afterSkillIds;
}

public sealed class DrillEffectSkill(int skillId) : DrillEffectOrigin
{
    public int SkillId => skillId;
}

/// <summary>
/// One status only; a transfer record with three statuses yields three of these.
/// </summary>
public sealed class DrillEffectPotential(int statusType, int afterValue) : DrillEffectOrigin
{
    public int StatusType => statusType;
    public int AfterValue => afterValue;
}

public sealed class DrillEffectStatusEffort(int statusType, int afterValue) : DrillEffectOrigin
{
    public int StatusType => statusType;
    public int AfterValue => afterValue;
}

/// A skill that only this drill teaches.
public sealed class DrillEffectOriginalSkill(int skillId) : DrillEffectOrigin
{
    public int SkillId => skillId;
}
