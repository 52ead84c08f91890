/*
 * Turns a vector about a center, by default the origin: (1, 0) by 90 gives about (0, 1).
 */
using System.Numerics;

namespace Quorvin;

public static class VectorExtension
{
    /// Against the clock, in degrees.
    public static Vector2 Rotate(this Vector2 target, float angle, Vector2 center = default) =>
        Vector2.Transform(target, Matrix3x2.CreateRotation(angle * MathF.PI / 180, center));
}
