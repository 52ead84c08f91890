using R3;

namespace Quorvin.Engine;

public class Button : Selectable, IPointerClick
{
    readonly Subject<Unit> clicks = new();

    /// A public operation that the layout binds to the click.
    [Layout] public Call? OnClick { get; set; }

    /// Enter presses it while nothing else has the focus.
    [Layout] public bool OnEnter { get; set; }

    /// One event for each click while the button can be used.
    public Observable<Unit> Clicks => clicks;

    public virtual void OnClicked(PointerEvent e) => Click();
    public override void OnSubmit() => Click();

    public void Click()
    {
        if (!CanUse) return;
        OnClick?.Invoke(Object);
        clicks.OnNext(Unit.Default);
    }

    protected override void OnDestroyed() => clicks.Dispose();
}
