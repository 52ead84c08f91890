namespace Quorvin.GUI;

/// Lets code handle the events of an animation.
public sealed class AnimationEventOnAction : Component
{
    /// Several handlers can be added.
    public event Action<string>? OnEvent;

    public void PlayAction(string state) => OnEvent?.Invoke(state);
}
