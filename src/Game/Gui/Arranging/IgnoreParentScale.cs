using System.Numerics;

namespace Quorvin.GUI;

/// Keeps its object at one size on the screen, whatever its parents are scaled to.
public sealed class IgnoreParentScale : Component
{
    [Layout] readonly Vector2 defaultScale = Vector2.One;
    [Layout] readonly bool everyUpate;

    protected override void OnStarted() => Apply();

    protected override void OnFrame()
    {
        if (everyUpate) Apply();
    }

    void Apply()
    {
        var parents = Vector2.One;
        for (var up = Object.Parent; up != null; up = up.Parent) parents *= up.Rect.Scale;
        if (parents.X != 0 && parents.Y != 0) Rect.Scale = defaultScale / parents;
    }
}
