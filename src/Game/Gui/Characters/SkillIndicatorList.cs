using Quorvin.Model.Master;
using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.GUI;

/// A row with a mark for each place that a girl has for skills.
public sealed class SkillIndicatorList : Component
{
    List<SkillIndicator> Indicators => field ??= Object.AllInChildren<SkillIndicator>(inactive: true);

    public void SetSkills(Skill[]? skills, int maxSkills)
    {
        Skill[] sorted = [.. (skills ?? []).OrderByDescending(skill => skill.gradePoint).ThenBy(skill => skill.id)];
        for (int i = 0; i < Indicators.Count; i++)
        {
            if (i < maxSkills) Indicators[i].SetSkill(sorted.ElementAtOrDefault(i));
            Indicators[i].Object.Active = i < maxSkills;
        }
    }
}
