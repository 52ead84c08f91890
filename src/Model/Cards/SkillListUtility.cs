namespace Quorvin.Model;

/// The combined value of several skills.
public static class SkillListUtility
{
    /// The table rows of the skills. Unknown skills are left out.
    public static IEnumerable<Master.Skill> Masters(this IEnumerable<Skill> skills) => skills.Select(skill => skill.SkillMaster).OfType<Master.Skill>();

    public static int GetSkillEvaluation(this IEnumerable<Master.Skill> skills) => skills.Sum(skill => skill.gradePoint);

    /// Unknown skills don't count, inactive ones do.
    public static int GetSkillEvaluation(this IEnumerable<Skill> skills) => skills.Sum(skill => skill.SkillMaster?.gradePoint ?? 0);

    /// The highest grade whose threshold is reached, or 0.
    public static int GetSkillGrade(this IEnumerable<Master.Skill> skills)
    {
        int evaluation = skills.GetSkillEvaluation();
        return Manager.Master.SkillGrade.ObjectList.Where(grade => grade.minimumScore <= evaluation).MaxBy(grade => grade.minimumScore)?.grade ?? 0;
    }

    public static int GetSkillGrade(this IEnumerable<Skill> skills) =>
        skills.Where(skill => skill.active).Masters().GetSkillGrade();

    /// The grade as text: "S", "A" and so on.
    public static string GetSkillRank(this IEnumerable<Skill> skills) => $"{(RankEnum)skills.GetSkillGrade()}";

    /// Sorts the strongest skills first, with all levels of a skill together.
    public static IEnumerable<T> InTrees<T>(this IEnumerable<T> skills, Func<T, Master.Skill> masterOf) => skills.GroupBy(skill => masterOf(skill).skillTreeId)
        .Select(tree => (Levels: tree, Best: masterOf(tree.MaxBy(skill => masterOf(skill).gradePoint)!)))
        .OrderByDescending(tree => tree.Best.gradePoint).ThenBy(tree => tree.Best.id)
        .SelectMany(tree => tree.Levels.OrderByDescending(skill => masterOf(skill).level));

    public static IEnumerable<Skill> StrongestFirst(this IEnumerable<Skill> skills) => skills.Where(skill => skill.SkillMaster != null)
        .OrderByDescending(skill => skill.SkillMaster!.gradePoint).ThenBy(skill => skill.skillId);

    public static List<Skill> WorriesLast(this IEnumerable<Skill> inborn) => [.. inborn.OrderBy(skill => skill.SkillMaster?.isWorry)];

    public static Master.Skill? GetFirstLevelSkillByTreeId(this IEnumerable<Master.Skill> skills, int treeId) =>
        skills.GetSkillByTreeIdAndLevel(treeId, 1);

    public static Master.Skill? GetSkillByTreeIdAndLevel(this IEnumerable<Master.Skill> skills, int treeId, int level) =>
        skills.FirstOrDefault(skill => skill.skillTreeId == treeId && skill.level == level);
}
