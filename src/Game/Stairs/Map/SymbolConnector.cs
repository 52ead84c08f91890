namespace Quorvin.Scene.Stair;

/// The road between two symbols, drawn in a different color as far as the player has come.
public sealed class SymbolConnector : Component
{
    [Layout] readonly Image onImage = null!;

    /// 0 to 1.
    public float ProgressValue { get => onImage.Amount; set => onImage.Amount = Math.Clamp(value, 0, 1); }

    /// Both symbols must have their final positions.
    public void Set(Rect fromRect, Rect toRect, float progress)
    {
        var parent = Object.Parent!.Rect;
        var way = parent.ToLocal(toRect.ScreenPosition) - parent.ToLocal(fromRect.ScreenPosition);
        Rect.Width = way.Length();
        Rect.Rotation = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
        Rect.ScreenPosition = fromRect.ScreenPosition;
        ProgressValue = progress;
    }
}
