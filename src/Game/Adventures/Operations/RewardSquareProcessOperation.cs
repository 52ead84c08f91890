/*
 * Requests the current square's reward, marks the square finished and updates the resources when
 * the response arrives, then shows the items.
 */
using System.Collections;

namespace Quorvin.Adventure.Operation;

/// Gives the company the items on the square.
public sealed class RewardSquareProcessOperation : IMapGameCycleOperation
{
    public IEnumerator Play()
    {
        var (journey, square, task) = (AdventureManager.I, AdventureManager.I.CurrentAdventureSquare!, new AdventureSquareRewardTask());
        yield return journey.GameCycle.Request(task, () =>
        {
            square.IsFinished = true;
            journey.SetResource(task.Response!.resource);
        });
        // Without a response nothing is shown and the square stays unfinished.
        if (task.Response is { } answer) yield return ExecuteCurrentSquareProcessOperation.ShowRewards(answer.rewards);
    }
}
