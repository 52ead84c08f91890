namespace Quorvin.GUI;

/// A grid that two arrows also turn page by page. They are there only when it holds more than can be seen, and dim where it ends.
public sealed class GridViewControllerWithArrow : GridViewController
{
    const float End = 0.01f;

    [Layout] readonly Button leftButton = null!, rightButton = null!;
    [Layout] readonly int itemLimitForViewButton;

    protected override void OnStarted()
    {
        base.OnStarted();
        leftButton.OnOneClick(() => Turn(-1));
        rightButton.OnOneClick(() => Turn(1));
        Watch(() => CachedScrollRect.NormalizedPosition.X > End, isFree => leftButton.Interactable = isFree);
        Watch(() => CachedScrollRect.NormalizedPosition.X < 1 - End, isFree => rightButton.Interactable = isFree);
    }

    public override void UpdateView() => leftButton.Object.Active = rightButton.Object.Active = NodesCount > itemLimitForViewButton;

    /// To the page with this object.
    public void TurnTo(int index)
    {
        World.Arranger.Rebuild(CachedScrollRect.Object);     // new objects have no places yet
        int hidden = NodesCount - itemLimitForViewButton;
        SetNormalizedPosition(hidden <= 0 ? 0 : (float)Math.Min(index / itemLimitForViewButton * itemLimitForViewButton, hidden) / hidden);
    }

    void Turn(int pages)
    {
        var view = CachedScrollRect;
        float page = (view.Viewport ?? view.Rect).Size.X, hidden = (Content?.Size.X ?? 0) - page;
        if (hidden > 0) AnimateNormalizedPosition(Math.Clamp(view.NormalizedPosition.X + pages * page / hidden, 0, 1));
    }
}
