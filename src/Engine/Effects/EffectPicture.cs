using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// The picture that an effect works on. Units are those of the object's box, with 0, 0 at its upper left.
/// <param name="Frame">The area of the picture.</param>
/// <param name="Size">The size of the object's box.</param>
/// <param name="Scale">Pixels for each unit that are enough for it.</param>
/// <param name="Paint">Creates a picture with this many pixels.</param>
/// <param name="OnCard">Whether a graphics card draws it.</param>
/// <param name="Made">Objects to release when everything is drawn.</param>
public sealed record EffectPicture(SKShader Picture, SKRect Frame, Vector2 Size, float Scale, Func<int, int, Action<SKCanvas>, SKImage> Paint, bool OnCard,
    List<IDisposable> Made)
{
    static readonly SKShader Nothing = SKShader.CreateEmpty();

    /// Its finished pixels, with their scale. Without them, reading the picture repeats all steps before.
    internal (SKImage Image, float Scale)? Finished { get; init; }

    // Full resolution is only needed if less than about one pixel of blur is left.
    internal static float DetailFor(float blurredPixels) => blurredPixels switch { >= 5 => 0.25f, >= 2.5f => 0.5f, _ => 1 };

    /// Another picture in the same place.
    public EffectPicture With(SKShader picture)
    {
        Made.Add(picture);
        return this with { Picture = picture, Finished = null };
    }

    EffectPicture With(SKImage image, float scale)
    {
        Made.Add(image);
        var picture = image.ToSmoothShader(SKMatrix.CreateScaleTranslation(1 / scale, 1 / scale, Frame.Left, Frame.Top));
        return With(picture) with { Finished = (image, scale) };
    }

    /// The same picture with finished pixels, so that it can be read repeatedly at low cost.
    public EffectPicture Finish() => Finished != null ? this : With(Draw(Picture, Scale), Scale);

    /// A blurred copy. More blur needs fewer pixels.
    public EffectPicture Blurred(float amount)
    {
        float scale = Scale * DetailFor(amount * Scale);
        using var sharp = Draw(Picture, scale);
        using var blur = SKImageFilter.CreateBlur(amount * scale, amount * scale, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { ImageFilter = blur };
        return With(Paint(sharp.Width, sharp.Height, canvas => canvas.DrawImage(sharp, 0, 0, new SKSamplingOptions(SKFilterMode.Nearest), paint)), scale);
    }

    /// The result of a shader for several pictures; the first one is this.
    internal EffectPicture Through(ShaderCompiler.Program program, float[] values, SKObject[] shaders)
    {
        var pictures = new Texture[shaders.Length];
        for (int i = 0; i < shaders.Length; i++)
        {
            // A texture needs at least two pixels in each direction.
            var (image, scale) = i == 0 && Finished is { Image: { Width: > 1, Height: > 1 } } own ? own
                : (Draw((SKShader?)shaders[i] ?? Nothing, Scale), Scale);
            Made.Add(image);
            using var pixels = image.PeekPixels();
            pictures[i] = new(pixels, Frame.Location, scale);
        }
        return With(ScratchPixels.Compute(Length(Frame.Width * Scale), Length(Frame.Height * Scale), Frame.Location, Scale,
            (x, y) => program(x, y, values, pictures)), Scale);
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
