using System.Numerics;
using System.Runtime.CompilerServices;

namespace Quorvin.Engine;

/// The position and size of an object in its parent's box. In code, y runs upwards: anchors and pivot are fractions from the
/// lower left corner, and <see cref="Position"/> is the distance from the anchor to the pivot.
public sealed class Rect(SceneObject owner)
{
    Vector2 extra = new(100);       // the size beyond the box that the anchors span
    SizeWish wishX = SizeWish.None, wishY = SizeWish.None;

    public SceneObject Object => owner;
    public Vector2 AnchorMin { get; set => Set(ref field, value); } = new(0.5f);
    public Vector2 AnchorMax { get; set => Set(ref field, value); } = new(0.5f);
    public Vector2 Pivot { get; set => Set(ref field, value); } = new(0.5f);
    public Vector2 Position { get; set => Set(ref field, value); }
    public Vector2 Scale { get; set => Set(ref field, value); } = Vector2.One;

    /// In degrees, counterclockwise; may exceed 360.
    public float Rotation { get; set => Set(ref field, value); }

    /// Set for content that moves inside a <see cref="Mask"/>, such as that of a <see cref="ScrollView"/>. It is aligned to whole
    /// pixels, so that its picture can be moved instead of redrawn.
    public bool Scrolls { get; set => Set(ref field, value); }

    Vector2 ParentSize => owner.Parent?.Rect.Size ?? Screen.Size;

    public Vector2 Size
    {
        get => AnchorMin == AnchorMax ? extra : SizeIn(ParentSize);
        set => SetExtra(AnchorMin == AnchorMax ? value : value - ParentSize * (AnchorMax - AnchorMin));
    }

    public float Width { get => Size.X; set => Size = new(value, Size.Y); }
    public float Height { get => Size.Y; set => Size = new(Size.X, value); }

    internal float SizeOn(Axis axis) => axis == Axis.X ? Width : Height;

    /// The size that the object asked for in its last layout.
    public SizeWish Wish(Axis axis) => axis == Axis.X ? wishX : wishY;

    internal void SetWish(Axis axis, SizeWish wish)
    {
        if (axis == Axis.X) wishX = wish;
        else wishY = wish;
    }

    /// The distance from the lower left anchor to the lower left corner.
    public Vector2 OffsetMin
    {
        get => Position - extra * Pivot;
        set => SetOffsets(value, OffsetMax);
    }

    /// The distance from the upper right anchor to the upper right corner.
    public Vector2 OffsetMax
    {
        get => Position + extra * (Vector2.One - Pivot);
        set => SetOffsets(OffsetMin, value);
    }

    void SetOffsets(Vector2 min, Vector2 max)
    {
        Position = min + (max - min) * Pivot;
        SetExtra(max - min);
    }

    void Set<T>(ref T value, T next)
    {
        if (EqualityComparer<T>.Default.Equals(value, next)) return;
        value = next;
        owner.Touch();
    }

    void SetExtra(Vector2 value)
    {
        if (value == extra) return;
        Set(ref extra, value);
        MarkLayout();
    }

    /// Moves both anchors and the pivot to one point of the parent; the size doesn't change.
    public void AnchorAt(Vector2 point)
    {
        var size = Size;
        AnchorMin = AnchorMax = Pivot = point;
        SetExtra(size);
    }

    /// Moves it to the same position on the other side of the parent.
    public void ChangeSides()
    {
        var size = Size;
        (AnchorMin, AnchorMax) = (AnchorMin with { X = 1 - AnchorMax.X }, AnchorMax with { X = 1 - AnchorMin.X });
        (Pivot, Position) = (Pivot with { X = 1 - Pivot.X }, Position * new Vector2(-1, 1));
        SetExtra(size);
    }

    /// Fills the parent's box.
    public void Fill()
    {
        (AnchorMin, AnchorMax) = (Vector2.Zero, Vector2.One);
        SetOffsets(Vector2.Zero, Vector2.Zero);
    }

    /// The position of the pivot on the reference screen, measured from its lower left corner.
    public Vector2 ScreenPosition
    {
        get => ToScreen(Vector2.Zero);
        set
        {
            var parent = owner.Parent?.Rect;
            var there = parent == null ? value : parent.ToLocal(value) + parent.Size * parent.Pivot;
            Position = there - ParentSize * Vector2.Lerp(AnchorMin, AnchorMax, Pivot);
        }
    }

    /// The center of the box in pointer coordinates: from the upper left corner of the reference screen.
    public Vector2 Middle => Screen.Flip(ToScreen((new Vector2(0.5f) - Pivot) * Size));

    /// The area of the reference screen that both cover, if neither is rotated.
    public float Overlap(Rect other)
    {
        var ((min, max), (otherMin, otherMax)) = (Corners, other.Corners);
        var shared = Vector2.Max(Vector2.Zero, Vector2.Min(max, otherMax) - Vector2.Max(min, otherMin));
        return shared.X * shared.Y;
    }

    (Vector2 Min, Vector2 Max) Corners => (ToScreen(-Pivot * Size), ToScreen((Vector2.One - Pivot) * Size));

    /// The object's place on the screen, independent of its parents.
    public (Vector2 Position, Vector2 Size, Vector2 Scale, float Rotation) OnScreen
    {
        get
        {
            var (scale, rotation) = Split(ToScreenMatrix());
            return (ScreenPosition, Size, scale, rotation);
        }
        set
        {
            var (scale, rotation) = Split(owner.Parent?.Rect.ToScreenMatrix() ?? Matrix3x2.Identity);
            (Size, Scale, Rotation) = (value.Size, value.Scale / scale, value.Rotation - rotation);
            ScreenPosition = value.Position;
        }
    }

    static (Vector2 Scale, float Rotation) Split(in Matrix3x2 m) =>
        (new(new Vector2(m.M11, m.M12).Length(), new Vector2(m.M21, m.M22).Length()), -MathF.Atan2(m.M12, m.M11) * 180 / MathF.PI);

    /// Converts a point relative to the pivot to the screen.
    public Vector2 ToScreen(Vector2 local) => Screen.Flip(Vector2.Transform(FromPivot(local), ToScreenMatrix()));

    /// Converts a point on the screen to one relative to the pivot.
    public Vector2 ToLocal(Vector2 screen)
    {
        Matrix3x2.Invert(ToScreenMatrix(), out var back);
        var (point, size) = (Vector2.Transform(Screen.Flip(screen), back), Size);
        return new(point.X - size.X * Pivot.X, size.Y * (1 - Pivot.Y) - point.Y);
    }

    /// The relative position of a screen point in the box: 0, 0 is its lower left corner, 1, 1 the upper right one.
    public Vector2 ShareAt(Vector2 screen) => ToLocal(screen) / Size + Pivot;

    Vector2 FromPivot(Vector2 local)
    {
        var size = Size;
        return new(local.X + size.X * Pivot.X, size.Y * (1 - Pivot.Y) - local.Y);
    }

    internal Vector2 SizeIn(Vector2 parent) => parent * (AnchorMax - AnchorMin) + extra;

    Matrix3x2 ToScreenMatrix()
    {
        var parent = ParentSize;
        var own = ToParent(parent, SizeIn(parent));
        return owner.Parent is { } up ? own * up.Rect.ToScreenMatrix() : own;
    }

    /// From its own box to the parent's, both from the upper left corner with y downwards, as in drawing.
    // Optimized from the first call, because it can't be compiled ahead, and each frame calls it for every object.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal Matrix3x2 ToParent(Vector2 parent, Vector2 size)
    {
        var pivot = parent * Vector2.Lerp(AnchorMin, AnchorMax, Pivot) + Position;
        var (x, y) = (pivot.X, parent.Y - pivot.Y);
        var (left, top) = (size.X * Pivot.X, size.Y * (1 - Pivot.Y));
        if (Rotation == 0 && Scale == Vector2.One) return Matrix3x2.CreateTranslation(x - left, y - top);
        var (sin, cos) = MathF.SinCos(-Rotation * MathF.PI / 180);
        var (xx, xy, yx, yy) = (Scale.X * cos, Scale.X * sin, -Scale.Y * sin, Scale.Y * cos);
        return new(xx, xy, yx, yy, x - left * xx - top * yx, y - left * xy - top * yy);
    }

    internal void Take(Rect other)
    {
        (AnchorMin, AnchorMax, Pivot, Position) = (other.AnchorMin, other.AnchorMax, other.Pivot, other.Position);
        (Scale, Rotation, extra, Scrolls) = (other.Scale, other.Rotation, other.extra, other.Scrolls);
    }

    /// Requests a new layout of the groups around this object in this frame.
    public void MarkLayout() => World.Current?.Arranger.Mark(owner);
}
