using System.Numerics;

namespace Quorvin.Scene.OrderFormation.UI;

/// An icon or an empty place between which girls are dragged. The icon always comes back to its own place: what a drop
/// has changed shows when the views are redrawn. The view that owns it says what happens.
public sealed class DragDropUnit : Component, IPointerDrag, IPointerDrop
{
    const float Lifted = 1.08f, ReturnTime = 0.12f;

    static readonly PerWorld<DragDropUnit?> InDrag = new(() => null);

    Vector2 restingPosition;
    int startSiblingIndex;
    SceneObject? home;
    Tween? returning;

    /// The one being dragged, by pointer or keys.
    public static DragDropUnit? UnitInDrag => InDrag.Value;

    public ViewType RootView { get; set; }

    /// She is in the line-up, while others are on offer beside it.
    public bool ComesFromOrder => RootView is ViewType.Formation or ViewType.BenchMemberSideBar;

    /// A further condition for a drag to begin.
    public Func<PointerEvent, bool>? IsAbleToDragStart { get; set; }
    public Action? OnDragStart { get; set; }
    public Action? OnDragEnd { get; set; }

    /// Gets the unit that was dropped here.
    public Action<DragDropUnit>? OnDropReceive { get; set; }

    /// What an empty place stands for.
    public TeamCharacter? EmptyUnitInformation { get; set; }

    /// What comes to light while it is away.
    public Button? Seat { get; set; }

    /// Whoever stands on this place. She can be taken anywhere in its row.
    public DragDropUnit? Occupant { get; set; }

    /// It has to stay where it is.
    public bool ForceFixed { get; set; }

    OrderCharacterIcon? Icon => field ??= Get<OrderCharacterIcon>();

    public TeamCharacter? CharacterInformation => Icon != null ? Icon.TeamCharacterCache : EmptyUnitInformation;

    /// Whoever is to be replaced stays; a candidate can be dragged to her place also after she was chosen.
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

    /// Whoever is being dragged is let go here.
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
        Object.GetOrAdd<Group>().TakesInput = false;        // what lies below has to hear of the drop
        InDrag.Value = this;
        OnDragStart?.Invoke();
    }

    /// Ends the drag of this unit, if it is the one.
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
