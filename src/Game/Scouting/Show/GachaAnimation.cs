/*
 * Runs a draw as a coroutine over a small state machine. SceneStart stores the callback and starts
 * Play, which waits for the intro and then shows the girls in order, each in a fresh copy of
 * resultAnimation. Play waits on state and isDoneAnimation, while taps, the skip button and the
 * events of both animations move these on. After the last girl, DoneAnimation hands control back
 * through the callback.
 */
using System.Collections;

namespace Quorvin.Scene;

/// The animation after a draw: Mahiro catches a ball, and the girls arrive one after another. A tap anywhere leads
/// on. The player can skip everything except the entrances of new girls and of the rarest cards.
public sealed class GachaAnimation : Component
{
    /// <summary>
    /// The order matters: the code compares states with &lt; and &gt;=, so a new state has to stand
    /// at its place in the sequence.
    /// </summary>
    enum AnimationState { Start, TapWait, PlayingIntroRun, PlayingIntroStep, DoneIntro, PlayingCharaApper, PlayingMonologText, PlayingCardApper, DoneResult }

    const int PreparedAhead = 2;
    const float Glance = 0.3f;
    const string Caught = "voice_904";

    AnimationState state;
    bool isDoneAnimation, isSkipped, isMeeting;
    RarityEnum currentCharacterRarity;
    Character? shown;
    Action? onComplete;
    ScoutGachaResultAnimation? scoutResult;

    [Layout] readonly Button fullScreenButton = null!, skipButton = null!;
    [Layout] readonly ScoutGachaIntroAnimation scoutIntro = null!;
    [Layout] readonly ScoutGachaResultAnimation resultAnimation = null!;
    [Layout] readonly SceneObject stage = null!;
    [Layout] readonly SocialShareController shareButton = null!;

    /// Loads and draws what every animation needs while the player is still choosing.
    public static void ReadAhead() => HeadStart.Read("Scouting/Intro", "Scouting/Arrival", "Scene/GachaResult");

    protected override void OnCreated()
    {
        scoutIntro.Choose();
        HeadStart.DrawPictures(scoutIntro.Object, inactive: true);
        HeadStart.DrawPictures(resultAnimation.Object, inactive: true);
        fullScreenButton.OnClick(DoNext);
        skipButton.OnOneClick(DoSkipAll);
        scoutIntro.OnEvent += OnEventIntroAnimation;
        shareButton.Message = () => Localize.I.Get("SocialShare.ScoutSSR");
        shareButton.Picture = () => CharacterPinupGenerator.Generate(shown!);
        // A common girl in a meeting counts as SR at most, so the button stays hidden for her.
        Watch(() => isDoneAnimation && currentCharacterRarity >= RarityEnum.SSR, there => shareButton.Object.Active = there);
    }

    /// <param name="isMeeting">Each girl introduces herself, including common ones. Their cards come afterwards.</param>
    public void SceneStart(List<Character> characters, Action onComplete, bool isMeeting = false)
    {
        (this.onComplete, this.isMeeting, isSkipped) = (onComplete, isMeeting, false);
        AudioManager.I.StopSe();
        AudioManager.I.StopVoice();
        // An empty draw completes at once; Play would throw on it, because Max needs at least one
        // element.
        if (characters.Count == 0) DoneAnimation();
        else Run(Play(characters));
    }

    IEnumerator Play(List<Character> characters)
    {
        Prepare(characters);
        Prepare(characters.Where(IsStar));      // skipping leads straight to them
        state = AnimationState.Start;
        scoutIntro.Begin(characters.Max(girl => girl.Rarity));
        // Skipping the intro ends this wait too, as DoSkipAll sets DoneIntro.
        yield return Wait.Until(() => state >= AnimationState.DoneIntro);
        if (!isSkipped) AudioManager.I.PlayVoiceProfile(1, Caught, withDucking: false);

        foreach (var (i, girl) in characters.Index())
        {
            if (isSkipped && !IsStar(girl)) continue;
            // While girl 0 is shown, girls 1 and 2 are prepared.
            Prepare(characters.Skip(i + 1));
            (isDoneAnimation, shown, state) = (false, girl, AnimationState.PlayingCharaApper);
            // Raising R to SR makes DoNext lead through PlayingMonologText, so that a common girl
            // speaks in a meeting as well.
            currentCharacterRarity = isMeeting && girl.Rarity < RarityEnum.SR ? RarityEnum.SR : girl.Rarity;
            var before = scoutResult;
            scoutResult = resultAnimation.Object.Copy<ScoutGachaResultAnimation>(stage);
            scoutResult.OnEvent += OnEventResultAnimation;
            // A lone card still waits for the tap, even when the club knows the girl.
            bool passes = !isMeeting && characters.Count > 1 && IsFamiliar(girl, characters);
            scoutResult.SetCharacter(girl, currentCharacterRarity, passes);
            scoutIntro.Object.Active = false;
            before?.Object.Destroy();
            // There are three ways on: the player taps through to DoneResult, a familiar girl's
            // animation reports "Done", or a meeting reaches the card, which isn't shown here.
            yield return Wait.Until(() => state == AnimationState.DoneResult || passes && isDoneAnimation
                || isMeeting && state == AnimationState.PlayingCardApper);
            // A familiar girl who finished by herself stays for another 0.3 seconds; a tap that
            // reached DoneResult leads on without this pause.
            if (passes && state != AnimationState.DoneResult) yield return Wait.Seconds(Glance);
            AudioManager.I.StopVoice();
        }
        DoneAnimation();
    }

    // Worker threads draw the next girls while this one is shown.
    static void Prepare(IEnumerable<Character> next)
    {
        foreach (var girl in next.Take(PreparedAhead)) ScoutGachaResultAnimation.Prepare(girl);
    }

    /// <summary>
    /// Both conditions are needed: an SSR card whose isNew is false is passed over after a skip.
    /// </summary>
    static bool IsStar(Character girl) => girl is { isNew: true, Rarity: >= RarityEnum.SSR };

    /// The club already has an equal or better card of her: she is shown without waiting for a tap.
    static bool IsFamiliar(Character girl, List<Character> drawn) => girl.Rarity <= RarityEnum.R && (!girl.isNew
        || Player.Character.GetCharactersByProfileId(girl.CharacterProfileId)
            .Exists(card => card.Rarity >= girl.Rarity && !drawn.Exists(one => one.id == card.id)));

    void DoneAnimation()
    {
        // The field is emptied before the call, so a second call does nothing, and a SceneStart
        // from within the callback keeps its own onComplete.
        var done = onComplete;
        onComplete = null;
        done?.Invoke();
    }

    public void DoSkipAll()
    {
        // A second press was meant to skip the other girls.
        if (state is >= AnimationState.PlayingCharaApper and < AnimationState.PlayingCardApper && shown is { } girl && IsStar(girl)
            && !scoutResult!.HasArrived) return;
        AudioManager.I.StopSe();
        AudioManager.I.StopVoice();
        isSkipped = true;
        // During the intro this leads into the loop over the girls, where isSkipped leaves just
        // the stars. Later it ends the view of the current girl.
        state = state < AnimationState.DoneIntro ? AnimationState.DoneIntro : AnimationState.DoneResult;
    }

    /// <summary>
    /// Moves on by one step per tap. From PlayingCharaApper an R card goes straight to
    /// PlayingCardApper, while an SR card passes PlayingMonologText first. DoneIntro and DoneResult
    /// have no case, so a tap during them is ignored.
    /// </summary>
    public void DoNext()
    {
        switch (state)
        {
            case AnimationState.Start: TapIntro(AnimationState.TapWait); break;
            case AnimationState.TapWait: TapIntro(AnimationState.PlayingIntroRun); break;
            case AnimationState.PlayingIntroRun: TapIntro(AnimationState.PlayingIntroStep); break;
            case AnimationState.PlayingIntroStep: TapIntro(AnimationState.DoneIntro); break;
            case AnimationState.PlayingCharaApper when currentCharacterRarity > RarityEnum.R: TapResult(AnimationState.PlayingMonologText); break;
            case AnimationState.PlayingCharaApper: TapResult(AnimationState.PlayingCardApper); break;
            case AnimationState.PlayingMonologText: TapResult(AnimationState.PlayingCardApper); break;
            // The animation is over, so the state changes without asking the view to accept
            // another tap.
            case AnimationState.PlayingCardApper when isDoneAnimation: state = AnimationState.DoneResult; break;
            case AnimationState.PlayingCardApper: TapResult(AnimationState.DoneResult); break;
        }
    }

    void TapIntro(AnimationState next)
    {
        if (next == AnimationState.TapWait) scoutIntro.OnTapUntilTapWait();
        scoutIntro.Tap();
        state = next;
    }

    void TapResult(AnimationState next)
    {
        // When the view refuses the tap, the state stays and the next tap tries the same step
        // again.
        if (scoutResult!.Tap()) state = next;
    }

    void OnEventIntroAnimation(string text)
    {
        // A late event must not turn the state back: a "run" after a skip would otherwise return
        // it to PlayingIntroRun.
        if (state >= AnimationState.DoneIntro) return;
        state = text switch
        {
            "tapwait" => AnimationState.TapWait,
            "run" => AnimationState.PlayingIntroRun,
            "step" => AnimationState.PlayingIntroStep,
            "Done" => AnimationState.DoneIntro,
            _ => state,
        };
        if (isMeeting && state == AnimationState.TapWait) DoNext();      // the player has already tapped for the next girl
    }

    void OnEventResultAnimation(string text)
    {
        // Comes into play when the player doesn't tap. The comparison keeps a late event from
        // taking DoneResult back to PlayingCardApper.
        if (text == "charaAppearDone" && state < AnimationState.PlayingCardApper) state = AnimationState.PlayingCardApper;
        // Once true, the flag survives later events until Play resets it for the next girl.
        isDoneAnimation |= text == "Done";
    }
}
