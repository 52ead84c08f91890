using System.Numerics;

namespace Quorvin.Engine;

/// A pointer event. Positions are those of the reference screen, measured from its lower left corner.
public sealed class PointerEvent
{
    public Vector2 Position { get; internal set; }

    /// Movement since the last event.
    public Vector2 Delta { get; internal set; }
    public Vector2 PressPosition { get; internal set; }

    /// Steps of the mouse wheel, upwards.
    public float Wheel { get; internal set; }

    /// Steps to the right, from a swipe on a trackpad.
    public float WheelRight { get; internal set; }

    /// Steps forward in something that only scrolls sideways, which a plain mouse wheel can do, too.
    public float WheelOn => WheelRight - Wheel;

    /// The foremost object under the pointer, and the one that receives the press.
    public SceneObject? Over { get; internal set; }
    public SceneObject? Pressed { get; internal set; }

    /// The dragged object. A handler may replace it by another one, which then starts the drag, or by null to cancel it. The old
    /// object gets no more events.
    public SceneObject? Dragged { get; set; }

    /// The pointer has moved far enough for a drag.
    public bool Dragging { get; internal set; }

    /// The press ended because the window lost the pointer, so it isn't a drop.
    public bool Cancelled { get; internal set; }
}
