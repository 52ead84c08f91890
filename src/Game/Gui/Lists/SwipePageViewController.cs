using System.Numerics;

namespace Quorvin.GUI;

/// Pages beside each other.
public class SwipePageViewController : SwipePageBase, IPointerWheel
{
    /// Below zero, since the content moves to the left as pages go on.
    protected virtual float PageWidth => CachedGrid is { } grid ? -(grid.Cell.X + grid.Gap.X) : -Rect.Width;
    protected sealed override Vector2 PageStep => new(PageWidth, 0);
    protected override bool ReportsReturn => true;

    /// Page by page.
    public void OnWheel(PointerEvent e)
    {
        CachedScrollRect.StopMovement();
        if (!IsAnimating) Page += Math.Sign(e.WheelOn);
    }
}
