/*
 * Lets a focused crest be placed without a pointer by sending the same start, update and end
 * events as a pointer drag. The field turn holds the rotation while a crest is held and is null
 * otherwise, and Takes chooses the meaning of each key by it. It isn't cleared where the keys are
 * handled, but by the subscription to OnEndDrag, so a drop, a cancellation and a lost focus all
 * end in the same state.
 */
using Quorvin.Scene.OrderFormation.Logic.Emblem;
using R3;

namespace Quorvin.Scene.OrderFormation.UI.Emblem;

/// Places a crest with the keyboard: the space bar holds it over the ring, the arrow keys rotate it, and space or Enter drops it. Delete removes it.
public sealed class EmblemPieceKeys : Selectable
{
    int? turn;

    EmblemPieceDragTrigger Trigger => field ??= Get<EmblemPieceDragTrigger>()!;

    protected override void OnCreated() => Own(EmblemPieceDragEventHandler.OnEndDrag.Subscribe(_ => turn = null));

    // While dragging with the pointer, Enter presses the save button.
    public override void OnPressed(PointerEvent e) { }

    /// <summary>
    /// Runs when focus is gained as well as lost; a crest still held is let go without a drop.
    /// </summary>
    public override void OnFocus(bool gained)
    {
        if (turn != null) EmblemPieceDragEventHandler.CancelDrag();
    }

    public override bool Takes(Key key)
    {
        // A pressed pointer may be dragging already, and there is only one current drag, so keys
        // are refused meanwhile.
        if (World.Pointer.Down || Trigger.Emblem is not { } emblem) return false;
        switch (key)
        {
            case Key.Space when turn == null:
                turn = FirstTurn(emblem);
                EmblemPieceDragEventHandler.StartDrag(Held(emblem));
                return true;
            case Key.Delete or Key.Backspace when turn == null:
                this.Draft.EmblemOrder.RemoveEmblem(emblem.groupId);
                return true;
            case Key.Space or Key.Enter when turn != null:
                EmblemPieceDragEventHandler.EndDrag(Held(emblem));
                return true;
            case Key.Left or Key.Right or Key.Up or Key.Down when turn != null:
                int slots = SharedConstants.I.emblem.positionSlot;
                // Adding slots - 1 is one step back without a negative remainder: with 10 places,
                // Left from 0 gives 9, and Right from 9 gives 0.
                turn = (turn + (key is Key.Right or Key.Down ? 1 : slots - 1)) % slots;
                EmblemPieceDragEventHandler.UpdateDrag(Held(emblem));
                return true;
            default: return false;
        }
    }

    /// <summary>
    /// Reports the center of the covered places at this rotation, so the crest jumps from place to
    /// place. It needs GetSlotPointPosList to be set, and counts as coming from the list, not the
    /// ring.
    /// </summary>
    EmblemPieceDragEventHandler.DragEventArg Held(Model.Master.Emblem emblem) =>
        new(emblem, EmblemPieceDropLogic.GetCandidateSlotPosList(EmblemOutline.SlotsOf(emblem.ShapeBinary))[turn!.Value], false);

    // Its current position, or else the first free one.
    int FirstTurn(Model.Master.Emblem emblem)
    {
        var order = this.Draft.EmblemOrder.Emblems;
        // The crest's own places are left out of the occupied ones.
        var (placed, others) = (order.Find(other => other.groupId == emblem.groupId), order.FindAll(other => other.groupId != emblem.groupId));
        // A negative slot means that the crest doesn't lie on the ring; then a free position is
        // searched, and without one it starts at 0.
        int lies = PositionConverter.PositionToSlot(placed?.Position ?? 0, emblem.ShapeBinary);
        if (lies >= 0) return lies;
        return EmblemOrderRecommendLogic.GetFitPosition(emblem, EmblemOrderRecommendLogic.GetSlotFillState(others)) is { } free
            ? PositionConverter.PositionToSlot(free, emblem.ShapeBinary) : 0;
    }
}
