using System.Numerics;

namespace Quorvin.GUI;

/// Scales its object to the width of its parent, so that one drawing serves cards of all sizes.
public sealed class ScaleToWidth : Component
{
    protected override void OnEnabled() => Follow();
    protected override void OnLateFrame() => Follow();

    void Follow() => Rect.Scale = new Vector2(Object.Parent!.Rect.Width / Rect.Width);
}
