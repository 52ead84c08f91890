using System.Collections;
using Quorvin.Adventure.Operation;

namespace Quorvin.Adventure;

/// The course of a journey: packing, the first companions, then one map after another, turn by
/// turn. It keeps no state of its own, so it can resume at any point.
public sealed class MapGameCycle
{
    public enum AdventureMapCycleState { Unknown, SetUp, FirstScout, InPlay, MapClear, GameClear, GameOver }

    bool halted;

    public event Func<IEnumerator>? InitMap, ProcessTurn;
    public event Action? OnMapClear, OnGameClear, OnGameOver;

    /// An arrival also counts when the company has no spirits left.
    public static AdventureMapCycleState CurrentState
    {
        get
        {
            var journey = AdventureManager.I;
            return journey.CurrentState switch
            {
                AdventureState.SetUp => AdventureMapCycleState.SetUp,
                AdventureState.FirstScout => AdventureMapCycleState.FirstScout,
                _ when journey.IsMapClear => journey.Ending != null ? AdventureMapCycleState.GameClear : AdventureMapCycleState.MapClear,
                _ => journey.IsGameOver ? AdventureMapCycleState.GameOver : AdventureMapCycleState.InPlay,
            };
        }
    }

    /// The server or the player gave no answer: the cycle stops until it is started again.
    public void Halt() => halted = true;

    public IEnumerator PlayGameCycle()
    {
        halted = false;
        if (CurrentState == AdventureMapCycleState.SetUp) yield return new SelectSupportItemsToBringOperation().Play();
        if (CurrentState == AdventureMapCycleState.FirstScout)
        {
            yield return new FirstScoutOperation().Play();
            yield break;
        }
        while (!halted && CurrentState != AdventureMapCycleState.SetUp)
        {
            yield return PlayMapCycle();
            if (halted) yield break;
            if (End(CurrentState) is not { } end) continue;
            end();
            yield break;
        }
    }

    Action? End(AdventureMapCycleState state) => state switch
    {
        AdventureMapCycleState.MapClear => () => OnMapClear?.Invoke(),
        AdventureMapCycleState.GameClear => () => OnGameClear?.Invoke(),
        AdventureMapCycleState.GameOver => () => OnGameOver?.Invoke(),
        _ => null,
    };

    public IEnumerator PlayMapCycle()
    {
        yield return InitMap?.Invoke();
        do yield return ProcessTurn?.Invoke();
        while (!halted && End(CurrentState) == null);
    }

    /// Sends a request. Without an answer the cycle halts.
    public IEnumerator Request(ApiTask task, Action then)
    {
        var request = new TaskListInfo(task);
        yield return NetworkManager.I.RequestSerialAsync(request);
        if (request.Success) then();
        else Halt();
    }

    /// Whether every step so far has received its answer.
    public bool GoesOn => !halted;
}
