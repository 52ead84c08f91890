using Quorvin.Model.Master;

namespace Quorvin.Model;

/// One gain in its transfer format. Only the members for its class are used.
public class DrillEffectBase
{
    public string effectClass = ""; // as in the table of effects
    public int addExp;
    public int[] afterSkillIds = [];
    public int skillId;
    public int statusType; // the server's number of the value
    public int afterValue;
    public List<PotentialStatusContainer> statuses = [];

    public class PotentialStatusContainer
    {
        public int statusType;
        public int afterValue;
    }

    /// Null for a class that this version doesn't know.
    public IEnumerable<DrillEffectOrigin> ParseEffect() => Master.DrillEffect.ParseEffect(effectClass) switch
    {
        DrillEffectType.Exp => [new DrillEffectExp(addExp)],
        DrillEffectType.InbornSkill => [new DrillEffectInbornSkill(afterSkillIds)],
        DrillEffectType.Skill => [new DrillEffectSkill(skillId)],
        DrillEffectType.Potential => statuses.Select(status => new DrillEffectPotential(status.statusType, status.afterValue)),
        DrillEffectType.StatusEffort => [new DrillEffectStatusEffort(statusType, afterValue)],
        DrillEffectType.OriginalSkill => [new DrillEffectOriginalSkill(skillId)],
        _ => [],
    };
}
