using System.Numerics;

namespace Quorvin.Engine;

/// Base class of everything that arranges its children. A group measures itself by their wishes, then sets the place and size of
/// each with <see cref="Put"/>.
public abstract class LayoutGroup : Component, IMeasured, IArranges
{
    readonly List<SceneObject> items = [];
    Vector2 arranged;

    [Layout] public Padding Padding { get; set => Set(ref field, value); }

    /// The position of the children if there is spare room: 0, 0 is the upper left, 1, 1 the lower right.
    [Layout] public Vector2 Align { get; set => Set(ref field, value); }

    /// The children that take part, since the last measuring.
    protected IReadOnlyList<SceneObject> Items => items;

    /// The size has changed since the last layout.
    internal bool Resized => Rect.Size != arranged;

    protected abstract SizeWish MeasureItems(Axis axis);
    protected abstract void ArrangeItems(Axis axis);

    public SizeWish Measure(Axis axis)
    {
        items.Clear();
        for (int i = 0; i < Object.Children.Count; i++)
            if (Object.Children[i] is { Active: true } child && child.Get<LayoutElement>() is not { Ignore: true }) items.Add(child);
        return MeasureItems(axis);
    }

    public void Arrange(Axis axis)
    {
        ArrangeItems(axis);
        if (axis == Axis.Y) arranged = Rect.Size;
    }

    /// The room between the paddings.
    protected float Room(Axis axis) => Rect.SizeOn(axis) - Padding.Both(axis);

    /// A child without a wish keeps its size, unless it only fills the remaining room.
    protected static SizeWish WishOf(SceneObject item, Axis axis)
    {
        var wish = item.Rect.Wish(axis);
        float own = wish.Preferred >= 0 || wish.Min >= 0 || wish.Flexible > 0 ? 0 : item.Rect.SizeOn(axis);
        float preferred = Math.Max(own, Math.Max(wish.Min, wish.Preferred));
        return new(wish.Min >= 0 ? wish.Min : preferred, preferred, Math.Max(0, wish.Flexible));
    }

    /// Sets a child's place and size on one axis, measured from the group's upper left corner.
    protected static void Put(SceneObject item, Axis axis, float at, float size)
    {
        var rect = item.Rect;
        if (axis == Axis.X)
        {
            (rect.AnchorMin, rect.AnchorMax) = (rect.AnchorMin with { X = 0 }, rect.AnchorMax with { X = 0 });
            rect.Width = size;
            rect.Position = rect.Position with { X = at + size * rect.Pivot.X };
        }
        else
        {
            (rect.AnchorMin, rect.AnchorMax) = (rect.AnchorMin with { Y = 1 }, rect.AnchorMax with { Y = 1 });
            rect.Height = size;
            rect.Position = rect.Position with { Y = -at - size * (1 - rect.Pivot.Y) };
        }
    }

    protected void Set<T>(ref T value, T next)
    {
        if (EqualityComparer<T>.Default.Equals(value, next)) return;
        value = next;
        Object?.Rect.MarkLayout();
    }

    protected override void OnEnabled()
    {
        World.Arranger.Enter(this);
        Rect.MarkLayout();
    }

    protected override void OnDisabled() => World.Arranger.Leave(this);
}
