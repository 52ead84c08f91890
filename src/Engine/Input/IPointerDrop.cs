namespace Quorvin.Engine;

/// Hears when something is dragged here and let go, before the dragged object hears of the end.
public interface IPointerDrop
{
    void OnDropped(PointerEvent e);
}
