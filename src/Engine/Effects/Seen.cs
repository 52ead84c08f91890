using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// The picture that an effect works on. Units are those of the object's box, with 0, 0 at its upper left.
/// <param name="Frame">Where the picture lies.</param>
/// <param name="Size">Of the object's box.</param>
/// <param name="Scale">Pixels for each unit.</param>
public sealed record Seen(SKShader Picture, SKRect Frame, Vector2 Size, float Scale, Func<SKSizeI, SKSurface> NewSurface)
{
    /// The more blurred, the fewer pixels are needed for it.
    public SKShader Blurred(float amount)
    {
        float pixels = amount * Scale, resolution = Math.Clamp(2 / pixels, 0.25f, 1);
        using var surface = NewSurface(new(Math.Max(1, (int)MathF.Ceiling(Frame.Width * Scale * resolution)), Math.Max(1, (int)MathF.Ceiling(Frame.Height * Scale * resolution))));
        var canvas = surface.Canvas;
        float scale = Scale * resolution;
        canvas.Clear();
        canvas.Scale(scale);
        canvas.Translate(-Frame.Left, -Frame.Top);
        using var blur = SKImageFilter.CreateBlur(amount, amount, SKShaderTileMode.Clamp, null, Frame);
        using var paint = new SKPaint { Shader = Picture, ImageFilter = blur };
        canvas.DrawRect(Frame, paint);
        using var image = surface.Snapshot();
        return image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear),
            SKMatrix.CreateScaleTranslation(1 / scale, 1 / scale, Frame.Left, Frame.Top));
    }
}
