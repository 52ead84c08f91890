namespace Quorvin.Engine;

/// Called when something is dropped here, before the dragged object is told.
public interface IPointerDrop
{
    void OnDropped(PointerEvent e);
}
