/*
 * Builds a band between an outer and an inner polygon whose corners lie on evenly spaced spokes,
 * with the patterns taking turns from spoke to spoke. Draw fills it in one of three ways: with a
 * picture clipped to the outline, with one colour, or with a strip of triangles when the patterns
 * differ in colour. Point places the corners for both outline and strip, so the two agree in
 * shape.
 */
using System.Numerics;
using SkiaSharp;

namespace Quorvin.GUI;

/// A ring, star or sunburst made of a few spokes that repeat around the circle.
public sealed class RadialImage : Image
{
    public sealed class PatternSet
    {
        [Layout] public float innerRaduis = 90, outerRadius = 100;
        [Layout] public SKColor color = SKColors.White;
    }

    readonly SKPaint paint = new() { IsAntialias = true };

    /// From the top, with the clock.
    [Layout] public List<PatternSet> patterns { get; set => Set(ref field, value); } = [new()];
    [Layout] public int patternRepeat { get; set => Set(ref field, value); } = 3;

    protected override float Bleed => patterns.Select(pattern => pattern.outerRadius).DefaultIfEmpty().Max();

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        int count = patterns.Count * patternRepeat;
        float reach = Bleed;
        // Fewer than three spokes enclose no area. Empty patterns end here too, so patterns[0]
        // exists below.
        if (count < 3 || reach <= 0) return;
        canvas.Save();
        canvas.Translate(size.X / 2, size.Y / 2);
        using var outline = Outline(count);
        if (Picture != null)
        {
            canvas.ClipPath(outline, antialias: true);
            // The origin is the centre by now, so the picture starts one reach to the left and
            // above: a reach of 100 gives a square of 200.
            canvas.Translate(-reach, -reach);
            base.Draw(canvas, new(2 * reach), alpha);
        }
        else if (patterns.TrueForAll(pattern => pattern.color == patterns[0].color))
        {
            paint.Color = Tinted(patterns[0].color, alpha);
            canvas.DrawPath(outline, paint);
        }
        else
        {
            paint.Color = SKColors.White;
            using var triangles = Triangles(count, alpha);
            // Dst keeps the colours of the vertices instead of that of the paint.
            canvas.DrawVertices(triangles, SKBlendMode.Dst, paint);
        }
        canvas.Restore();
    }

    SKPoint Point(int spoke, int count, bool outer)
    {
        // Spoke 0 points up because y grows downwards; of 4 spokes, number 1 points right.
        var (sin, cos) = MathF.SinCos(MathF.Tau * spoke / count);
        var pattern = patterns[spoke % patterns.Count];
        float radius = outer ? pattern.outerRadius : pattern.innerRaduis;
        return new(sin * radius, -cos * radius);
    }

    SKColor Tinted(SKColor colour, float alpha) => new(
        (byte)(colour.Red * Colour.Red / 255), (byte)(colour.Green * Colour.Green / 255), (byte)(colour.Blue * Colour.Blue / 255),
        (byte)(colour.Alpha * Colour.Alpha / 255 * alpha));

    SKPath Outline(int count)
    {
        // Even-odd makes the inner polygon a hole although both run the same way round.
        using var path = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        foreach (bool outer in (ReadOnlySpan<bool>)[true, false])
        {
            path.MoveTo(Point(0, count, outer));
            for (int i = 1; i < count; i++) path.LineTo(Point(i, count, outer));
            path.Close();
        }
        return path.Detach();
    }

    // Colours run from spoke to spoke.
    SKVertices Triangles(int count, float alpha)
    {
        // An inner and an outer corner for each spoke, and spoke 0 once more to close the ring: 3
        // spokes take 8 places.
        var places = new SKPoint[2 * count + 2];
        var colours = new SKColor[places.Length];
        for (int i = 0; i < places.Length; i++)
        {
            places[i] = Point(i / 2 % count, count, outer: i % 2 == 1);
            colours[i] = Tinted(patterns[i / 2 % patterns.Count].color, alpha);
        }
        return SKVertices.CreateCopy(SKVertexMode.TriangleStrip, places, colours);
    }
}
