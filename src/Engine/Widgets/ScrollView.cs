using System.Numerics;
using R3;

namespace Quorvin.Engine;

/// Scrolls its content by dragging with inertia, by the mouse wheel and by its scroll bars.
public class ScrollView : Component, IPointerDrag, IPointerWheel
{
    // The share of its speed that the content keeps after a second, and the times in which it mostly springs back or catches up
    // with the wheel.
    const float Slowing = 0.135f, SpringTime = 0.08f, WheelTime = 0.05f;
    const float WheelStep = 80, Least = 0.5f;

    readonly Subject<Vector2> moves = new();
    Vector2 speed, wheel, grip, gripped;
    (Vector2 Place, Vector2 Size, Vector2 View) last;

    [Layout]
    public Rect? Content
    {
        get;
        set
        {
            field?.Scrolls = false;
            field = value;
            field?.Scrolls = true;
        }
    }

    /// The visible part, which contains the content. By default the view itself.
    [Layout] public Rect? Viewport { get; set; }
    [Layout] public bool Horizontal { get; set; }
    [Layout] public bool Vertical { get; set; } = true;
    [Layout] public ScrollEnds Ends { get; set; } = ScrollEnds.Elastic;
    [Layout] public bool Inertia { get; set; } = true;
    [Layout] public ScrollBar? HorizontalBar { get; set; }
    [Layout] public ScrollBar? VerticalBar { get; set; }

    /// The normalized position, sent whenever the content has moved or changed its size.
    public Observable<Vector2> Moves => moves;
    public bool Dragging { get; private set; }

    Vector2 View => (Viewport ?? Rect).Size;

    /// The size of the content that doesn't fit.
    Vector2 Spare => Content == null ? Vector2.Zero : Vector2.Max(Vector2.Zero, Content.Size - View);

    /// How far the content is scrolled from the left and the top.
    Vector2 Scrolled
    {
        get
        {
            if (Content == null) return Vector2.Zero;
            var (view, size) = (View, Content.Size);
            var low = view * Vector2.Lerp(Content.AnchorMin, Content.AnchorMax, Content.Pivot) + Content.Position - size * Content.Pivot;
            return new(-low.X, low.Y + size.Y - view.Y);
        }
        set
        {
            var step = value - Scrolled;
            Content?.Position += new Vector2(Horizontal ? -step.X : 0, Vertical ? step.Y : 0);
        }
    }

    /// From 0, 0 at the lower left end of the content to 1, 1 at the upper right one.
    public Vector2 NormalizedPosition
    {
        get
        {
            var (scrolled, spare) = (Scrolled, Spare);
            return new(spare.X > 0 ? scrolled.X / spare.X : 0, spare.Y > 0 ? 1 - scrolled.Y / spare.Y : 1);
        }
        set
        {
            wheel = Vector2.Zero;
            Scrolled = Spare * new Vector2(value.X, 1 - value.Y);
        }
    }

    public void StopMovement() => speed = wheel = Vector2.Zero;

    protected override void OnCreated()
    {
        HorizontalBar?.Moved = x => MoveTo(NormalizedPosition with { X = x });
        VerticalBar?.Moved = y => MoveTo(NormalizedPosition with { Y = y });
    }

    void MoveTo(Vector2 position)
    {
        StopMovement();
        NormalizedPosition = position;
    }

    protected override void OnDisabled()
    {
        StopMovement();
        Dragging = false;
    }

    public void OnDragReady(PointerEvent e) => StopMovement();

    public void OnDragStarted(PointerEvent e)
    {
        Dragging = true;
        (grip, gripped) = (Rect.ToLocal(e.Position), Scrolled);
    }

    public void OnDragged(PointerEvent e)
    {
        if (!Dragging) return;
        var pulled = Rect.ToLocal(e.Position) - grip;
        var wanted = gripped + new Vector2(-pulled.X, pulled.Y);
        var held = Held(wanted);
        Scrolled = Ends == ScrollEnds.Elastic ? held + GiveWay(wanted - held) : held;
    }

    public void OnDragEnded(PointerEvent e) => Dragging = false;

    public void OnWheel(PointerEvent e)
    {
        speed = Vector2.Zero;
        wheel += WheelStep * (Vertical ? new Vector2(e.WheelRight, -e.Wheel) : new(e.WheelOn, 0));
    }

    /// Scrolls until a part of the content is visible, with the same amount of room around it for its neighbors.
    public void BringIntoSight(Rect part)
    {
        var view = Viewport ?? Rect;
        var (low, high) = (part.ToScreen(-part.Size * part.Pivot) - part.Size, part.ToScreen(part.Size * (Vector2.One - part.Pivot)) + part.Size);
        var (first, last) = (view.ToScreen(-view.Size * view.Pivot), view.ToScreen(view.Size * (Vector2.One - view.Pivot)));
        speed = Vector2.Zero;
        wheel = new(Beyond(low.X, high.X, first.X, last.X), -Beyond(low.Y, high.Y, first.Y, last.Y));
    }

    static float Beyond(float low, float high, float first, float last) => low < first ? low - first : high > last ? high - last : 0;

    // The nearest position without a gap at the ends.
    Vector2 Held(Vector2 scrolled) => Ends == ScrollEnds.Open ? scrolled : Vector2.Clamp(scrolled, Vector2.Zero, Spare);

    // Beyond its ends the content moves less and less, and not at all if everything fits.
    Vector2 GiveWay(Vector2 beyond)
    {
        var (view, spare) = (View, Spare);
        return new(spare.X > 0 ? GiveWay(beyond.X, view.X) : 0, spare.Y > 0 ? GiveWay(beyond.Y, view.Y) : 0);
    }

    static float GiveWay(float beyond, float view) => view <= 0 ? 0 : MathF.Sign(beyond) * view * (1 - 1 / (MathF.Abs(beyond) * 0.55f / view + 1));

    protected override void OnLateFrame()
    {
        if (Content == null) return;
        float time = Math.Max(World.Delta, 0.001f);
        if (Dragging) speed = Vector2.Lerp(speed, (Content.Position - last.Place) * new Vector2(-1, 1) / time, Math.Min(1, time * 10));
        else Glide(time);
        ShowBars();
        var now = (Content.Position, Content.Size, View);
        if (now == last) return;
        last = now;
        moves.OnNext(NormalizedPosition);
    }

    void Glide(float time)
    {
        var scrolled = Scrolled;
        if (wheel != Vector2.Zero) scrolled = Held(scrolled + Part(ref wheel, time, WheelTime));
        if (speed != Vector2.Zero)
        {
            scrolled += speed * time;
            speed = Inertia && speed.Length() > 10 ? speed * MathF.Pow(Slowing, time) : Vector2.Zero;
        }
        var held = Held(scrolled);
        if (held != scrolled)
        {
            var beyond = scrolled - held;
            if (beyond.X != 0) speed.X = 0;
            if (beyond.Y != 0) speed.Y = 0;
            scrolled = held;
            if (Ends == ScrollEnds.Elastic)
            {
                Part(ref beyond, time, SpringTime);
                scrolled += beyond;
            }
        }
        // Smaller movements are only rounding errors, which would never end.
        if (Vector2.Distance(scrolled, Scrolled) > 0.01f) Scrolled = scrolled;
    }

    // Takes the part for this frame from a distance; the last bit is taken at once.
    static Vector2 Part(ref Vector2 way, float time, float mostly)
    {
        var part = way.Length() < Least ? way : way * (1 - MathF.Exp(-time / mostly));
        way -= part;
        return part;
    }

    void ShowBars()
    {
        var (spare, position, view) = (Spare, NormalizedPosition, View);
        Show(HorizontalBar, spare.X, position.X, view.X);
        Show(VerticalBar, spare.Y, position.Y, view.Y);
    }

    static void Show(ScrollBar? bar, float spare, float position, float view)
    {
        if (bar == null) return;
        bar.Object.Active = spare > Least;
        if (spare > Least) bar.Show(position, view / (view + spare));
    }

    protected override void OnDestroyed() => moves.Dispose();
}
