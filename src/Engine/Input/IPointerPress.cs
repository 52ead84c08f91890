namespace Quorvin.Engine;

/// Called when the pointer is pressed on the object. Like all pointer events, this goes to the first object with a component for
/// it, from the foremost visible object up through its parents.
public interface IPointerPress
{
    void OnPressed(PointerEvent e);

    /// Called wherever the pointer is by then, also when a drag of another object takes over.
    void OnReleased(PointerEvent e);
}
