using System.Numerics;
using Quorvin.Characters;
using SkiaSharp;

namespace Quorvin.Card;

/// What cards are made of besides the girls, each drawn once for all of them in a few sizes. Workers use them at the same time.
static class CardPieces
{
    // Nobody sees more of what is out of focus.
    const int WidestPlace = 640;

    const int MostKept = 400;
    const long MostPixels = 24 << 20;       // bytes; a place takes up to one MB

    static readonly RecentlyUsed<string, Lazy<SKImage?>> pictures =
        new(MostKept, piece => piece is { IsValueCreated: true, Value: { } image } ? image.Info.BytesSize64 : 0, MostPixels);

    /// A picture below art/ui, at least so many pixels wide and less than twice that.
    public static SKImage? Find(string path, float width)
    {
        int pixels = (int)BitOperations.RoundUpToPowerOf2((uint)MathF.Ceiling(width));
        return Keep($"{path} {pixels}", () => Read(path) is { } picture ? Draw(picture, new(pixels, pixels * picture.Size.Y / picture.Size.X)) : null);
    }

    /// A little out of focus, in the light of an hour.
    public static SKImage? Place(string name, string hour, float width)
    {
        int pixels = width > WidestPlace * 0.75f ? WidestPlace : WidestPlace / 2;
        return Keep($"{name}.{hour} {pixels}", () =>
        {
            var own = hour == "" ? null : Read($"backgrounds/{name}.{hour}");
            if ((own ?? Read($"backgrounds/{name}")) is not { } place) return null;
            var size = new Vector2(pixels, pixels * 9 / 16);
            using var sharp = Draw(place, size);
            return Pixels.Paint((int)size.X, (int)size.Y, canvas =>
            {
                using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(pixels / 480f, pixels / 480f, SKShaderTileMode.Clamp) };
                canvas.DrawImage(sharp, 0, 0, default(SKSamplingOptions), soft);
                if (own == null && hour != "") Tint(canvas, hour, size);
            });
        });
    }

    static void Tint(SKCanvas canvas, string hour, Vector2 size)
    {
        var stops = Theme.Find($"timeOfDay.{hour}")!.Value.EnumerateArray().ToArray();
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateLinearGradient(
            new(0, 0), new(0, size.Y),
            [.. stops.Select(stop => Theme.Colour(stop[1].GetString()!).Faded(stop[2].GetSingle()))], [.. stops.Select(stop => stop[0].GetSingle())],
            SKShaderTileMode.Clamp);
        canvas.DrawRect(0, 0, size.X, size.Y, paint);
    }

    static SKImage? Keep(string name, Func<SKImage?> draw) => pictures.Get(name, _ => new(draw)).Value;

    // Not the pictures of the screens, which still need the pixels that are let go of here.
    static Picture? Read(string path) => ContentFiles.Read($"art/ui/{path}.svg") is { } file ? Picture.From($"{path}.svg", file) : null;

    static SKImage Draw(Picture picture, Vector2 size) => picture.Prepare(size).Result;
}
