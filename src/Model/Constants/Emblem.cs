/*
 * Holds the rank limit for team skills and the position slot of emblems.
 */
namespace Quorvin.Model.Constants;

public class Emblem
{
    public int teamSkillRankLimit;
    public int positionSlot;
}
