using System.Numerics;

namespace Quorvin.Engine;

/// Turns moves, presses and the mouse wheel into events for the objects under the pointer.
public sealed class Pointer(DrawList drawn, Focus focus)
{
    /// How far the pointer has to move before a press becomes a drag.
    public const float DragThreshold = 20;

    const float DoubleClickSeconds = 0.3f, SurpriseSeconds = 0.5f;

    readonly PointerEvent now = new();
    List<SceneObject> entered = [], under = [];
    SceneObject? clickable, starter, lastClicked;
    Vector2 lastClickPosition;
    double surprisedUntil;
    ChangeCheck changes;

    public Vector2 Position => now.Position;

    /// The foremost object under the pointer.
    public SceneObject? Over => now.Over;
    public bool Down { get; private set; }

    /// In the world's real time.
    public double LastClickTime { get; private set; } = double.NegativeInfinity;

    internal void Move(Vector2 to)
    {
        (now.Delta, now.Position) = (to - now.Position, to);
        LookUnder();
        if (!Down) return;
        if (!now.Dragging)
        {
            if (Vector2.Distance(now.PressPosition, to) < DragThreshold || now.Dragged == null) return;
            now.Dragging = true;
        }
        Drag();
    }

    void Drag()
    {
        if (now.Dragged != starter)
        {
            starter = now.Dragged = Listener<IPointerDrag>(now.Dragged);
            Send<IPointerDrag>(starter, h => h.OnDragStarted(now));
            if (starter != null && starter != now.Pressed) EndPress();
        }
        if (now.Dragged == starter) Send<IPointerDrag>(starter, h => h.OnDragged(now));
    }

    internal void Press()
    {
        if (Down) return;
        Down = true;
        (now.PressPosition, now.Delta, now.Dragging, now.Cancelled, starter) = (now.Position, Vector2.Zero, false, false, null);
        LookUnder();
        clickable = Listener<IPointerClick>(now.Over);
        if (EndsDoubleClick())
        {
            clickable = null;
            return;
        }
        now.Pressed = Listener<IPointerPress>(now.Over) ?? clickable;
        now.Dragged = Listener<IPointerDrag>(now.Over);
        focus.OnPress(now.Over);
        Send<IPointerPress>(now.Pressed, h => h.OnPressed(now));
        Send<IPointerDrag>(now.Dragged, h => h.OnDragReady(now));
    }

    /// The last click has changed the screen only now, so another object may be under the pointer.
    public void Surprise() => surprisedUntil = World.Current.RealTime + SurpriseSeconds;

    // The second click was meant for the first object, not for the one that has replaced it.
    bool EndsDoubleClick() => lastClicked is not null && lastClicked != clickable
        && (World.Current.RealTime - LastClickTime < DoubleClickSeconds || World.Current.RealTime < surprisedUntil)
        && Vector2.Distance(lastClickPosition, now.Position) < DragThreshold;

    internal void Lift()
    {
        if (!Down) return;
        Down = false;
        LookUnder();
        var clicked = clickable.Alive() && clickable == Listener<IPointerClick>(now.Over) ? clickable : null;
        EndPress();
        if (clicked != null) (lastClicked, LastClickTime, lastClickPosition) = (clicked, World.Current.RealTime, now.Position);
        Send<IPointerClick>(clicked, h => h.OnClicked(now));
        if (now.Dragging && now.Dragged.Alive()) Send<IPointerDrop>(Listener<IPointerDrop>(now.Over), h => h.OnDropped(now));
        EndDrag();
    }

    /// Releases the pointer without a click or a drop.
    internal void Cancel()
    {
        if (!Down) return;
        Down = false;
        now.Cancelled = true;
        EndPress();
        EndDrag();
    }

    void EndDrag()
    {
        if (now.Dragging && now.Dragged.Alive() && now.Dragged == starter) Send<IPointerDrag>(starter, h => h.OnDragEnded(now));
        (now.Dragged, now.Dragging) = (null, false);
    }

    /// Used by keys: listeners of the widget receive a press without duration.
    public void Tap(SceneObject thing)
    {
        Send<IPointerPress>(thing, PressByKey);
        Send<IPointerClick>(thing, h => h.OnClicked(now));
    }

    // The widget itself doesn't look pressed, and its focus doesn't change.
    void PressByKey(IPointerPress listener)
    {
        if (listener is IFocusable) return;
        listener.OnPressed(now);
        listener.OnReleased(now);
    }

    internal void Turn(float steps, float right)
    {
        LookUnder();
        (now.Wheel, now.WheelRight) = (steps, right);
        Send<IPointerWheel>(Listener<IPointerWheel>(now.Over), h => h.OnWheel(now));
    }

    void EndPress()
    {
        var pressed = now.Pressed;
        (now.Pressed, clickable) = (null, null);
        Send<IPointerPress>(pressed, h => h.OnReleased(now));
    }

    /// <param name="resting">The pointer doesn't move, but things may move under it. The entries of a scrolled list aren't
    /// highlighted one after another.</param>
    internal void LookUnder(bool resting = false)
    {
        if (!changes.IsDue && resting) return;
        var over = drawn.At(now.Position, out bool glides);
        if (resting && glides) return;
        var lastMove = now.Delta;
        if (resting) now.Delta = Vector2.Zero;
        now.Over = over;
        under.Clear();
        for (var up = now.Over; up != null; up = up.Parent) under.Add(up);
        foreach (var thing in entered)
            if (!under.Contains(thing)) Send<IPointerHover>(thing, h => h.OnLeft(now));
        foreach (var thing in under)
            if (!entered.Contains(thing)) Send<IPointerHover>(thing, h => h.OnEntered(now));
        (entered, under) = (under, entered);
        now.Delta = lastMove;
    }

    static SceneObject? Listener<T>(SceneObject? from) where T : class
    {
        for (var up = from; up != null; up = up.Parent)
            for (int i = 0; i < up.Components.Count; i++)
                if (up.Components[i] is T && up.Components[i].Running) return up;
        return null;
    }

    static void Send<T>(SceneObject? to, Action<T> call) where T : class
    {
        if (!to.Alive()) return;
        for (int i = 0; i < to.Components.Count; i++)
            if (to.Components[i] is T listener && to.Components[i].Running)
                try { call(listener); }
                catch (Exception e) { World.Current.Report(e, to); }
    }
}
