/*
 * Plays the certificate as one coroutine that the caller has to run to its end. PlayAnimation
 * first lets Fill write the girl's data, then waits for the Animator's "Written" state, types out
 * the speech, plays the stamp and waits for a tap. The field tapped carries that tap from the
 * button's handler into the waiting loop.
 */
using System.Collections;
using System.Globalization;

namespace Quorvin.Scene;

/// The certificate of the hall of fame. After it is stamped, a tap leads on.
public sealed class HallOfFameNominateAnimation : Component
{
    const string AnimationFinishStateName = "Finished";
    const float SecondsPerLetter = 0.06f;

    [Layout] readonly CardFace characterBeforeIcon = null!, characterAfterIcon = null!;
    [Layout] readonly HallOfFameResultParameter resultParameter = null!;
    [Layout] readonly Text characterName = null!, dateText = null!, characterCommentaryText = null!;
    [Layout] readonly Button skipAnimationButton = null!;

    bool tapped;

    Animator Animator => Get<Animator>()!;

    protected override void OnCreated() => skipAnimationButton.OnOneClick(() => tapped = true);

    public IEnumerator PlayAnimation(Character girl)
    {
        Fill(girl);
        // A tap left over from an earlier run would end the wait below at once, so the flag is
        // cleared together with the button.
        skipAnimationButton.Object.Active = tapped = false;
        Object.Active = true;
        yield return Animator.WaitFor("Written");
        int letters = characterCommentaryText.Value.Length;
        // The duration grows with the text, so the typing speed stays the same: 50 letters take
        // 0.06 * 50 = 3 seconds.
        yield return Tweens.Number(0, letters, SecondsPerLetter * letters, shown => characterCommentaryText.Visible = (int)shown, this).Ease(Ease.Linear);
        characterCommentaryText.Visible = -1;
        Animator.Play("Stamped");
        yield return Animator.WaitFor(AnimationFinishStateName);
        skipAnimationButton.Object.Active = true;
        while (!tapped) yield return null;
        Object.Active = false;
    }

    void Fill(Character girl)
    {
        characterBeforeIcon.Show(girl, isHallOfFame: false);
        characterAfterIcon.Show(girl, isHallOfFame: true);
        resultParameter.Set(girl);
        characterName.Value = girl.ProfileMaster?.FullName ?? "";
        dateText.Value = TimeManager.Now.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);
        characterCommentaryText.Value = Master.CharacterHallOfFameSpeech.GetSpeechByCharacterProfileId(girl.CharacterProfileId) ?? "";
        characterCommentaryText.Visible = 0;
    }
}
