using SkiaSharp;

namespace Quorvin.Engine;

/// Boxes of a window's pixels that have to be drawn again. Those that touch become one, so that nothing is drawn twice.
sealed class Places(SKSizeI window)
{
    const int Most = 6;

    readonly SKRectI whole = SKRectI.Create(window);

    public List<SKRectI> Boxes { get; } = [];

    public void Add(SKRectI place)
    {
        place.Intersect(whole);
        if (place.Width <= 0 || place.Height <= 0) return;
        for (int i = 0; i < Boxes.Count; i++)
            if (Boxes[i].IntersectsWith(place) || Boxes.Count == Most)
            {
                place = SKRectI.Union(place, Boxes[i]);
                Boxes.RemoveAt(i);
                i = -1;
            }
        Boxes.Add(place);
    }
}
