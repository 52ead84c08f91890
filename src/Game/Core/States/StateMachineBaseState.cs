namespace Quorvin;

/// A base class for states. The machine sets itself and the shared data.
public abstract class StateMachineBaseState<TState, TContext> : IStateMachineState<TState, TContext>
    where TState : class, IStateMachineState<TState, TContext>
{
    public virtual StateMachine<TState, TContext> StateMachine { get; set; } = null!;
    public virtual TContext Context { get; set; } = default!;

    public virtual void OnEnter() { }
    public virtual void OnUpdate() { }
    public virtual void OnExit() { }
}
