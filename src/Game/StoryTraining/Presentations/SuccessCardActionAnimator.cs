/*
 * Turns what a card does into a sequence of prefab animations below this object.
 * PlayActionAnimation reads the effects of the action card and plays them in the card's order,
 * with Discarded deciding which cards vanish and why. The other methods each play one animation,
 * mostly through Play, which puts the same card on all images of a layout. An optional callback
 * lets the caller update its display while the animation runs.
 */
using System.Collections;

namespace Quorvin.SuccessCardGame.UI;

/// Animates cards with an effect, and cards that are added, removed or changed.
public sealed class SuccessCardActionAnimator : Component
{
    const string Folder = "AnimationPrefabs/Success/";

    /// The first card of a hand is announced.
    public IEnumerator PlayActionSetUpAnimation(ISuccessPlanningCard card) => Play("Pre_Success_CardSetUp", card);

    /// Plays all effects of a hand's action one after another. Tokens of bonds come last.
    public IEnumerator PlayActionAnimation(IReadOnlyList<ISuccessPlanningCard> hand)
    {
        // Throws if the hand holds nothing but training cards, so call this only for a hand with
        // an action, task or homework.
        var action = hand.First(card => !card.TrainingCard);
        // Summed up before the effects play, but shown after them.
        var bonds = new SuccessBondsEvidence(
            Sum(action, SuccessCardEffectEnum.GetBondsEvidencePower), Sum(action, SuccessCardEffectEnum.GetBondsEvidenceSpeed),
            Sum(action, SuccessCardEffectEnum.GetBondsEvidenceTechnique));
        // Homework without a discard effect gets its farewell here. Homework that has one is
        // handled by Discarded with the same text, so it would otherwise be shown twice.
        if (action.BombCard && action.PositiveEffects.All(effect => effect.Effect != SuccessCardEffectEnum.Discard))
            yield return Play("Pre_SuccessTrialClear", action, Localize.I.Get("SuccessDiscardBomb"));
        foreach (var effect in action.PositiveEffects)
            switch (effect.Effect)
            {
                // A shuffle with the value 1 plays nothing. Effects without a case here are passed
                // over silently.
                case SuccessCardEffectEnum.Shuffle when effect.value != 1: yield return SuccessCardAnimationController.Play($"{Folder}Pre_Success_Shuffle",
                    Object); break;
                // A card that a task discards has no animation of its own.
                case SuccessCardEffectEnum.Discard when !action.TrialCard:
                    foreach (var (card, reason) in Discarded(hand, action, effect.value)) yield return PlayDiscardCardAnimation(card, reason);
                    break;
            }
        if (bonds.Exists())
            yield return SuccessCardAnimationController.Play<SuccessEvidenceAnimationController>($"{Folder}Pre_Success_BondsEvidence", Object,
                copy => copy.Init(bonds));
    }

    /// <param name="updateCardCallback">Runs when the card is in the deck.</param>
    public IEnumerator PlayAddCardAnimation(ISuccessPlanningCard card, Action? updateCardCallback = null) =>
        Play("Pre_Success_AddCard", card, null, updateCardCallback, 0.75f);

    public IEnumerator PlayPenaltyAddCardAnimation(ISuccessPlanningCard card, Action updateCardCallback) =>
        Play("Pre_Success_PenaltyAddCard", card, null, updateCardCallback, 0.53f);

    public IEnumerator PlayDiscardCardAnimation(ISuccessPlanningCard card, string reason) => Play("Pre_Success_Disappear", card, reason);

    /// <summary>
    /// The images are set in the order before, after. The callback is meant to swap the card in the
    /// display while the animation covers the change.
    /// </summary>
    public IEnumerator PlayChangeCardAnimation(ISuccessPlanningCard before, ISuccessPlanningCard after, Action updateCardCallback, string description) =>
        SuccessCardAnimationController.Play<CardImageAnimationController>($"{Folder}Pre_Success_CardLevelUp", Object,
            copy => copy.SetCardImages([before, after], description), updateCardCallback, 0.7f);

    public IEnumerator PlayDeckResetAnimation() => SuccessCardAnimationController.Play($"{Folder}Pre_Success_DeckReset", Object);

    IEnumerator Play(string layout, ISuccessPlanningCard card, string? description = null, Action? callback = null, float moment = 0) =>
        SuccessCardAnimationController.Play<CardImageAnimationController>(Folder + layout, Object, copy => copy.SetAllCardsToSameImage(card, description),
            callback, moment);

    /// <summary>
    /// A card may list the same effect more than once: values of 2 and 3 give 5. Without the effect
    /// the sum is 0.
    /// </summary>
    static int Sum(ISuccessPlanningCard card, SuccessCardEffectEnum effect) => card.PositiveEffects.Where(row => row.Effect == effect).Sum(row => row.value);

    /// <param name="whom">0 for a card of the hand and the action itself, 1 for only that card, 2 for only the action.</param>
    static IEnumerable<(ISuccessPlanningCard, string)> Discarded(IReadOnlyList<ISuccessPlanningCard> hand, ISuccessPlanningCard action, int whom)
    {
        // As this is an iterator, the exception comes when the result is enumerated, not at the
        // call.
        if (whom is < 0 or > 2) throw new ArgumentOutOfRangeException("An action card discards what isn't there", new ArgumentException("UnknownEffectValue"));
        // Skips the action in the first place and takes the first card that isn't protected. A
        // card without effects counts as unprotected. If all are protected, there is no target.
        var target = hand.Skip(1).FirstOrDefault(card => card.PositiveEffects.All(effect => effect.Effect != SuccessCardEffectEnum.ProtectDiscard));
        // With 0 the target goes first and the action follows; with 1 and no target, nothing is
        // discarded.
        if (whom < 2 && target != null) yield return (target, Localize.I.Get("SuccessDiscardByAction"));
        if (whom != 1) yield return (action, Localize.I.Get(action.BombCard ? "SuccessDiscardBomb" : "SuccessDiscardBySelf"));
    }
}
