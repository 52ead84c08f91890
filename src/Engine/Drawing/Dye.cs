using SkiaSharp;

namespace Quorvin.Engine;

/// The colour of an image. Large pictures that are drawn again and again, since something moves near them, keep a copy in it:
/// mixing it in takes the processor twenty times as long as the picture itself.
sealed class Dye
{
    const int Often = 3, Large = 1 << 14;

    (SKColor Colour, bool Stencil) mixed = (SKColors.White, false);
    SKColorFilter? filter;
    SKImage? plain;
    Task<SKImage>? mixing;      // by a worker, since a frame would stand still
    int times;

    /// Returns what the paint has to draw.
    /// <param name="stencil">Fills the picture's shape instead of tinting it.</param>
    public SKImage Apply(SKImage image, SKPaint paint, SKColor opaque, bool stencil)
    {
        if (mixed != (opaque, stencil))
        {
            filter?.Dispose();
            filter = stencil ? SKColorFilter.CreateBlendMode(opaque, SKBlendMode.SrcIn) : opaque.ToTint();
            mixed = (opaque, stencil);
            Dry();
        }
        if (plain != image)
        {
            Dry();
            plain = image;
        }
        if (filter != null && ++times == Often && image.Width * image.Height >= Large) mixing = Mix(image, filter);
        var dyed = mixing is { IsCompletedSuccessfully: true } ? mixing.Result : null;
        paint.ColorFilter = dyed == null ? filter : null;
        return dyed ?? image;
    }

    /// Lets the copy go at once: its pixels weigh nothing to the collector.
    public void Dry()
    {
        mixing?.ContinueWith(static dyed => dyed.Result.Dispose(),
            TaskContinuationOptions.OnlyOnRanToCompletion | TaskContinuationOptions.ExecuteSynchronously);
        (plain, mixing, times) = (null, null, 0);
    }

    static Task<SKImage> Mix(SKImage image, SKColorFilter filter)
    {
        var paint = new SKPaint { ColorFilter = filter };       // holds on to the filter, whatever comes next
        return Task.Run(() =>
        {
            using (paint)
                return Pixels.Paint(image.Width, image.Height, canvas => canvas.DrawImage(image, 0, 0, new SKSamplingOptions(SKFilterMode.Nearest), paint));
        });
    }
}
