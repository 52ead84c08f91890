using SkiaSharp;

namespace Quorvin.Engine;

/// Moves the picture of scrolled content, so that only newly visible parts have to be drawn. It handles one window in each frame;
/// other windows are drawn as usual.
sealed class ScrolledArea(SKMatrix unit, SKSizeI size)
{
    static readonly SKPaint Replace = new() { BlendMode = SKBlendMode.Src };

    PlacedMask? window;
    SKPointI way;
    bool taken;

    /// The area in which the scrolled things are visible, in pixels.
    public SKRectI Box { get; private set; }
    public bool Moves => taken;

    public void Begin() => (window, taken) = (null, false);

    /// Whether an item was only scrolled since the last frame.
    public bool Takes(in DrawItem before, in DrawItem now)
    {
        if (window == null && !Follow(now.Around) || !now.IsScrolled(before, window!)) return false;
        return taken = true;
    }

    bool Follow(Enclosure? around)
    {
        while (around != null && around is not PlacedMask { Scrolled: not { X: 0, Y: 0 } }) around = around.Outer;
        if (around is not PlacedMask next || next.Window(unit) is not { } box) return false;
        var moved = unit.MapVector(next.Scrolled.X, next.Scrolled.Y);
        way = new((int)MathF.Round(moved.X), (int)MathF.Round(moved.Y));
        if (Math.Abs(moved.X - way.X) + Math.Abs(moved.Y - way.Y) > 0.02f) return false;
        (window, Box) = (next, SKRectI.Intersect(box, SKRectI.Create(size)));       // a list may be larger than the picture
        return true;
    }

    /// The new position of a part of the old picture.
    public SKRectI After(SKRectI part)
    {
        part.Intersect(Box);
        part.Offset(way);
        part.Intersect(Box);
        return part;
    }

    /// <param name="drawn">The box around everything on the surface.</param>
    public void Apply(SKSurface surface, SKRectI drawn)
    {
        taken = false;      // the frame may be drawn a second time
        var place = After(Box);
        var arrived = drawn;
        arrived.Offset(way);
        place.Intersect(SKRectI.Union(drawn, arrived));
        if (place.IsEmpty) return;
        using var pixels = surface.PeekPixels();
        if (pixels != null)
        {
            Move(pixels.GetPixelSpan<int>(), pixels.RowBytes / sizeof(int), place);
            return;
        }
        using var picture = surface.Snapshot(SKRectI.Create(place.Left - way.X, place.Top - way.Y, place.Width, place.Height));
        surface.Canvas.DrawImage(picture, place.Left, place.Top, new SKSamplingOptions(SKFilterMode.Nearest), Replace);
    }

    // Moves the rows in place, in an order that never overwrites a row before it has been moved.
    void Move(Span<int> pixels, int width, SKRectI to)
    {
        for (int i = 0; i < to.Height; i++)
        {
            int at = (way.Y > 0 ? to.Bottom - 1 - i : to.Top + i) * width + to.Left;
            pixels.Slice(at - way.Y * width - way.X, to.Width).CopyTo(pixels[at..]);
        }
    }

    /// The part that the old picture no longer covers; the whole box for a diagonal movement.
    public SKRectI Bare
    {
        get
        {
            var (box, kept) = (Box, After(Box));
            if (kept.Width < box.Width && kept.Height < box.Height) return box;
            if (way.X > 0) box.Right = kept.Left;
            else if (way.X < 0) box.Left = kept.Right;
            else if (way.Y > 0) box.Bottom = kept.Top;
            else box.Top = kept.Bottom;
            return box;
        }
    }
}
