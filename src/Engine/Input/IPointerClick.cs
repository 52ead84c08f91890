namespace Quorvin.Engine;

/// Hears a press that was released over the same object.
public interface IPointerClick
{
    void OnClicked(PointerEvent e);
}
