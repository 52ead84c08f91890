namespace Quorvin.Model;

/// The results of raising a girl's trust.
public sealed class TrustGrowth
{
    public PlayerCharacterProfile? characterProfile;
    public List<BuddyAchievement>? buddyAchievements;
    public List<Item>? items;
}
