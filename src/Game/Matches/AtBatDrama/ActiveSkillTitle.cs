namespace Quorvin.Match.AtBatDrama;

using System.Collections;
using Quorvin.GUI;

/// The plate of a skill that takes effect, with the values that it raises or lowers.
public sealed class ActiveSkillTitle : Component
{
    [Layout] readonly SkillTitle skillTitle = null!;
    [Layout] readonly Text effect = null!;

    public float Duration => Get<Animator>()!.LengthOf("Effect");

    public IEnumerator Show(Data.Skill skill, string words, float delay)
    {
        yield return Wait.Seconds(delay);
        skillTitle.SetSkill(skill);
        effect.Value = words;
        Object.Active = true;
    }
}
