using System.Collections;
using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.GUI;

/// A bud on the skill's plate opens into the club's clover. When the animation is complete, a tap anywhere closes it.
public sealed class FloweringAnimationCreator : Component
{
    const float Length = 2.4f;

    [Layout] readonly Text skillTitle = null!, skillDescription = null!, level = null!;
    [Layout] readonly CharacterEvaluation before = null!, after = null!;
    [Layout] readonly SceneObject nextMark = null!;
    [Layout] readonly Button fullScreenButton = null!;

    public bool IsPlaying => Object.Active;

    protected override void OnCreated() => fullScreenButton.OnOneClick(() =>
    {
        if (nextMark.Active) Object.Active = false;
    });

    /// <param name="girl">The girl before the change.</param>
    /// <param name="grown">The girl after the change.</param>
    public void Play(Skill skill, Character girl, Character grown)
    {
        Get<PlayCharacterProfileVoice>()!.SetCharacterProfileId(girl.CharacterProfileId);
        (skillTitle.Value, skillDescription.Value, level.Value) = (skill.title, skill.description, $"{skill.level}");
        before.Init(girl);
        after.Init(grown);
        nextMark.Active = false;
        Object.Active = true;
        Run(Flower());
    }

    IEnumerator Flower()
    {
        yield return Wait.Seconds(Length);
        nextMark.Active = true;
    }
}
