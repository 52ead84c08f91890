/*
 * Draws the crest at the pointer during a drag and hands the drop to the draft. It follows the
 * three streams of EmblemPieceDragEventHandler: the start prepares the piece, updates move and
 * turn it, and the end hides it and calls CheckDrop unless the drag was cancelled. The ring is
 * marked at the position where the crest would land.
 */
using Quorvin.Scene.OrderFormation.Logic.Emblem;
using R3;

namespace Quorvin.Scene.OrderFormation.UI.Emblem;

/// The crest that is being dragged. Near the ring it turns to its future position.
public sealed class DragEmblemPieceView : Component
{
    [Layout] readonly EmblemPiece currentEmblemPiece = null!;
    [Layout] readonly EmblemRing ring = null!;

    /// Over the list of crests, only the icon is shown.
    [Layout] readonly SceneObject listViewArea = null!;

    protected override void OnCreated()
    {
        Own(EmblemPieceDragEventHandler.OnStartDrag.Subscribe(ShowDragItem));
        Own(EmblemPieceDragEventHandler.OnUpdateDrag.Subscribe(UpdateDragItem));
        Own(EmblemPieceDragEventHandler.OnEndDrag.Subscribe(arg =>
        {
            (currentEmblemPiece.Object.Active, ring.Marked) = (false, 0);
            if (!arg.Cancelled) this.Draft.EmblemOrder.CheckDrop(arg, currentEmblemPiece);
        }));
    }

    void ShowDragItem(EmblemPieceDragEventHandler.DragEventArg arg)
    {
        // A crest from the ring starts with its present rotation, one from the list with slot 0.
        currentEmblemPiece.Initialize(arg.Emblem, arg.FromOrderView ? SlotOnRing(arg.Emblem) : 0);
        UpdateDragItem(arg);
    }

    void UpdateDragItem(EmblemPieceDragEventHandler.DragEventArg arg)
    {
        // The share is 0 to 1 on both axes inside the list, edges included.
        bool inList = listViewArea.Rect.ShareAt(arg.CurrentPos) is { X: >= 0 and <= 1, Y: >= 0 and <= 1 };
        currentEmblemPiece.Object.Active = !(inList && arg.ByClick);        // there it would cover its own text
        currentEmblemPiece.SetPos(arg.CurrentPos, !inList);
        // A negative slot means no target: the mark is cleared and the crest keeps its rotation.
        int slot = inList ? -1 : EmblemPieceDropLogic.GetDropSlotIdx(arg.CurrentPos, currentEmblemPiece.PivotSlotIdxList);
        ring.Marked = slot < 0 ? 0 : PositionConverter.SlotToPosition(slot, arg.Emblem.ShapeBinary);
        if (slot < 0 || slot == currentEmblemPiece.Slot) return;
        currentEmblemPiece.SetRotation(slot);
        currentEmblemPiece.SetPos(arg.CurrentPos, true);
    }

    /// <summary>
    /// Positions and slots are different numbers, converted with the crest's shape. A crest without
    /// a position is looked up as position 0, and a negative result becomes slot 0.
    /// </summary>
    int SlotOnRing(Model.Master.Emblem emblem) =>
        PositionConverter.PositionToSlot(this.Draft.EmblemOrder.Emblems.Find(placed => placed.groupId == emblem.groupId)?.Position ?? 0,
            emblem.ShapeBinary) is >= 0 and var slot ? slot : 0;
}
