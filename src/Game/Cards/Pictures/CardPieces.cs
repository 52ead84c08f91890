using System.Numerics;
using Quorvin.Characters;
using SkiaSharp;

namespace Quorvin.Card;

/// The parts of cards other than the girls. Each is loaded once in a few sizes and shared. Worker threads use them concurrently.
static class CardPieces
{
    // A blurred picture needs no higher resolution.
    const int WidestPlace = 640, MostBlurred = 256;

    const int MostKept = 400;
    const long MostPixels = 24 << 20;       // bytes; a place takes up to 1 MB

    /// The size of every place picture.
    public static readonly SKRect Whole = SKRect.Create(1280, 720);

    static readonly RecentlyUsed<string, Lazy<SKImage?>> Pictures =
        new(MostKept, piece => piece is { IsValueCreated: true, Value: { } image } ? image.Info.BytesSize64 : 0, MostPixels);

    /// A picture below art/ui, at least this many pixels wide and less than twice that.
    public static SKImage? Find(string path, float width)
    {
        int pixels = (int)BitOperations.RoundUpToPowerOf2((uint)MathF.Ceiling(width));
        return Keep($"{path} {pixels}", () => Read(path) is { } picture ? Draw(picture, new(pixels, pixels * picture.Size.Y / picture.Size.X)) : null);
    }

    /// The same picture, blurred. A higher resolution would make no visible difference.
    public static SKImage? Blurred(string path, float width, float blur)
    {
        int pixels = (int)BitOperations.RoundUpToPowerOf2((uint)MathF.Ceiling(Math.Min(width, MostBlurred)));
        float softness = blur * pixels / width;
        return Keep($"{path} {pixels} {softness:0.0}", () => Find(path, pixels) is not { } sharp ? null : Pixels.Paint(sharp.Width, sharp.Height, canvas =>
        {
            using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(softness, softness, SKShaderTileMode.Decal) };
            canvas.DrawImage(sharp, 0, 0, default(SKSamplingOptions), soft);
        }));
    }

    /// Slightly blurred, in the light of the given time of day.
    public static SKImage? Place(string name, string hour, float width)
    {
        int pixels = width > WidestPlace * 0.75f ? WidestPlace : WidestPlace / 2;
        return Keep($"{name}.{hour} {pixels}", () => Place(name, hour, Whole, pixels / Whole.Width, 480));
    }

    /// A part that only one card uses, and which that card keeps.
    /// <param name="part">In units of the place.</param>
    /// <param name="scale">Pixels per unit.</param>
    public static SKImage? Place(string name, string hour, SKRect part, float scale) => Place(name, hour, part, scale, 1100);

    static SKImage? Place(string name, string hour, SKRect part, float scale, float focus)
    {
        var own = hour == "" ? null : Read($"backgrounds/{name}.{hour}", part);
        if ((own ?? Read($"backgrounds/{name}", part)) is not { } place) return null;
        var size = new Vector2(part.Width, part.Height) * scale;
        using var clear = Draw(place, size);
        return Pixels.Paint(clear.Width, clear.Height, canvas =>
        {
            float blur = Whole.Width * scale / focus;
            using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(blur, blur, SKShaderTileMode.Clamp) };
            canvas.DrawImage(clear, 0, 0, default(SKSamplingOptions), soft);
            if (own == null && hour != "") Tint(canvas, hour, (Whole.Top - part.Top) * scale, (Whole.Bottom - part.Top) * scale);
        });
    }

    static void Tint(SKCanvas canvas, string hour, float top, float bottom)
    {
        var stops = Theme.Find($"timeOfDay.{hour}")!.Value.EnumerateArray().ToArray();
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateLinearGradient(
            new(0, top), new(0, bottom),
            [.. stops.Select(stop => Theme.Color(stop[1].GetString()!).Faded(stop[2].GetSingle()))], [.. stops.Select(stop => stop[0].GetSingle())],
            SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
    }

    static SKImage? Keep(string name, Func<SKImage?> draw) => Pictures.Get(name, _ => new(draw)).Value;

    // Loads its own copy: the pictures that screens share must keep their pixels, while these are released.
    static Picture? Read(string path, SKRect? part = null) =>
        ContentFiles.Read($"art/ui/{path}.svg") is { } file ? Picture.FromSvg($"{path}.svg", file, part) : null;

    static SKImage Draw(Picture picture, Vector2 size) => picture.Prepare(size).Result;
}
