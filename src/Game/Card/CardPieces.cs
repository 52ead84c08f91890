using System.Collections.Concurrent;
using System.Numerics;
using SkiaSharp;

namespace Quorvin.Card;

/// What cards are made of besides the girls, each drawn once for all of them. Workers use them all at the same time.
static class CardPieces
{
    const float PlaceWidth = 640, PlaceHeight = 360, Blur = 1.3f;

    static readonly ConcurrentDictionary<string, Lazy<SKImage?>> Drawn = [];

    /// A picture below art/ui in its own size.
    public static SKImage? Find(string path) => Keep(path, () => Read(path) is { } picture ? Draw(picture, picture.Size) : null);

    /// A little out of focus, in the light of an hour. Small, since nobody could see more of it.
    public static SKImage? Place(string name, string hour) => Keep($"{name}.{hour}", () =>
    {
        var own = hour == "" ? null : Read($"backgrounds/{name}.{hour}");
        if ((own ?? Read($"backgrounds/{name}")) is not { } place) return null;
        using var sharp = Draw(place, new(PlaceWidth, PlaceHeight));
        return Pixels.Paint((int)PlaceWidth, (int)PlaceHeight, canvas =>
        {
            using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(Blur, Blur, SKShaderTileMode.Clamp) };
            canvas.DrawImage(sharp, 0, 0, default(SKSamplingOptions), soft);
            if (own == null && hour != "") Tint(canvas, hour);
        });
    });

    static void Tint(SKCanvas canvas, string hour)
    {
        var stops = Theme.Find($"timeOfDay.{hour}")!.Value.EnumerateArray().ToArray();
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateLinearGradient(
            new(0, 0), new(0, PlaceHeight),
            [.. stops.Select(stop => Theme.Colour(stop[1].GetString()!).Faded(stop[2].GetSingle()))], [.. stops.Select(stop => stop[0].GetSingle())],
            SKShaderTileMode.Clamp);
        canvas.DrawRect(0, 0, PlaceWidth, PlaceHeight, paint);
    }

    static SKImage? Keep(string name, Func<SKImage?> draw) => Drawn.GetOrAdd(name, _ => new(draw)).Value;

    // The pictures of the screens belong to the main thread.
    static Picture? Read(string path) => ContentFiles.Read($"art/ui/{path}.svg") is { } file ? Picture.From($"{path}.svg", file) : null;

    static SKImage Draw(Picture picture, Vector2 size) => picture.Prepare(size).Result;
}
