/*
 * Collects color stops in two parallel lists, and builds a Skia shader from them with the colors
 * of the pen in use.
 */
using SkiaSharp;

namespace Quorvin.Characters;

/// A gradient along a line or, with a radius, around a point.
sealed record Gradient(SKPoint From, SKPoint To, float Radius)
{
    readonly List<Ink> inks = [];
    readonly List<float> offsets = [];

    public void Add(Ink ink, float offset)
    {
        inks.Add(ink);
        offsets.Add(offset);
    }

    public SKShader In(Pen pen)
    {
        var run = inks.ConvertAll(pen.Of).ToArray();
        // A positive radius makes From the center and leaves To unused.
        return Radius > 0
            ? SKShader.CreateRadialGradient(From, Radius, run, [.. offsets], SKShaderTileMode.Clamp)
            : SKShader.CreateLinearGradient(From, To, run, [.. offsets], SKShaderTileMode.Clamp);
    }
}
