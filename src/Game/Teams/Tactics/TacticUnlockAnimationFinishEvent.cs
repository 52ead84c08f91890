namespace Quorvin.Scene.TacticsTree;

/// Called by the animation at its end.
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
