namespace Quorvin.Model;

/// What it takes to raise an inborn skill. Each level has its price, and all that are passed are paid.
public static class SkillPrice
{
    /// The levels between, without the first and with the last.
    public static List<Master.Skill> Levels(Master.Skill from, int levelTo) =>
        [.. Manager.Master.Skill.GetByTreeId(from.skillTreeId).Where(skill => skill.level > from.level && skill.level <= levelTo)];

    public static SkillPoints GetAccumulatedSkillPoints(List<Master.Skill> skillTree) => new()
    {
        small = skillTree.Sum(skill => skill.requireSmall),
        medium = skillTree.Sum(skill => skill.requireMedium),
        large = skillTree.Sum(skill => skill.requireLarge),
    };

    /// -1 when gems can't buy one of the levels.
    public static int GetAccumulatedStars(List<Master.Skill> skillTree) =>
        GetNotUseStarLevel(skillTree) < 0 ? skillTree.Sum(skill => skill.requireStar) : -1;

    /// The first level that gems can't buy, or -1.
    public static int GetNotUseStarLevel(List<Master.Skill> skillTree) => skillTree.Find(skill => skill.requireStar < 1)?.level ?? -1;

    public static bool IsRequiredPoints(SkillPoints? current, SkillPoints? required) =>
        current != null && required != null && current.small >= required.small && current.medium >= required.medium && current.large >= required.large;

    /// By the player of this machine, with gems where stones are missing.
    public static bool IsAffordable(SkillPoints stones, int stars) =>
        IsRequiredPoints(Player.User.User?.skillPoints, stones) || stars > 0 && stars <= Player.User.User?.Star;

    /// Why gems can't pay so much of them, as a key. Null when they can.
    public static string? WhyNotWithStars(int stars) => stars <= 0 ? "TalentNoGems" : stars > Player.User.User?.Star ? "SkillGemsMissing" : null;
}
