namespace Quorvin.Engine;

/// Records drags and drops, and runs an action of the test when a drag starts.
public sealed class Draggable : Component, IPointerDrag, IPointerDrop
{
    public Action<PointerEvent>? WhenStarted { get; set; }

    void Feel(string what) => Feeler.Felt.Add($"{Object.Name} {what}");

    public void OnDragStarted(PointerEvent e)
    {
        Feel("started");
        WhenStarted?.Invoke(e);
    }

    public void OnDragged(PointerEvent e) => Feel("dragged");
    public void OnDragEnded(PointerEvent e) => Feel("ended");
    public void OnDropped(PointerEvent e) => Feel($"got {e.Dragged?.Name}");
}
