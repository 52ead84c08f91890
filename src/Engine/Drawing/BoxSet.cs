using SkiaSharp;

namespace Quorvin.Engine;

/// The boxes of a window's pixels that have to be redrawn. They never overlap, so that nothing is drawn twice. Boxes that touch
/// are merged; if the merged box would contain too much else, the new one is cut instead.
sealed class BoxSet(SKSizeI window)
{
    const int Most = 16, MostWaste = 2;

    readonly SKRectI whole = SKRectI.Create(window);

    public List<SKRectI> Boxes { get; } = [];

    public void Add(SKRectI place)
    {
        place.Intersect(whole);
        if (place.Width <= 0 || place.Height <= 0) return;
        int i = Partner(place);
        if (i >= 0 && Boxes.Count < Most && Area(SKRectI.Union(place, Boxes[i])) > MostWaste * (Area(place) + Area(Boxes[i])))
        {
            AddBeside(Boxes[i], place);
            return;
        }
        for (; i >= 0; i = Partner(place))
        {
            place = SKRectI.Union(place, Boxes[i]);
            Boxes.RemoveAt(i);
        }
        Boxes.Add(place);
    }

    void AddBeside(SKRectI box, SKRectI place)
    {
        var (top, bottom) = (Math.Max(place.Top, box.Top), Math.Min(place.Bottom, box.Bottom));
        Add(place with { Bottom = top });
        Add(place with { Top = bottom });
        Add(new(place.Left, top, box.Left, bottom));
        Add(new(box.Right, top, place.Right, bottom));
    }

    // Finds a box to merge with: one that it touches, or if there are too many boxes, the one with which it covers the least
    // additional room.
    int Partner(SKRectI place)
    {
        var (best, least) = (-1, long.MaxValue);
        for (int i = 0; i < Boxes.Count; i++)
        {
            if (Boxes[i].IntersectsWith(place)) return i;
            if (Boxes.Count < Most) continue;
            long more = Area(SKRectI.Union(place, Boxes[i])) - Area(Boxes[i]);
            if (more < least) (best, least) = (i, more);
        }
        return best;
    }

    public static long Area(SKRectI place) => (long)place.Width * place.Height;
}
