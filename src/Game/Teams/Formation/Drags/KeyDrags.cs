using System.Numerics;

namespace Quorvin.Scene.OrderFormation.UI;

/// Dragging with the keyboard: the space bar picks up the focused unit, the arrow keys move it, and space or Enter drops it.
public sealed class KeyDrags : Component, IFocusable
{
    const float Haste = 18;
    static readonly Vector2 Above = new(14, 20);

    DragDropUnit? carried;

    public bool CanFocus => false;
    public void OnFocus(bool gained) { }
    public void OnSubmit() { }

    DragDropUnit? Focused => World.Focus.Current?.Object.InParents<DragDropUnit>();

    public bool Takes(Key key)
    {
        if (key is not (Key.Space or Key.Enter) || Focused is not { } unit) return false;
        if (DragDropUnit.UnitInDrag == null)
        {
            if (key == Key.Enter || !unit.Movable) return false;
            carried = unit;
            unit.PickUp();
            World.Focus.Set(unit.Seat, byKeyboard: true);
        }
        else if (DragDropUnit.UnitInDrag == carried)
        {
            unit.Receive();
            carried.ForceReset();
        }
        return true;
    }

    protected override void OnFrame()
    {
        if (carried == null) return;
        if (DragDropUnit.UnitInDrag != carried)
        {
            if (World.Focus.Current == carried.Seat) World.Focus.Set(carried.Get<Button>(), byKeyboard: true);      // the focus returns to her place
            carried = null;
        }
        else if (Focused is { } unit)
            carried.Rect.ScreenPosition = Vector2.Lerp(carried.Rect.ScreenPosition, unit.Rect.ScreenPosition + Above, Math.Min(1, Haste * World.Delta));
    }
}
