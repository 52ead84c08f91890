/*
 * Hides each pixel until Amount has passed its place in an order from 0 to 1. Order draws these
 * places as a gradient or a stretched pattern, black first. Show gives them to the Edge shader,
 * which all masks share, so it sets every value again before Over.
 */
using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// Shows a part of the picture with a soft edge that moves over the box of its object.
public sealed class SoftMask : Effect
{
    static readonly SKColor[] Course = [SKColors.Black, SKColors.White];

    /// <summary>
    /// With shown 0.5 and softness 0.2, edge is 0.6 - order: places up to 0.4 are whole, those from
    /// 0.6 on hidden. The factor 1 + softness makes even place 1 whole once shown is 1.
    /// </summary>
    static readonly Shader Edge = new("""
        uniform shader order;
        uniform half shown, softness;
        half4 main(float2 at) {
            half edge = shown * (1 + softness) - order.eval(at).r;
            return seen.eval(at) * smoothstep(0, 1, edge / softness);
        }
        """);

    [Layout] public float Amount { get; set => Set(ref field, value); } = 1;
    [Layout] public float Softness { get; set => Set(ref field, value); } = 0.2f;
    [Layout] public Sweep From { get; set => Set(ref field, value); }

    /// A pattern instead of a sweep: dark areas appear first, light ones last.
    [Layout] public Picture? Pattern { get; set => Set(ref field, value); }

    protected internal override bool Changes => Amount < 1;

    protected internal override EffectPicture Show(EffectPicture seen)
    {
        using var order = Order(seen.Size);
        Edge.Shaders["order"] = order;
        Edge.Values["shown"] = Amount;
        // The shader divides by this, so it must stay above 0.
        Edge.Values["softness"] = Math.Max(0.001f, Softness);
        return Edge.Over(seen);
    }

    SKShader Order(Vector2 size)
    {
        var (w, h) = (size.X, size.Y);
        if (Pattern?.ImageFor(size) is { } pattern)
            return pattern.ToSmoothShader(SKMatrix.CreateScale(w / pattern.Width, h / pattern.Height));
        SKShader Line(float x, float y, float toX, float toY) => SKShader.CreateLinearGradient(new(x, y), new(toX, toY), Course, SKShaderTileMode.Clamp);
        // Half the diagonal as radius lets white just reach the corners. The turn by -90 degrees
        // starts the sweep at the top.
        return From switch
        {
            Sweep.Middle => SKShader.CreateRadialGradient(new(w / 2, h / 2), MathF.Sqrt(w * w + h * h) / 2, Course, SKShaderTileMode.Clamp),
            Sweep.Clockwise => SKShader.CreateSweepGradient(new(w / 2, h / 2), Course, null, SKMatrix.CreateRotationDegrees(-90, w / 2, h / 2)),
            Sweep.Left => Line(0, 0, w, 0),
            Sweep.Right => Line(w, 0, 0, 0),
            Sweep.Top => Line(0, 0, 0, h),
            _ => Line(0, h, 0, 0),
        };
    }
}
