using System.Numerics;

namespace Quorvin.GUI;

/// Lets children of different widths flow into lines, as words do.
public sealed class CloseGapLayoutGroup : LayoutGroup
{
    readonly List<Vector2> places = [];

    [Layout] Vector2 spacing;

    // It fills the width that it is given; the height follows from that.
    protected override SizeWish MeasureItems(Axis axis)
    {
        if (axis == Axis.X) return SizeWish.None;
        places.Clear();
        float x = Padding.Left, y = Padding.Top, lineHeight = 0;
        foreach (var item in Items)
        {
            float width = WishOf(item, Axis.X).Preferred, height = WishOf(item, Axis.Y).Preferred;
            x += width;
            lineHeight = Math.Max(lineHeight, height);
            if (Rect.Width < x + Padding.Right)
            {
                y += lineHeight + spacing.Y;
                (x, lineHeight) = (width + Padding.Left, height);
            }
            places.Add(new(x - width, y));
            x += spacing.X;
        }
        return new(y + lineHeight + Padding.Bottom, -1);
    }

    protected override void ArrangeItems(Axis axis)
    {
        for (int i = 0; i < Math.Min(places.Count, Items.Count); i++)
            Put(Items[i], axis, axis == Axis.X ? places[i].X : places[i].Y, WishOf(Items[i], axis).Preferred);
    }
}
