/*
 * Sends the selected square to the server and makes the one it answers with current.
 * WaitUntilTapNextSquareOperation has to run first, since SelectedSquare must not be null here.
 */
using System.Collections;
using Quorvin.Scene.OrivelleAdventure.Map;

namespace Quorvin.Adventure.Operation;

public sealed class RequestMoveToNextSquareOperation(MapView mapView) : IMapGameCycleOperation
{
    public IEnumerator Play()
    {
        var (journey, task) = (AdventureManager.I, new AdventureSquareMoveTask(mapView.SelectedSquare!.Id));
        yield return journey.GameCycle.Request(task, () =>
        {
            journey.SetCurrentSquareId(task.Response!.currentAdventureSquareId);
            journey.SetCurrentSquareInfo(task.Response.square);
        });
        if (task.Response != null) yield return mapView.RefreshClearSquareSprite();
        // Done without a response too, so that the next wait needs a new tap.
        mapView.ResetSelectedSquare();
    }
}
