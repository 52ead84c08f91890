/*
 * Prepares three point counters and lets them run at the same time after a short delay. Show fills
 * them before Begin, because Begin starts Play at once. A skip sends the counters to their last
 * frame.
 */
using System.Collections;
using Quorvin.SuccessCardGame;

namespace Quorvin.Dirarorev;

/// The points of all three kinds, with their changes.
public sealed class DirarorevRewardPointManager : RewardPresentation
{
    const float ReadyDelay = 0.8f;

    [Layout] readonly DirarorevRewardPointController pointControllerPower = null!, pointControllerSpeed = null!, pointControllerTechnique = null!;

    DirarorevRewardPointController[] Controllers => [pointControllerSpeed, pointControllerTechnique, pointControllerPower];

    public void Show(SuccessCardScore current, SuccessCardScore reward, Action onFinishDelegate)
    {
        pointControllerPower.Prepare(current.Power, reward.Power);
        pointControllerSpeed.Prepare(current.Speed, reward.Speed);
        pointControllerTechnique.Prepare(current.Technique, reward.Technique);
        Begin(onFinishDelegate);
    }

    protected override IEnumerator Play()
    {
        yield return Wait.Seconds(ReadyDelay);
        // ToArray starts all three before the first wait. Without it, the lazy Select would start
        // a counter only when the one before has finished.
        foreach (var sequence in Controllers.Select(controller => Run(controller.Fire())).ToArray()) yield return sequence;
    }

    protected override void ShowLastScreen()
    {
        foreach (var controller in Controllers) controller.SkipToLastFrame();
    }
}
