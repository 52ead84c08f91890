using SkiaSharp;

namespace Quorvin.Engine;

/// Boxes of a window's pixels that have to be drawn again. Those that touch become one, so that nothing is drawn twice.
sealed class Places(SKSizeI window)
{
    const int Most = 16;

    readonly SKRectI whole = SKRectI.Create(window);

    public List<SKRectI> Boxes { get; } = [];

    public void Add(SKRectI place)
    {
        place.Intersect(whole);
        if (place.Width <= 0 || place.Height <= 0) return;
        for (int i; (i = Partner(place)) >= 0; Boxes.RemoveAt(i)) place = SKRectI.Union(place, Boxes[i]);
        Boxes.Add(place);
    }

    // One that it touches, or that together with it takes in the least around them if there are too many.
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
