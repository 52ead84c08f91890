namespace Quorvin.GUI.TownMap;

/// Follows another object more slowly, like something further away.
public sealed class ConstrainLocalPosition : Component
{
    [Layout] readonly float factor;
    [Layout] readonly SceneObject target = null!;

    protected override void OnLateFrame() => Rect.Position = target.Rect.Position * factor;
}
