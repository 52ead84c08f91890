using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// An outline from the design with fill, border, rings around it and a soft shadow.
public sealed class Shape : Visual
{
    // Created when first drawn, because most shapes are only parts of templates.
    SKPaint Paint => field ??= new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
    SKColor tint = SKColors.White;
    SKPath? outline;
    (Form, float, float, Vector2) outlined;

    [Layout] public Form Form { get; set => Set(ref field, value); }
    [Layout] public float Radius { get; set => Set(ref field, value); }

    /// The position of a balloon's tip from its left edge, or if negative, from its right edge.
    [Layout] public float Tip { get; set => Set(ref field, value); } = 33;
    [Layout] public Fill? Fill { get; set => Set(ref field, value); } = SKColors.White;

    /// A line inside the edge.
    [Layout] public Line? Border { get; set => Set(ref field, value); }

    /// Lines outside the edge, each measured from it; the widest first.
    [Layout] public List<Line> Rings { get; set => Set(ref field, value); } = [];
    [Layout] public Shadow? Shadow { get; set => Set(ref field, value); }

    public SKPath Outline(Vector2 size)
    {
        if (outline != null && outlined == (Form, Radius, Tip, size)) return outline;
        outline?.Dispose();
        outlined = (Form, Radius, Tip, size);
        return outline = Outlines.Make(Form, size.X, size.Y, Radius, Tip);
    }

    public override bool Hits(Vector2 point, Vector2 size) =>
        (Form == Form.Balloon || base.Hits(point, size)) && Outline(size).Contains(point.X, point.Y);

    protected internal override bool Solid => Form == Form.Round && Radius <= 0 && Color.Alpha == 255 && Fill is { IsSolid: true };

    protected internal override float Bleed =>
        Math.Max(Shadow?.Reach ?? 0, Rings.Count > 0 ? Rings[0].Width : 0) + (Form == Form.Balloon ? Outlines.BalloonTip : 0);

    protected internal override SKRect Extent(Vector2 size) =>
        Fill is null or { IsClear: true } && Border == null && Rings.Count == 0 && Shadow == null ? SKRect.Empty : base.Extent(size);

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        alpha *= Color.Alpha / 255f;
        Tint();
        var path = Outline(size);
        // Layers that overlap have to fade together.
        bool layered = alpha < 1 && Fill != null && (Rings.Count > 0 || Border != null);
        if (layered)
        {
            using var fade = new SKPaint { Color = SKColors.Black.Faded(alpha) };
            canvas.SaveLayer(fade);
            alpha = 1;
        }
        Shadow?.Draw(canvas, path, alpha);
        foreach (var ring in Rings)
            if (Form == Form.Round && Fill is { IsSolid: true }) Surround(canvas, size, ring, alpha);
            else Stroke(canvas, path, ring, alpha);
        if (Fill != null)
        {
            Paint.IsStroke = false;
            Fill.Prepare(Paint, path.Bounds, alpha);
            canvas.DrawPath(path, Paint);
            Paint.Shader = null;
        }
        if (Border != null)
        {
            canvas.Save();
            canvas.ClipPath(path, antialias: true);
            Stroke(canvas, path, Border, alpha);
            canvas.Restore();
        }
        if (layered) canvas.Restore();
    }

    void Tint()
    {
        var opaque = Color.WithAlpha(255);
        if (tint == opaque) return;
        tint = opaque;
        Paint.ColorFilter?.Dispose();
        Paint.ColorFilter = opaque.ToTint();
    }

    // Draws a filled ring, because stroking a line would take much longer.
    void Surround(SKCanvas canvas, Vector2 size, Line ring, float alpha)
    {
        Paint.IsStroke = false;
        Paint.Color = ring.Color.Faded(alpha);
        var box = new SKRect(0, 0, size.X, size.Y);
        float radius = Math.Clamp(Radius, 0, Math.Min(size.X, size.Y) / 2) + ring.Width;
        box.Inflate(ring.Width, ring.Width);
        canvas.DrawRoundRect(box, radius, radius, Paint);
    }

    // Half of the stroke is on the other side of the edge, so it is drawn twice as wide.
    void Stroke(SKCanvas canvas, SKPath path, Line line, float alpha)
    {
        Paint.IsStroke = true;
        Paint.StrokeWidth = line.Width * 2;
        Paint.Color = line.Color.Faded(alpha);
        canvas.DrawPath(path, Paint);
    }
}
