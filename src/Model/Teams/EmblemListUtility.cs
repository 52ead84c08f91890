/*
 * Adds up the grade points of the emblems' skills, where an emblem without a master row or skill
 * counts as 0.
 */
namespace Quorvin.Model;

public static class EmblemListUtility
{
    public static int GetSkillEvaluation(this IEnumerable<Emblem> emblems) => emblems.Sum(emblem => emblem.EmblemMaster?.Skill?.gradePoint ?? 0);
}
