/*
 * Places cells on a grid whose lines interlock: neighbours across the offset lie only 0.75 of a
 * pitch apart, and every other line is shifted by half a pitch. Places is the single source of
 * positions: ArrangeItems puts the items there, and the height is taken from its lowest cell. The
 * width is instead estimated from the number of columns, because the positions themselves depend
 * on the room available.
 */
using System.Numerics;

namespace Quorvin.GUI;

/// Arranges its children as a honeycomb.
public sealed class HexGridLayout : LayoutGroup
{
    /// <summary>
    /// Hides the engine's enum of the same name in this class, so the overrides must write
    /// Engine.Axis.
    /// </summary>
    public enum Axis { Horizontal, Vertical }
    public enum Constraint { Flexible, FixedColumnCount, FixedRowCount }

    /// The direction in which cells are filled before a new line begins.
    [Layout] public Axis startAxis { get; set => Set(ref field, value); }
    [Layout] public Vector2 cellSize { get; set => Set(ref field, value); } = new(100);
    [Layout] public Vector2 spacing { get; set => Set(ref field, value); }
    [Layout] public Constraint constraint { get; set => Set(ref field, value); }
    /// <summary>
    /// At least 1, since the column count is divided by it.
    /// </summary>
    [Layout] public int constraintCount { get; set => Set(ref field, Math.Max(1, value)); } = 2;

    /// Horizontal: every other column is shifted down by half a cell. Vertical: every other row to the right.
    [Layout] public Axis direction { get; set => Set(ref field, value); }

    Vector2 Pitch => cellSize + spacing;
    bool AlongShift => direction == startAxis;

    protected override SizeWish MeasureItems(Engine.Axis axis)
    {
        float size;
        if (axis == Engine.Axis.X)
        {
            // Rounded up so that a partly filled column counts: 7 items in 3 fixed rows give (7 +
            // 2) / 3 = 3 columns, and 7 flexible ones give 3 as well.
            int columns = constraint switch
            {
                Constraint.FixedColumnCount => constraintCount,
                Constraint.FixedRowCount => (Items.Count + constraintCount - 1) / constraintCount,
                _ => (int)MathF.Ceiling(MathF.Sqrt(Items.Count)),
            };
            // Three interlocked columns of 100 without spacing take 0.75 * 3 + 0.25 = 2.5 pitches,
            // or 250. In the other direction, columns > 0 must be tested first, or an empty grid
            // would divide by zero.
            float pitches = direction == Axis.Horizontal ? 0.75f * columns + 0.25f : columns + (columns > 0 && Items.Count / (2 * columns) > 1 ? 0.5f : 0);
            size = pitches * Pitch.X - spacing.X;
        }
        else size = Places().Select(place => place.Y + cellSize.Y).DefaultIfEmpty().Max();
        size = Math.Max(0, size) + Padding.Both(axis);
        return new(size, size);
    }

    protected override void ArrangeItems(Engine.Axis axis)
    {
        int i = 0;
        foreach (var place in Places())
        {
            var (at, size) = axis == Engine.Axis.X ? (place.X, cellSize.X) : (place.Y, cellSize.Y);
            Put(Items[i++], axis, Padding.Before(axis) + at, size);
        }
    }

    // Relative to the upper left corner, without the padding.
    IEnumerable<Vector2> Places()
    {
        bool inRows = startAxis == Axis.Horizontal;
        float pitch = inRows ? Pitch.X : Pitch.Y, step = AlongShift ? 0.75f * pitch : pitch;
        // A cell covers a full pitch but advances only 0.75, so the missing quarter is counted
        // once per line.
        float leadIn = AlongShift ? 0.25f * pitch : 0, shift = AlongShift ? 0 : 0.5f * pitch;
        float room = inRows ? Room(Engine.Axis.X) + spacing.X : Room(Engine.Axis.Y) + spacing.Y;
        if (constraint == (inRows ? Constraint.FixedColumnCount : Constraint.FixedRowCount)) room = Math.Min(room, pitch * constraintCount - leadIn);

        int line = 0, inLine = 0;
        float extent = leadIn;
        for (int i = 0; i < Items.Count; i++, inLine++)
        {
            extent += step;
            // The small tolerance absorbs rounding errors. The first cell of a line stays even if
            // it is too large, so no line is empty.
            if (extent > room + 0.01f && inLine > 0)
            {
                (line, inLine) = (line + 1, 0);
                // A shifted line has half a pitch less room: with a pitch of 100 and a room of
                // 300, lines hold 3 and 2 cells in turn.
                extent = step + leadIn + (line % 2 == 1 ? shift : 0);
            }
            // From here on x is the column and y the row, whichever is filled first. With a
            // horizontal direction and a pitch of 100, column 1 of row 0 stands at (75, 50).
            var (x, y) = inRows ? (inLine, line) : (line, inLine);
            yield return direction == Axis.Vertical
                ? new(Pitch.X * (x + y % 2 * 0.5f), 0.75f * Pitch.Y * y)
                : new(0.75f * Pitch.X * x, Pitch.Y * (y + x % 2 * 0.5f));
        }
    }
}
