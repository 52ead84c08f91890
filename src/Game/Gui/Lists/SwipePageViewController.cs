using System.Numerics;

namespace Quorvin.GUI;

/// Swipe pages that are side by side.
public class SwipePageViewController : SwipePageBase, IPointerWheel
{
    /// Negative, since the content moves left for later pages.
    protected virtual float PageWidth => CachedGrid is { } grid ? -(grid.Cell.X + grid.Gap.X) : -Rect.Width;
    protected sealed override Vector2 PageStep => new(PageWidth, 0);
    protected override bool ReportsReturn => true;

    /// The wheel turns one page at a time.
    public void OnWheel(PointerEvent e)
    {
        CachedScrollRect.StopMovement();
        if (!IsAnimating) Page += Math.Sign(e.WheelOn);
    }
}
