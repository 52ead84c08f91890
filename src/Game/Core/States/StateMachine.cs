namespace Quorvin;

/// A machine with several named states, one of which is active.
public sealed class StateMachine<TState, TContext> where TState : class, IStateMachineState<TState, TContext>
{
    readonly Dictionary<string, TState> states;
    readonly Queue<string> transitions = [];
    bool isTransitioning;

    public StateMachine(Dictionary<string, TState> states, TContext context)
    {
        this.states = states;
        foreach (var state in states.Values) (state.StateMachine, state.Context) = (this, context);
    }

    public string PreviousStateName { get; private set; } = "";
    public string CurrentStateName { get; private set; } = "";

    /// Null before the first transition, and after one to an unknown name.
    public TState? CurrentState => states.GetValueOrDefault(CurrentStateName);

    /// A transition that is requested during another one runs after it.
    public void Transit(string nextStateName)
    {
        ArgumentNullException.ThrowIfNull(nextStateName);
        transitions.Enqueue(nextStateName);
        if (isTransitioning) return;
        isTransitioning = true;
        try
        {
            while (transitions.TryDequeue(out string? next))
            {
                CurrentState?.OnExit();
                (PreviousStateName, CurrentStateName) = (CurrentStateName, next);
                CurrentState?.OnEnter();
            }
        }
        finally { isTransitioning = false; }
    }

    /// The owner has to call this every frame.
    public void Update() => CurrentState?.OnUpdate();
}
