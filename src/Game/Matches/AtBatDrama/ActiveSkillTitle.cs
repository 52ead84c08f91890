namespace Quorvin.Match.AtBatDrama;

using System.Collections;
using Quorvin.GUI;

/// The plate of a skill that pops up, with what it does.
public sealed class ActiveSkillTitle : Component
{
    const string Effect = "Effect";

    [Layout] readonly SkillTitle skillTitle = null!;
    [Layout] readonly Text description = null!;

    Animator Animator => Get<Animator>()!;

    public float Duration => Animator.LengthOf(Effect);

    public IEnumerator Show(Data.Skill skill, float delay)
    {
        yield return Wait.Seconds(delay);
        skillTitle.SetSkill(skill);
        description.Value = skill.SkillMaster?.description ?? "";
        Object.Active = true;
        yield return LayoutWait.For(Animator, Effect, share: 1);
        Object.Active = false;
    }
}
