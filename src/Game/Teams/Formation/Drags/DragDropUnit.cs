using System.Numerics;

namespace Quorvin.Scene.OrderFormation.UI;

/// An icon or an empty place that takes part in dragging. The icon always returns to its place; a change becomes
/// visible when the views are redrawn. The view that owns the unit decides what a drop does.
public sealed class DragDropUnit : Component, IPointerDrag, IPointerDrop
{
    const float Lifted = 1.08f, ReturnTime = 0.12f;

    static readonly PerWorld<DragDropUnit?> InDrag = new(() => null);

    Vector2 restingPosition;
    int startSiblingIndex;
    SceneObject? home;
    Tween? returning;

    /// The unit that is being dragged, by pointer or keyboard.
    public static DragDropUnit? UnitInDrag => InDrag.Value;

    public ViewType RootView { get; set; }

    /// She is in the line-up. Otherwise she is a candidate.
    public bool ComesFromOrder => RootView is ViewType.Formation or ViewType.BenchMemberSideBar;

    /// An additional condition for starting a drag.
    public Func<PointerEvent, bool>? IsAbleToDragStart { get; set; }
    public Action? OnDragStart { get; set; }
    public Action? OnDragEnd { get; set; }

    /// Receives the unit that was dropped here.
    public Action<DragDropUnit>? OnDropReceive { get; set; }

    /// The data for an empty place.
    public TeamCharacter? EmptyUnitInformation { get; set; }

    /// Visible while the icon is away.
    public Button? Seat { get; set; }

    /// The girl in this place. She can be picked up anywhere in the row.
    public DragDropUnit? Occupant { get; set; }

    /// The icon can't be dragged.
    public bool ForceFixed { get; set; }

    OrderCharacterIcon? Icon => field ??= Get<OrderCharacterIcon>();

    public TeamCharacter? CharacterInformation => Icon != null ? Icon.TeamCharacterCache : EmptyUnitInformation;

    /// The girl who is to be replaced can't be dragged. A candidate can, even after she was selected.
    public bool Movable => !ForceFixed && DragDropBase.I != null && Icon is { TeamCharacterCache.Character: not null }
        && (!Icon.IsSelected || RootView == ViewType.ReplaceList);

    protected override void OnDisabled() => ForceReset();

    public void OnDragStarted(PointerEvent e)
    {
        if (Occupant is { Object.Active: true } girl) girl.OnDragStarted(e);
        else if (UnitInDrag == null && IsAbleToDragStart?.Invoke(e) != false && Movable) PickUp();
    }

    public void OnDragged(PointerEvent e)
    {
        Occupant?.OnDragged(e);
        if (UnitInDrag != this) return;
        if (Movable) Rect.ScreenPosition = e.Position;
        else ForceReset();
    }

    public void OnDragEnded(PointerEvent e)
    {
        Occupant?.ForceReset();
        ForceReset();
    }

    public void OnDropped(PointerEvent e) => Receive();

    /// Called when a unit is dropped here.
    public void Receive()
    {
        if (UnitInDrag is { } dragged && dragged != this) OnDropReceive?.Invoke(dragged);
    }

    public void PickUp()
    {
        returning?.Complete();
        (home, restingPosition, startSiblingIndex) = (Object.Parent, Rect.Position, Object.SiblingIndex);
        Object.MoveTo(DragDropBase.Base, keepOnScreen: true);
        Rect.Scale *= Lifted;
        Object.GetOrAdd<Group>().TakesInput = false;        // so that the object below receives the drop
        InDrag.Value = this;
        OnDragStart?.Invoke();
    }

    /// Cancels the drag if this unit is being dragged.
    public void ForceReset()
    {
        if (UnitInDrag != this) return;
        InDrag.Value = null;
        Get<Group>()!.TakesInput = true;
        if (home.Alive())
        {
            Object.MoveTo(home, keepOnScreen: true);
            Object.SiblingIndex = startSiblingIndex;
            Rect.Scale /= Lifted;
            returning = Rect.MoveTo(restingPosition, ReturnTime);
        }
        OnDragEnd?.Invoke();
    }
}
