using Quorvin.Model.Master;

namespace Quorvin.Model;

/// Distributes skill points automatically.
public static class SkillPointSharing
{
    /// All unused points of a girl. Without any, she learns nothing.
    public static List<TrustNodeSkill> ShareRest(PlayerCharacterProfile girl, SkillNodeType type) =>
        Share(girl.characterProfileId, type, girl.GetTrustNodeSkills(type), girl.GetRemainSkillPoint(type));

    /// A girl keeps her skills, and each point is added where it raises their total value most.
    public static List<TrustNodeSkill> Share(int profileId, SkillNodeType type, IEnumerable<TrustNodeSkill> learned, int points)
    {
        var ladders = Manager.Master.TrustNodeCharacterSkillCategory.GetMaximumLearnableTrustSkills(profileId, type.ToSkillCategoryType());
        List<TrustNodeSkill> skills = [.. learned];
        for (; points > 0; points--)
        {
            var steps = skills.Where(skill => !skill.IsMaximum).Select(skill => (From: (TrustNodeSkill?)skill, To: skill.Next!));
            if (skills.Count < type.ToSkillSlot())
                steps = steps.Concat(ladders.Where(top => !skills.Exists(skill => skill.trustNodeSkillCategoryId == top.trustNodeSkillCategoryId))
                    .Select(top => ((TrustNodeSkill?)null, top.MinimumSkill!)));
            var (from, to) = steps.OrderByDescending(step => step.To.SkillMaster!.gradePoint - (step.From?.SkillMaster!.gradePoint ?? 0)).FirstOrDefault();
            if (to == null) break;
            if (from == null) skills.Add(to);
            else skills[skills.IndexOf(from)] = to;
        }
        return skills;
    }
}
