/*
 * The public methods choose a layout and a text, and Play shows the card with them. A start uses
 * the card's own description, the other two a localized text.
 */
using System.Collections;

namespace Quorvin.SuccessCardGame.UI;

/// Announces that a task has begun, was completed, or has expired.
public sealed class SuccessCardTrialAnimator : Component
{
    public IEnumerator PlayTrialStartAnimation(ISuccessPlanningCard card) => Play(card, "Start", card.Description);
    public IEnumerator PlayTrialClearAnimation(ISuccessPlanningCard card) => Play(card, "Clear", Localize.I.Get("SuccessTrialClear"));
    public IEnumerator PlayTrialFailure(ISuccessPlanningCard card) => Play(card, "Failure", Localize.I.Get("SuccessTrialFailure"));

    /// <summary>
    /// The moment completes the layout's name: "Clear" loads Pre_SuccessTrialClear.
    /// </summary>
    IEnumerator Play(ISuccessPlanningCard card, string moment, string? description) =>
        SuccessCardAnimationController.Play<CardImageAnimationController>($"AnimationPrefabs/Success/Pre_SuccessTrial{moment}", Object,
            copy => copy.SetAllCardsToSameImage(card, description));
}
