using SkiaSharp;

namespace Quorvin.Engine;

/// Draws items with the masks and effects around them. What neighbours have in common stays open between them.
sealed class ItemPainter
{
    SKCanvas canvas = null!;
    SKMatrix unit;
    Enclosure? open;
    int saved;

    /// <param name="unit">From the reference screen to the pixels of the canvas.</param>
    public void Begin(SKCanvas canvas, in SKMatrix unit) => (this.canvas, this.unit, open, saved) = (canvas, unit, null, canvas.SaveCount);

    public void Draw(in DrawItem item)
    {
        Enter(item.Around);
        canvas.SetMatrix(SKMatrix.Concat(unit, item.Matrix.ToSkia()));
        try { item.Visual.Draw(canvas, item.Size, item.Alpha); }
        catch (Exception e)
        {
            World.Current.Report(e, item.Visual.Object);
            item.Visual.Enabled = false;        // or it would fail again in every frame
            End();
        }
    }

    public void End()
    {
        canvas.RestoreToCount(saved);
        open = null;
    }

    void Enter(Enclosure? next)
    {
        for (; open != null && !open.Encloses(next); open = open.Outer) canvas.Restore();
        if (next != open) Open(next!);
    }

    void Open(Enclosure next)
    {
        if (next.Outer != open) Open(next.Outer!);
        next.Open(canvas, unit);
        open = next;
    }
}
