using System.Collections;

namespace Quorvin.Scene;

/// The show after a draw: Mahiro catches a ball, and with it come the girls, one after the other. A tap leads on from
/// anywhere, and the whole of it can be skipped at any moment, but for the entrance of whoever is new and of the rarest.
public sealed class GachaAnimation : Component
{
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

    /// Has what every show needs read and drawn while the player makes up her mind.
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
        Watch(() => isDoneAnimation && currentCharacterRarity >= RarityEnum.SSR, there => shareButton.Object.Active = there);
    }

    /// <param name="isMeeting">Each of them has a word for the player, also those who are not rare. Their cards come afterwards.</param>
    public void SceneStart(List<Character> characters, Action onComplete, bool isMeeting = false)
    {
        (this.onComplete, this.isMeeting, isSkipped) = (onComplete, isMeeting, false);
        AudioManager.I.StopSe();
        AudioManager.I.StopVoice();
        if (characters.Count == 0) DoneAnimation();
        else Run(Play(characters));
    }

    IEnumerator Play(List<Character> characters)
    {
        Prepare(characters);
        Prepare(characters.Where(IsStar));      // a skip leads straight to them
        state = AnimationState.Start;
        scoutIntro.Begin(characters.Max(girl => girl.Rarity));
        yield return Wait.Until(() => state >= AnimationState.DoneIntro);
        if (!isSkipped) AudioManager.I.PlayVoiceProfile(1, Caught, withDucking: false);

        foreach (var (i, girl) in characters.Index())
        {
            if (isSkipped && !IsStar(girl)) continue;
            Prepare(characters.Skip(i + 1));
            (isDoneAnimation, shown, state) = (false, girl, AnimationState.PlayingCharaApper);
            currentCharacterRarity = isMeeting && girl.Rarity < RarityEnum.SR ? RarityEnum.SR : girl.Rarity;
            var before = scoutResult;
            scoutResult = resultAnimation.Object.Copy<ScoutGachaResultAnimation>(stage);
            scoutResult.OnEvent += OnEventResultAnimation;
            bool passes = !isMeeting && characters.Count > 1 && IsFamiliar(girl, characters);
            scoutResult.SetCharacter(girl, currentCharacterRarity, passes);
            scoutIntro.Object.Active = false;
            before?.Object.Destroy();
            yield return Wait.Until(() => state == AnimationState.DoneResult || passes && isDoneAnimation
                || isMeeting && state == AnimationState.PlayingCardApper);
            if (passes && state != AnimationState.DoneResult) yield return Wait.Seconds(Glance);
            AudioManager.I.StopVoice();
        }
        DoneAnimation();
    }

    // Workers compose the next girls while this one is seen.
    static void Prepare(IEnumerable<Character> next)
    {
        foreach (var girl in next.Take(PreparedAhead)) ScoutGachaResultAnimation.Prepare(girl);
    }

    static bool IsStar(Character girl) => girl is { isNew: true, Rarity: >= RarityEnum.SSR };

    /// The club has her already, with a card that is no worse: she goes by without a tap.
    static bool IsFamiliar(Character girl, List<Character> drawn) => girl.Rarity <= RarityEnum.R && (!girl.isNew
        || Player.Character.GetCharactersByProfileId(girl.CharacterProfileId)
            .Exists(card => card.Rarity >= girl.Rarity && !drawn.Exists(one => one.id == card.id)));

    void DoneAnimation()
    {
        var done = onComplete;
        onComplete = null;
        done?.Invoke();
    }

    public void DoSkipAll()
    {
        // A second press was meant for the others.
        if (state is >= AnimationState.PlayingCharaApper and < AnimationState.PlayingCardApper && shown is { } girl && IsStar(girl)
            && !scoutResult!.HasArrived) return;
        AudioManager.I.StopSe();
        AudioManager.I.StopVoice();
        isSkipped = true;
        state = state < AnimationState.DoneIntro ? AnimationState.DoneIntro : AnimationState.DoneResult;
    }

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
        if (scoutResult!.Tap()) state = next;
    }

    void OnEventIntroAnimation(string text)
    {
        if (state >= AnimationState.DoneIntro) return;
        state = text switch
        {
            "tapwait" => AnimationState.TapWait,
            "run" => AnimationState.PlayingIntroRun,
            "step" => AnimationState.PlayingIntroStep,
            "Done" => AnimationState.DoneIntro,
            _ => state,
        };
        if (isMeeting && state == AnimationState.TapWait) DoNext();      // she has been asked for already
    }

    void OnEventResultAnimation(string text)
    {
        if (text == "charaAppearDone" && state < AnimationState.PlayingCardApper) state = AnimationState.PlayingCardApper;
        isDoneAnimation |= text == "Done";
    }
}
