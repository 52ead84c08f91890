using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// The picture that an effect works on. Units are those of the object's box, with 0, 0 at its upper left.
/// <param name="Frame">Where the picture lies.</param>
/// <param name="Size">Of the object's box.</param>
/// <param name="Scale">Pixels for each unit.</param>
public sealed record Seen(SKShader Picture, SKRect Frame, Vector2 Size, float Scale, Func<SKSizeI, SKSurface> NewSurface)
{
    internal static float DetailFor(float blurredPixels) => blurredPixels switch { >= 4 => 0.25f, >= 1 => 0.5f, _ => 1 };

    /// The more blurred, the fewer pixels are needed for it.
    public SKShader Blurred(float amount)
    {
        float scale = Scale * DetailFor(amount * Scale);
        using var sharp = Draw(scale);
        using var surface = NewSurface(new(sharp.Width, sharp.Height));
        using var blur = SKImageFilter.CreateBlur(amount * scale, amount * scale, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { BlendMode = SKBlendMode.Src, ImageFilter = blur };
        surface.Canvas.DrawImage(sharp, 0, 0, new SKSamplingOptions(SKFilterMode.Nearest), paint);
        using var blurred = surface.Snapshot();
        return ToShader(blurred, scale);
    }

    /// The same picture, but finished: reading it again and again costs little.
    internal SKShader Finished(float detail)
    {
        using var image = Draw(Scale * detail);
        return ToShader(image, Scale * detail);
    }

    SKImage Draw(float scale)
    {
        using var surface = NewSurface(new(Math.Max(1, (int)MathF.Ceiling(Frame.Width * scale)), Math.Max(1, (int)MathF.Ceiling(Frame.Height * scale))));
        surface.Canvas.Scale(scale);
        surface.Canvas.Translate(-Frame.Left, -Frame.Top);
        using var paint = new SKPaint { BlendMode = SKBlendMode.Src, Shader = Picture };
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();
    }

    SKShader ToShader(SKImage image, float scale) => 
        image.ToSmoothShader(SKShaderTileMode.Clamp, SKMatrix.CreateScaleTranslation(1 / scale, 1 / scale, Frame.Left, Frame.Top));
}
