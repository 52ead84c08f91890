using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// The picture that an effect works on. Units are those of the object's box, with 0, 0 at its upper left.
/// <param name="Frame">Where the picture lies.</param>
/// <param name="Size">Of the object's box.</param>
/// <param name="Scale">Pixels for each unit.</param>
/// <param name="Develop">Makes pixels of what was recorded.</param>
public sealed record Seen(SKShader Picture, SKRect Frame, Vector2 Size, float Scale, Func<SKPicture, SKSizeI, SKImage> Develop)
{
    internal static float DetailFor(float blurredPixels) => blurredPixels switch { >= 4 => 0.25f, >= 1 => 0.5f, _ => 1 };

    /// The more blurred, the fewer pixels are needed for it.
    public SKShader Blurred(float amount)
    {
        float scale = Scale * DetailFor(amount * Scale);
        using var sharp = Draw(scale);
        using var blur = SKImageFilter.CreateBlur(amount * scale, amount * scale, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { BlendMode = SKBlendMode.Src, ImageFilter = blur };
        using var blurred = Draw(new(sharp.Width, sharp.Height), canvas => canvas.DrawImage(sharp, 0, 0, new SKSamplingOptions(SKFilterMode.Nearest), paint));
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
        using var paint = new SKPaint { BlendMode = SKBlendMode.Src, Shader = Picture };
        return Draw(new(Math.Max(1, (int)MathF.Ceiling(Frame.Width * scale)), Math.Max(1, (int)MathF.Ceiling(Frame.Height * scale))), canvas =>
        {
            canvas.Scale(scale);
            canvas.Translate(-Frame.Left, -Frame.Top);
            canvas.DrawPaint(paint);
        });
    }

    SKImage Draw(SKSizeI size, Action<SKCanvas> draw)
    {
        using var recorder = new SKPictureRecorder();
        draw(recorder.BeginRecording(SKRect.Create(size.Width, size.Height)));
        using var picture = recorder.EndRecording();
        return Develop(picture, size);
    }

    SKShader ToShader(SKImage image, float scale) => 
        image.ToSmoothShader(SKShaderTileMode.Clamp, SKMatrix.CreateScaleTranslation(1 / scale, 1 / scale, Frame.Left, Frame.Top));
}
