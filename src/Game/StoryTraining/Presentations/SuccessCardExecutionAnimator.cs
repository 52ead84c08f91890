/*
 * Shows a flying image for the training and special practice cards among the given slots, and
 * hides the images when the sequence ends. A slot number indexes both the hand and the image
 * controllers, so the two must keep the same order. Without an elapsed state that has an original
 * hand, nothing is played.
 */
using System.Collections;

namespace Quorvin.SuccessCardGame.UI;

/// The cards of a played hand fly to the training ground.
public sealed class SuccessCardExecutionAnimator : Component
{
    const string TrainingParameterName = "Nomal", SpecialPracticeParameterName = "Special", StatusOnlyParameterName = "StatusOnly";

    /// One for each slot of the hand.
    [Layout] readonly CardImageAnimationController[] animationControllers = [];

    /// <param name="indexList">Slots of the hand.</param>
    public IEnumerator PlayExecutionCardAnimation(IReadOnlyList<int> indexList)
    {
        if (SuccessCardManager.I.GetElapsedState() is not { OriginHand: { } hand } state) yield break;
        List<CardImageAnimationController> flying = [];
        try
        {
            foreach (int slot in indexList)
            {
                var card = hand[slot]!;
                if (!card.TrainingCard && !card.SpecialPracticeCard) continue;
                var flight = animationControllers[slot];
                // Listed before it is activated, so that the finally block hides it even if a
                // later step throws.
                flying.Add(flight);
                flight.Object.Active = true;
                flight.SetAllCardsToSameImage(card);
                flight.SetSpeed(SuccessCardAnimationController.Diameter);
                bool pleases = state.OriginPractices?.Exists(partner => SuccessPlanningCard.CanGetIntimacyWith(card, partner.CardGroup)) == true;
                // Special practice comes first. A training card gets "Nomal" if at least one
                // practice partner can gain intimacy from it; a null partner list leads to
                // "StatusOnly".
                flight.SetTrigger(card.SpecialPracticeCard ? SpecialPracticeParameterName : pleases ? TrainingParameterName : StatusOnlyParameterName);
            }
            yield return null;
            // The flights have all been started by now and run together, so these waits last about
            // as long as the slowest flight, not their sum.
            foreach (var flight in flying) yield return flight.WaitForShare(1);
        }
        finally { flying.ForEach(flight => flight.Object.Active = false); }
    }
}
