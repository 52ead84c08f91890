namespace Quorvin.Engine;

/// Hears the pointer come and go. Parents are entered and left together with their children.
public interface IPointerHover
{
    void OnEntered(PointerEvent e);
    void OnLeft(PointerEvent e);
}
