using SkiaSharp;

namespace Quorvin.Engine;

/// Draws items with the masks and effects around them. What neighbours have in common stays open between them.
/// <param name="software">There is no graphics card behind the surfaces: many things are drawn faster without them.</param>
sealed class ItemPainter(Func<SKSizeI, SKSurface> newSurface, bool software = false)
{
    const int Few = 2;

    /// What waits while things behind a lens are drawn into their picture.
    readonly record struct Outside(SKCanvas Canvas, SKMatrix Unit, SKSurface Picture, SKRectI Frame);

    readonly Stack<Outside> outside = new();
    SKCanvas canvas = null!;
    SKMatrix unit;
    Enclosure? open;

    /// Draws items into a place of a canvas.
    /// <param name="unit">From the reference screen to the pixels of the canvas.</param>
    public void Draw(SKCanvas canvas, in SKMatrix unit, SKRectI place, List<DrawItem> items)
    {
        if (!software || items.Count <= Few || items.Exists(item => item.Lens != null))
        {
            Draw(canvas, unit, items);
            return;
        }
        var shifted = SKMatrix.Concat(SKMatrix.CreateTranslation(-place.Left, -place.Top), unit);
        using var image = Pixels.PaintInBands(place.Width, place.Height, canvas => Draw(canvas, shifted, items));
        canvas.DrawImage(image, place.Left, place.Top, new SKSamplingOptions(SKFilterMode.Nearest));
    }

    public void Draw(SKCanvas canvas, in SKMatrix unit, List<DrawItem> items)
    {
        (this.canvas, this.unit) = (canvas, unit);
        int saved = canvas.Save();
        foreach (var item in items) Draw(item);
        Enter(null);
        canvas.RestoreToCount(saved);
    }

    void Draw(in DrawItem item)
    {
        Enter(item.Around);
        canvas.SetMatrix(SKMatrix.Concat(unit, item.Matrix.ToSkia()));
        int before = canvas.SaveCount;
        try { item.Draw(canvas); }
        catch (Exception e)
        {
            World.Current.Report(e, item.Visual.Object);
            item.Visual.Enabled = false;        // or it would fail again in every frame
            canvas.RestoreToCount(before);
        }
    }

    void Enter(Enclosure? next)
    {
        for (; open != null && !open.Encloses(next); open = open.Outer) Leave(open);
        if (next != open) Open(next!);
    }

    void Open(Enclosure next)
    {
        if (next.Outer != open) Open(next.Outer!);
        open = next;
        if (next is Edge edge)
        {
            canvas.Save();
            edge.Clip(canvas, unit);
            return;
        }
        var lens = (Lens)next;
        var (frame, detail) = (lens.Frame(unit, canvas.DeviceClipBounds), lens.Detail(unit));
        var picture = newSurface(new((int)MathF.Ceiling(frame.Width * detail), (int)MathF.Ceiling(frame.Height * detail)));
        outside.Push(new(canvas, unit, picture, frame));
        var size = picture.Canvas.DeviceClipBounds.Size;
        var toPicture = SKMatrix.CreateScale((float)size.Width / frame.Width, (float)size.Height / frame.Height)
            .PreConcat(SKMatrix.CreateTranslation(-frame.Left, -frame.Top));
        (canvas, unit) = (picture.Canvas, SKMatrix.Concat(toPicture, unit));
        canvas.Clear();
    }

    void Leave(Enclosure last)
    {
        if (last is Edge)
        {
            canvas.Restore();
            return;
        }
        var before = outside.Pop();
        (canvas, unit) = (before.Canvas, before.Unit);
        using (var picture = before.Picture.Snapshot()) ((Lens)last).Draw(canvas, unit, picture, before.Frame, newSurface);
        before.Picture.Dispose();
    }
}
