using System.Numerics;

namespace Quorvin.GUI;

/// Shows a balloon above its widget when the pointer rests on it.
public abstract class HoverBalloon : Component, IPointerHover
{
    const float Rest = 0.4f, Edge = 24, Gap = 22;

    /// Moves the balloon closer to the widget by this many pixels; negative moves it away.
    [Layout] readonly float nearer;

    SceneObject? balloon;
    IDisposable? waiting;
    Vector2? surprised;     // position of the pointer when the last press made this widget appear

    public bool IsShown => balloon.Alive();

    /// The widget appeared under the resting pointer, so a press may still be meant for the previous object.
    protected bool IsBySurprise => surprised is { } place && Vector2.Distance(place, World.Pointer.Position) < Pointer.DragThreshold;

    public void OnEntered(PointerEvent e)
    {
        surprised = e.Delta == Vector2.Zero ? e.Position : null;
        if (surprised != null) return;
        waiting?.Dispose();
        waiting = After(Rest, Show);
    }

    public void OnLeft(PointerEvent e) => Hide();

    protected override void OnDisabled() => Hide();

    /// Shows the balloon at once.
    public void Show()
    {
        Hide();
        if (Object.InParents<Canvas>() is not { } canvas || (balloon = Make(canvas.Object)) == null) return;
        World.Arranger.Rebuild(balloon);

        var size = balloon.Rect.Size;
        var edge = Rect.ToScreen(Rect.Size * (new Vector2(0.5f, 1) - Rect.Pivot));
        float side = edge.Y + Gap + size.Y < Screen.Height ? 1 : -1;        // below widgets at the top of the screen
        if (side < 0)
        {
            edge = Rect.ToScreen(Rect.Size * (new Vector2(0.5f, 0) - Rect.Pivot));
            balloon.Rect.Scale = new(1, -1);
            foreach (var part in balloon.Children.Where(part => part.Get<Shape>() == null)) part.Rect.Scale = new(1, -1);
        }
        float middle = Screen.Width / 2, room = Math.Max(0, middle - Edge - size.X / 2);
        float x = Math.Clamp(edge.X, middle - room, middle + room);
        // Keeps the balloon within the widget's group where it fits.
        if (Object.Parent?.Rect is { } group && group.Width >= size.X)
            x = Math.Clamp(x, group.Middle.X - (group.Width - size.X) / 2, group.Middle.X + (group.Width - size.X) / 2);
        float y = edge.Y + side * (Gap - nearer + size.Y / 2);
        if (canvas.Object.AllInChildren<AnnouncerStand>().FirstOrDefault() is { } announcer)
            x = Math.Clamp(Beside(announcer.Panel, new(x, y), size), middle - room, middle + room);
        balloon.Rect.ScreenPosition = new Vector2(x, y) + size * side * (balloon.Rect.Pivot - new Vector2(0.5f));
        balloon.InChildren<Shape>()!.Tip = Math.Clamp(edge.X - x + size.X / 2, Gap, size.X - Gap);
    }

    // Moves the balloon aside where it would cover the announcer's text.
    static float Beside(Rect panel, Vector2 place, Vector2 size)
    {
        var (away, apart) = (Screen.Flip(place) - panel.Middle, (size + panel.Size) / 2);
        bool isOnIt = Math.Abs(away.X) < apart.X && Math.Abs(away.Y) < apart.Y;
        return !isOnIt ? place.X : panel.Middle.X + (away.X < 0 ? -apart.X : apart.X);
    }

    /// Creates the balloon with its content; null for none.
    protected abstract SceneObject? Make(SceneObject canvas);

    public void Hide()
    {
        waiting?.Dispose();
        if (balloon == null) return;
        if (balloon.Alive()) balloon.Destroy();
        balloon = null;
    }
}
