using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// The picture that an effect works on. Units are those of the object's box, with 0, 0 at its upper left.
/// <param name="Frame">Where the picture lies.</param>
/// <param name="Size">Of the object's box.</param>
/// <param name="Scale">Pixels for each unit that suffice for it.</param>
/// <param name="Paint">Makes a picture of so many pixels.</param>
/// <param name="OnCard">A graphics card draws it.</param>
/// <param name="Made">What is no longer needed once all is drawn.</param>
public sealed record Seen(SKShader Picture, SKRect Frame, Vector2 Size, float Scale, Func<int, int, Action<SKCanvas>, SKImage> Paint, bool OnCard,
    List<IDisposable> Made)
{
    static readonly SKShader Nothing = SKShader.CreateEmpty();

    /// Its pixels, and how many a unit has. Without, reading the picture does all that came before.
    internal (SKImage Image, float Scale)? Finished { get; init; }

    // With less than about one pixel of blur left, the pixels themselves are seen.
    internal static float DetailFor(float blurredPixels) => blurredPixels switch { >= 5 => 0.25f, >= 2.5f => 0.5f, _ => 1 };

    /// Another picture at the same place.
    public Seen With(SKShader picture)
    {
        Made.Add(picture);
        return this with { Picture = picture, Finished = null };
    }

    Seen With(SKImage image, float scale)
    {
        Made.Add(image);
        var picture = image.ToSmoothShader(SKMatrix.CreateScaleTranslation(1 / scale, 1 / scale, Frame.Left, Frame.Top));
        return With(picture) with { Finished = (image, scale) };
    }

    /// The same, but reading it again and again costs little.
    public Seen Finish() => Finished != null ? this : With(Draw(Picture, Scale), Scale);

    /// The more blurred, the fewer pixels are needed for it.
    public Seen Blurred(float amount)
    {
        float scale = Scale * DetailFor(amount * Scale);
        using var sharp = Draw(Picture, scale);
        using var blur = SKImageFilter.CreateBlur(amount * scale, amount * scale, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { ImageFilter = blur };
        return With(Paint(sharp.Width, sharp.Height, canvas => canvas.DrawImage(sharp, 0, 0, new SKSamplingOptions(SKFilterMode.Nearest), paint)), scale);
    }

    /// What a shader makes of pictures, the first of which is this one.
    internal Seen Through(ShaderCompiler.Program program, float[] values, SKObject[] shaders)
    {
        var pictures = new Texture[shaders.Length];
        for (int i = 0; i < shaders.Length; i++)
        {
            // A texture needs two pixels in each direction.
            var (image, scale) = i == 0 && Finished is { Image: { Width: > 1, Height: > 1 } } own ? own
                : (Draw((SKShader?)shaders[i] ?? Nothing, Scale), Scale);
            Made.Add(image);
            using var pixels = image.PeekPixels();
            pictures[i] = new(pixels, Frame.Location, scale);
        }
        return With(Plate.Compute(Length(Frame.Width * Scale), Length(Frame.Height * Scale), Frame.Location, Scale, (x, y) => program(x, y, values, pictures)),
            Scale);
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
}
