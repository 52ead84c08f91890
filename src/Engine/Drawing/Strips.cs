using SkiaSharp;

namespace Quorvin.Engine;

/// The pixels of a surface, parted so that all cores can draw on it. Each strip has a canvas of its own.
sealed class Strips : IDisposable
{
    const int Height = 90;

    readonly SKRectI whole;
    readonly SKSurface[] surfaces;

    public Strips(SKPixmap pixels)
    {
        whole = SKRectI.Create(pixels.Size);
        surfaces = new SKSurface[(pixels.Height + Height - 1) / Height];
        for (int i = 0; i < surfaces.Length; i++)
        {
            var place = PlaceOf(i);
            surfaces[i] = SKSurface.Create(pixels.Info.WithSize(place.Width, place.Height), pixels.GetPixels() + place.Top * pixels.RowBytes, pixels.RowBytes);
        }
    }

    public static Strips Of(SKSurface surface)
    {
        using var pixels = surface.PeekPixels();
        return new(pixels);
    }

    public int Count => surfaces.Length;

    public SKRectI PlaceOf(int number) => SKRectI.Intersect(SKRectI.Create(0, number * Height, whole.Width, Height), whole);

    /// <param name="place">Within the strip.</param>
    /// <param name="anew">Instead of what is there.</param>
    public void Draw(int number, SKPicture drawing, SKRectI place, bool anew = false)
    {
        var canvas = surfaces[number].Canvas;
        canvas.Save();
        canvas.Translate(0, -number * Height);
        canvas.ClipRect(place);
        if (anew) canvas.Clear();
        drawing.PlayOn(canvas);
        canvas.Restore();
    }

    /// Draws a place anew, on all cores.
    public void Draw(SKPicture drawing, SKRectI place)
    {
        int first = place.Top / Height, last = (place.Bottom - 1) / Height;
        SharedWork.Run(last - first + 1, i => Draw(first + i, drawing, SKRectI.Intersect(place, PlaceOf(first + i)), anew: true));
    }

    public void Dispose()
    {
        foreach (var surface in surfaces) surface.Dispose();
    }
}
