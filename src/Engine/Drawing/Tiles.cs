/*
 * Splits one pixel buffer into a grid of surfaces that write straight into it, so no result has to
 * be copied back. Tiles are numbered row by row from 0. PlaceOf gives a tile's area in the whole
 * surface, and Draw replays a picture there.
 */
using SkiaSharp;

namespace Quorvin.Engine;

/// The pixels of a surface, divided so that all cores can draw on it. Each tile has its own canvas.
sealed class Tiles : IDisposable
{
    const int Width = 320, Height = 90;

    readonly SKSizeI size;
    readonly int columns;
    readonly SKSurface[] surfaces;

    public Tiles(SKPixmap pixels)
    {
        size = pixels.Size;
        // Rounds up: a width of 700 gives 3 columns, the last only 60 wide.
        columns = (size.Width + Width - 1) / Width;
        surfaces = new SKSurface[columns * ((size.Height + Height - 1) / Height)];
        for (int i = 0; i < surfaces.Length; i++)
        {
            var place = PlaceOf(i);
            nint corner = pixels.GetPixels() + place.Top * pixels.RowBytes + place.Left * pixels.BytesPerPixel;
            surfaces[i] = SKSurface.Create(pixels.Info.WithSize(place.Width, place.Height), corner, pixels.RowBytes);
        }
    }

    public static Tiles Of(SKSurface surface)
    {
        // Disposes only the pixmap; the tiles still point into the surface's memory, so the
        // surface must outlive them.
        using var pixels = surface.PeekPixels();
        return new(pixels);
    }

    public int Count => surfaces.Length;

    public SKRectI PlaceOf(int number) =>
        SKRectI.Intersect(SKRectI.Create(number % columns * Width, number / columns * Height, Width, Height), SKRectI.Create(size));

    /// <param name="place">The area within the tile.</param>
    /// <param name="anew">Replaces the current content.</param>
    public void Draw(int number, SKPicture drawing, SKRectI place, bool anew = false)
    {
        var canvas = surfaces[number].Canvas;
        canvas.Save();
        // Puts the origin at the whole surface's corner, so the drawing and the place both use its
        // coordinates.
        canvas.Translate(-(number % columns * Width), -(number / columns * Height));
        canvas.ClipRect(place);
        if (anew) canvas.Clear();
        drawing.PlayOn(canvas);
        canvas.Restore();
    }

    public void Dispose()
    {
        foreach (var surface in surfaces) surface.Dispose();
    }
}
