/*
 * Runs in two passes, told apart by MatchResultInfo. Without a result it fetches the opponent,
 * opens the match dialog and halts the cycle; with one it finishes the square and takes over the
 * resources, with no request.
 */
using System.Collections;
using Quorvin.Dialog.AdventureMatchEventDialog;

namespace Quorvin.Adventure.Operation;

/// Plays a match. The match leads to other screens; afterwards this step runs again with the result.
public sealed class MatchSquareProcessOperation : IMapGameCycleOperation
{
    public IEnumerator Play()
    {
        if (AdventureManager.I.MatchResultInfo is { } result) PlayResult(result);
        else yield return PlayMatch();
    }

    public static IEnumerator PlayMatch()
    {
        var journey = AdventureManager.I;
        var task = new AdventureEnemyOrderTask();
        yield return journey.GameCycle.Request(task, () => { });
        if (task.Response == null) yield break;
        yield return AdventureMatchEventDialog.Ask(new()
        {
            playerTeam = journey.MakeTeam(),
            matchDetail = task.Response,
            matchDescription = journey.CurrentAdventureSquare!.MatchDescription,
        });
        // The cycle must not go on to the next step while the square has no result.
        journey.GameCycle.Halt();
    }

    static void PlayResult(AdventureMatchResultInfo result)
    {
        var journey = AdventureManager.I;
        journey.CurrentAdventureSquare!.IsFinished = true;
        journey.SetResource(result.resource);
        // ExecuteCurrentSquareProcessOperation runs even a finished square while a result is set,
        // so leaving it would play this step again.
        journey.MatchResultInfo = null;
    }
}
