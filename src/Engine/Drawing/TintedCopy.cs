using SkiaSharp;

namespace Quorvin.Engine;

/// Applies the color of an image. Large pictures that are redrawn often, because something moves near them, keep a tinted copy:
/// tinting takes the processor twenty times as long as drawing.
sealed class TintedCopy
{
    const int Often = 3, Large = 1 << 14;

    (SKColor Color, bool Stencil) mixed = (SKColors.White, false);
    SKColorFilter? filter;
    SKImage? plain;
    Task<SKImage>? mixing;      // done by a worker, because it would delay the frame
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
            Release();
        }
        if (plain != image)
        {
            Release();
            plain = image;
        }
        if (filter != null && ++times == Often && image.Width * image.Height >= Large) mixing = Mix(image, filter);
        var tinted = mixing is { IsCompletedSuccessfully: true } ? mixing.Result : null;
        paint.ColorFilter = tinted == null ? filter : null;
        return tinted ?? image;
    }

    /// Releases the copy at once, because the garbage collector doesn't notice the size of its pixels.
    public void Release()
    {
        mixing?.ContinueWith(static tinted => tinted.Result.Dispose(),
            TaskContinuationOptions.OnlyOnRanToCompletion | TaskContinuationOptions.ExecuteSynchronously);
        (plain, mixing, times) = (null, null, 0);
    }

    static Task<SKImage> Mix(SKImage image, SKColorFilter filter)
    {
        var paint = new SKPaint { ColorFilter = filter };       // keeps a reference to the filter
        return Task.Run(() =>
        {
            using (paint)
                return Pixels.Paint(image.Width, image.Height, canvas => canvas.DrawImage(image, 0, 0, new SKSamplingOptions(SKFilterMode.Nearest), paint));
        });
    }
}
