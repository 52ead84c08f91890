namespace Quorvin.Match.AtBatDrama;

using System.Collections;
using Quorvin.Match.NeoLogic.LuaData;

/// Shows the effects of skills on the batter or pitcher: their plates rise or fall beside her.
public sealed class SkillStatusEffectGroup : Component
{
    const string Effect = "Effect";

    readonly List<ActiveSkillTitle> skillTitles = [];

    [Layout] readonly SceneObject skillTitleTemplate = null!, skillTitleRoot = null!;
    [Layout] readonly float skillTitleShowDelayTime; // time between two plates
    [Layout] readonly string direction = "↑";

    Animator Animator => Get<Animator>()!;

    IReadOnlyList<(AffectedSkillInformation Effect, Data.Skill Skill)> waiting = [];

    /// The time until all skills have been shown.
    public float CalculateAnimationTime(int skills) => Math.Max(Animator.LengthOf(Effect),
        Animator.TimeOf(Effect, nameof(StartShowSkill)) + skillTitleTemplate.Get<ActiveSkillTitle>()!.Duration + skillTitleShowDelayTime * skills);

    public IEnumerator ShowEffectAnimationSequence(IReadOnlyList<(AffectedSkillInformation Effect, Data.Skill Skill)> skills)
    {
        waiting = skills;
        Object.Active = true;
        yield return Wait.Seconds(CalculateAnimationTime(skills.Count));
        foreach (var title in skillTitles) title.Object.Active = false;     // only now, because the others would move up
        Object.Active = false;
    }

    /// Called by the animation.
    public void StartShowSkill()
    {
        while (skillTitles.Count < waiting.Count) skillTitles.Add(skillTitleTemplate.Copy<ActiveSkillTitle>(skillTitleRoot));
        for (int i = 0; i < waiting.Count; i++)
            Run(skillTitles[i].Show(waiting[i].Skill, $"{PopUpSkills.StatusesOf(waiting[i].Effect)}{direction}", skillTitleShowDelayTime * i));
    }
}
