namespace Quorvin.Model;

/// What a number of skills is worth together.
public static class SkillListUtility
{
    public static int GetSkillEvaluation(this IEnumerable<Master.Skill> skills) => skills.Sum(skill => skill.gradePoint);

    /// Skills without a row count nothing, inactive ones do.
    public static int GetSkillEvaluation(this IEnumerable<Skill> skills) => skills.Sum(skill => skill.SkillMaster?.gradePoint ?? 0);

    /// The highest grade whose threshold they reach, or 0.
    public static int GetSkillGrade(this IEnumerable<Master.Skill> skills)
    {
        int evaluation = skills.GetSkillEvaluation();
        return Manager.Master.SkillGrade.ObjectList.Where(grade => grade.minimumScore <= evaluation).MaxBy(grade => grade.minimumScore)?.grade ?? 0;
    }

    public static int GetSkillGrade(this IEnumerable<Skill> skills) =>
        skills.Where(skill => skill.active).Select(skill => skill.SkillMaster).OfType<Master.Skill>().GetSkillGrade();

    public static Master.Skill? GetFirstLevelSkillByTreeId(this IEnumerable<Master.Skill> skills, int treeId) =>
        skills.GetSkillByTreeIdAndLevel(treeId, 1);

    public static Master.Skill? GetSkillByTreeIdAndLevel(this IEnumerable<Master.Skill> skills, int treeId, int level) =>
        skills.FirstOrDefault(skill => skill.skillTreeId == treeId && skill.level == level);
}
