/*
 * Prepares the figures and the variant for the animator, then shows the object, waits for the
 * finish state, reports and destroys itself. The methods that play differ in their setup, and all
 * end in ShowAndFinish. The caller has to run the steps that they return, and sets
 * OnCompleteAnimation before those end. An instance serves for one run, because its object is gone
 * afterwards.
 */
using System.Collections;
using Quorvin.Match;

namespace Quorvin.Scene.MyPage.EasterEgg;

/// An animation with small figures. It plays once, reports its end, and is destroyed.
public sealed class BirthdayJackAnimationController : Component
{
    public enum MotionType { NonReversible, ReversiblePitching, ReversibleBatting }

    const int Variants = 100;

    [Layout] readonly MotionType motionType;
    [Layout] readonly List<DressedFigure> figures = [];
    [Layout] readonly string finishStateName = "Finish", goNextTrigger = "GoNext", probabilityTrigger = "probability";
    [Layout] readonly Button? goNextButton;

    /// <summary>
    /// Kept here because Play sets it before the object is shown; OnEnabled then hands it to the
    /// animator. It stays 0 if no variant was set, as in PlayWithoutCharacter alone.
    /// </summary>
    int animationProbability;

    Animator Animator => Get<Animator>()!;
    PlayCharacterProfileVoice? ProfileVoice => Get<PlayCharacterProfileVoice>();

    public Action? OnCompleteAnimation { get; set; }

    protected override void OnCreated() => goNextButton.OnOneClick(() => Animator.SetTrigger(goNextTrigger));

    // An animator loses its parameters while it is inactive.
    protected override void OnEnabled() => Animator.SetInt(probabilityTrigger, animationProbability);

    /// Plays it with this girl, or without anyone for 0.
    public IEnumerator Play(int profileId, bool isRightPitching, bool isRightBatting, int? probability = null)
    {
        foreach (var motion in figures)
            if (profileId > 0) motion.SetImage(profileId, IsReverse(motionType, isRightPitching, isRightBatting));
            else motion.Object.Active = false;
        if (probability is { } variant) SetProbability(variant);
        else RandomProbability();
        return ShowAndFinish();
    }

    /// The pause at the end is in real time.
    public IEnumerator PlayWithInterval(int profileId, bool isRightPitching, bool isRightBatting, float interval)
    {
        ProfileVoice?.SetCharacterProfileId(profileId);
        yield return Play(profileId, isRightPitching, isRightBatting);
        // ShowAndFinish has reported the end and destroyed the object by now, so the pause reads
        // only the world's clock. An interval of 0 is over at the first check.
        double due = World.Current.RealTime + interval;
        yield return Wait.Until(() => World.Current.RealTime >= due);
    }

    /// Plays it with the figures that the layout names.
    public IEnumerator PlayDoubleCharactersAnimation()
    {
        figures.ForEach(motion => motion.Object.Active = true);
        return ShowAndFinish();
    }

    public IEnumerator PlayWithoutCharacter()
    {
        figures.ForEach(motion => motion.Object.Active = false);
        return ShowAndFinish();
    }

    IEnumerator ShowAndFinish()
    {
        Object.Active = true;
        yield return WaitForFinishState();
        // Cleared before the call, so that it runs only once and a handler set during the call
        // isn't wiped.
        var completed = OnCompleteAnimation;
        OnCompleteAnimation = null;
        completed?.Invoke();
        Object.Destroy();
    }

    public Wait WaitForFinishState() => Wait.Until(() => Animator.Object.ActiveInTree && Animator.Is(finishStateName));

    public void SetProbability(int probability) => Animator.SetInt(probabilityTrigger, animationProbability = probability);

    /// <summary>
    /// Next excludes its upper bound, so this draws 1 to 100.
    /// </summary>
    public void RandomProbability() => SetProbability(World.Random.Next(1, Variants + 1));

    public void MuteProfileVoice(bool mute) => ProfileVoice?.MuteProfileVoice = mute;

    /// <summary>
    /// In ReversiblePitching a left-handed pitcher is mirrored, whichever hand she bats with.
    /// </summary>
    public static bool IsReverse(MotionType motion, bool isRightPitching, bool isRightBatting) => motion switch
    {
        MotionType.ReversiblePitching => !isRightPitching,
        MotionType.ReversibleBatting => !isRightBatting,
        _ => false,
    };
}
