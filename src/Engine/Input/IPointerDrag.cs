namespace Quorvin.Engine;

/// Follows the pointer while it is held.
public interface IPointerDrag
{
    /// The pointer was pressed, so a drag may follow.
    void OnDragReady(PointerEvent e) { }

    void OnDragStarted(PointerEvent e);
    void OnDragged(PointerEvent e);
    void OnDragEnded(PointerEvent e);
}
