using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// Base of everything that can be seen. It draws into its own box: upper left at 0, 0, y downwards.
/// What it draws may change only together with a call of <see cref="Changed"/>, since still things are kept as pictures.
public abstract class Visual : Component
{
    int version;

    /// The sheet that shows it in the window, and its index there.
    internal (Sheet? Sheet, int Index) Place { get; set; }

    [Layout] public SKColor Colour { get; set => Set(ref field, value); } = SKColors.White;

    /// Takes the pointer where it is drawn, for its own object or the next one above that listens.
    [Layout] public bool Target { get; set => SetSeen(ref field, value); } = true;

    /// Covers the whole window instead of its box, also where a wide one shows more than the screen.
    [Layout] public bool FillsWindow { get; set => Set(ref field, value); }

    public abstract void Draw(SKCanvas canvas, Vector2 size, float alpha);

    /// Whether the pointer meets the visual at a point of its box.
    public virtual bool Hits(Vector2 point, Vector2 size) => point.X >= 0 && point.Y >= 0 && point.X <= size.X && point.Y <= size.Y;

    /// Another number whenever it may look different.
    internal virtual long Look => version;

    /// How much larger than its box it is shown, in coarse steps, so that growing things need no new pixels in every frame.
    internal float Zoom { get; set; } = 1;

    /// Pixels of the window for each unit of the box.
    protected float PixelScale => World.PixelScale * Zoom;

    /// Has workers start on what drawing would wait for.
    protected internal virtual Task Prepare(Vector2 size) => Task.CompletedTask;

    /// Large and never at rest: it has a sheet of its own from the beginning.
    [Layout] public bool Lively { get; set; }

    /// Draws only a few spots in its box, which cost less than a picture of the whole would.
    protected internal virtual bool Sparse => false;

    /// Both may lie on one sheet. Who stands before confetti would be drawn again with each of its frames.
    internal bool MovesLike(Visual other) => (Lively, Sparse) == (other.Lively, other.Sparse);

    /// Nothing behind its box shines through.
    protected internal virtual bool Solid => false;

    /// How far it draws beyond its box.
    protected internal virtual float Bleed => 0;

    /// Where in a box of this size it draws at all: only that is drawn again when it changes.
    protected internal virtual SKRect Extent(Vector2 size) => new(-Bleed, -Bleed, size.X + Bleed, size.Y + Bleed);

    protected void Changed()
    {
        version++;
        Object?.Touch();        // the shape of a mask cuts others as well
    }

    protected void Set<T>(ref T value, T next)
    {
        if (EqualityComparer<T>.Default.Equals(value, next)) return;
        value = next;
        Changed();
    }

    /// Like Set, for what decides how large the object would like to be.
    protected void SetSized<T>(ref T value, T next)
    {
        if (EqualityComparer<T>.Default.Equals(value, next)) return;
        value = next;
        Changed();
        if (Object != null) Rect.MarkLayout();
    }
}
