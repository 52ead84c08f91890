using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// Base class of everything visible. It draws into its own box: upper left at 0, 0, y downwards. Call <see cref="Changed"/>
/// whenever the drawing changes, because unchanged things are cached as pictures.
public abstract class Visual : Component
{
    int version;

    /// The sheet that shows it in the window, and its index there.
    internal (Sheet? Sheet, int Index) Place { get; set; }

    [Layout] public SKColor Color { get; set => Set(ref field, value); } = SKColors.White;

    /// Receives pointer events in its area, for its own object or the next parent that listens.
    [Layout] public bool Target { get; set => SetSeen(ref field, value); } = true;

    /// Covers the whole window instead of its box, even if a wide window shows more than the screen.
    [Layout] public bool FillsWindow { get; set => Set(ref field, value); }

    public abstract void Draw(SKCanvas canvas, Vector2 size, float alpha);

    /// Whether the pointer hits the visual at this point of its box.
    public virtual bool Hits(Vector2 point, Vector2 size) => point.X >= 0 && point.Y >= 0 && point.X <= size.X && point.Y <= size.Y;

    /// Changes whenever it may look different.
    internal virtual long Look => version;

    /// Its scale on the screen, in coarse steps, so that growing things don't need new pixels in every frame.
    internal float Zoom { get; set; } = 1;

    /// Pixels of the window for each unit of the box.
    protected float PixelScale => World.PixelScale * Zoom;

    /// Has workers prepare everything that drawing would wait for.
    protected internal virtual Task Prepare(Vector2 size) => Task.CompletedTask;

    /// Large and always moving, so it gets its own sheet from the beginning.
    [Layout] public bool Lively { get; set; }

    /// Only draws a few spots in its box, which is cheaper than a picture of the whole box.
    protected internal virtual bool Sparse => false;

    /// Whether both may be on the same sheet. Otherwise a figure in front of confetti would be redrawn in each frame.
    internal bool MovesLike(Visual other) => (Lively, Sparse) == (other.Lively, other.Sparse);

    /// Its box is completely opaque.
    protected internal virtual bool Solid => false;

    /// How far it draws beyond its box.
    protected internal virtual float Bleed => 0;

    /// The area that it draws in, for a box of this size. Only this area is redrawn when it changes.
    protected internal virtual SKRect Extent(Vector2 size) => new(-Bleed, -Bleed, size.X + Bleed, size.Y + Bleed);

    protected void Changed()
    {
        version++;
        Object?.Touch();        // the shape of a mask affects other visuals, too
    }

    protected void Set<T>(ref T value, T next)
    {
        if (EqualityComparer<T>.Default.Equals(value, next)) return;
        value = next;
        Changed();
    }

    /// Like Set, for values that affect the preferred size of the object.
    protected void SetSized<T>(ref T value, T next)
    {
        if (EqualityComparer<T>.Default.Equals(value, next)) return;
        value = next;
        Changed();
        if (Object != null) Rect.MarkLayout();
    }
}
