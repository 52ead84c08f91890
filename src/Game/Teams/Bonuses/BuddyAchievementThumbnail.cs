/*
 * Draws a circle's badge from its rank: the rank picks the ground and decides whether the number
 * shows, while the icon depends only on the id.
 */
namespace Quorvin.GUI;

/// A circle of friends, with its symbol and its rank.
public sealed class BuddyAchievementThumbnail : Component
{
    const string Gray = "#9BA9BF,#7D8CA5";
    static readonly string[] Grounds = ["gradient.blueGauge", "gradient.grassGauge", "gradient.accent"];

    [Layout] readonly Shape background = null!;
    [Layout] readonly Image icon = null!;
    [Layout] readonly Text rankText = null!;
    [Layout] readonly SceneObject rank = null!;

    public void Set(BuddyAchievement achievement)
    {
        bool isReached = achievement.rank > 0;
        // Ranks 1 and 2 give index 0, rank 3 gives 1, and from rank 4 on the index stays at 2, so
        // a high rank can't run past the end of Grounds.
        background.Fill = Fill.Parse(isReached ? Grounds[Math.Min(GetBaseImageRank(achievement.rank), Grounds.Length - 1)] : Gray);
        icon.Picture = IconAtlasManager.I.GetBuddyAchievementIcon(achievement.buddyAchievementId);
        rank.Active = isReached;
        rankText.Value = $"{achievement.rank}";
    }

    /// The first two ranks look alike.
    public static int GetBaseImageRank(int rank) => Math.Max(0, rank - 2);
}
