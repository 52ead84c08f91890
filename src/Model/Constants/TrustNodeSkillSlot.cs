/*
 * Holds one slot value each for character and captain skills.
 */
namespace Quorvin.Model.Constants;

public class TrustNodeSkillSlot
{
    public int characterSkill;
    public int captainSkill;
}
