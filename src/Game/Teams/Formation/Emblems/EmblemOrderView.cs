/*
 * Draws the placed crests on the ring and drives a crest in hand. OnFrame moves that crest to the
 * pointer and a click puts it down, both through EmblemPieceDragEventHandler. Reload shows the
 * draft's order with one pooled piece for each crest group. The view also supplies
 * EmblemPieceDropLogic with the slot points, from its creation until it is destroyed.
 */
using Quorvin.Scene.OrderFormation.Logic.Emblem;
using R3;

namespace Quorvin.Scene.OrderFormation.UI.Emblem;

/// The ring with its crests. The one that is being dragged is hidden.
public sealed class EmblemOrderView : Component, IPointerClick
{
    readonly List<EmblemPiece> piecePool = [];

    [Layout] readonly EmblemPiece pieceTemplate = null!;
    [Layout] readonly SceneObject pieceParent = null!;

    protected override void OnCreated()
    {
        // The points are computed at each call, so they match the ring's present place on the
        // screen.
        EmblemPieceDropLogic.GetSlotPointPosList = () =>
            [.. Enumerable.Range(0, SharedConstants.I.emblem.positionSlot).Select(slot => Rect.ToScreen(EmblemOutline.PointOf(slot)))];
        Own(EmblemPieceDragEventHandler.OnStartDrag.Subscribe(arg => Hide(arg.Emblem.groupId)));
        // Group 0 stands for no crest, so all pieces become visible again.
        Own(EmblemPieceDragEventHandler.OnEndDrag.Subscribe(_ => Hide(0)));
    }

    protected override void OnFrame()
    {
        if (EmblemPieceDragEventHandler.InHand is { } crest) EmblemPieceDragEventHandler.UpdateDrag(crest with { CurrentPos = World.Pointer.Position });
    }

    public void OnClicked(PointerEvent e) => EmblemPieceDragEventHandler.PutDown(e.Position);

    protected override void OnDestroyed() => EmblemPieceDropLogic.GetSlotPointPosList = null;

    public void Reload()
    {
        var order = this.Draft.EmblemOrder.Emblems;
        // Pieces of removed crests are only switched off and stay in the pool for their group.
        foreach (var piece in piecePool) piece.Object.Active = order.Any(emblem => emblem.groupId == piece.Emblem.groupId);
        foreach (var emblem in order)
        {
            // An entry without master data or a position can't be placed and is skipped.
            if (emblem is not { EmblemMaster: { } row, Position: { } position }) continue;
            var piece = PieceFor(emblem.groupId);
            piece.Initialize(row, PositionConverter.PositionToSlot(position, row.ShapeBinary));
            piece.Get<EmblemPieceDragTrigger>()!.Emblem = row;
            piece.Object.Active = true;
        }
    }

    // The objects are kept for each crest, so that unchanged ones needn't be drawn again.
    EmblemPiece PieceFor(int groupId)
    {
        if (piecePool.Find(piece => piece.Emblem.groupId == groupId) is { } known) return known;
        piecePool.Add(pieceTemplate.Object.Copy<EmblemPiece>(pieceParent));
        // The new piece has no crest of this group yet; Reload must initialise it before the next
        // search, which compares the pieces by their crest.
        return piecePool[^1];
    }

    void Hide(int groupId)
    {
        // Only the transparency changes, so the piece stays active during its own drag.
        foreach (var piece in piecePool) piece.Get<Group>()!.Alpha = piece.Emblem.groupId == groupId ? 0 : 1;
    }
}
