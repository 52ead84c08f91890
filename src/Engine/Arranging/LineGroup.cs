/*
 * Lays out children in a line along the axis that the subclass names. Measuring adds up the wishes
 * along that axis and takes the largest across it; arranging then divides the actual room. Both go
 * through Items, which LayoutGroup.Measure refills, so measuring has to come first.
 */
namespace Quorvin.Engine;

/// Children one after the other. Flexible children get the remaining room; if there isn't enough, those that can shrink do.
public abstract class LineGroup : LayoutGroup
{
    [Layout] public float Gap { get; set => Set(ref field, value); }

    /// Gives the children the size they wish for. If false, they keep their own.
    [Layout] public bool Sizes { get; set => Set(ref field, value); } = true;

    /// Makes all children as wide as the column, or as high as the row.
    [Layout] public bool Stretch { get; set => Set(ref field, value); }

    protected abstract Axis Along { get; }

    /// <summary>
    /// The lower bound keeps an empty group from getting a negative gap.
    /// </summary>
    float Gaps => Gap * Math.Max(0, Items.Count - 1);

    SizeWish Wanted(SceneObject item, Axis axis)
    {
        if (Sizes) return WishOf(item, axis);
        float own = item.Rect.SizeOn(axis);
        // Equal minimum and preferred sizes without a flexible share keep the item from growing or
        // shrinking along the line.
        return new(own, own, 0);
    }

    protected override SizeWish MeasureItems(Axis axis)
    {
        float min = 0, preferred = 0, flexible = 0;
        foreach (var item in Items)
        {
            var wish = Wanted(item, axis);
            if (axis == Along) (min, preferred, flexible) = (min + wish.Min, preferred + wish.Preferred, flexible + wish.Flexible);
            else (min, preferred, flexible) = (Math.Max(min, wish.Min), Math.Max(preferred, wish.Preferred), Math.Max(flexible, wish.Flexible));
        }
        float extra = Padding.Both(axis) + (axis == Along ? Gaps : 0);
        return new(min + extra, preferred + extra, flexible > 0 ? flexible : -1);
    }

    protected override void ArrangeItems(Axis axis)
    {
        if (axis == Along) ArrangeAlong(axis);
        else ArrangeAcross(axis);
    }

    void ArrangeAcross(Axis axis)
    {
        float room = Room(axis), align = axis == Axis.X ? Align.X : Align.Y;
        foreach (var item in Items)
        {
            var wish = Wanted(item, axis);
            // The room caps the preferred size, but the minimum wins: 80 preferred and 50 minimum
            // in a room of 40 give 50.
            float size = Stretch || wish.Flexible > 0 ? room : Math.Max(wish.Min, Math.Min(wish.Preferred, room));
            Put(item, axis, Padding.Before(axis) + (room - size) * align, size);
        }
    }

    void ArrangeAlong(Axis axis)
    {
        float min = 0, preferred = 0, flexible = 0;
        foreach (var item in Items)
        {
            var wish = Wanted(item, axis);
            (min, preferred, flexible) = (min + wish.Min, preferred + wish.Preferred, flexible + wish.Flexible);
        }
        float spare = Room(axis) - Gaps - preferred;
        // With 100 spare and shares of 1 and 3, this is 25, so the children grow by 25 and 75.
        float grown = spare > 0 && flexible > 0 ? spare / flexible : 0;
        // The part of the way from preferred to minimum size: 50 too little with 100 to give is
        // 0.5. At 1 all are at their minimum, and the rest overflows.
        float shrunk = spare < 0 && preferred > min ? Math.Min(1, -spare / (preferred - min)) : 0;
        // Zero once growing or shrinking has used up the difference; negative on overflow, which
        // Align then distributes.
        float left = spare - grown * flexible + shrunk * (preferred - min);

        float at = Padding.Before(axis) + left * (axis == Axis.X ? Align.X : Align.Y);
        foreach (var item in Items)
        {
            var wish = Wanted(item, axis);
            float size = wish.Preferred + grown * wish.Flexible - shrunk * (wish.Preferred - wish.Min);
            Put(item, axis, at, size);
            at += size + Gap;
        }
    }
}
