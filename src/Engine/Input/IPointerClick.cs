namespace Quorvin.Engine;

/// Called when a press is released over the same object.
public interface IPointerClick
{
    void OnClicked(PointerEvent e);
}
