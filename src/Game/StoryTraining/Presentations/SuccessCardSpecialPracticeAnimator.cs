/*
 * Plays a logo when a special practice starts or ends, followed by the deck introduction or the
 * cut-in. Both public sequences begin with PlayLogo, which copies a layout, waits for its
 * animation and destroys the copy; a layout that isn't found is passed over. Pauses go through
 * Linger, which shares goNext with the button's handler.
 */
using System.Collections;
using Quorvin.Success.Data;

namespace Quorvin.SuccessCardGame.UI;

/// The start and the end of a special practice. It continues by itself, or after a tap.
public sealed class SuccessCardSpecialPracticeAnimator : Component
{
    const string Folder = "AnimationPrefabs/Success/";
    const float Entry = 0.6f, Reading = 3.5f;

    /// Active while something is shown.
    [Layout] readonly Button nextButton = null!;

    /// <summary>
    /// The button sets goNext and Linger clears it. The other flag stays true until the deck
    /// introduction has run to its end.
    /// </summary>
    bool goNext, first = true;

    protected override void OnCreated() => nextButton.OnClick(() => goNext = true);

    /// <param name="profileIds">The team, whose cards are shown the first time.</param>
    public IEnumerator PlaySpecialPracticeStartAnimation(string name, IReadOnlyList<ISuccessPlanningCard> spDeckList, IReadOnlyList<int> profileIds)
    {
        // When animations are skipped, the logo still plays but without the pause after it. The
        // deck introduction is then left for a later start.
        yield return PlayLogo("Pre_SuccessFCLogoStart", name, waits: !StorySession.AnimationSkip);
        if (!first || StorySession.AnimationSkip) yield break;
        yield return SuccessCardAnimationController.Play<SuccessCardStartAnimationController>($"{Folder}Pre_Success_SpecialDeck", Object,
            copy => copy.Init(spDeckList, profileIds));
        // Set after the introduction, so one that is abandoned halfway is shown again next time.
        first = false;
    }

    public IEnumerator PlaySpecialPracticeClearAnimation(ISpecialPractice practice, SpecialPracticePartner.ClearStatus status)
    {
        yield return PlayLogo("Pre_SuccessFCLogoEnd", practice.Name, waits: false);
        if (Layouts.Find($"{Folder}Pre_Success_SuccessCutIn") is not { } template) yield break;
        var cutIn = template.Copy<SpecialPracticeClearAnimationController>(Object);
        // The copy is destroyed even if a step throws or the enumerator is disposed early.
        try
        {
            cutIn.SetPartner(practice, status);
            cutIn.SetSpeed(SuccessCardAnimationController.Diameter);
            yield return cutIn.WaitForShare(1);
            yield return Linger(Reading);
        }
        finally { cutIn.Object.Destroy(); }
    }

    IEnumerator PlayLogo(string layout, string name, bool waits)
    {
        if (Layouts.Find(Folder + layout) is not { } template) yield break;
        var logo = template.Copy<SuccessCardAnimationController>(Object);
        try
        {
            logo.Object.Find<Text>("name").Value = name;
            logo.SetSpeed(SuccessCardAnimationController.Diameter);
            yield return logo.WaitForShare(1);
            if (waits) yield return Linger(Entry);
        }
        finally { logo.Object.Destroy(); }
    }

    IEnumerator Linger(float seconds)
    {
        // Cleared at the start, so a tap made while the animation was still running doesn't cut
        // the pause short.
        goNext = false;
        // A pause of 0.6 that begins at time 10 ends at the first check from 10.6 on, or sooner
        // after a tap.
        double end = World.Time + seconds;
        yield return Wait.Until(() => goNext || World.Time >= end);
    }
}
