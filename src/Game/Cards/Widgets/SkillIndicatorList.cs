using Quorvin.Success.SkillSelection;
using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.GUI;

/// A row with one mark for each skill slot.
public sealed class SkillIndicatorList : Component
{
    List<SkillIndicator> Indicators => field ??= Object.AllInChildren<SkillIndicator>(inactive: true);

    public void SetSkills(Skill[]? skills, int maxSkills) =>
        Show([.. (skills ?? []).OrderByDescending(skill => skill.gradePoint).ThenBy(skill => skill.id)], maxSkills);

    /// Shows the skills that she will have, in the order of the list. New skills are highlighted.
    public void SetLearner(Learner learner)
    {
        Exchange[] selected = [.. learner.Selected];
        Show([.. selected.Select(exchange => exchange.Skill!)], learner.MaxSlots);
        foreach (var (i, indicator) in Indicators.Index()) indicator.SetNew(selected.ElementAtOrDefault(i) is { Learned: false });
    }

    void Show(Skill[] sorted, int maxSkills)
    {
        for (int i = 0; i < Indicators.Count; i++)
        {
            if (i < maxSkills) Indicators[i].SetSkill(sorted.ElementAtOrDefault(i));
            Indicators[i].Object.Active = i < maxSkills;
        }
    }
}
