using Quorvin.Scene.OrderFormation.Data.Emblem;
using Quorvin.Scene.OrderFormation.UI.Emblem;
using R3;

namespace Quorvin.Scene.OrderFormation.Logic.Emblem;

using Quorvin.Model;

/// What happens when the player lets go of a crest.
public static class EmblemPieceDropChecker
{
    const int PlacedSe = 158;

    static EmblemOrderController Order => EmblemContext.OrderController;

    public static void CheckDrop(EmblemPieceDragEventHandler.DragEventArg arg, EmblemPiece piece)
    {
        var emblem = new Emblem(arg.Emblem) { settingRank = arg.Emblem.rank };
        int slot = EmblemPieceDropLogic.GetDropSlotIdx(piece.PivotPos, piece.PivotSlotIdxList);
        if (slot >= 0) emblem.SetPosition(PositionConverter.SlotToPosition(slot, arg.Emblem.ShapeBinary));
        if (arg.FromOrderView) CheckDropFromOrderView(emblem);
        else CheckDropFromListView(emblem);
    }

    public static void CheckDropFromListView(Emblem emblem)
    {
        if (emblem.Position is not { } position) return;
        var covered = Order.OverlapEmblems(position);
        if (covered.Count == 0 || covered is [var same] && (same.groupId, same.settingRank) == (emblem.groupId, emblem.settingRank)) Place(emblem);
        else OkCancelDialog.ShowYesNoDialog(Localize.I.Get("OrderFormationEmblemDropOverlapDialogTitle"), Localize.I.Get("OrderFormationEmblemDropOverlapDialogDescription"))
            .Where(yes => yes).Subscribe(_ => Place(emblem));
    }

    /// One that covers another of the same form changes places with it. Otherwise it goes back.
    public static void CheckDropFromOrderView(Emblem emblem)
    {
        string before = Order.Emblems.Find(placed => placed.groupId == emblem.groupId)?.position ?? "";
        Order.RemoveEmblem(emblem.groupId);
        if (emblem.Position is not { } position) return;
        switch (Order.OverlapEmblems(position))
        {
            case []: Place(emblem); break;
            case [var other] when other.Position == position:
                (emblem.position, other.position) = (other.position, before);
                Place(emblem);
                Order.AddEmblem(other);
                break;
            default:
                emblem.position = before;
                Order.AddEmblem(emblem);
                break;
        }
    }

    static void Place(Emblem emblem)
    {
        Order.AddEmblem(emblem);
        AudioManager.I.PlaySe(PlacedSe);
    }
}
