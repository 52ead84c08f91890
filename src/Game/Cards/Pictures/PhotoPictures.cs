using Quorvin.Characters;
using SkiaSharp;

namespace Quorvin.Card;

/// Provides the photos of the girls, each at the place that art/cards/photos.csv names. A picture
/// is returned at once and filled in later; recently used ones are kept.
public static class PhotoPictures
{
    const int MostKept = 200;
    const long MostPixels = 24 << 20;       // bytes; all girls in the size of a list take 3 MB

    /// The part that a photo shows, in the units in which girls stand on cards.
    static readonly SKRect Window = SKRect.Create(-8, 2, 432, 432);

    static readonly RecentlyUsed<int, Picture?> Pictures = new(MostKept, picture => picture?.Bytes ?? 0, MostPixels);

    /// Null when there is no photo of her.
    public static Picture? Of(int profile) => Pictures.Get(profile, static profile => CardScenes.I.PhotoOf(profile) is not { } scene
        ? null
        : new($"photo {profile}", new(Window.Width, Window.Height), (width, height) => Paint(profile, scene, width, height), late: true));

    static SKImage Paint(int profile, PhotoScene scene, int width, int height) => Pixels.Paint(width, height, canvas =>
    {
        // Two girls at the same place show different sides of it.
        if (CardPieces.Place(scene.Place, scene.Hour, width * 16f / 9) is { } place)
        {
            float wide = height * 16f / 9;
            canvas.DrawImage(place, SKRect.Create((profile % 3 - 3) * (wide - width) / 4, 0, wide, height), new SKSamplingOptions(SKFilterMode.Linear));
        }
        bool laughs = profile % 4 != 0;
        var girl = Composer.Compose(CharacterStudio.Game.Kit, new(PersonIds.Of(profile))
        {
            Outfit = scene.Outfit, Crop = "card", Expression = laughs ? "laugh" : "normal", Eyes = profile % 2 == 0 ? null : "normal",
        });
        using var image = girl.Paint(width, height, Layer.Whole,
            SKRect.Create(girl.Box.Left + Window.Left, girl.Box.Top + Window.Top, Window.Width, Window.Height));
        canvas.DrawImage(image, 0, 0, default(SKSamplingOptions), null);
    });
}
