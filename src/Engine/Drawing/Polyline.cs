using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// A line through any number of points, such as the flight of a ball. Its color changes from one end to the other.
public sealed class Polyline : Visual
{
    readonly SKPaint paint = new() { IsAntialias = true, IsStroke = true, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
    SKPoint[] points = [];
    SKRect bounds;

    [Layout] public float Width { get; set => Set(ref field, value); } = 4;

    /// The color at the last point. The first point has the visual's own color.
    [Layout] public SKColor EndColor { get; set => Set(ref field, value); } = SKColors.White;

    public Polyline() => Target = false;

    /// From the pivot, y upwards.
    public void SetPoints(ReadOnlySpan<Vector2> places)
    {
        if (points.Length != places.Length) points = new SKPoint[places.Length];
        for (int i = 0; i < points.Length; i++)
        {
            var point = points[i] = new(places[i].X, -places[i].Y);
            if (i == 0) bounds = new(point.X, point.Y, point.X, point.Y);
            else bounds = new(Math.Min(bounds.Left, point.X), Math.Min(bounds.Top, point.Y), Math.Max(bounds.Right, point.X), Math.Max(bounds.Bottom, point.Y));
        }
        Changed();
    }

    protected internal override SKRect Extent(Vector2 size)
    {
        var extent = bounds;
        extent.Offset(Origin(size));
        extent.Inflate(Width, Width);
        return extent;
    }

    SKPoint Origin(Vector2 size) => new(size.X * Rect.Pivot.X, size.Y * (1 - Rect.Pivot.Y));

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        if (points.Length < 2) return;
        var pivot = Origin(size);
        using var path = new SKPathBuilder();
        path.AddPoly(points, close: false);
        using var line = path.Detach();
        using var course = SKShader.CreateLinearGradient(points[0], points[^1], [Color, EndColor], SKShaderTileMode.Clamp);
        (paint.StrokeWidth, paint.Shader, paint.Color) = (Width, course, SKColors.Black.Faded(alpha));
        canvas.Translate(pivot);
        canvas.DrawPath(line, paint);
        paint.Shader = null;
    }
}
