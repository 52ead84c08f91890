namespace Quorvin.Model;

public static class BuddyAchievementListUtility
{
    public static int GetSkillEvaluation(this IEnumerable<BuddyAchievement> buddyAchievements, List<TeamCharacter> order) =>
        buddyAchievements.GetSkillEvaluation([.. order.Select(cell => cell.Character).OfType<Character>().Select(character => character.CharacterProfileId)]);

    /// Each girl of an achievement who is in the team brings its points once.
    public static int GetSkillEvaluation(this IEnumerable<BuddyAchievement> buddyAchievements, List<int> profileIds) => buddyAchievements.Sum(
        achievement => (achievement.Skill?.gradePoint ?? 0) * (achievement.Master?.TargetProfileIds.Count(profileIds.Contains) ?? 0));
}
