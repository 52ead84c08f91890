/*
 * Turns the state of the card game into sequences of animations, which the caller runs as
 * coroutines. The public methods choose what to show from the session or the elapsed state of the
 * last command, and pass it through Masked, which blocks the screen and shows the button for
 * skipping. Inside, Run plays the steps one by one with the help of the specialized animators.
 * Some methods play nothing if the player has turned animations off or if there is nothing to
 * show.
 */
using System.Collections;
using Quorvin.Success.Data;
using Episode = Quorvin.Model.Master.Episode;

namespace Quorvin.SuccessCardGame.UI;

/// Plays the animations of a day. Each one runs to its end, or until a tap; the screen is blocked in the meantime.
public sealed class SuccessCardAnimationPlayer : Component
{
    /// <summary>
    /// The number of layouts for special trainings, numbered from 0.
    /// </summary>
    const int SpecialTrainings = 3;

    /// In seconds. The second press of a double click was meant for the previous button.
    const float QuickPair = 0.3f;

    const string Folder = "AnimationPrefabs/Success/", TrainingFolder = "AnimationPrefabs/Training/Pre_Training";

    [Layout] readonly SceneObject animationMask = null!;

    /// Lies above everything that blocks the screen.
    [Layout] readonly Button nextButton = null!;

    [Layout] readonly SuccessCardBombAnimator bombAnimator = null!;
    [Layout] readonly SuccessCardActionAnimator actionAnimator = null!;
    [Layout] readonly SuccessCardTrialAnimator trialAnimator = null!;
    [Layout] readonly SuccessCardExecutionAnimator executionAnimator = null!;
    [Layout] readonly SuccessCardSpecialPracticeAnimator specialPracticeAnimator = null!;

    // Tasks in the hand whose start was already shown.
    readonly HashSet<int> trials = [];
    /// <summary>
    /// Counts up with each special training, so that the layouts take turns: 0, 1, 2, then 0 again.
    /// </summary>
    int spAnimationCount;
    /// <summary>
    /// Set by Masked when a whole sequence begins, not for each of its steps.
    /// </summary>
    double shownSince;

    static SuccessCardManager Cards => SuccessCardManager.I;

    protected override void OnCreated() => nextButton.OnClick(() =>
    {
        // If a sequence began at 10.0, a tap at 10.2 is ignored and one at 10.3 counts.
        if (World.RealTime < shownSince + QuickPair) return;
        foreach (var place in new[] { Object, specialPracticeAnimator.Object })
            foreach (var shown in place.AllInChildren<SuccessCardAnimationController>()) shown.PassOver();
    });

    /// Loads all animations while the first day begins, because later this would cause a delay.
    public static void ReadAhead() => HeadStart.Read(Layouts.In(Folder).Concat(Layouts.In("AnimationPrefabs/Training")));

    public IEnumerator PlayGameStartAnimation(StorySession session)
    {
        if (StorySession.AnimationSkip) yield break;
        var team = TeamOf(session);
        var deck = team.Select(member => member.GetSuccessDeckCard()).OfType<SuccessPlanningCard>().ToList();
        // Relies on TeamOf adding the helper last. With another order there, a different girl's
        // card would be marked as the supporter's.
        if (session.Supporter?.supportCharacter != null && deck.Count > 0) deck[^1].rootCategory = SuccessPlanningCard.CardRootCategory.Supporter;
        yield return Masked(SuccessCardAnimationController.Play<SuccessCardStartAnimationController>($"{Folder}Pre_Success_GameStart", Object,
            copy => copy.Init(deck, ProfilesOf(team))));
    }

    public IEnumerator PlayCalendarChangeAnimation(int month) =>
        Masked(SuccessCardAnimationController.Play<CalendarAnimationController>($"{Folder}Pre_SuccessCalendar", Object, copy => copy.SetMonth(month)));

    public IEnumerator PlayEventEncounter(Episode.EpisodeCategoryEnum episodeCategory)
    {
        // The two kinds with an animation are tested first; the remaining ones up to
        // SpecialPractice are valid but play nothing. A kind above that throws, even if events are
        // skipped.
        string? layout = episodeCategory switch
        {
            Episode.EpisodeCategoryEnum.SuccessStory => "Pre_Success_Episode_Occur",
            Episode.EpisodeCategoryEnum.SuccessRandom => "Pre_Success_RandomEvent_Occur",
            <= Episode.EpisodeCategoryEnum.SpecialPractice => null,
            _ => throw new ArgumentOutOfRangeException(nameof(episodeCategory), episodeCategory, "There is no such kind of story"),
        };
        if (layout != null && !StorySession.EventSkip) yield return Masked(SuccessCardAnimationController.Play(Folder + layout, Object));
    }

    /// Of several new tasks, only the rarest is shown.
    public IEnumerator TryPlayTrialStartAnimation()
    {
        if (StorySession.AnimationSkip || Cards.IsSpecialPracticeMode) yield break;
        // Empty slots of the hand are dropped by the type filter.
        var tasks = Cards.Hand.OfType<ISuccessPlanningCard>().Where(card => card.TrialCard).ToList();
        // Forgets tasks that have left the hand, so that one is announced again if it comes back.
        trials.IntersectWith(tasks.Select(card => card.Id));
        // Add also records the new tasks, and FindAll runs it for all of them, so those not shown
        // now aren't announced later. With 5 and 8 in the hand and 5 known, only 8 is a candidate.
        if (tasks.FindAll(card => trials.Add(card.Id)).MaxBy(card => card.Rarity) is { } task) yield return Masked(trialAnimator.PlayTrialStartAnimation(task));
    }

    /// <param name="handIndexes">Slots of the hand before the command.</param>
    public IEnumerator PlayExecutionAnimation(IReadOnlyList<int> handIndexes, StorySession session)
    {
        // The slots refer to OriginHand, the hand before the command, because the current hand may
        // already hold other cards. Each slot must have held a card.
        if (handIndexes.Count == 0 || Cards.GetElapsedState() is not { OriginHand: { } hand } state) yield break;
        yield return Masked(Show([.. handIndexes.Select(slot => hand[slot]!)]));

        IEnumerator Show(List<ISuccessPlanningCard> cards)
        {
            var first = cards[0];
            bool acts = first.ActionCard || first.BombCard || first.TrialCard;
            if (acts) yield return Run(actionAnimator.PlayActionSetUpAnimation(first));
            // Kept instead of awaited, so that the training can begin while the cards still fly.
            // The wait follows after the training.
            var flight = StorySession.AnimationSkip ? null : Run(executionAnimator.PlayExecutionCardAnimation(handIndexes));
            // A special practice is shown only if no training card was played.
            if (cards.Exists(card => card.TrainingCard)) yield return Run(PlayTrainingAnimation(cards, state, session));
            else if (state.SpecialPractice is { } practice) yield return Run(PlaySpecialPracticeTrainingAnimation(cards, practice, state));
            if (flight != null) yield return flight;
            // The task is shown as fulfilled before its effects play.
            if (first.TrialCard) yield return Run(trialAnimator.PlayTrialClearAnimation(first));
            if (acts) yield return Run(actionAnimator.PlayActionAnimation(cards));
        }
    }

    /// <param name="explodes">Runs before each piece of late homework.</param>
    public IEnumerator PlayBombExplosionAnimation(Action<ISuccessPlanningCard> explodes)
    {
        if (Cards.GetElapsedState()?.BombExplosion is { Count: > 0 } late) yield return Masked(Show());

        IEnumerator Show()
        {
            // Failed tasks come before all homework, whatever their order in the list.
            foreach (var task in late.Where(card => card.TrialCard)) yield return Run(trialAnimator.PlayTrialFailure(task));
            foreach (var homework in late.Where(card => card.BombCard))
            {
                // Lets the caller react to this one piece before its animation starts.
                explodes(homework);
                yield return Run(bombAnimator.PlayBombExplosionAnimation(homework));
            }
        }
    }

    public IEnumerator PlaySpecialPracticeEntryAnimation(StorySession session, ISpecialPractice practice)
    {
        int partner = practice.Model.characterProfileId;
        // The partner is taken out of both the cards and the team. Cards without a character entry
        // stay, since null differs from her id.
        var deck = session.CreateInitialData().SpecialDeckList.Where(card => Master.Character.Get(card.Id)?.characterProfileId != partner).ToList();
        return Masked(specialPracticeAnimator.PlaySpecialPracticeStartAnimation(practice.Name, deck,
            ProfilesOf(TeamOf(session)).FindAll(girl => girl != partner)));
    }

    public IEnumerator PlaySpecialPracticeFinishAnimation(SpecialPracticePartner partner)
    {
        if (!StorySession.AnimationSkip && partner.Model is { } practice)
            yield return Masked(specialPracticeAnimator.PlaySpecialPracticeClearAnimation(practice, partner.GetClearStatus()));
    }

    public IEnumerator PlayAddCardAnimation()
    {
        if (Cards.GetElapsedState()?.AdditionalCard is { } card) yield return Masked(actionAnimator.PlayAddCardAnimation(card));
    }

    public IEnumerator PlayDeckResetAnimation() => Masked(actionAnimator.PlayDeckResetAnimation());

    // The rarest training determines the place. A partner who gains from all cards takes part.
    IEnumerator PlayTrainingAnimation(List<ISuccessPlanningCard> cards, SuccessCardLogicElapsedState state, StorySession session)
    {
        // The caller has checked that there is a training card, so MaxBy finds one.
        var trainings = cards.FindAll(card => card.TrainingCard);
        // The last digit of the image id doesn't matter for the place: 123 leads to layout 12.
        int id = trainings.MaxBy(card => card.Rarity)!.ImageId / 10;
        // The first partner whose group is on each of the training cards, not just on one of them.
        var partner = state.OriginPractices?.Find(partner => trainings.TrueForAll(card => card.CardGroups.Contains(partner.CardGroup)));
        var team = ProfilesOf(TeamOf(session));
        // Without such a partner, a random girl of the team trains. An empty team gives the index
        // 0 and, as nothing is there, the profile id 0.
        int girl = partner?.Model.characterProfileId ?? team.ElementAtOrDefault(World.Random.Next(Math.Max(1, team.Count)));
        yield return SuccessCardAnimationController.Play<SdCharacterAnimationController>($"{TrainingFolder}{id}_2D", Object, copy =>
        {
            copy.SetCharacterHeads([girl]);
            copy.Get<InOrderCharacterVoicePlayer>()?.OverrideProfileId(girl);
            // The gain is the difference between the scores before and after the hand, so it
            // includes all that the cards added.
            copy.ShowGain(state.ScoreAfterUseHand - state.OriginScore);
            // Counts all played cards, so an action with a single training is already a full one.
            copy.SetTrigger(cards.Count > 1 ? "TrainingFull" : "TrainingNomal");
        });
    }

    IEnumerator PlaySpecialPracticeTrainingAnimation(List<ISuccessPlanningCard> cards, ISpecialPractice practice, SuccessCardLogicElapsedState state) =>
        SuccessCardAnimationController.Play<SdCharacterAnimationController>($"{TrainingFolder}_Special{spAnimationCount++ % SpecialTrainings}_2D",
            Object, copy =>
        {
            // The partner takes the first place, then the girls on the cards in playing order.
            // Cards whose image belongs to no character are dropped.
            copy.SetCharacterHeads(
            [
                practice.Model.characterProfileId, .. cards.Select(card => Master.Character.Get(card.ImageId)?.characterProfileId).OfType<int>(),
            ]);
            copy.ShowGain(state.ScoreAfterUseHand - state.OriginScore);
        });

    /// <summary>
    /// Members of the story's saved order first, then the supporter if there is one;
    /// PlayGameStartAnimation depends on this order.
    /// </summary>
    static List<Character> TeamOf(StorySession session) =>
    [
        .. Player.SuccessOrder.MembersOf(session.Story.storyId),
        .. session.Supporter?.supportCharacter is { } helper ? [helper] : Array.Empty<Character>(),
    ];

    static List<int> ProfilesOf(List<Character> team) => team.ConvertAll(member => member.CharacterProfileId);

    /// <summary>
    /// Don't nest this: the inner call would unblock the screen while the outer one still plays.
    /// Steps inside a sequence use Run.
    /// </summary>
    IEnumerator Masked(IEnumerator steps)
    {
        animationMask.Active = nextButton.Object.Active = true;
        shownSince = World.RealTime;
        // The finally block unblocks the screen even if the steps end with an exception here.
        try { yield return Run(steps); }
        finally { animationMask.Active = nextButton.Object.Active = false; }
    }
}
