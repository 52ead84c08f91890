namespace Quorvin.Model;

/// The price of raising a talent. Skipped levels have to be paid, too.
public static class SkillPrice
{
    /// The levels in between, without the first and including the last.
    public static List<Master.Skill> Levels(Master.Skill from, int levelTo) =>
        [.. Manager.Master.Skill.GetByTreeId(from.skillTreeId).Where(skill => skill.level > from.level && skill.level <= levelTo)];

    public static SkillPoints GetAccumulatedSkillPoints(List<Master.Skill> skillTree) => new()
    {
        small = skillTree.Sum(skill => skill.requireSmall),
        medium = skillTree.Sum(skill => skill.requireMedium),
        large = skillTree.Sum(skill => skill.requireLarge),
    };

    /// -1 when one of the levels can't be bought with gems.
    public static int GetAccumulatedStars(List<Master.Skill> skillTree) =>
        GetNotUseStarLevel(skillTree) < 0 ? skillTree.Sum(skill => skill.requireStar) : -1;

    /// The first level that can't be bought with gems, or -1.
    public static int GetNotUseStarLevel(List<Master.Skill> skillTree) => skillTree.Find(skill => skill.requireStar < 1)?.level ?? -1;

    public static bool IsRequiredPoints(SkillPoints? current, SkillPoints? required) =>
        current != null && required != null && current.small >= required.small && current.medium >= required.medium && current.large >= required.large;

    /// For the player of this game, with gems for missing stones.
    public static bool IsAffordable(SkillPoints stones, int stars) =>
        IsRequiredPoints(Player.User.User?.skillPoints, stones) || stars > 0 && stars <= Player.User.User?.Star;

    /// The text key of the reason why gems aren't accepted. Null when they are.
    public static string? WhyNotWithStars(int stars) => stars <= 0 ? "TalentNoGems" : stars > Player.User.User?.Star ? "SkillGemsMissing" : null;
}
