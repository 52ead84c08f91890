/*
 * Turns drags and clicks on a crest into calls to EmblemPieceDragEventHandler, which holds the
 * current drag and passes it on to its subscribers. A ScrollView among the parents, looked up once
 * on creation, means that this area is in the list; without one it counts as the ring. The owner
 * sets Emblem, and while that is null nothing can be picked up here.
 */
using System.Numerics;
using Quorvin.Scene.OrderFormation.Logic.Emblem;

namespace Quorvin.Scene.OrderFormation.UI.Emblem;

/// An area where crests can be picked up, by a drag or a click: on the ring, or in the list, which scrolls instead if the pointer moves vertically.
public sealed class EmblemPieceDragTrigger : Component, IPointerDrag, IPointerClick
{
    const float ScrollRange = 0.8f;

    ScrollView? list;

    public Model.Master.Emblem? Emblem { get; set; }

    protected override void OnCreated() => list = Object.InParents<ScrollView>();

    public void OnDragStarted(PointerEvent e)
    {
        // Compares the direction since the press, not the distance: a move of (3, 5) has a
        // normalized Y of about 0.86 and scrolls, while (4, 4) gives 0.71 and picks up the crest.
        if (list != null && MathF.Abs(Vector2.Normalize(e.Position - e.PressPosition).Y) > ScrollRange) e.Dragged = list.Object;
        else if (Emblem != null) EmblemPieceDragEventHandler.StartDrag(GetDragEventArg(e));
    }

    public void OnDragged(PointerEvent e)
    {
        if (Emblem != null) EmblemPieceDragEventHandler.UpdateDrag(GetDragEventArg(e));
    }

    public void OnDragEnded(PointerEvent e)
    {
        if (e.Cancelled) EmblemPieceDragEventHandler.CancelDrag();
        else if (Emblem != null) EmblemPieceDragEventHandler.EndDrag(GetDragEventArg(e));
    }

    public void OnClicked(PointerEvent e)
    {
        if (Emblem == null || e.Dragging) return;
        var hand = EmblemPieceDragEventHandler.InHand;
        // On the ring, a click drops the crest in hand, even onto another one. In the list, a
        // click on the same crest puts it back, and one on a different crest swaps it in, as
        // StartDrag first cancels the old drag.
        if (hand != null && list == null) EmblemPieceDragEventHandler.PutDown(e.Position);
        else if (hand?.Emblem.groupId == Emblem.groupId) EmblemPieceDragEventHandler.CancelDrag();
        else EmblemPieceDragEventHandler.StartDrag(GetDragEventArg(e) with { ByClick = true });
    }

    EmblemPieceDragEventHandler.DragEventArg GetDragEventArg(PointerEvent e) => new(Emblem!, e.Position, list == null);
}
