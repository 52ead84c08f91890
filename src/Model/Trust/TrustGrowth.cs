namespace Quorvin.Model;

/// What has come of a girl's deeper trust.
public sealed class TrustGrowth
{
    public PlayerCharacterProfile? characterProfile;
    public List<BuddyAchievement>? buddyAchievements;
    public List<Item>? items;
}
