using R3;

namespace Quorvin.Engine;

/// The presses on an object as streams. If it is switched off while it is pressed, that counts as a release.
public sealed class PressStreams : Component, IPointerPress
{
    readonly Subject<PointerEvent> pressed = new(), released = new();
    PointerEvent? held;

    /// Holding it does something else than tapping it.
    public bool IsForHolding { get; set; }

    public Observable<PointerEvent> Pressed => pressed;
    public Observable<PointerEvent> Released => released;

    public void OnPressed(PointerEvent e)
    {
        held = e;
        pressed.OnNext(e);
    }

    public void OnReleased(PointerEvent e)
    {
        if (held == null) return;
        held = null;
        released.OnNext(e);
    }

    protected override void OnDisabled()
    {
        if (held != null) OnReleased(held);
    }

    protected override void OnDestroyed()
    {
        pressed.Dispose();
        released.Dispose();
    }
}
