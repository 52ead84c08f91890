using System.Collections;
using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.GUI;

/// A bud on the skill's plate opens into the club's clover.
public sealed class FloweringAnimationCreator : Component
{
    const float Length = 3;

    [Layout] readonly Text skillTitle = null!, skillDescription = null!, level = null!;

    public bool IsPlaying { get; private set; }

    public void PlayAnimationWith(int characterProfileId, Skill skill, Action onFinish)
    {
        Get<PlayCharacterProfileVoice>()!.SetCharacterProfileId(characterProfileId);
        (skillTitle.Value, skillDescription.Value, level.Value) = (skill.title, skill.description, $"{skill.level}");
        IsPlaying = Object.Active = true;
        Run(Flower(onFinish));
    }

    IEnumerator Flower(Action onFinish)
    {
        yield return Wait.Seconds(Length);
        Object.Active = IsPlaying = false;
        onFinish();
    }
}
