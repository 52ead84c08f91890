using System.Numerics;

namespace Quorvin.GUI;

public static class RectExtensions
{
    /// The center of the box on the reference screen, regardless of the pivot.
    public static Vector2 ScreenCenter(this Rect rect) => rect.ToScreen(rect.Size * (new Vector2(0.5f) - rect.Pivot));
}
