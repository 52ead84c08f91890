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
        Schedule, FirstTurn, PointGet, StoryEvent, StoryEventAfterSpecialPractice, SameColor, PracticePartners, Bomb, BombDescription, Action, Shop,
        SpecialPractice, SpecialPracticeFirstTurn, SpecialPracticeClear,
    }

    const int SameColorPicture = 16, SpecialPracticePicture = 17, DaysLed = 2;

    /// Of this visit.
    readonly HashSet<Tip> told = [];

    /// Due now, after another one or without.
    bool IsDue(Tip tip, Tip? after = null) => Tutorial && !told.Contains(tip) && (after == null || told.Contains(after.Value));

    /// She has seen how it goes, and any hand can be chosen.
    bool PlaysFreely => Cards.Section > 1 || Cards.TurnInSection > DaysLed || uiMode == SuccessCardSceneMode.Special;

    SceneObject[] HandObjects => [.. hand.Where(card => card.Object.Active).Select(card => card.Object)];

    void ShowScheduleTips()
    {
        if (!IsDue(Tip.Schedule)) return;
        timeKeeper.UpdateTimeImmediate();
        Tell(Tip.Schedule, [Words("successCardSchedule1"), Parts(timeKeeper.Object), Words("successCardSchedule2")], timeKeeper.CloseSchedule);
    }

    void ShowFirstTurnTips()
    {
        if (IsDue(Tip.FirstTurn) && !PlaysFreely)
            Tell(Tip.FirstTurn, [Parts(HandObjects), Words("successCardFirstTurn1")], PointOut);
    }

    IEnumerator ShowTipsAfterHand()
    {
        if (IsDue(Tip.PointGet, after: Tip.FirstTurn)) yield return Told(Tip.PointGet, [Parts(sceneTotalScore.Object), Words("successCardPointGet1")]);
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
        addCardButton.OpenUnless(PlaysFreely ? null : "SuccessShopLater");
        if (IsDue(Tip.SameColor) && Cards.GetRecommendHandCombination().Count > 1)
            Tell(Tip.SameColor, [Picture(SameColorPicture), Words("successCardSameColor1")], PointOut);
        else if (IsDue(Tip.PracticePartners) && Cards.GetPartnerNow().Count > 1)
            Tell(Tip.PracticePartners, [Parts(practicePartners.Plates), Words("successCardPracticePartners1")]);
        else if (IsDue(Tip.Bomb) && ObjectsOf(card => card.BombCard) is { Length: > 0 } homework)
            Tell(Tip.Bomb, [Parts(homework), Words("successCardBomb1")]);
        else if (IsDue(Tip.Action) && ObjectsOf(card => card.ActionCard) is { Length: > 0 } actions)
            Tell(Tip.Action, [Parts(actions), Words("successCardAction1")]);
        else if (PlaysFreely && addCardButton.Object.ActiveInTree && IsDue(Tip.Shop))
            Tell(Tip.Shop, [Parts(addCardButton.Object), Words("successCardShop1")]);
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
        bool playable = Cards.HandCombinationConfirmation(chosen);
        if (tapped is { IsSelected: true, Model.BombCard: true } && !playable && IsDue(Tip.BombDescription))
            Tell(Tip.BombDescription, [Parts(cardInfo.Object), Words("successCardBombDescription1")]);
        if (PlaysFreely) return;
        if (playable)
        {
            tutorialAdviser.SetComment("successCardAdvice2");
            tutorialAdviser.SetGuideFinger(cardAreaController.ExecutionButtonObject);
        }
        else
        {
            PointOut();
            Run(SetRecommendHandEffect());
        }
    }

    void PointOut() => tutorialAdviser.SetComment(PlaysFreely ? "" : "successCardAdvice1");

    // Until she plays freely, only a good hand can be chosen.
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
        foreach (var card in hand.Where(card => !card.IsSelected)) card.SetTouchBlock(!recommended.Contains(card.Index));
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
