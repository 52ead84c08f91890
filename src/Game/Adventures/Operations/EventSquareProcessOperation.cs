/*
 * Plays the square's skit, sends the player's choice to the server and shows the rewards. The
 * square counts as finished only once the response has arrived, so a story broken off can run
 * again.
 */
using System.Collections;
using Quorvin.Dialog.AdventureSkitEventDialog;

namespace Quorvin.Adventure.Operation;

/// A short story in which the player makes a choice.
public sealed class EventSquareProcessOperation : IMapGameCycleOperation
{
    public IEnumerator Play()
    {
        var (journey, square) = (AdventureManager.I, AdventureManager.I.CurrentAdventureSquare!);
        // Null will mean that the player broke off; 0 stays when there is no skit and leads to the
        // default choice.
        int? chosen = 0;
        if (square.SkitId < 1) Log.Error("The event square has no skit");
        else yield return AdventureSkitEventDialog.Ask(AdventureSkitEventDialog.Argument.InitWithAdventurePoint(square.SkitId), choice => chosen = choice);
        if (chosen == null)
        {
            journey.GameCycle.Halt();
            yield break;
        }
        // With 12 chosen, 12 is sent; with 0, the id of the choice 0 row for the square's first
        // content id, or 0 if there is no such row.
        var task = new AdventureSquareEventTask(chosen > 0 ? chosen.Value : GetDefaultChoiceMasterId(square.AdventureSquareContentIds.FirstOrDefault()));
        yield return journey.GameCycle.Request(task, () =>
        {
            square.IsFinished = true;
            journey.SetResource(task.Response!.resource);
        });
        if (task.Response is { } answer) yield return ExecuteCurrentSquareProcessOperation.ShowRewards(answer.rewards);
    }

    /// The choice that counts when a story doesn't ask for one; 0 when there is none.
    public static int GetDefaultChoiceMasterId(int squareContentId) =>
        Manager.Master.AdventureSquareEventChoice.FirstOrDefault(row => row.adventureSquareContentId == squareContentId && row.choice == 0)?.id ?? 0;
}
