namespace Quorvin.Model;

public static class BuddyAchievementListUtility
{
    /// The skills of achievements with at least one girl in the team.
    public static IEnumerable<Master.Skill> GetSkills(this IEnumerable<BuddyAchievement> buddyAchievements,
        IReadOnlyCollection<int> profileIds) => buddyAchievements
        .Where(achievement => achievement.Master?.TargetProfileIds.Any(profileIds.Contains) == true).Select(achievement => achievement.Skill)
            .OfType<Master.Skill>();

    /// Each girl of an achievement who is in the team adds its points once.
    public static int GetSkillEvaluation(this IEnumerable<BuddyAchievement> buddyAchievements, List<int> profileIds) => buddyAchievements.Sum(
        achievement => (achievement.Skill?.gradePoint ?? 0) * (achievement.Master?.TargetProfileIds.Count(profileIds.Contains) ?? 0));
}
