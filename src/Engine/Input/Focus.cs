using System.Numerics;

namespace Quorvin.Engine;

/// The component that receives the keyboard. Tab and the arrows move to others, Enter and the space bar submit.
public sealed class Focus(DrawList drawn, Keys keys)
{
    // Widgets count as being in one line if their centers are this close.
    const float Line = 40;

    const float DoubleStrokeSeconds = 0.3f;

    readonly record struct Stop(Component Component, Vector2 Middle);

    Component? current;
    (Component? Widget, double Time) submitted;

    public Component? Current => current is { Running: true } ? current : null;

    /// The text field that has the focus.
    public ITyping? Typing => Current as ITyping;

    /// The ring around the focused widget is only shown after a key, not after the pointer.
    public bool ByKeyboard { get; private set; }

    public void Set(Component? next, bool byKeyboard = false)
    {
        ByKeyboard = byKeyboard;
        foreach (var widget in (ReadOnlySpan<Component?>)[current, next]) widget?.Object.Touch();       // its ring appears or disappears
        if (current == next) return;
        var last = Current;
        current = next;
        (last as IFocusable)?.OnFocus(false);
        (next as IFocusable)?.OnFocus(true);
        if (byKeyboard) next?.Object.InParents<ScrollView>()?.BringIntoSight(next.Rect);
    }

    /// Whether the widget is visible and not covered.
    public bool Reaches(Component widget) => Stops().Exists(stop => stop.Component == widget);

    internal void OnPress(SceneObject? pressed)
    {
        if (Current is { } last && pressed?.InParents<IFocusable>() != last) Set(null);
    }

    // An open list receives the keys that its entries don't use.
    internal bool Takes(Key key)
    {
        for (var at = Current as IFocusable; at != null; at = (at as Component)?.Object.Parent?.InParents<IFocusable>())
            if (at.Takes(key)) return true;
        return false;
    }

    internal void OnKey(Key key)
    {
        var stops = Stops();
        int at = stops.FindIndex(stop => stop.Component == Current);
        if (at < 0) Set(null);      // it has been covered since
        if (key is not (Key.Enter or Key.Space)) submitted = default;
        switch (key)
        {
            case Key.Enter or Key.Space when Meant(stops, key) is { } meant: Submit(meant); break;
            case Key.Tab when stops.Count > 0: Set(Next(stops, at, keys.Shift ? -1 : 1), byKeyboard: true); break;
            case Key.Left: Go(stops, at, new(-1, 0)); break;
            case Key.Right: Go(stops, at, new(1, 0)); break;
            case Key.Up: Go(stops, at, new(0, 1)); break;
            case Key.Down: Go(stops, at, new(0, -1)); break;
        }
    }

    // A widget that was only clicked shows no ring, so Enter means the main button instead, if there is one.
    Component? Meant(List<Stop> stops, Key key) =>
        (ByKeyboard ? Current : null) ?? stops.FindLast(stop => LeadsOn(stop.Component, key)).Component ?? Current;

    // The space bar only continues where a click anywhere does, so that nobody answers a question by mistake.
    static bool LeadsOn(Component widget, Key key) =>
        widget is Button { OnEnter: true } && (key == Key.Enter || widget.Object.Get<Visual>() is { FillsWindow: true });

    // Components that listen for the pointer on a widget also receive the key. The second of two quick presses was meant for the
    // first widget, not for one that has appeared since.
    void Submit(Component widget)
    {
        double now = World.Current.RealTime;
        if (submitted.Widget is { } last && last != widget && now - submitted.Time < DoubleStrokeSeconds) return;
        submitted = (widget, now);
        if (widget is IPointerClick) World.Current.Pointer.Tap(widget.Object);
        else ((IFocusable)widget).OnSubmit();
    }

    // All widgets in reading order, except those that the pointer can't reach.
    List<Stop> Stops()
    {
        var stops = new List<Stop>();
        foreach (var item in drawn.Items)
        {
            if (item is not { TakesInput: true, Visual.Target: true }) continue;
            foreach (var component in item.Visual.Object.Components)
                if (component is IFocusable { CanFocus: true } && !stops.Exists(stop => stop.Component.Object == component.Object))
                {
                    var middle = Screen.Flip(Vector2.Transform(item.Size / 2, item.Matrix));
                    // The same object may have another widget that is switched off.
                    if (Screen.Contains(middle) && drawn.At(middle)?.InParents<IFocusable>() is Component front && front.Object == component.Object)
                        stops.Add(new(component, middle));
                }
        }
        return [.. stops.OrderByDescending(stop => MathF.Round(stop.Middle.Y / Line)).ThenBy(stop => stop.Middle.X)];
    }

    static Component Next(List<Stop> stops, int at, int step) =>
        stops[at < 0 ? step > 0 ? 0 : stops.Count - 1 : (at + step + stops.Count) % stops.Count].Component;

    // Moves to the nearest widget in a direction. A distance to the side counts more.
    void Go(List<Stop> stops, int at, Vector2 way)
    {
        if (stops.Count == 0) return;
        if (at < 0)
        {
            Set(Next(stops, at, 1), byKeyboard: true);
            return;
        }
        var from = stops[at].Middle;
        float Along(Stop stop) => Vector2.Dot(stop.Middle - from, way);
        float Beside(Stop stop) => MathF.Abs(Vector2.Dot(stop.Middle - from, new(way.Y, way.X)));
        Set(stops.Where(stop => Along(stop) > Line / 2).OrderBy(stop => Along(stop) + 2 * Beside(stop)).FirstOrDefault().Component ?? Current, true);
    }
}
