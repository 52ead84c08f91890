/*
 * Holds the rank limit and slot number for buddy achievements.
 */
namespace Quorvin.Model.Constants;

public class BuddyAchievement
{
    public int teamSkillRankLimit;
    public int slot;
}
