/*
 * Passes pointer hover on to callbacks together with the unit being dragged, and reports drops.
 */
namespace Quorvin.Scene.OrderFormation.UI;

/// Reacts when a unit is dragged over it.
public sealed class DragDropUnitPointerEnterReceiver : Component, IPointerHover, IPointerDrop
{
    public Action<DragDropUnit>? OnPointerEnter { get; set; }
    public Action<DragDropUnit>? OnPointerExit { get; set; }
    public Action? OnDrop { get; set; }

    /// <summary>
    /// Null if nothing is dragged or if the dragged unit sits on this same object, so a unit
    /// doesn't react to itself.
    /// </summary>
    DragDropUnit? Dragged => DragDropUnit.UnitInDrag is { } unit && unit != Get<DragDropUnit>() ? unit : null;

    public void OnEntered(PointerEvent e)
    {
        if (Dragged is { } unit) OnPointerEnter?.Invoke(unit);
    }

    public void OnLeft(PointerEvent e)
    {
        if (Dragged is { } unit) OnPointerExit?.Invoke(unit);
    }

    public void OnDropped(PointerEvent e) => OnDrop?.Invoke();
}
