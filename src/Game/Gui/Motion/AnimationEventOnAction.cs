namespace Quorvin.GUI;

/// Lets code hear the events of an animation.
public sealed class AnimationEventOnAction : Component
{
    /// Handlers add up.
    public event Action<string>? OnEvent;

    public void PlayAction(string state) => OnEvent?.Invoke(state);
}
