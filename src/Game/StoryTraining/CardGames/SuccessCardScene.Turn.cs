/*
 * Handles a day of the card game, from taps on cards to the next dealt hand. A tap changes the
 * selection, and ShowSelection derives marks, button texts and predictions from it. Execute and
 * Pass lead to UpdateUiTurnEnd, which applies and saves the move before animating it, then plays
 * due dramas and deals through UpdateUiTurnStart, or leaves when the section is over. touchBlock
 * keeps a second move from starting meanwhile, and uiMode separates ordinary days from special
 * practice. With ManualAuto set, the start of a day triggers the next move by itself.
 */
using System.Collections;
using Quorvin.Success;
using Quorvin.SuccessCardGame;
using Quorvin.SuccessCardGame.UI;

namespace Quorvin.Scene;

// One day: from the player's command to the next choice. Each animation is a separate coroutine, so that one that fails is skipped.
public sealed partial class SuccessCardScene
{
    /// <summary>
    /// Seconds to wait after each card that AutoPlay selects: a suggestion of three cards is played
    /// after 1.5 seconds.
    /// </summary>
    const float AutoPlayPause = 0.5f;

    /// Plays the suggested cards automatically, day after day.
    public bool ManualAuto { get; set; }

    void OnTap(ChoiceSuccessCard card)
    {
        // A single selected card is replaced. A selection of several cards stays.
        if (!card.IsApart || selection.SelectedCardNumber == 1 && Cards.CanBePlayedToday([card.Index]))
        {
            OnClickSelect(card);
            return;
        }
        cardInfo.Describe(card.Index);
        // A playable card gets here only when the selection isn't a single card, as that case was
        // handled above. With two cards selected, the note tells the player why the tap didn't
        // select it.
        if (Cards.CanBePlayedToday([card.Index])) PassingNote.Show(Localize.I.Get("SuccessPutBackFirst"), "InfoToast");
    }

    void OnClickSelect(ChoiceSuccessCard card)
    {
        IReadOnlyList<ChoiceSuccessCard> replaced = [];
        if (card.IsSelected) selection.RemoveCard(card);
        else replaced = selection.SelectCard(card);
        ShowSelection();
        // Must follow ShowSelection, which rewrites the text below the button through SetMissing.
        // SetReplaced also checks the label set there, and keeps quiet if the new selection still
        // needs something.
        if (replaced.Count > 0) cardAreaController.SetReplaced([.. replaced.Select(gone => gone.Model?.Title ?? "")]);
        Advise();
    }

    void ShowSelection()
    {
        // Slots of the hand in the order of play, not in the order on the table; the first one
        // leads.
        var chosen = selection.SelectedCardIndex;
        selection.UpdateSameFrame();
        Suggest(shown: chosen.Count == 0 && !Tutorial && !session.Story.CanBeSkip);
        cardInfo.Show(chosen);
        SetExecutable(chosen);
        standingImages.SetFocusPartnerStandingImage(chosen);
        if (uiMode == SuccessCardSceneMode.Nomal) sceneTotalScore.UpdatePredictionScore(chosen);
        else specialPractice.SetPracticeMessageActive(chosen.Count == 0);
        practicePartners.PickUpPartners(chosen);
    }

    // Shown until the player has completed a story with a good grade.
    void Suggest(bool shown)
    {
        var wise = shown ? Cards.GetRecommendHandCombination() : [];
        foreach (var card in hand) card.SetSuggested(card.Object.Active && wise.Contains(card.Index));
    }

    void SetExecutable(List<int> chosen)
    {
        bool playable = Cards.HandCombinationConfirmation(chosen);
        // Empty in the tutorial, so the button can't choose for the player there.
        var wise = Tutorial ? [] : Cards.GetRecommendHandCombination();
        bool chooses = chosen.Count == 0 && wise.Count > 0;
        // If the day can pass, the controller shows the skip button in place of this one.
        // Otherwise the button works for a playable selection, or for an empty one that has a
        // suggestion to fill it.
        cardAreaController.SetExecutionButtonInteractable(Cards.IsPossibleToPassThisTurn || playable || chooses);
        // Room for more cards takes precedence over the reason for the suggestion. The comparison
        // ignores order: a suggestion of slots 3, 1 also explains a selection of 1, 3.
        string reason = playable && selection.Room is > 0 and var room ? Localize.I.Format("SuccessRoomForMore", room)
            : chooses || playable && wise.ToHashSet().SetEquals(chosen) ? ReasonFor(wise) : "";
        // An empty selection ends in this branch, so the two below can rely on chosen[0], the
        // leading card, to say what is missing.
        if (playable || chosen.Count == 0) cardAreaController.SetMissing(chooses ? Localize.I.Get("SuccessPickForMe") : "", reason);
        else if (selection.CanBePlayedToday) cardAreaController.SetMissing(MissingCards.ToAdd(Cards.Hand[chosen[0]]!, chosen.Count - 1), "");
        else cardAreaController.SetMissing(Localize.I.Get("SuccessNotToday"), MissingCards.WhyNotToday(Cards.Hand[chosen[0]]!));
    }

    // Explains why the game suggests these cards.
    string ReasonFor(List<int> wise) => uiMode == SuccessCardSceneMode.Special ? ""
        : Cards.Hand[wise[0]]!.BombCard ? Localize.I.Get("SuccessSuggestsHomework")
        : Cards.Hand[wise[0]]!.TrialCard ? Localize.I.Get("SuccessSuggestsTask")
        : Cards.LeadsToPractice(wise) ? Localize.I.Get("SuccessSuggestsPractice")
        : Cards.GetScore(wise).Within(Cards.Wanted).Exists() && sceneTotalScore.Aim.Skill is { } skill ? Localize.I.Format("SuccessSuggestsAim", skill.title)
        : Cards.GetScore(wise).Exists() ? Localize.I.Get("SuccessSuggestsPoints") : "";

    void Execute()
    {
        var chosen = selection.SelectedCardIndex;
        // A press during a running turn is dropped, so a hand can't be played twice.
        if (touchBlock.Active) return;
        if (chosen.Count > 0) Run(UpdateUiTurnEnd(chosen));
        else if (!Tutorial) ChooseSuggested();
    }

    /// Selects the suggested cards and shows their points. The next press plays them.
    void ChooseSuggested()
    {
        // OnClickSelect toggles, so this needs an empty selection, which Execute has checked. A
        // card that was already selected would be taken out instead.
        foreach (int slot in Cards.GetRecommendHandCombination()) OnClickSelect(hand[slot]);
    }

    void Pass()
    {
        if (!Cards.IsPossibleToPassThisTurn || touchBlock.Active) return;
        // The flag is needed because an empty list alone means that the screen was just opened,
        // and then no day is used up.
        Run(UpdateUiTurnEnd([], passes: true));
    }

    /// <param name="played">Slots of the hand. Empty when the screen was just opened, or when the day passes.</param>
    IEnumerator UpdateUiTurnEnd(List<int> played, bool passes = false)
    {
        // Stays on until UpdateUiTurnStart has dealt the next hand.
        touchBlock.Active = true;
        tutorialAdviser.HideGuideFinger();
        tutorialAdviser.Hide();
        standingImages.HideAllStandingImage();
        specialPractice.SetPracticeMessageActive(false);
        if (played.Count > 0 || passes)
        {
            if (!Command(() => Cards.UseHand(played))) yield break;
            PutAway(played);
            yield return Run(PlayExecutionAnimation(played));
        }
        if (!backFromTaskKill) yield return Run(landmarkDisplay.PlayLandmarkAnimation("AfterUseHand"));
        // These days get no animations of their own; only the total counts up afterwards. The loop
        // also stops at the end of the section, which is left to the code below.
        if (session.MasterMode && Cards.IsSpecialPracticeMode)
        {
            // In master mode, special practices are played automatically.
            if (!Command(() => SuccessCardResumeAuthority.ForgeryHistory(() => Cards.IsSpecialPracticeMode
                && !Cards.IsSectionFinish, skipNoMatchSection: false))) yield break;
            yield return Run(sceneTotalScore.UpdateScore());
        }
        // Comes after the animations of the played day, because they still check uiMode for the
        // mode in which it was played.
        yield return SetUiMode();
        yield return WaitForThisScreen();
        if (Cards.IsSectionFinish)
        {
            AudioManager.I.StopSe();
            if (!backFromTaskKill) yield return ShowSectionClearTips();
            yield return EndSection();
            yield break;
        }
        yield return Run(timeKeeper.UpdateTime());
        yield return PlayEpisodes();
        yield return UpdateUiTurnStart();
        // Cleared last, since UpdateUiTurnStart still reads it to deal a resumed hand without
        // landmark animations.
        backFromTaskKill = false;
    }

    // The record is saved before anything is shown: if the player closes the game now, the hand counts as played.
    bool Command(Action command)
    {
        // On failure nothing is flushed, and the caller ends its coroutine without animating the
        // move.
        if (!SuccessManager.Play(command)) return false;
        session.Flush();
        return true;
    }

    void PutAway(List<int> played)
    {
        // The played slots are a separate list built by SelectedCardIndex, so emptying the
        // selection doesn't empty them.
        selection.ClearList();
        foreach (int slot in played) hand[slot].HideCard();
        // With nothing selected, this removes the frames and the reasons from the cards that
        // remain.
        selection.UpdateSameFrame();
        Suggest(shown: false);
        cardInfo.Show([]);
        cardInfo.SetTrialIcon(false);
        cardAreaController.HideButtons();
        cardAreaController.SetMissing("", "");
    }

    IEnumerator PlayExecutionAnimation(List<int> played)
    {
        // The game has already moved on to the next state, so the steps below take their numbers
        // from this snapshot of the turn.
        if (Cards.GetElapsedState() is not { } state) yield break;
        // The points count up beside the picture of the practice.
        var counting = state.SpecialPractice == null ? Run(sceneTotalScore.UpdateScore(state.ScoreAfterUseHand, state.EvidenceAfterUseHand)) : null;
        SetPartnersAway(true);
        yield return Run(animationPlayer.PlayExecutionAnimation(played, session));
        SetPartnersAway(false);
        if (state.HandReset)
            foreach (var card in hand) card.HideCard();
        // Null means that the day belonged to a special practice, which refreshes its partner
        // instead. Otherwise the count began before the picture and is only awaited here.
        if (counting == null) yield return Run(UpdateSpecialPracticeInfo(state));
        else yield return counting;
        // Otherwise the gauges fill while the next hand is dealt.
        if (state.SpecialPracticeStarted) yield return Run(practicePartners.UpdateAllPartner(state.PracticesAfterUseHand));
        yield return Run(animationPlayer.PlayBombExplosionAnimation(HideLate));
        // Points from homework are shown as a second gain, after those of the hand, and not during
        // a special practice.
        if (state.SpecialPractice == null && !state.ScoreAfterBomb.Empty && state.PracticesAfterBomb is { } partners)
            yield return ShowGain(state.ScoreAfterBomb, state.EvidenceAfterUseHand, partners);
    }

    void SetPartnersAway(bool away)
    {
        standingImages.SetAway(away);
        specialPractice.SetAway(away);
    }

    // Leaves out the rewards of a drama that is about to play.
    IEnumerator ShowGain(SuccessCardScore score, SuccessBondsEvidence evidence, List<ISpecialPractice>? partners)
    {
        // Started before the gauges and awaited after them, so that both run side by side and the
        // method ends with the slower one.
        var counting = Run(sceneTotalScore.UpdateScore(score, evidence));
        yield return Run(practicePartners.UpdateAllPartner(partners));
        yield return counting;
    }

    // The hand may contain the same homework twice.
    void HideLate(ISuccessPlanningCard late)
    {
        // Of two equal cards with lifetimes 2 and 0, the second is hidden. If none has run out,
        // the first match goes; if none is visible, nothing happens.
        var same = hand.Where(card => card.Object.Active && card.Model?.Id == late.Id).ToList();
        (same.Find(card => card.Model!.CurrentLifetime <= 0) ?? same.FirstOrDefault())?.HideCard();
    }

    IEnumerator UpdateSpecialPracticeInfo(SuccessCardLogicElapsedState state)
    {
        if (uiMode != SuccessCardSceneMode.Special) yield break;
        yield return Run(specialPractice.RefreshPartnerInfo());
        if (!state.SpecialPracticeFinished) yield break;
        yield return Run(animationPlayer.PlaySpecialPracticeFinishAnimation(specialPractice));
        specialPractice.SetStandingImageDisplayActive(false);
        foreach (var card in hand) card.HideCard();
        nextCards.Object.Active = false;
        sceneTotalScore.UpdateScoreImmediate();
        yield return Run(specialPractice.TryPlayWinEpisode(session.AsksToSkip));
        yield return WaitForThisScreen();
    }

    IEnumerator UpdateUiTurnStart()
    {
        yield return WaitForThisScreen();
        // Stays null in special practice, which the check further down uses to tell the modes
        // apart.
        Sequence? partners = null;
        if (uiMode == SuccessCardSceneMode.Nomal)
        {
            Run(sceneTotalScore.UpdateScore());
            partners = Run(practicePartners.UpdateAllPartner());
        }
        string? timing = backFromTaskKill ? null : "AfterDealHand";
        yield return Run(DealHand(timing));
        if (timing != null) yield return Run(landmarkDisplay.PlayLandmarkAnimation("AfterTurnStart"));
        yield return Run(animationPlayer.TryPlayTrialStartAnimation());
        if (partners == null) specialPractice.SetStandingImageDisplayActive(true);
        else if (Tutorial) yield return partners;       // the next explanation may be about them
        standingImages.ShowAllPartners();
        cardInfo.SetTrialIcon(landmarkDisplay.DisplayLandmark == null && Cards.Hand.Exists(card => card?.TrialCard == true));
        ShowWhetherToBuy();
        // Must be lifted before AutoPlay starts, because Execute and Pass do nothing while it is
        // active.
        touchBlock.Active = false;
        ShowSelection();
        ShowTipsAtTurnStart();
        if (ManualAuto) Run(AutoPlay());
    }

    /// A card that comes up only once isn't worth buying.
    void ShowWhetherToBuy() => addCardButton.Object.Find("badge")!.Active = !PointsOut && Cards is { BuyableProductExsit: true, PlaysOfNext: > 1 };

    IEnumerator AutoPlay()
    {
        foreach (int slot in Cards.GetRecommendHandCombination())
        {
            OnClickSelect(hand[slot]);
            yield return Wait.Seconds(AutoPlayPause);
        }
        // Without a suggestion the selection stays empty and the day passes, if the game allows
        // it. Either way the next turn start calls AutoPlay again while ManualAuto is set.
        if (selection.SelectedCardNumber > 0) Execute();
        else Pass();
    }

    IEnumerator DealHand(string? timing)
    {
        var state = Cards.GetElapsedState();
        nextCards.Object.Active = true;
        // When the deck was reset, the old hand is dealt first, beside an empty deck and the old
        // count of used cards. Only after the reset animation does the real hand replace it.
        if (state is { DeckReset: true, HandBeforeReset: { } before } && uiMode == SuccessCardSceneMode.Nomal)
        {
            Fill(before);
            nextCards.UpdateNextCards([], 0, state.UsedDeckCountWhenDeckReset);
            yield return Wait.Until(() => hand.All(card => card.PositionFixed));
            yield return Run(animationPlayer.PlayDeckResetAnimation());
        }
        Fill(Cards.Hand);
        if (timing == null) nextCards.UpdateNextCards();
        else nextCards.UpdateNextCards(timing);
        yield return Wait.Until(() => hand.All(card => card.PositionFixed));
    }

    void Fill(List<ISuccessPlanningCard?> cards)
    {
        // Slots beyond the end of the list count as empty: three cards for five slots hide slots 3
        // and 4. The slot becomes the card's index, by which selection and commands refer to it.
        for (int slot = 0; slot < hand.Length; slot++)
            if (cards.ElementAtOrDefault(slot) is { } card) hand[slot].Init(card, slot, OnTap);
            else hand[slot].HideCard();
    }

    // The selection is kept.
    IEnumerator UpdateUiAfterBuy()
    {
        touchBlock.Active = true;
        // Flushed before the animation, so that closing the game during it doesn't lose the
        // purchase.
        session.Flush();
        sceneTotalScore.UpdateScoreImmediate();
        yield return Run(animationPlayer.PlayAddCardAnimation());
        nextCards.UpdateNextCards();
        ShowWhetherToBuy();
        touchBlock.Active = false;
        ShowSelection();
    }
}
