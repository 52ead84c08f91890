/*
 * Plays a UR awakening in two parts, first the night sky with her number and then the card. Play
 * fills both parts and starts the first, and the "end" event of the night sky switches to the
 * second. A tap on the button hides everything and calls the callback, which must be set before
 * that to have an effect.
 */
using Quorvin.Characters;

namespace Quorvin.Scene;

/// Stars form her shirt number, the sun rises, and the UR card shines. A tap leads on.
public sealed class URAwakeningAnimation : Component
{
    [Layout] readonly SceneObject nightSkyAnimationObject = null!, situationCardAnimationObject = null!;
    [Layout] readonly SmallFigure figure = null!;
    [Layout] readonly StarNumber nightSkyURCharaUniqueIcon = null!;
    [Layout] readonly Text situationURCharaUniqueIcon = null!;
    [Layout] readonly CardFace resultAnimationSituationCard = null!;
    [Layout] readonly AwakenedName names = null!;
    [Layout] readonly AnimationEventOnAction nightSkyEvents = null!;
    [Layout] readonly Button fullScreenSkipButton = null!;

    Action? finishedCallback;

    protected override void OnCreated()
    {
        nightSkyEvents.OnEvent += OnNightSkyEvent;
        fullScreenSkipButton.OnOneClick(() =>
        {
            // Hidden before the callback runs, so a callback that shows this again is not undone.
            Object.Active = false;
            finishedCallback?.Invoke();
        });
    }

    public void SetFinishedCallback(Action callback) => finishedCallback = callback;

    public void Play(Character before, Character after)
    {
        string person = PersonIds.Of(before.CharacterProfileId);
        // A person without a number in the kit gets 0 in both parts.
        int number = CharacterStudio.Game.Kit.Find(person)?.Number ?? 0;
        (figure.Person, nightSkyURCharaUniqueIcon.Number, situationURCharaUniqueIcon.Value) = (person, number, $"{number}");
        // The new character must have master data, since the card cannot do without it here.
        resultAnimationSituationCard.Prepare(after.CharacterMaster!);
        resultAnimationSituationCard.Show(after.CharacterMaster!);
        names.Show(after);
        // Setting the character also hides a balloon left from an earlier run.
        Get<AwakeningVoice>()!.Character = after;
        situationCardAnimationObject.Active = false;
        Object.Active = nightSkyAnimationObject.Active = true;
    }

    void OnNightSkyEvent(string name)
    {
        // Events with other names change nothing here.
        if (name != "end") return;
        nightSkyAnimationObject.Active = false;
        situationCardAnimationObject.Active = true;
        AudioManager.I.PlaySe(Sound.BestReveal);
    }
}
