using R3;

namespace Quorvin.Engine;

/// The beginning and end of an object's drags, as streams. On an element of a list, it keeps the list from being dragged.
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
