using System.Collections;
using Quorvin.SuccessCardGame;
using Quorvin.Tutorial;
using static Quorvin.Tutorial.CommentaryData;

namespace Quorvin.Scene;

// The announcer's explanations in the first run. In later runs, nothing here happens.
public sealed partial class SuccessCardScene
{
    enum Tip { FirstTurn, PracticePartners, Homework, Shop, SpecialPractice }

    /// The texts that were shown during this visit.
    readonly HashSet<Tip> told = [];

    bool IsDue(Tip tip) => Tutorial && !told.Contains(tip);

    /// On the first day a finger points at a good hand, but any other works, too.
    bool PointsOut => Tutorial && Cards is { Section: 1, TurnInSection: 1 } && uiMode != SuccessCardSceneMode.Special;

    SceneObject[] HandObjects => [.. hand.Where(card => card.Object.Active).Select(card => card.Object)];

    void ShowFirstTurnTips()
    {
        if (IsDue(Tip.FirstTurn) && PointsOut)
            Tell(Tip.FirstTurn, [Parts(HandObjects), Words("successCardFirstTurn1") with { Readable = [sceneTotalScore.Object] }], PointOut);
    }

    IEnumerator ShowSectionClearTips()
    {
        if (Tutorial) yield return GuidedTap.ExplainOnce(Words("successCardSectionClear1"));
    }

    void ShowShopTips()
    {
        if (IsDue(Tip.Shop)) Tell(Tip.Shop, [Words("successCardShop1")]);
    }

    // Explains only what isn't obvious, on the day when it matters.
    void ShowTipsAtTurnStart()
    {
        if (uiMode == SuccessCardSceneMode.Special)
        {
            if (IsDue(Tip.SpecialPractice)) Tell(Tip.SpecialPractice, [Parts(specialPractice.ClearTargetObject), Words("successCardSpecialPractice1")]);
        }
        else if (IsDue(Tip.Homework) && ObjectsOf(card => card.BombCard) is { Length: > 0 } homework)
            Tell(Tip.Homework, [Parts(homework), Words("successCardBomb1")]);
        else if (IsDue(Tip.PracticePartners) && Cards.GetPartnerNow().Count > 1)
        {
            practicePartners.HideNews();
            Tell(Tip.PracticePartners, [Parts(practicePartners.Plates), Words("successCardPracticePartners1") with { Readable = [sceneTotalScore.Object] }]);
        }
    }

    // Updates the advice after each tap.
    void Advise()
    {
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
        standingImages.HideAllStandingImage();      // the announcer explains it, and the finger needs the room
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
