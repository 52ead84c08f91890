/*
 * Reports the end square to the server and stores the outcome in the journey. A non-zero EndingId
 * closes the map with that ending; 0 closes it without one and sets the next map's squares, or an
 * empty list if the response has none.
 */
using System.Collections;

namespace Quorvin.Adventure.Operation;

/// The end of a map: either an ending or the next map.
public sealed class ClearSquareProcessOperation : IMapGameCycleOperation
{
    public IEnumerator Play()
    {
        var (journey, square, task) = (AdventureManager.I, AdventureManager.I.CurrentAdventureSquare!, new AdventureSquareClearTask());
        yield return journey.GameCycle.Request(task, () =>
        {
            square.IsFinished = true;
            if (square.EndingId != 0) journey.ClearMap(new(square.EndingId, task.Response!.ending));
            else
            {
                journey.ClearMap(null);
                journey.SetSquares(task.Response!.next?.squares ?? []);
            }
        });
        // With an ending set, this dialog is skipped; without a cancel button, it offers no way
        // but onward.
        if (journey is { IsMapClear: true, Ending: null }) yield return OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get("JourneyNextMap"),
            description = Localize.I.Get("JourneyNextMapWords"),
            okButton = OkCancelDialog.ButtonParameter.Submit(Localize.I.Get("JourneyGoOn")),
            cancelButton = null,
        });
    }
}
