/*
 * Keeps one buddy achievement's id with its rank and active flag.
 */
namespace Quorvin.Model;

public partial class BuddyAchievement
{
    public int buddyAchievementId;
    public int rank;
    public bool isActive;
}
