namespace Quorvin.GUI;

/// A scroll view inside another one of the other direction. Each drag belongs to the one whose way it goes.
public sealed class ChildScrollRect : ScrollView
{
    ScrollView? parentScrollRect;

    protected override void OnStarted()
    {
        parentScrollRect = Object.Parent?.InParents<ScrollView>();
        if (parentScrollRect == null) Log.Error($"[ChildScrollView] 親のScrollRectが見つかりません: {Object.Path}");
        else if (parentScrollRect.Horizontal && Horizontal || parentScrollRect.Vertical && Vertical)
            Log.Error($"[ChildScrollView] 親のScrollRectと子のScrollRectのスクロール方向を分けてください: {Object.Path}");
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
