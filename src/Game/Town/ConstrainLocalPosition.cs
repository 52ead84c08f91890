namespace Quorvin.GUI.TownMap;

/// Follows something else and lags behind, as what lies farther away does.
public sealed class ConstrainLocalPosition : Component
{
    [Layout] readonly float factor;
    [Layout] readonly SceneObject target = null!;

    protected override void OnLateFrame() => Rect.Position = target.Rect.Position * factor;
}
