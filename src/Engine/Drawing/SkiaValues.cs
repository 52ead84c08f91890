using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

static class SkiaValues
{
    public static SKMatrix ToSkia(this in Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);

    /// The box around a transformed box. This is needed for everything that moves in each frame, and Skia takes several times as
    /// long.
    public static SKRect MapRect(this in Matrix3x2 m, in SKRect box)
    {
        if (m is not { M12: 0, M21: 0 }) return m.ToSkia().MapRect(box);
        var (left, right) = (box.Left * m.M11 + m.M31, box.Right * m.M11 + m.M31);
        var (top, bottom) = (box.Top * m.M22 + m.M32, box.Bottom * m.M22 + m.M32);
        return new(Math.Min(left, right), Math.Min(top, bottom), Math.Max(left, right), Math.Max(top, bottom));
    }

    public static void PlayOn(this SKPicture picture, SKCanvas canvas) => canvas.DrawPicture(picture);

    /// The image as a shader that reads between its pixels.
    public static SKShader ToSmoothShader(this SKImage image, in SKMatrix place) =>
        image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear), place);
}
