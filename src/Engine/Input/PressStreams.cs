using R3;

namespace Quorvin.Engine;

/// The presses on an object as streams.
public sealed class PressStreams : Component, IPointerPress
{
    readonly Subject<PointerEvent> pressed = new(), released = new();

    public Observable<PointerEvent> Pressed => pressed;
    public Observable<PointerEvent> Released => released;

    public void OnPressed(PointerEvent e) => pressed.OnNext(e);
    public void OnReleased(PointerEvent e) => released.OnNext(e);

    protected override void OnDestroyed()
    {
        pressed.Dispose();
        released.Dispose();
    }
}
