using R3;

namespace Quorvin.Engine;

/// The drags of an object as streams. On something inside a list it takes the drags away from the list.
public sealed class DragStreams : Component, IPointerDrag
{
    readonly Subject<PointerEvent> started = new(), moved = new(), ended = new();

    public Observable<PointerEvent> Started => started;
    public Observable<PointerEvent> Moved => moved;
    public Observable<PointerEvent> Ended => ended;

    public void OnDragStarted(PointerEvent e) => started.OnNext(e);
    public void OnDragged(PointerEvent e) => moved.OnNext(e);
    public void OnDragEnded(PointerEvent e) => ended.OnNext(e);

    protected override void OnDestroyed()
    {
        started.Dispose();
        moved.Dispose();
        ended.Dispose();
    }
}
