using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// The picture that an effect works on. Units are those of the object's box, with 0, 0 at its upper left.
/// <param name="IsFinished">Reading it often costs little. Else each time does all that came before.</param>
/// <param name="Frame">Where the picture lies.</param>
/// <param name="Size">Of the object's box.</param>
/// <param name="Scale">Pixels for each unit that suffice for it.</param>
/// <param name="Paint">Makes a picture of so many pixels.</param>
/// <param name="OnCard">A graphics card draws it.</param>
public sealed record Seen(SKShader Picture, bool IsFinished, SKRect Frame, Vector2 Size, float Scale, Func<int, int, Action<SKCanvas>, SKImage> Paint, bool OnCard)
{
    static readonly SKShader Nothing = SKShader.CreateEmpty();

    internal static float DetailFor(float blurredPixels) => blurredPixels switch { >= 4 => 0.25f, >= 1 => 0.5f, _ => 1 };

    /// The more blurred, the fewer pixels are needed for it.
    public SKShader Blurred(float amount)
    {
        float scale = Scale * DetailFor(amount * Scale);
        using var sharp = Draw(Picture, scale);
        using var blur = SKImageFilter.CreateBlur(amount * scale, amount * scale, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { ImageFilter = blur };
        using var blurred = Paint(sharp.Width, sharp.Height, canvas => canvas.DrawImage(sharp, 0, 0, new SKSamplingOptions(SKFilterMode.Nearest), paint));
        return ToShader(blurred, scale);
    }

    public SKShader Finish()
    {
        using var image = Draw(Picture, Scale);
        return ToShader(image, Scale);
    }

    /// What a shader makes of pictures, the first of which is this one.
    internal SKShader Through(ShaderCompiler.Program program, float[] values, SKObject[] shaders)
    {
        var images = Array.ConvertAll(shaders, shader => Draw((SKShader?)shader ?? Nothing, Scale));
        var pictures = Array.ConvertAll(images, image =>
        {
            using var pixels = image.PeekPixels();
            return new Texture(pixels, Frame.Location, Scale);
        });
        using var made = Plate.Compute(images[0].Width, images[0].Height, Frame.Location, Scale, (x, y) => program(x, y, values, pictures));
        foreach (var image in images) image.Dispose();
        return ToShader(made, Scale);
    }

    SKImage Draw(SKShader picture, float scale)
    {
        using var paint = new SKPaint { Shader = picture };
        return Paint(Length(Frame.Width * scale), Length(Frame.Height * scale), canvas =>
        {
            canvas.Scale(scale);
            canvas.Translate(-Frame.Left, -Frame.Top);
            canvas.DrawPaint(paint);
        });
    }

    static int Length(float pixels) => Math.Max(Texels.Count, (int)MathF.Ceiling(pixels));

    SKShader ToShader(SKImage image, float scale) =>
        image.ToSmoothShader(SKShaderTileMode.Clamp, SKMatrix.CreateScaleTranslation(1 / scale, 1 / scale, Frame.Left, Frame.Top));
}
