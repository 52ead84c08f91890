using System.Collections;
using Quorvin.SuccessCardGame;
using Quorvin.Tutorial;
using static Quorvin.Tutorial.CommentaryData;

namespace Quorvin.Scene;

// What the announcer explains in the first run. Outside of it nothing here happens.
public sealed partial class SuccessCardScene
{
    enum Tip
    {
        FirstTurn, StoryEvent, SameColor, PracticePartners, Homework, Shop,
        SpecialPractice, SpecialPracticeGoal, SpecialPracticeClear,
    }

    const int SameColorPicture = 16, SpecialPracticePicture = 17;

    /// Between two lessons, so that she can play.
    const int DaysOfRest = 2;

    /// Of this visit.
    readonly HashSet<Tip> told = [];

    int lastLesson;

    /// Due now, after another one or without.
    bool IsDue(Tip tip, Tip? after = null) => Tutorial && !told.Contains(tip) && (after == null || told.Contains(after.Value));

    /// On the first day a finger shows a good hand; any other will do, too.
    bool PointsOut => Tutorial && Cards is { Section: 1, TurnInSection: 1 } && uiMode != SuccessCardSceneMode.Special;

    SceneObject[] HandObjects => [.. hand.Where(card => card.Object.Active).Select(card => card.Object)];

    void ShowFirstTurnTips()
    {
        if (IsDue(Tip.FirstTurn) && PointsOut) Tell(Tip.FirstTurn, [Parts(HandObjects), Words("successCardFirstTurn1")], PointOut);
    }

    IEnumerator ShowSectionClearTips()
    {
        if (Tutorial) yield return GuidedTap.ExplainOnce(Words("successCardSectionClear1"));
    }

    IEnumerator ShowTipsBeforeEvent()
    {
        if (IsDue(Tip.StoryEvent)) yield return Told(Tip.StoryEvent, [Words("successCardStoryEvent1")]);
    }

    IEnumerator ShowSpecialPracticeTips()
    {
        if (IsDue(Tip.SpecialPractice)) yield return Told(Tip.SpecialPractice, [Picture(SpecialPracticePicture), Words("successCardSpecialPractice1")]);
    }

    IEnumerator ShowSpecialPracticeClearTips()
    {
        if (IsDue(Tip.SpecialPracticeClear, after: Tip.SpecialPractice))
            yield return Told(Tip.SpecialPracticeClear, [Words("successCardSpecialPracticeClear1")]);
    }

    // One at a time, when it can be used. Only homework and company don't wait.
    void ShowTipsAtTurnStart()
    {
        if (!Tutorial) return;
        int today = Cards.TurnInSection;
        if (uiMode == SuccessCardSceneMode.Special)
        {
            if (IsDue(Tip.SpecialPracticeGoal, after: Tip.SpecialPractice))
                Tell(Tip.SpecialPracticeGoal, [Parts(specialPractice.ClearTargetObject), Words("successCardSpecialPracticeFirstTurn2")]);
        }
        else if (IsDue(Tip.Homework) && ObjectsOf(card => card.BombCard) is { Length: > 0 } homework)
            Teach(Tip.Homework, Parts(homework), Words("successCardBomb1"));
        else if (IsDue(Tip.PracticePartners) && Cards.GetPartnerNow().Count > 1)
            Teach(Tip.PracticePartners, Parts(practicePartners.Plates), Words("successCardPracticePartners1"));
        else if (PointsOut || Math.Abs(today - lastLesson) < DaysOfRest) { }
        else if (IsDue(Tip.SameColor) && Cards.GetRecommendHandCombination().Count > 1)
            Teach(Tip.SameColor, Picture(SameColorPicture), Words("successCardSameColor1"));
        else if (IsDue(Tip.Shop) && addCardButton.Object.ActiveInTree && Cards is { Buyable: true, BuyableProductExsit: true })
            Teach(Tip.Shop, Parts(addCardButton.Object), Words("successCardShop1"));

        void Teach(Tip tip, params List<CommentaryData> pages)
        {
            lastLesson = today;
            Tell(tip, pages);
        }
    }

    // Follows each tap.
    void Advise()
    {
        if (selection.SelectedCardNumber > 1) told.Add(Tip.SameColor);
        if (!PointsOut) return;
        if (Cards.HandCombinationConfirmation(selection.SelectedCardIndex))
        {
            tutorialAdviser.SetComment("successCardAdvice2");
            tutorialAdviser.SetGuideFinger(cardAreaController.ExecutionButtonObject);
        }
        else PointOut();
    }

    void PointOut()
    {
        tutorialAdviser.SetComment("successCardAdvice1");
        if (Cards.GetRecommendHandCombination().FindAll(slot => !hand[slot].IsSelected) is [var first, ..]) tutorialAdviser.SetGuideFinger(hand[first].Object);
        else tutorialAdviser.HideGuideFinger();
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
