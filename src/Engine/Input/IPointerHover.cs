namespace Quorvin.Engine;

/// Called when the pointer enters or leaves. Parents are entered and left together with their children.
public interface IPointerHover
{
    void OnEntered(PointerEvent e);
    void OnLeft(PointerEvent e);
}
