/*
 * Highlights the squares that can come next and holds the cycle until one is chosen and, if
 * CheckMoveSquare is on, confirmed. The choice stays in mapView.SelectedSquare for
 * RequestMoveToNextSquareOperation, which clears it.
 */
using System.Collections;
using Quorvin.Scene.OrivelleAdventure.Map;

namespace Quorvin.Adventure.Operation;

/// Waits until the player has chosen the next square.
public sealed class WaitUntilTapNextSquareOperation(MapView mapView) : IMapGameCycleOperation
{
    public IEnumerator Play()
    {
        mapView.HighLightNextSquare();
        bool confirmed = false;
        while (!confirmed)
        {
            yield return Wait.Until(() => mapView.SelectedSquare != null);
            confirmed = !AdventureSetting.CheckMoveSquare;
            if (confirmed) break;
            yield return OkCancelDialog.Ask(Question(mapView.SelectedSquare!), goes => confirmed = goes);
            // Otherwise the wait above would end at once with the refused square, and the question
            // would come back without a new tap.
            if (!confirmed) mapView.ResetSelectedSquare();
        }
        mapView.ResetHighLight();
    }

    static OkCancelDialog.Argument Question(Square square) => new()
    {
        title = Localize.I.Get("OrivelleAdventureMoveToNextSquareTitle"),
        description = Localize.I.Format("OrivelleAdventureMoveToNextSquareBody", Localize.I.Get($"SquareType{square.PlayerAdventureSquare!.Category}")),
        okButton = OkCancelDialog.ButtonParameter.Submit(Localize.I.Get("Ok")),
    };
}
