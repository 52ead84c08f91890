using System.Numerics;

namespace Quorvin.GUI;

/// Keeps parts of its screen out of the first day, which has enough to take in. Their own features switch them on and off.
public sealed class FromSecondDay : Component
{
    [Layout] readonly SceneObject[] later = [];

    protected override void OnEnabled()
    {
        foreach (var part in later) part.Rect.Scale = Player.User.User is { IsOnFirstDay: true } ? Vector2.Zero : Vector2.One;
    }
}
