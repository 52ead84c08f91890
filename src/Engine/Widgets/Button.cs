using R3;

namespace Quorvin.Engine;

public class Button : Component
{
    readonly Subject<Unit> clicks = new();

    /// One event for each click while the button can be used.
    public Observable<Unit> Clicks => clicks;

    public void Click() => clicks.OnNext(Unit.Default);

    protected override void OnDestroyed() => clicks.Dispose();
}
