namespace Quorvin.Model;

/// An achievement that the player's girls have reached.
public class BuddyAchievement
{
    public int buddyAchievementId;
    public int rank;
    public bool isActive; // it is active for the team

    public Master.BuddyAchievement? Master => Manager.Master.BuddyAchievement.Get(buddyAchievementId);
    public Master.Skill? Skill => Master?.Skill(rank);

    /// For an achievement that the player doesn't have.
    public static BuddyAchievement CreateDummy(Master.BuddyAchievement master, int rank) => new() { buddyAchievementId = master.id, rank = rank };
}
