/*
 * Gives the journey's game cycle its screen: map set-up, turns and the three outcomes are hooked
 * into the MapGameCycle of AdventureManager, and Execute runs that cycle. A turn first processes
 * the square the player stands on, then lifts the mask until a next square is tapped, requests the
 * move and refreshes the pin. The cycle belongs to the manager and not to this component, so the
 * handlers added in OnCreated are removed in OnDestroyed.
 */
using System.Collections;
using Quorvin.Adventure;
using Quorvin.Adventure.Operation;
using Quorvin.Scene.OrivelleAdventure.Map;

namespace Quorvin.Scene.OrivelleAdventure.UI;

/// Plays the journey on the map's screen, turn by turn.
public sealed class MapGameCycleExecutor : Component
{
    [Layout] readonly MapView mapView = null!;

    /// Covers everything, except while the player chooses a square.
    [Layout] readonly SceneObject mask = null!;

    Sequence? cycle;

    static MapGameCycle Cycle => AdventureManager.I.GameCycle;

    public bool IsMasked => mask.Active;

    protected override void OnCreated()
    {
        // Masked from the start, until the first turn asks for a square.
        mask.Active = true;
        Cycle.InitMap += InitMap;
        Cycle.ProcessTurn += ProcessTurn;
        Cycle.OnMapClear += OnMapClear;
        Cycle.OnGameClear += OnGameClear;
        Cycle.OnGameOver += OnGameOver;
    }

    protected override void OnDestroyed()
    {
        Cycle.InitMap -= InitMap;
        Cycle.ProcessTurn -= ProcessTurn;
        Cycle.OnMapClear -= OnMapClear;
        Cycle.OnGameClear -= OnGameClear;
        Cycle.OnGameOver -= OnGameOver;
    }

    public void Execute()
    {
        // Stops a cycle that is still running, because two at once would both play the same turns.
        cycle?.Stop();
        cycle = Run(Cycle.PlayGameCycle());
    }

    IEnumerator InitMap()
    {
        AdventureManager.I.InitMap();
        mapView.CreateMap();
        mapView.Refresh();
        yield return null;
        yield return mapView.RefreshPin();
        yield return mapView.RefreshScroll();
    }

    IEnumerator ProcessTurn()
    {
        // Without a current square there is nothing to process, and the turn goes straight to the
        // choice of the next one.
        if (AdventureManager.I.CurrentAdventureSquare != null)
        {
            yield return new ExecuteCurrentSquareProcessOperation().Play();
            // When the square has ended the cycle, the turn stops here with the mask still on.
            if (!Cycle.GoesOn) yield break;
            // When this map is cleared, the manager already holds the next one.
            if (!AdventureManager.I.IsMapClear)
            {
                mapView.Refresh();
                yield return mapView.RefreshScroll();
            }
            // After a cleared map or a lost journey there is no next square to choose on this map,
            // so the turn ends before the wait for a tap.
            if (AdventureManager.I.IsMapClear || AdventureManager.I.IsGameOver)
            {
                mask.Active = false;
                yield break;
            }
        }
        mask.Active = false;
        yield return new WaitUntilTapNextSquareOperation(mapView).Play();
        // Masked again before the request, so that no other square can be tapped while the move is
        // under way.
        mask.Active = true;
        yield return new RequestMoveToNextSquareOperation(mapView).Play();
        yield return mapView.RefreshPin();
    }

    static void OnMapClear() => OrivelleAdventureMapScene.ChangeScene();

    static void OnGameClear()
    {
        Log.Info("The journey is won");
        OrivelleAdventureMapScene.CurrentInstance?.ShowOverlayView(ViewType.GameClear);
    }

    static void OnGameOver()
    {
        Log.Info("The journey is lost");
        OrivelleAdventureMapScene.CurrentInstance?.ShowOverlayView(ViewType.GameOver);
    }
}
