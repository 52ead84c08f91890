using System.Numerics;
using System.Xml.Linq;

namespace Quorvin.Engine;

/// The position of an object as layout files write it: as in a picture, from the upper left with y downwards. "anchor" names a
/// point or side of the parent (by default its upper left corner), and "at" is the distance from there to the same point of the
/// object. An object without any of these fills its parent.
static class Placement
{
    static readonly string[] Names = ["at", "size", "anchor", "margin"];

    /// Names of the attributes that are read here and don't belong to a component.
    public static bool Owns(string name) => name is "at" or "size" or "anchor" or "margin" or "pivot" or "scale" or "rotation";

    /// <param name="isNew">False if an included layout has already placed the object: only the given attributes change.</param>
    public static void Read(XElement element, SceneObject thing, bool isNew)
    {
        string? Written(string name) => element.Attribute(name)?.Value;

        var rect = thing.Rect;
        if (Written("pivot") is { } pivot) rect.Pivot = Values.Pair(pivot) is var p ? new(p.X, 1 - p.Y) : default;
        if (Written("scale") is { } scale) rect.Scale = Values.Pair(scale);
        if (Written("rotation") is { } rotation) rect.Rotation = -Values.Number(rotation);

        if (!Names.Any(name => element.Attribute(name) != null))
        {
            if (isNew) rect.Fill();
            return;
        }

        var (anchor, margin) = (Written("anchor"), Written("margin"));
        var size = !isNew ? rect.OffsetMax - rect.OffsetMin : margin == null ? thing.Get<INaturalSize>()?.NaturalSize ?? Vector2.Zero : Vector2.Zero;
        var at = isNew ? Vector2.Zero : rect.Position - size * (rect.Pivot - Middle(rect));
        if (anchor == null && margin != null && rect.AnchorMin == rect.AnchorMax) anchor = "fill";
        if (isNew || anchor != null)
        {
            (rect.AnchorMin, rect.AnchorMax) = Anchors(anchor ?? "left top");
            at = Vector2.Zero;
        }
        if (Written("size") is { } s) size = Values.Pair(s);
        if (Written("at") is { } a) at = Values.Pair(a) * new Vector2(1, -1);
        (rect.OffsetMin, rect.OffsetMax) = (Vector2.Zero, size);
        rect.Position = at + size * (rect.Pivot - Middle(rect));
        if (margin != null) SetMargin(rect, (Padding)Values.Parse(typeof(Padding), margin)!);
    }

    static Vector2 Middle(Rect rect) => (rect.AnchorMin + rect.AnchorMax) / 2;

    static (Vector2 Min, Vector2 Max) Anchors(string words)
    {
        var (min, max) = (new Vector2(0.5f), new Vector2(0.5f));
        foreach (var word in words.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            switch (word)
            {
                case "left": (min.X, max.X) = (0, 0); break;
                case "right": (min.X, max.X) = (1, 1); break;
                case "top": (min.Y, max.Y) = (1, 1); break;
                case "bottom": (min.Y, max.Y) = (0, 0); break;
                case "wide": (min.X, max.X) = (0, 1); break;
                case "tall": (min.Y, max.Y) = (0, 1); break;
                case "fill": (min, max) = (Vector2.Zero, Vector2.One); break;
                case "center": break;
                default: throw new FormatException($"'{word}' is no anchor: use left, right, top, bottom, center, wide, tall or fill");
            }
        return (min, max);
    }

    // Only has an effect on the sides that follow the parent.
    static void SetMargin(Rect rect, Padding margin)
    {
        bool wide = rect.AnchorMin.X != rect.AnchorMax.X, tall = rect.AnchorMin.Y != rect.AnchorMax.Y;
        var (min, max) = (rect.OffsetMin, rect.OffsetMax);
        rect.OffsetMin = new(wide ? margin.Left : min.X, tall ? margin.Bottom : min.Y);
        rect.OffsetMax = new(wide ? -margin.Right : max.X, tall ? -margin.Top : max.Y);
    }
}
