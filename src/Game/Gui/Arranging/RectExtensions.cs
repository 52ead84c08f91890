using System.Numerics;

namespace Quorvin.GUI;

public static class RectExtensions
{
    /// The middle of the box on the reference screen, wherever the pivot is.
    public static Vector2 ScreenCentre(this Rect rect) => rect.ToScreen(rect.Size * (new Vector2(0.5f) - rect.Pivot));
}
