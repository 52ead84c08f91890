using R3;

namespace Quorvin.Engine;

public class Button : Selectable, IPointerClick
{
    readonly Subject<Unit> clicks = new();

    /// Enter presses it while nothing else has the focus.
    [Layout] public bool OnEnter { get; set; }

    /// One event for each click while the button can be used.
    public Observable<Unit> Clicks => clicks;

    public void OnClicked(PointerEvent e) => Click();
    public override void OnSubmit() => Click();

    public void Click()
    {
        if (CanUse) clicks.OnNext(Unit.Default);
    }

    protected override void OnDestroyed() => clicks.Dispose();
}
