using System.Numerics;

namespace Quorvin.Engine;

/// The reference screen for all positions. The window scales it as a whole.
public static class Screen
{
    public const float Width = 1280, Height = 720;
    public static readonly Vector2 Size = new(Width, Height);

    public static bool Contains(Vector2 point) => point.X >= 0 && point.Y >= 0 && point.X <= Width && point.Y <= Height;

    /// Converts between y upwards, as in code, and y downwards, as in drawing.
    public static Vector2 Flip(Vector2 point) => new(point.X, Height - point.Y);
}
