using System.Collections;
using Quorvin.SuccessCardGame;
using Quorvin.SuccessCardGame.UI;
using Quorvin.Tutorial;
using static Quorvin.Tutorial.CommentaryData;

namespace Quorvin.Scene;

// What the announcer explains in the first run. Outside of it nothing here happens.
public sealed partial class SuccessCardScene
{
    enum Tip
    {
        Schedule, FirstTurn, PointGet, StoryEvent, StoryEventAfterSpecialPractice, SameColor, PracticePartners, Bomb, BombCancellation, BombDescription,
        Action, ActionResult, Shop, SpecialPractice, SpecialPracticeFirstTurn, SpecialPracticeClear, FreePlay,
    }

    const int SameColorPicture = 16, SpecialPracticePicture = 17;

    /// Of this visit.
    readonly HashSet<Tip> told = [];

    /// Due now, after another one or without.
    bool IsDue(Tip tip, Tip? after = null) => Tutorial && !told.Contains(tip) && (after == null || told.Contains(after.Value));

    /// She knows enough, and any hand can be chosen.
    bool PlaysFreely => told.Contains(Tip.FreePlay) || uiMode == SuccessCardSceneMode.Special;

    SceneObject[] HandObjects => [.. hand.Where(card => card.Object.Active).Select(card => card.Object)];

    void ShowScheduleTips()
    {
        if (!IsDue(Tip.Schedule)) return;
        timeKeeper.UpdateTimeImmediate();
        Tell(Tip.Schedule, [Words("successCardSchedule1"), Parts(timeKeeper.Object), Words("successCardSchedule2")], timeKeeper.CloseSchedule);
    }

    void ShowFirstTurnTips()
    {
        if (IsDue(Tip.FirstTurn))
            Tell(Tip.FirstTurn, [Parts(HandObjects), Words("successCardFirstTurn1")], () => Advise("successCardAdvice1"));
    }

    IEnumerator ShowTipsAfterHand()
    {
        if (IsDue(Tip.PointGet, after: Tip.FirstTurn)) yield return Told(Tip.PointGet, [Parts(sceneTotalScore.Object), Words("successCardPointGet1")]);
        if (IsDue(Tip.ActionResult, after: Tip.Action)) yield return Told(Tip.ActionResult, [Words("successCardActionResult1")]);
    }

    IEnumerator ShowSectionClearTips()
    {
        if (Tutorial) yield return GuidedTap.ExplainOnce(Words("successCardSectionClear1"));
    }

    IEnumerator ShowTipsBeforeEvent()
    {
        if (IsDue(Tip.StoryEvent)) yield return Told(Tip.StoryEvent, [Words("successCardStoryEvent1")]);
        else if (IsDue(Tip.StoryEventAfterSpecialPractice, after: Tip.SpecialPracticeClear))
            yield return Told(Tip.StoryEventAfterSpecialPractice, [Words("successCardStoryEventAfterSpecialPractice1")]);
    }

    void ShowSpecialPracticeTips()
    {
        if (IsDue(Tip.SpecialPractice)) Tell(Tip.SpecialPractice, [Picture(SpecialPracticePicture), Words("successCardSpecialPractice1")]);
    }

    void ShowSpecialPracticeClearTips()
    {
        if (IsDue(Tip.SpecialPracticeClear, after: Tip.SpecialPractice)) Tell(Tip.SpecialPracticeClear, [Words("successCardSpecialPracticeClear1")]);
    }

    // At most one a day.
    void ShowTipsAtTurnStart()
    {
        if (!Tutorial) return;
        // What was advised yesterday is over.
        tutorialAdviser.Prepare(PlaysFreely ? "" : "successCardAdvice1");
        var cards = Cards.Hand;
        bool homework = cards.Exists(card => card?.BombCard == true);
        if (IsDue(Tip.SameColor) && Cards.GetRecommendHandCombination().Count > 1)
            Tell(Tip.SameColor, [Picture(SameColorPicture), Words("successCardSameColor1")], () => Advise("successCardAdvice3"));
        else if (IsDue(Tip.PracticePartners) && Cards.GetPartnerNow().Count > 1)
            Tell(Tip.PracticePartners, [Parts(practicePartners.Plates), Words("successCardPracticePartners1")], () => Advise("successCardAdvice4"));
        else if (addCardButton.Object.ActiveInTree && IsDue(Tip.Shop, after: Tip.Action))
        {
            addCardButton.Interactable = true;
            told.Add(Tip.FreePlay);
            Tell(Tip.Shop, [Parts(addCardButton.Object), Words("successCardShop1")]);
        }
        else if (homework && IsDue(Tip.Bomb))
            Tell(Tip.Bomb, [Parts(ObjectsOf(card => card.BombCard)), Words("successCardBomb1")], () => Advise("successCardAdvice5"));
        else if (!homework && IsDue(Tip.BombCancellation, after: Tip.BombDescription))
            Tell(Tip.BombCancellation,
            [
                Parts([.. Cards.GetRecommendHandCombination().Select(slot => hand[slot].Object)]), Words("successCardBombCancellation1"),
            ], () => Advise("successCardAdvice9"));
        else if (IsDue(Tip.Action, after: Tip.BombCancellation) && cards.Exists(card => card?.ActionCard == true))
            Tell(Tip.Action, [Parts(ObjectsOf(card => card.ActionCard)), Words("successCardAction1")], () => Advise("successCardAdvice8"));
        else if (uiMode == SuccessCardSceneMode.Special && IsDue(Tip.SpecialPracticeFirstTurn, after: Tip.SpecialPractice))
            Tell(Tip.SpecialPracticeFirstTurn,
            [
                Parts(HandObjects), Words("successCardSpecialPracticeFirstTurn1"),
                Parts(specialPractice.ClearTargetObject), Words("successCardSpecialPracticeFirstTurn2"),
            ]);
        Run(SetRecommendHandEffect());
    }

    // Follows each tap.
    void Advise(ChoiceSuccessCard tapped)
    {
        if (!Tutorial) return;
        var chosen = selection.SelectedCardIndex;
        if (chosen.Count == 0) tutorialAdviser.ShowDefaultComment();
        else if (Cards.HandCombinationConfirmation(chosen))
        {
            tutorialAdviser.ShowExecutionComment();
            tutorialAdviser.SetGuideFinger(cardAreaController.ExecutionButtonObject);
            return;
        }
        else if (tapped is { IsSelected: true, Model.BombCard: true } && IsDue(Tip.BombDescription))
        {
            tutorialAdviser.Hide();
            Tell(Tip.BombDescription, [Parts(cardInfo.Object), Words("successCardBombDescription1")], () =>
            {
                (tutorialAdviser.SelectingCommentKey, tutorialAdviser.ExecutionCommentKey) = ("successCardAdvice6", "successCardAdvice7");
                tutorialAdviser.ShowSelectingComment();
                Run(SetRecommendHandEffect());
            });
            return;
        }
        else tutorialAdviser.ShowSelectingComment();
        Run(SetRecommendHandEffect());
    }

    void Advise(string key)
    {
        tutorialAdviser.Prepare(key);
        tutorialAdviser.ShowDefaultComment();
    }

    bool RefusesInTutorial(List<int> chosen)
    {
        if (!Tutorial || Cards.HandCombinationConfirmation(chosen)) return false;
        selection.ClearList();
        ShowSelection();
        Run(SetRecommendHandEffect());
        tutorialAdviser.SetComment("successCardWarning1");
        return true;
    }

    // Until she knows enough, only a good hand can be chosen.
    IEnumerator SetRecommendHandEffect()
    {
        tutorialAdviser.HideGuideFinger();
        var recommended = PlaysFreely ? [] : Cards.GetRecommendHandCombination().FindAll(slot => !hand[slot].IsSelected);
        if (recommended.Count == 0)
        {
            if (PlaysFreely) foreach (var card in hand) card.SetTouchBlock(false);
            yield break;
        }
        yield return Wait.Until(() => recommended.TrueForAll(slot => hand[slot].PositionFixed));
        tutorialAdviser.SetGuideFinger(hand[recommended[0]].Object);
        bool homeworkFirst = !told.Contains(Tip.BombDescription) && recommended.Exists(slot => hand[slot].Model?.BombCard == true);
        foreach (var card in hand.Where(card => !card.IsSelected))
            card.SetTouchBlock(!recommended.Contains(card.Index) || homeworkFirst && card.Model?.BombCard != true);
    }

    SceneObject[] ObjectsOf(Predicate<ISuccessPlanningCard> kind) =>
        [.. hand.Where(card => card.Object.Active && card.Model is { } model && kind(model)).Select(card => card.Object)];

    void Tell(Tip tip, List<CommentaryData> pages, Action? then = null) => Run(Told(tip, pages, then));

    IEnumerator Told(Tip tip, List<CommentaryData> pages, Action? then = null)
    {
        told.Add(tip);
        yield return GuidedTap.ExplainOnce(pages);
        then?.Invoke();
    }
}
