namespace Quorvin.Engine;

/// Hears the pointer go down on its object. Of this and all other pointer events, the first object upwards hears that
/// has a component for it, beginning with what is seen in front.
public interface IPointerPress
{
    void OnPressed(PointerEvent e);

    /// Wherever the pointer is by then; also when a drag of another object takes over.
    void OnReleased(PointerEvent e);
}
