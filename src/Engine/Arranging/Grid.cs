using System.Numerics;

namespace Quorvin.Engine;

/// Equal cells, filled row by row, or column by column when <see cref="Rows"/> is set.
public sealed class Grid : LayoutGroup
{
    [Layout] public Vector2 Cell { get; set => Set(ref field, value); } = new(100);
    [Layout] public Vector2 Gap { get; set => Set(ref field, value); }

    /// A fixed number of columns or of rows. With neither there are as many columns as fit.
    [Layout] public int Columns { get; set => Set(ref field, value); }
    [Layout] public int Rows { get; set => Set(ref field, value); }

    /// The position of an incomplete last row: 0 is at the beginning, 0.5 in the middle.
    [Layout] public float LastRow { get; set => Set(ref field, value); }

    static int Lines(int items, int perLine) => (items + perLine - 1) / perLine;

    // The cells in the fullest row and in the fullest column.
    (int Across, int Down) Count()
    {
        if (Rows > 0) return (Lines(Items.Count, Rows), Math.Min(Items.Count, Rows));
        int fit = Columns > 0 ? Columns : Math.Max(1, (int)((Room(Axis.X) + Gap.X + 0.01f) / (Cell.X + Gap.X)));
        return (Math.Min(Items.Count, fit), Lines(Items.Count, fit));
    }

    static float Length(int cells, float cell, float gap) => cells == 0 ? 0 : cells * (cell + gap) - gap;

    protected override SizeWish MeasureItems(Axis axis)
    {
        if (axis == Axis.Y) return Fixed(Length(Count().Down, Cell.Y, Gap.Y), axis);
        if (Columns > 0 || Rows > 0) return Fixed(Length(Count().Across, Cell.X, Gap.X), axis);
        return new(Cell.X + Padding.Both(axis), Length(Items.Count, Cell.X, Gap.X) + Padding.Both(axis));
    }

    SizeWish Fixed(float length, Axis axis) => new(length + Padding.Both(axis), length + Padding.Both(axis));

    protected override void ArrangeItems(Axis axis)
    {
        var (across, down) = Count();
        var (cells, cell, gap, align) = axis == Axis.X ? (across, Cell.X, Gap.X, Align.X) : (down, Cell.Y, Gap.Y, Align.Y);
        float start = Padding.Before(axis) + (Room(axis) - Length(cells, cell, gap)) * align;
        float shift = Rows > 0 ? 0 : LastRow * (across * down - Items.Count);
        for (int i = 0; i < Items.Count; i++)
        {
            int column = Rows > 0 ? i / Rows : i % across, row = Rows > 0 ? i % Rows : i / across;
            float place = axis == Axis.Y ? row : row == down - 1 ? column + shift : column;
            Put(Items[i], axis, start + place * (cell + gap), cell);
        }
    }
}
