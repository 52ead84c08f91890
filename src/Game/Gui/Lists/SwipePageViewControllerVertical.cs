/*
 * Gives SwipePageBase a positive vertical step: a cell plus its gap, or the whole height without a
 * grid.
 */
using System.Numerics;

namespace Quorvin.GUI;

/// Swipe pages that are above one another.
public class SwipePageViewControllerVertical : SwipePageBase
{
    protected override Vector2 PageStep => new(0, CachedGrid is { } grid ? grid.Cell.Y + grid.Gap.Y : Rect.Height);
    protected override bool ReportsReturn => false;

    public int CurrentNearestPage => (int)MathF.Round(Content!.Position.Y / PageStep.Y);

    public override void WarpTo(int pageNo)
    {
        // Runs before the base call, so the handler still reads the old Page.
        onChangePage?.Invoke(pageNo);
        base.WarpTo(pageNo);
    }
}
