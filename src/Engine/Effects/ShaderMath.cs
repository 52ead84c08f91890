/*
 * Computes on eight numbers at once, lane by lane and without state, so one call serves eight
 * pixels.
 */
using System.Runtime.Intrinsics;
using Lanes = System.Runtime.Intrinsics.Vector256<float>;

namespace Quorvin.Engine;

/// The functions that shaders can call, by these names.
static class ShaderMath
{
    public static Lanes Sin(Lanes x) => Vector256.Sin(x);
    public static Lanes Cos(Lanes x) => Vector256.Cos(x);
    public static Lanes Abs(Lanes x) => Vector256.Abs(x);
    public static Lanes Min(Lanes x, Lanes y) => Vector256.Min(x, y);
    public static Lanes Max(Lanes x, Lanes y) => Vector256.Max(x, y);
    public static Lanes Clamp(Lanes x, Lanes least, Lanes most) => Vector256.Clamp(x, least, most);
    /// <summary>
    /// The share isn't clamped, so one outside 0 to 1 goes past the ends.
    /// </summary>
    public static Lanes Mix(Lanes from, Lanes to, Lanes share) => from + (to - from) * share;

    public static Lanes Smoothstep(Lanes from, Lanes to, Lanes x)
    {
        var share = Vector256.Clamp((x - from) / (to - from), Lanes.Zero, Lanes.One);
        // A share of 0.25 becomes 0.0625 * 2.5 = 0.15625.
        return share * share * (Vector256.Create(3f) - share - share);
    }
}
