namespace Quorvin.Scene.TacticsTree;

/// The animation tells here when it has ended.
public sealed class TacticUnlockAnimationFinishEvent : Component
{
    public event Action? OnFinish;

    /// Called by the animation.
    public void OnEnd()
    {
        var finish = OnFinish;
        OnFinish = null;
        finish?.Invoke();
    }
}
