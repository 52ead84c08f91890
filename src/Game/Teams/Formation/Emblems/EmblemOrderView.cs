using Quorvin.Scene.OrderFormation.Data.Emblem;
using Quorvin.Scene.OrderFormation.Logic.Emblem;
using R3;

namespace Quorvin.Scene.OrderFormation.UI.Emblem;

/// The ring with the crests that the player has placed. The one in her hand is away from it.
public sealed class EmblemOrderView : Component
{
    readonly List<EmblemPiece> piecePool = [];

    [Layout] readonly EmblemPiece pieceTemplate = null!;
    [Layout] readonly SceneObject pieceParent = null!;

    protected override void OnCreated()
    {
        EmblemPieceDropLogic.GetSlotPointPosList = () => [.. Enumerable.Range(0, SharedConstants.I.emblem.positionSlot).Select(slot => Rect.ToScreen(EmblemOutline.PointOf(slot)))];
        Own(EmblemPieceDragEventHandler.OnStartDrag.Subscribe(arg => Hide(arg.Emblem.groupId)));
        Own(EmblemPieceDragEventHandler.OnEndDrag.Subscribe(_ => Hide(0)));
    }

    protected override void OnDestroyed() => EmblemPieceDropLogic.GetSlotPointPosList = null;

    public void Reload()
    {
        var order = EmblemContext.EditingEmblemOrder;
        for (int i = piecePool.Count; i < order.Count; i++) piecePool.Add(pieceTemplate.Object.Copy<EmblemPiece>(pieceParent));
        foreach (var (i, piece) in piecePool.Index())
        {
            piece.Object.Active = i < order.Count;
            if (i >= order.Count || order[i] is not { EmblemMaster: { } row, Position: { } position }) continue;
            piece.Initialize(row, PositionConverter.PositionToSlot(position, row.ShapeBinary));
            piece.Get<EmblemPieceDragTrigger>()!.Emblem = row;
        }
    }

    void Hide(int groupId)
    {
        foreach (var piece in piecePool) piece.Get<Group>()!.Alpha = piece.Emblem.groupId == groupId ? 0 : 1;
    }
}
