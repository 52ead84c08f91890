namespace Quorvin;

/// Is in one of several named states at a time.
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

    /// None before the first transition, and after one to an unknown name.
    public TState? CurrentState => states.GetValueOrDefault(CurrentStateName);

    /// A transition that a state asks for while another runs comes after it.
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

    /// The owner calls this in every frame.
    public void Update() => CurrentState?.OnUpdate();
}
