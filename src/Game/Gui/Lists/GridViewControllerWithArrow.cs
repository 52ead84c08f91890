namespace Quorvin.GUI;

/// A grid that also scrolls by two arrows, which are there only when it holds more than can be seen.
public sealed class GridViewControllerWithArrow : GridViewController
{
    const float Step = 0.2f;

    [Layout] readonly Button leftButton = null!, rightButton = null!;
    [Layout] readonly int itemLimitForViewButton;

    protected override void OnStarted()
    {
        base.OnStarted();
        leftButton.OnOneClick(() => Scroll(-Step));
        rightButton.OnOneClick(() => Scroll(Step));
    }

    public override void UpdateView() => leftButton.Object.Active = rightButton.Object.Active = NodesCount > itemLimitForViewButton;

    void Scroll(float way) => AnimateNormalizedPosition(Math.Clamp(CachedScrollRect.NormalizedPosition.X + way, 0, 1));
}
