/*
 * Switches two groups of objects in opposite directions, then tells the listeners, even when the
 * state is the same as before.
 */
namespace Quorvin.GUI;

/// Shows one of two sets of objects.
public sealed class ToggleActiveObjects : Component
{
    [Layout] readonly SceneObject[] onObjects = [], offObjects = [];

    public event Action<bool>? OnStateChange;

    public void SetActiveState(bool onState)
    {
        foreach (var thing in onObjects) thing.Active = onState;
        foreach (var thing in offObjects) thing.Active = !onState;
        OnStateChange?.Invoke(onState);
    }
}
