using SkiaSharp;

namespace Quorvin.Engine;

/// Draws items with the masks and effects around them. Those that neighbors share stay open from one item to the next.
/// <param name="paint">Creates a picture with this many pixels, for items inside effects.</param>
sealed class ItemPainter(Func<int, int, Action<SKCanvas>, SKImage> paint)
{
    /// The state outside, kept while the items inside a lens are recorded.
    readonly record struct Outside(SKCanvas Canvas, SKMatrix Unit, SKPictureRecorder Inside, SKSizeI Size, SKRectI Frame);

    readonly Stack<Outside> outside = new();
    readonly Stack<SKPictureRecorder> recorders = new();        // recorders that aren't in use
    SKCanvas canvas = null!;
    SKMatrix unit;
    Enclosure? open;

    /// Records the items, so that several threads can each draw a part.
    public SKPicture Record(in SKMatrix unit, SKRectI place, List<DrawItem> items)
    {
        var recorder = NewRecorder();
        Draw(recorder.BeginRecording(place, useRTree: true), unit, items);
        return End(recorder);
    }

    SKPictureRecorder NewRecorder() => recorders.TryPop(out var rested) ? rested : new();

    SKPicture End(SKPictureRecorder recorder)
    {
        recorders.Push(recorder);
        return recorder.EndRecording();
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
            item.Visual.Enabled = false;        // otherwise it would fail again in every frame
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
        var size = new SKSizeI((int)MathF.Ceiling(frame.Width * detail), (int)MathF.Ceiling(frame.Height * detail));
        var recorder = NewRecorder();
        outside.Push(new(canvas, unit, recorder, size, frame));
        var toPicture = SKMatrix.CreateScale((float)size.Width / frame.Width, (float)size.Height / frame.Height)
            .PreConcat(SKMatrix.CreateTranslation(-frame.Left, -frame.Top));
        (canvas, unit) = (recorder.BeginRecording(SKRect.Create(size.Width, size.Height), useRTree: true), SKMatrix.Concat(toPicture, unit));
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
        using var recorded = End(before.Inside);
        using var picture = paint(before.Size.Width, before.Size.Height, recorded.PlayOn);
        ((Lens)last).Draw(canvas, unit, picture, before.Frame, paint);
    }
}
