using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

static class SkiaValues
{
    public static SKMatrix ToSkia(this in Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);

    public static void PlayOn(this SKPicture picture, SKCanvas canvas) => canvas.DrawPicture(picture);

    /// The image as a shader that reads between its pixels.
    public static SKShader ToSmoothShader(this SKImage image, in SKMatrix place) =>
        image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear), place);
}
