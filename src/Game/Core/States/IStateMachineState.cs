/*
 * Defines what StateMachine needs from a state: its constructor sets both properties before it
 * calls OnEnter, OnUpdate or OnExit.
 */
namespace Quorvin;

public interface IStateMachineState<TState, TContext> where TState : class, IStateMachineState<TState, TContext>
{
    StateMachine<TState, TContext> StateMachine { set; }
    TContext Context { set; }

    void OnEnter();
    void OnUpdate();
    void OnExit();
}
