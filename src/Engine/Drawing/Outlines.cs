/*
 * Turns a form and a size into a new closed path, with the box's top left corner at 0, 0 and y
 * pointing down. Make chooses the way: Skia supplies round rectangles and ovals, forms with
 * straight edges pass their corners to Polygon, which rounds them with the help of Toward, and the
 * balloon is traced edge by edge. Nothing is cached, so each call builds its path again.
 */
using SkiaSharp;

namespace Quorvin.Engine;

/// Creates the paths of the forms, for visuals that draw several of them.
public static class Outlines
{
    /// <summary>
    /// Shares of the height: at a height of 50, Slant shifts by 11 and Tilt by 3.
    /// </summary>
    const float Lean = 0.22f, Tilt = 0.06f;
    /// <summary>
    /// How far the tip reaches below the box, so a balloon's bounds are taller than its h.
    /// </summary>
    public const float BalloonTip = 16;

    public static SKPath Make(Form form, float w, float h, float radius, float tip = 0)
    {
        using var path = new SKPathBuilder();
        if (w <= 0 || h <= 0) return path.Detach();     // for example the highlight of an empty bar
        switch (form)
        {
            case Form.Round:
                radius = Math.Clamp(radius, 0, Math.Min(w, h) / 2);
                path.AddRoundRect(new SKRoundRect(new(0, 0, w, h), radius));
                break;
            case Form.Oval: path.AddOval(new(0, 0, w, h)); break;
            case Form.Slant: Leaning(path, w, h, radius, Lean * h); break;
            case Form.Tilt: Leaning(path, w, h, radius, Tilt * h); break;
            case Form.PlateLeft: Polygon(path, radius, [new(0.42f * h, 0), new(w, 0), new(w, h), new(0.42f * h, h), new(0, h / 2)]); break;
            case Form.PlateUp: Polygon(path, radius, [new(w / 2, 0), new(w, 0.17f * w), new(w, h), new(0, h), new(0, 0.17f * w)]); break;
            case Form.Diamond: Polygon(path, radius, [new(w / 2, 0), new(w, h / 2), new(w / 2, h), new(0, h / 2)]); break;
            case Form.Hexagon: Polygon(path, radius, [new(w / 2, 0), new(w, h / 4), new(w, h * 3 / 4), new(w / 2, h), new(0, h * 3 / 4), new(0, h / 4)]); break;
            // A negative tip counts from the right edge: -30 at a width of 200 gives 170.
            case Form.Balloon: Balloon(path, w, h, radius, tip >= 0 ? tip : w + tip); break;
        }
        var outline = path.Detach();
        _ = outline.Bounds;     // calculated now, because it would otherwise happen at the first use, which isn't safe on two threads at once
        return outline;
    }

    static void Leaning(SKPathBuilder path, float w, float h, float radius, float by) =>
        Polygon(path, radius, [new(by, 0), new(w, 0), new(w - by, h), new(0, h)]);

    static void Balloon(SKPathBuilder path, float w, float h, float radius, float tip)
    {
        path.MoveTo(radius, 0);
        path.LineTo(w - radius, 0);
        path.QuadTo(w, 0, w, radius);
        path.LineTo(w, h - radius);
        path.QuadTo(w, h, w - radius, h);
        // The bottom edge runs from right to left, so the tip's right side, 14 away, comes before
        // its left side, 6 away.
        path.LineTo(tip + 14, h);
        path.LineTo(tip, h + BalloonTip);
        path.LineTo(tip - 6, h);
        path.LineTo(radius, h);
        path.QuadTo(0, h, 0, h - radius);
        path.LineTo(0, radius);
        path.QuadTo(0, 0, radius, 0);
        path.Close();
    }

    // Cuts off each corner at the distance of the radius on both edges and replaces it by a curve.
    static void Polygon(SKPathBuilder path, float radius, ReadOnlySpan<SKPoint> corners)
    {
        for (int i = 0; i < corners.Length; i++)
        {
            // The remainder wraps around, so the first and last corners are neighbors too.
            var (before, corner, after) = (corners[(i + corners.Length - 1) % corners.Length], corners[i], corners[(i + 1) % corners.Length]);
            var (from, to) = (Toward(corner, before, radius), Toward(corner, after, radius));
            if (i == 0) path.MoveTo(from);
            else path.LineTo(from);
            path.QuadTo(corner, to);
        }
        path.Close();
    }

    static SKPoint Toward(SKPoint from, SKPoint to, float distance)
    {
        // At most half the edge, so that the cuts of two neighboring corners can't overlap: a
        // radius of 30 on an edge of 40 cuts 20. Coinciding points give 0 instead of a division by
        // zero.
        float length = SKPoint.Distance(from, to), share = length <= 0 ? 0 : Math.Min(distance / length, 0.5f);
        return new(from.X + (to.X - from.X) * share, from.Y + (to.Y - from.Y) * share);
    }
}
