using System.Numerics;

namespace Quorvin.GUI;

/// Reports how far and how fast its area is dragged along a line, as fractions of that line.
public sealed class HorizontalDragEventHandler : Component, IPointerDrag
{
    bool isDraging, moved;
    Vector2 beforeFramePosition, nowFramePosition;

    [Layout] readonly Button? button;

    /// A drag along the whole line counts as 1.
    [Layout] readonly Vector2 horizon = new(640, 0);

    /// The distance of the drag, reported at every move and at its end.
    public event Action<float>? OnDraging, OnDraged;

    /// Fractions of the line per second, reported in every frame of a drag.
    public event Action<float>? DragingSpeed;

    public void OnOneClick(Action? action)
    {
        if (action != null) button.OnOneClick(action);
    }

    public void OnDragStarted(PointerEvent e)
    {
        (isDraging, moved) = (true, false);
        beforeFramePosition = nowFramePosition = e.Position;
    }

    public void OnDragged(PointerEvent e)
    {
        nowFramePosition = e.Position;
        OnDraging?.Invoke(ClampedProject2D(horizon, e.Position - e.PressPosition));
    }

    public void OnDragEnded(PointerEvent e)
    {
        isDraging = false;
        OnDraged?.Invoke(ClampedProject2D(horizon, e.Position - e.PressPosition));
    }

    protected override void OnDisabled() => isDraging = false;

    protected override void OnLateFrame()
    {
        if (!isDraging || World.Delta <= 0) return;
        if (moved) DragingSpeed?.Invoke(ClampedProject2D(horizon, nowFramePosition - beforeFramePosition) / World.Delta);
        (moved, beforeFramePosition) = (true, nowFramePosition);
    }

    /// The fraction of <paramref name="a"/> that a movement covers.
    public static float Project2D(Vector2 a, Vector2 b) => a == Vector2.Zero || b == Vector2.Zero ? 0 : Vector2.Dot(a, b) / a.LengthSquared();

    public static float ClampedProject2D(Vector2 a, Vector2 b) => Math.Clamp(Project2D(a, b), -1, 1);
}
