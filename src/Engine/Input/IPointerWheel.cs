/*
 * Receives the wheel steps that Pointer.Turn has stored in the event.
 */
namespace Quorvin.Engine;

public interface IPointerWheel
{
    void OnWheel(PointerEvent e);
}
