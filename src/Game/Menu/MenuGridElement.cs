using System.Numerics;
using R3;

namespace Quorvin.Scene;

/// A place in the menu. While the menu is being arranged, its card can be moved, or hidden with its check box.
public sealed class MenuGridElement : Component, IPointerDrag, IPointerClick
{
    public enum Wait { None, Short, Long }

    const float AnimationDuration = 0.2f, Lifted = 1.08f, PutAway = 0.4f, Near = 0.01f;

    [Layout] readonly Group card = null!;
    [Layout] readonly SceneObject indicator = null!, handle = null!;
    [Layout] readonly Toggle checkBox = null!;

    /// Hidden on the first day.
    [Layout] readonly bool later;

    Vector2 home, grip;

    GlobalMenuItemGrid Grid => field ??= Object.InParents<GlobalMenuItemGrid>()!;

    /// How soon the player needs this place.
    public Wait Delay => Places.WhyClosed(card.Object.InChildren<Door>(inactive: true)!.Place) switch
    {
        { IsFar: true } => Wait.Long,
        _ when later && !FromSecondDay.HasCome => Wait.Long,
        { } => Wait.Short,
        null => Wait.None,
    };

    /// The visible position of the card, which may still be moving.
    public Vector2 CardPosition => card.Rect.ScreenPosition;

    protected override void OnCreated()
    {
        home = card.Rect.Position;
        Own(checkBox.Changes.Subscribe(shown => Grid.Ticked?.Invoke(Object.Name, shown)));
    }

    /// <param name="arranging">Also shows hidden cards, so that the player can restore them.</param>
    public void Show(bool shown, bool arranging)
    {
        Object.Active = shown || arranging;
        handle.Active = arranging;
        card.Alpha = shown ? 1 : PutAway;
        checkBox.IsOn = shown;
    }

    /// Hides the card. Its place stays empty.
    public void PutOff(bool isPutOff) => card.Object.Active = !isPutOff;

    public void GlideFrom(Vector2 place)
    {
        if (Vector2.DistanceSquared(place, CardPosition) < Near) return;
        card.Object.KillTweens();
        card.Rect.ScreenPosition = place;
        card.Rect.MoveTo(home, AnimationDuration);
    }

    /// A press anywhere on the card toggles the check box.
    public void OnClicked(PointerEvent e) => checkBox.OnClicked(e);

    public void OnDragStarted(PointerEvent e)
    {
        if (!handle.Active) return;
        card.Object.KillTweens();
        grip = CardPosition - e.PressPosition;
        card.Object.MoveTo(Grid.DragLayer, keepOnScreen: true);
        card.Rect.Scale = new(Lifted);
        indicator.Active = true;
    }

    public void OnDragged(PointerEvent e)
    {
        if (!indicator.Active) return;
        card.Rect.ScreenPosition = e.Position + grip;
        Grid.MakeWay(this, e.Position);
    }

    public void OnDragEnded(PointerEvent e)
    {
        if (!indicator.Active) return;
        LetGo();
        Grid.Dropped?.Invoke(!e.Cancelled);
    }

    /// The card returns to its place.
    public void LetGo()
    {
        if (!indicator.Active) return;
        indicator.Active = false;
        var place = CardPosition;
        card.Object.MoveTo(Object);
        card.Rect.Scale = Vector2.One;
        GlideFrom(place);
    }
}
