using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// Everything visible in this frame, from back to front. Drawing goes through it forwards and the pointer backwards, so that the
/// pointer hits what is visible in front.
public sealed class DrawList
{
    readonly List<Canvas> canvases = [];
    readonly Comparison<Canvas> order = (a, b) => a.Key.CompareTo(b.Key);

    readonly HashSet<Camera> begun = [];
    int restless;       // Canvases so far. They are checked in every frame, because each has its own place in the order.

    /// Counts the collections. Changed objects store the number of the last one.
    internal static int Round { get; private set; } = 1;

    /// The round in which anything was last changed. This is stored for each thread, because layouts that a worker reads aren't
    /// on the screen yet.
    [field: ThreadStatic] internal static int LastTouch { get; set; }

    /// Makes the next collection check everything.
    internal static void Forget() => LastTouch = ++Round;

    internal List<DrawItem> Items { get; } = [];

    /// Whether it can be drawn without waiting for a worker.
    public bool IsReady => Items.TrueForAll(static item => item.Prepare().IsCompleted);

    /// Changes whenever the items may have changed.
    internal Edition Current { get; private set; }

    /// <param name="Pictures">The number of pictures that had arrived by then.</param>
    internal readonly record struct Edition(int Round, int Pictures);

    /// The object that receives pointer events at this point of the screen, if any.
    public SceneObject? At(Vector2 screen) => At(screen, out _);

    /// <param name="glides">Whether the object was scrolled in this frame.</param>
    internal SceneObject? At(Vector2 screen, out bool glides)
    {
        var point = Screen.Flip(screen);
        for (int i = Items.Count - 1; i >= 0; i--)
        {
            var item = Items[i];
            if (!item.TakesInput || item.Visual is not { Target: true, Running: true } visual || !item.Hits(point)) continue;
            glides = item.IsGliding;
            return visual.Object;
        }
        glides = false;
        return null;
    }

    internal void Collect(Scenes scenes)
    {
        int pictures = Prints.Arrived;     // read before the items are checked, so that no picture is missed
        if (Current == new Edition(Round, pictures) && LastTouch < Round) return;
        canvases.Clear();
        Current = new(++Round, pictures);
        foreach (var scene in scenes.All)
            foreach (var root in scene.Objects)
                if (root.Active) Visit(root, new(Matrix3x2.Identity, Screen.Size, 1, ScreenEdge.Plain, null, null, TakesInput: true));
        Sort();
    }

    /// Collects only one object and everything below it, with its upper left corner at 0, 0.
    internal void Collect(SceneObject part)
    {
        var (parent, surface) = (part.Parent?.Rect.Size ?? Screen.Size, new Canvas());
        canvases.Clear();
        canvases.Add(surface);
        Round++;
        Matrix3x2.Invert(part.Rect.ToParent(parent, part.Rect.Size), out var back);
        Visit(part, new(back, parent, 1, null, surface, null, TakesInput: false));
        Sort();
        Forget();
    }

    void Sort()
    {
        canvases.Sort(order);
        Items.Clear();
        begun.Clear();
        foreach (var canvas in canvases)
        {
            // Added once for each camera, even if other canvases come between its own.
            if (canvas.SeenBy is { Clear: { } color } camera && begun.Add(camera)) Items.Add(camera.Backdrop(color));
            Items.AddRange(canvas.Items);
        }
    }

    static DrawItem OverWindow(Visual visual, in Surroundings here)
    {
        var view = World.Current.View;
        return new(visual, Matrix3x2.CreateTranslation(view.Left, view.Top), new(view.Width, view.Height), here.Alpha, WithoutEdge(here.Around),
            here.TakesInput);
    }

    static Enclosure? WithoutEdge(Enclosure? around) => around is ScreenEdge edge ? edge.Outer : around;

    void Visit(SceneObject thing, in Surroundings outer)
    {
        int first = outer.Canvas?.Items.Count ?? 0, before = restless;
        var last = thing.Footprint;
        if (last.Round == Round - 1 && thing.Touched < last.Round && last.Outer == outer) outer.Canvas?.Keep(last.First, last.Count);
        else Look(thing, outer);
        thing.Footprint = restless == before ? new(Round, outer, first, (outer.Canvas?.Items.Count ?? 0) - first) : default;
    }

    void Look(SceneObject thing, in Surroundings outer)
    {
        var size = thing.Rect.SizeIn(outer.Size);
        var here = outer;
        (here.Matrix, here.Size) = (thing.Rect.ToParent(outer.Size, size) * outer.Matrix, size);
        if (thing.Rect.Scrolls && here.Around is PlacedMask window)
        {
            here.Matrix = window.Scroll(here.Matrix);
            if (window.Scrolled != Vector2.Zero) thing.Touch();     // in the next frame it may stand still
        }
        Mask? mask = null;
        bool visible = false, changed = false;
        foreach (var component in thing.ComponentsNow)
            switch (component)
            {
                case Canvas canvas:
                    restless++;
                    if (!canvas.Running || canvas.Camera is { Running: false }) return;
                    canvas.Begin(here.Canvas, canvases.Count);
                    canvases.Add(canvas);
                    if (canvas is { InWorld: true, SeenBy: { } camera }) here.Matrix *= camera.View;
                    if (canvas.Camera != null) here.Around = canvas.Camera.Around(here.Around);
                    (here.Canvas, here.SeenBy, here.TakesInput) = (canvas, canvas.SeenBy, here.TakesInput && canvas.TakesInput);
                    break;
                case Group { Running: true } group:
                    (here.Alpha, here.TakesInput) = group.IgnoreParents
                        ? (group.Alpha, group.TakesInput) : (here.Alpha * group.Alpha, here.TakesInput && group.TakesInput);
                    break;
                case Mask { Running: true } cut: mask = cut; break;
                case Panorama { Running: true }: here.Around = WithoutEdge(here.Around); break;
                case Effect: changed = true; break;
                case Visual: visible = true; break;
            }
        // Created this late, because canvas and group affect all visuals of the same object. A camera's effects apply to what it
        // shows instead.
        var lens = changed && thing.Get<Camera>() == null ? Lens.Of(thing, here.Matrix, size, here.Around) : null;
        if (lens != null) here.Around = lens;
        var around = ScreenEdge.For(here.Around, here.Matrix.MapRect(new(0, 0, size.X, size.Y)));
        var (surface, first) = (here.Canvas, here.Canvas?.Items.Count ?? 0);
        if (visible && surface != null && here.Alpha > 0.002f && here.SeenBy?.Shows(thing.Layer) != false)
            foreach (var component in thing.ComponentsNow)
                if (component is Visual { Running: true } visual)
                    surface.Items.Add(visual.FillsWindow ? OverWindow(visual, here) : new(visual, here.Matrix, size, here.Alpha, around, here.TakesInput));
        if (mask != null) here.Around = mask.Place(here.Matrix, size, around);
        foreach (var child in thing.ChildrenNow)
            if (child.Active) Visit(child, here);
        if (lens != null && surface != null) lens.Content = Extent(lens, here.Matrix.MapRect(new(0, 0, size.X, size.Y)), surface.Items, first);
    }

    static SKRect Extent(Lens lens, SKRect box, List<DrawItem> items, int first)
    {
        for (int i = first; i < items.Count; i++)
            if (items[i].BoundsIn(lens) is { IsEmpty: false } bounds) box = SKRect.Union(box, bounds);
        return box;
    }
}
