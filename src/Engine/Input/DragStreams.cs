using R3;

namespace Quorvin.Engine;

/// Where the drags of an object begin and end, as streams. On something inside a list it takes the drags away from the list.
public sealed class DragStreams : Component, IPointerDrag
{
    readonly Subject<PointerEvent> started = new(), ended = new();

    public Observable<PointerEvent> Started => started;
    public Observable<PointerEvent> Ended => ended;

    public void OnDragStarted(PointerEvent e) => started.OnNext(e);
    public void OnDragged(PointerEvent e) { }
    public void OnDragEnded(PointerEvent e) => ended.OnNext(e);

    protected override void OnDestroyed()
    {
        started.Dispose();
        ended.Dispose();
    }
}
