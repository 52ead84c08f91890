namespace Quorvin.Match.Game.Play;

using System.Numerics;

/// The perspective of the field as seen from behind home plate: closer to the horizon means farther away and smaller.
static class Depth
{
    public static readonly Vector2 Plate = new(640, -535);

    const float Horizon = -158, Middle = 640;

    /// How much larger a figure is at one point than at the other.
    public static float Growth(Vector2 here, Vector2 there) => (Horizon - there.Y) / (Horizon - here.Y);

    /// A point on a straight line over the ground, for movement at a steady pace.
    public static Vector2 Between(Vector2 from, Vector2 to, float share)
    {
        float start = 1 / (Horizon - from.Y), end = 1 / (Horizon - to.Y), far = float.Lerp(start, end, share);
        return new(Middle + float.Lerp((from.X - Middle) * start, (to.X - Middle) * end, share) / far, Horizon - 1 / far);
    }
}
