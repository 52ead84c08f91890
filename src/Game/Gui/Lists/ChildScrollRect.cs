namespace Quorvin.GUI;

/// A scroll view inside another one of the other direction. Each drag belongs to the one whose way it goes.
public sealed class ChildScrollRect : ScrollView
{
    ScrollView? parentScrollRect;

    protected override void OnStarted()
    {
        parentScrollRect = Object.Parent?.InParents<ScrollView>();
        if (parentScrollRect == null) Log.Error($"{Object.Path} lies in no scrolling list");
        else if (parentScrollRect.Horizontal && Horizontal || parentScrollRect.Vertical && Vertical)
            Log.Error($"{Object.Path} scrolls in the same direction as the list around it");
    }

    bool CanScroll
    {
        get
        {
            var (content, view) = (Content?.Size ?? default, (Viewport ?? Rect).Size);
            return Horizontal && content.X > view.X || Vertical && content.Y > view.Y;
        }
    }

    public override void OnDragStarted(PointerEvent e)
    {
        var way = e.Position - e.PressPosition;
        bool isParents = parentScrollRect is { Horizontal: true } ? MathF.Abs(way.X) > MathF.Abs(way.Y) : MathF.Abs(way.X) <= MathF.Abs(way.Y);
        if (parentScrollRect != null && (isParents || !CanScroll)) e.Dragged = parentScrollRect.Object;
        else base.OnDragStarted(e);
    }

    // The wheel turns what scrolls up and down.
    public override void OnWheel(PointerEvent e)
    {
        if (parentScrollRect != null && (!Vertical || !CanScroll)) parentScrollRect.OnWheel(e);
        else base.OnWheel(e);
    }
}
