using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// Everything visible in this frame, from back to front. Drawing walks it forwards, the pointer backwards:
/// what is seen in front is what is touched.
public sealed class DrawList
{
    readonly List<Canvas> canvases = [];
    readonly Comparison<Canvas> order = (a, b) => a.Key.CompareTo(b.Key);

    readonly HashSet<Camera> begun = [];
    int restless;       // canvases so far: they are looked at in every frame, since each has its own place in the order

    /// Counts the collections. What is touched bears the number of the last one.
    internal static int Round { get; private set; } = 1;

    /// The round in which something was touched last. Layouts that a worker reads are not on the screen yet.
    [field: ThreadStatic] internal static int LastTouch { get; set; }

    /// The next collection looks at everything.
    internal static void Forget() => LastTouch = ++Round;

    internal List<DrawItem> Items { get; } = [];

    /// Drawing it would not wait for a worker.
    public bool IsReady => Items.TrueForAll(static item => item.Prepare().IsCompleted);

    /// Another one whenever the items may be others than before.
    internal Edition Current { get; private set; }

    /// <param name="Pictures">That had arrived by then.</param>
    internal readonly record struct Edition(int Round, int Pictures);

    /// The object that gets what the pointer does at a point of the screen, if something that takes it is there.
    public SceneObject? At(Vector2 screen) => At(screen, out _);

    /// <param name="glides">Whether it was scrolled in this frame.</param>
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
        int pictures = Picture.Arrived;     // asked before their looks, so that none is missed
        if (Current == new Edition(Round, pictures) && LastTouch < Round) return;
        canvases.Clear();
        Current = new(++Round, pictures);
        foreach (var scene in scenes.All)
            foreach (var root in scene.Objects)
                if (root.Active) Visit(root, new(Matrix3x2.Identity, Screen.Size, 1, ScreenEdge.Plain, null, null, TakesInput: true));
        Sort();
    }

    /// Only one object with all below it, its upper left corner at 0, 0.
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
            // Once, also when something else stands between what it shows.
            if (canvas.SeenBy is { Clear: { } colour } camera && begun.Add(camera)) Items.Add(camera.Backdrop(colour));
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
        if (thing.Rect.Scrolls && here.Around is Cut window)
        {
            here.Matrix = window.Scroll(here.Matrix);
            if (window.Scrolled != Vector2.Zero) thing.Touch();     // it may stand still in the next frame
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
        // Only now, since canvas and group count for all visuals beside them. A camera's effects are for what it shows.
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
