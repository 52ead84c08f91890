using System.Numerics;

namespace Quorvin.GUI;

/// Takes up the room of a grid and tells where its items stand; its owner puts them there.
public sealed class VirtualGridLayoutGroup : Component, IMeasured
{
    [Layout] Vector2 itemSize;
    [Layout] int itemCount;
    [Layout] readonly float m_minWidth = -1, m_preferredWidth = -1, m_flexibleWidth = -1;

    public Vector2 ItemSize => itemSize;
    public int ItemCount => itemCount;

    bool IsEmpty => itemCount < 1 || itemSize.X <= 0 || itemSize.Y <= 0;
    int Columns => Math.Max(1, (int)(Rect.Width / itemSize.X));

    public void SetItemSize(Vector2 size)
    {
        itemSize = size;
        SetDirty();
    }

    public void SetItemCount(int count)
    {
        itemCount = count;
        SetDirty();
    }

    public void SetDirty() => Rect.MarkLayout();

    public SizeWish Measure(Axis axis)
    {
        if (axis == Axis.X) return new(m_minWidth, m_preferredWidth, m_flexibleWidth);
        float height = IsEmpty ? 0 : itemSize.Y * ((itemCount + Columns - 1) / Columns);
        return new(height, height, height);
    }

    /// From the upper left corner, y upwards; none for an empty grid.
    public Vector2[]? GetPositions() => IsEmpty ? null
        : [.. Enumerable.Range(0, itemCount).Select(i => new Vector2(itemSize.X * (i % Columns), -itemSize.Y * (i / Columns)))];
}
