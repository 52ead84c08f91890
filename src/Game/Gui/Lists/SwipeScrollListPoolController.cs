namespace Quorvin.GUI;

/// Moves a <see cref="ScrollListPool"/> page by page.
public sealed class SwipeScrollListPoolController : SwipePageViewController
{
    int totalPageCount;
    float pageWidth = -1;

    public override int TotalPageCount => totalPageCount;
    protected override float PageWidth => pageWidth;

    /// <param name="count">The rows of the list.</param>
    /// <param name="width">Its unit size.</param>
    public void InitVariables(int count, float width) => (totalPageCount, pageWidth) = (count, -width);

    // The list lays out its own rows.
    protected override void UpdateViewPadding() { }
}
