using Quorvin.Model;

namespace Quorvin.GUI;

/// A circle of friends: what brings them together, and its rank.
public sealed class BuddyAchievementThumbnail : Component
{
    static readonly string[] Grounds = ["gradient.blueGauge", "gradient.grassGauge", "gradient.accent"];

    [Layout] readonly Shape background = null!;
    [Layout] readonly Image icon = null!;
    [Layout] readonly Text rankText = null!;

    public void Set(BuddyAchievement achievement)
    {
        background.Fill = Fill.Parse(Grounds[Math.Min(GetBaseImageRank(achievement.rank), Grounds.Length - 1)]);
        icon.Picture = IconAtlasManager.I.GetBuddyAchievementIcon(achievement.buddyAchievementId);
        rankText.Value = $"{Math.Max(1, achievement.rank)}";
    }

    /// The first two ranks look like one that hasn't been reached.
    public static int GetBaseImageRank(int rank) => Math.Max(0, rank - 2);
}
