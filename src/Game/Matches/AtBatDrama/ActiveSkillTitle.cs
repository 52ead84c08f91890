namespace Quorvin.Match.AtBatDrama;

using System.Collections;
using Quorvin.GUI;

/// The plate of a skill that pops up.
public sealed class ActiveSkillTitle : Component
{
    const string Effect = "Effect";

    [Layout] readonly SkillTitle skillTitle = null!;
    [Layout] readonly SceneObject up = null!, down = null!;

    Animator Animator => Get<Animator>()!;

    public float Duration => Animator.LengthOf(Effect);

    /// <param name="helps">It is good for whom it acts on.</param>
    public IEnumerator Show(Data.Skill skill, bool helps, float delay)
    {
        yield return Wait.Seconds(delay);
        skillTitle.SetSkill(skill);
        (up.Active, down.Active) = (helps, !helps);
        Object.Active = true;
        yield return LayoutWait.For(Animator, Effect, share: 1);
        Object.Active = false;
    }
}
