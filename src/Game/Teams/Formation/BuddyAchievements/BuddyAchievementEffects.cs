namespace Quorvin.Scene.OrderFormation.UI.BuddyAchievement;

using Quorvin.Model;

static class BuddyAchievementEffects
{
    /// What a circle does for the team; before its first rank, what it will do then.
    public static string DescribeEffect(this BuddyAchievement achievement) => achievement.rank > 0
        ? achievement.Skill?.description ?? ""
        : Localize.I.Format("BuddyAchievementFirstEffect", achievement.Master?.Skill(1)?.description ?? "");
}
