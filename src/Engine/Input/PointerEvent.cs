using System.Numerics;

namespace Quorvin.Engine;

/// What the pointer does. Places are those of the reference screen, measured from its lower left corner.
public sealed class PointerEvent
{
    public Vector2 Position { get; internal set; }

    /// Movement since the last event.
    public Vector2 Delta { get; internal set; }
    public Vector2 PressPosition { get; internal set; }

    /// Steps of the wheel, upwards.
    public float Wheel { get; internal set; }

    /// Steps to the right, by a swipe over a trackpad.
    public float WheelRight { get; internal set; }

    /// Steps onwards through what only goes sideways: there a plain wheel turns it, too.
    public float WheelOn => WheelRight - Wheel;

    /// The foremost object under the pointer, and the one that hears the press.
    public SceneObject? Over { get; internal set; }
    public SceneObject? Pressed { get; internal set; }

    /// The object that is dragged. A handler may put another in its place, which then starts the drag, or none to
    /// cancel it; the old one hears no more of it.
    public SceneObject? Dragged { get; set; }

    /// The pointer has moved far enough for a drag.
    public bool Dragging { get; internal set; }

    /// The press ended by itself, since the window has lost the pointer: it was no drop.
    public bool Cancelled { get; internal set; }
}
