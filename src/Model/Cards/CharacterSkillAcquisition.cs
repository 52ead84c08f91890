namespace Quorvin.Model;

/// A skill that is offered for exchange.
public class CharacterSkillAcquisition
{
    public int skillId;
    public int priority;
    public long endAt; // Unix seconds
}
