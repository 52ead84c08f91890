namespace Quorvin.Match.AtBatDrama;

using System.Collections;
using Quorvin.GUI;

/// The plate of a skill that takes effect, with the values that it raises or lowers.
public sealed class ActiveSkillTitle : Component
{
    const string Effect = "Effect";

    [Layout] readonly SkillTitle skillTitle = null!;
    [Layout] readonly Text effect = null!;

    Animator Animator => Get<Animator>()!;

    public float Duration => Animator.LengthOf(Effect);

    public IEnumerator Show(Data.Skill skill, string words, float delay)
    {
        yield return Wait.Seconds(delay);
        skillTitle.SetSkill(skill);
        effect.Value = words;
        Object.Active = true;
        yield return LayoutWait.For(Animator, Effect, share: 1);
        Object.Active = false;
    }
}
