/*
 * Plays the scene after a drawback is removed: Play sets up the sad figure and her line, a timer
 * ends it, and ShowAfterFace and SayThanks change it in between.
 */
using System.Collections;
using Quorvin.Characters;

namespace Quorvin.GUI;

/// A sad girl who begins to laugh.
public sealed class WorryingAnimationCreator : Component
{
    /// <summary>
    /// In seconds. Only this timer ends the scene, so later calls to the two methods below would
    /// change a hidden object.
    /// </summary>
    const float Length = 7.5f;

    [Layout] readonly LiveFigure standImage = null!;
    [Layout] readonly Text thanks = null!;
    [Layout] readonly SceneObject balloon = null!;

    public void Play(int characterProfileId, Action onFinish)
    {
        (standImage.Person, standImage.Expression) = (PersonIds.Of(characterProfileId), "sad");
        Get<PlayCharacterProfileVoice>()!.SetCharacterProfileId(characterProfileId);
        // Without a line the text is empty, and SayThanks then leaves the balloon hidden.
        thanks.Value = AudioManager.I.ProfileLine(characterProfileId, AudioManager.ThanksVoice)?.Text ?? "";
        balloon.Active = false;
        Object.Active = true;
        Run(Rest(onFinish));
    }

    IEnumerator Rest(Action onFinish)
    {
        yield return Wait.Seconds(Length);
        Object.Active = false;
        onFinish();
    }

    /// Called by the animation at the brightest moment.
    public void ShowAfterFace() => standImage.Expression = "laugh";

    public void SayThanks()
    {
        Get<PlayCharacterProfileVoice>()!.PlayByVoiceId(AudioManager.ThanksVoice);
        balloon.Active = thanks.Value != "";
    }
}
