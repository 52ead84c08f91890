/*
 * Adds up the point effects in a card's negative list by kind and hands the totals, with a flag
 * for intimacy, to a copy of the bomb layout.
 */
using System.Collections;

namespace Quorvin.SuccessCardGame.UI;

/// Animates late homework and its penalty.
public sealed class SuccessCardBombAnimator : Component
{
    public IEnumerator PlayBombExplosionAnimation(ISuccessPlanningCard card)
    {
        // There is no yield here, so the sums are made at the call, not when the enumerator first
        // advances. Two power effects of 10 and 5 give 15.
        var lost = SuccessCardScore.Zero;
        bool sad = false;
        foreach (var effect in card.NegativeEffects)
            switch (effect.Effect)
            {
                case SuccessCardEffectEnum.GetPointPower: lost.Power += effect.value; break;
                case SuccessCardEffectEnum.GetPointSpeed: lost.Speed += effect.value; break;
                case SuccessCardEffectEnum.GetPointTechnique: lost.Technique += effect.value; break;
                // Its presence is enough; the value is not passed on.
                case SuccessCardEffectEnum.IntimacyUp: sad = true; break;
            }
        return SuccessCardAnimationController.Play<HomeworkAnimationController>("AnimationPrefabs/Success/Pre_Success_Bomb", Object,
            copy => copy.Init(card, lost, sad));
    }
}
