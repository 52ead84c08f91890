/*
 * Turns the end of a drag into a change of the edited order. CheckDrop finds the nearest place for
 * the dragged piece and writes it into a fresh Emblem, then branches by where the drag began. A
 * crest from the list may ask before it covers others, while one from the ring is moved,
 * exchanged, put back or removed. Both ways end in AddEmblem, and Place adds the sound.
 */
using Quorvin.Scene.OrderFormation.Data.Emblem;
using Quorvin.Scene.OrderFormation.UI.Emblem;
using R3;

namespace Quorvin.Scene.OrderFormation.Logic.Emblem;

using Quorvin.Model;

/// Decides what happens when a crest is dropped.
public static class EmblemPieceDropChecker
{
    public static void CheckDrop(this EmblemOrderController order, EmblemPieceDragEventHandler.DragEventArg arg, EmblemPiece piece)
    {
        var emblem = new Emblem(arg.Emblem) { settingRank = arg.Emblem.rank };
        // A result of -1 means that the crest is too far from the ring; the position then stays
        // unset, and the methods below take that as a drop outside.
        int slot = EmblemPieceDropLogic.GetDropSlotIdx(piece.PivotPos, piece.PivotSlotIdxList);
        if (slot >= 0) emblem.SetPosition(PositionConverter.SlotToPosition(slot, arg.Emblem.ShapeBinary));
        if (arg.FromOrderView) order.CheckDropFromOrderView(emblem);
        else order.CheckDropFromListView(emblem);
    }

    public static void CheckDropFromListView(this EmblemOrderController order, Emblem emblem)
    {
        if (emblem.Position is not { } position) return;
        var covered = order.OverlapEmblems(position);
        // No question is asked if nothing is covered, or just the same crest with the same rank.
        // The same crest with another rank does ask.
        if (covered.Count == 0 || covered is [var same] && (same.groupId, same.settingRank) == (emblem.groupId, emblem.settingRank)) order.Place(emblem);
        else OkCancelDialog.ShowYesNoDialog(Localize.I.Get("OrderFormationEmblemDropOverlapDialogTitle"),
            Localize.I.Get("OrderFormationEmblemDropOverlapDialogDescription"))
            .Where(yes => yes).Subscribe(_ => order.Place(emblem));
    }

    /// If it covers another crest of the same shape, they are exchanged. Otherwise it returns.
    public static void CheckDropFromOrderView(this EmblemOrderController order, Emblem emblem)
    {
        // Must be read before the removal, because the exchange and the return both need the old
        // position.
        string before = order.Emblems.Find(placed => placed.groupId == emblem.groupId)?.position ?? "";
        // Removed first, so that the crest doesn't count as overlapping itself when it moves by
        // one place. If it was dropped outside, this removal is the whole result.
        order.RemoveEmblem(emblem.groupId);
        if (emblem.Position is not { } position) return;
        switch (order.OverlapEmblems(position))
        {
            case []: order.Place(emblem); break;
            // Equal positions mean that both cover exactly the same places, so the other crest
            // fits where this one came from.
            case [var other] when other.Position == position:
                (emblem.position, other.position) = (other.position, before);
                order.Place(emblem);
                order.AddEmblem(other);
                break;
            default:
                emblem.position = before;
                order.AddEmblem(emblem);
                break;
        }
    }

    static void Place(this EmblemOrderController order, Emblem emblem)
    {
        order.AddEmblem(emblem);
        AudioManager.I.PlaySe(Sound.EmblemPlaced);
    }
}
