namespace Quorvin.Scene.OrderFormation.UI.BuddyAchievement;

using Quorvin.Model;

static class BuddyAchievementEffects
{
    /// The circle's effect on the team; below its first rank, the future effect.
    public static string DescribeEffect(this BuddyAchievement achievement) => achievement.rank > 0
        ? achievement.Skill?.description ?? ""
        : Localize.I.Format("BuddyAchievementFirstEffect", achievement.Master?.Skill(1)?.description ?? "");
}
