namespace Quorvin.Scene.Stair;

/// One view of the steps. All of its objects are below its root.
public abstract class BaseViewState(SceneObject root) : StateMachineBaseState<BaseViewState, Context>
{
    protected const string HubBgm = "bgm_047";

    protected SceneObject Root => root;

    public virtual bool IsReady => true;

    public override void OnEnter() => root.Active = true;
    public override void OnExit() => root.Active = false;

    /// Called when another view opens behind a loading screen.
    public virtual void OnTransit() { }
}
