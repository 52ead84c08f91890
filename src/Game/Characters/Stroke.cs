using SkiaSharp;

namespace Quorvin.Characters;

/// One outline of a part: filled or, with a width, drawn as a line.
sealed record Stroke(SKPath Path, Ink Ink, Gradient? Gradient = null, float Width = 0, SKStrokeCap Cap = SKStrokeCap.Butt) : IDrawn
{
    public SKRect Bounds => SKRect.Inflate(Path.Bounds, Width, Width);

    public void Draw(SKCanvas canvas, Pen pen)
    {
        var paint = pen.Paint;
        (paint.Style, paint.StrokeWidth, paint.StrokeCap) = (Width > 0 ? SKPaintStyle.Stroke : SKPaintStyle.Fill, Width, Cap);
        paint.Color = Gradient == null ? pen.Of(Ink) : SKColors.Black;
        using var shader = Gradient?.In(pen);
        paint.Shader = shader;
        canvas.DrawPath(Path, paint);
        paint.Shader = null;
    }
}
