/*
 * Changes a LineUpDraft by exchanging single fields between the cells of its EditingOrder: id for
 * the girl, position, battingOrder, or pitcherTurn for the pitching role. Objects from the views
 * mainly serve to find the draft's own cells, which are then checked and changed. The swaps, role
 * changes and dismissals end in Settle, which clears turns that no longer fit, renews the pitching
 * roles and notifies the views. SwapBattingOrder and AppointAsMember notify directly instead.
 * Appoint works on whatever list it gets and doesn't notify, so that it also serves previews.
 */
using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene.OrderFormation.Logic;

/// The player's possible changes to her line-up. Each one either reports a refusal without changing anything, or applies the change with all its consequences
/// and updates the views. The arguments are the objects in the views: a cell, an empty place, or a candidate with the batting order 0.
public static class OrderManipulationLogic
{
    /// The place is available.
    public static bool IsAvailableBench(this LineUpDraft draft, int battingOrder) => battingOrder <= MyOrder.StartingMemberOrderMax + draft.OpenBench;

    /// Whether adding a UR card would remove other girls than the one whom she replaces.
    public static bool SameUniqCharacterInOrderExist(this LineUpDraft draft, TeamCharacter? newcomer, TeamCharacter? leaving = null) =>
        newcomer is { IsUr: true } && GetCannotCoexistCharacters(draft.EditingOrder, newcomer).Exists(cell => cell.id != leaving?.id);

    /// Two starters exchange their positions, but keep their places in the batting order.
    public static bool SwapPosition(this LineUpDraft draft, TeamCharacter one, TeamCharacter other)
    {
        if (!draft.CheckPositionSwappable(one, other, out var a, out var b)) return false;
        (a.position, a.pitcherTurn, b.position, b.pitcherTurn) = (b.position, b.pitcherTurn, a.position, a.pitcherTurn);
        // The turns moved along with the positions, so Settle has to clear one that reached a girl
        // who can't pitch.
        return draft.Settle(a, b);
    }

    /// Two girls exchange their places. Everything else stays with the places.
    public static bool SwapPositionAndBattingOrder(this LineUpDraft draft, TeamCharacter one, TeamCharacter other)
    {
        if (!draft.CheckPositionSwappable(one, other, out var a, out var b)) return false;
        (a.id, b.id) = (b.id, a.id);
        return draft.Settle(a, b);
    }

    /// <summary>
    /// Two girls exchange their places in the batting order, and take their positions and roles
    /// along. Two empty places are refused too, because both have the id 0.
    /// </summary>
    public static bool SwapBattingOrder(this LineUpDraft draft, TeamCharacter one, TeamCharacter other)
    {
        if (one.id == other.id || !draft.IsAvailableBench(one.battingOrder) || !draft.IsAvailableBench(other.battingOrder)) return false;
        if (draft.SeatOf(one) is not { } a || draft.SeatOf(other) is not { } b) return false;
        (a.battingOrder, b.battingOrder) = (b.battingOrder, a.battingOrder);
        // Positions and roles stay in their cells, so there is nothing for Settle to tidy or
        // renew.
        draft.NotifyEditingOrderChanged();
        return true;
    }

    /// Two pitchers exchange their roles, or one of them takes a free one. The starting pitcher has to be in the field.
    public static bool SwapPitcherTurn(this LineUpDraft draft, TeamCharacter one, TeamCharacter other)
    {
        // A candidate or a free role has no cell in the draft. A copy stands for it, so the swap
        // below doesn't change the object in the view.
        if ((one.battingOrder == 0 ? one.Clone() : draft.SeatOf(one)) is not { } a
            || (other.battingOrder == 0 ? other.Clone() : draft.SeatOf(other)) is not { } b) return false;
        if (a.id == 0 && b.id == 0 || !draft.IsAvailableBench(a.battingOrder) || !draft.IsAvailableBench(b.battingOrder) || !Pitches(a) || !Pitches(b))
            return false;
        // Without the starting pitcher, only the turns move. If a pitcher with turn 0 takes a free
        // role with turn 2, she gets 2, and the 0 goes to the copy, which is dropped.
        if (a.PitcherPosition != Position.Index.Starting && b.PitcherPosition != Position.Index.Starting)
        {
            (a.pitcherTurn, b.pitcherTurn) = (b.pitcherTurn, a.pitcherTurn);
            return draft.Settle();
        }
        // The starting role depends on the place in the field, so from here on girls are exchanged
        // instead of turns.
        if (draft.EditingOrder.Find(cell => cell.PitcherPosition == Position.Index.Starting) is not { } starter) return false;
        var wanted = a.PitcherPosition == Position.Index.Starting ? b : a;
        if (wanted.battingOrder == 0)
        {
            // The starter needs a real seat to move to when the other side is only a free role.
            // This is checked before anything is written, so a refusal leaves the draft unchanged.
            if (draft.EditingOrder.Find(cell => cell is { IsBenchMember: true, id: 0 }) is not { } free || !draft.IsAvailableBench(free.battingOrder))
                return false;
            // The seat gets the role first, so the starter finds it there after the exchange of
            // ids. The id 0 of the seat goes to her old place, which becomes empty.
            free.pitcherTurn = wanted.pitcherTurn;
            wanted = free;
        }
        (starter.id, wanted.id) = (wanted.id, starter.id);
        return draft.Settle(starter, wanted);
    }

    /// Between a pitching role and the bench: the other pitcher gets the role. Dropped on herself, a pitcher loses it.
    public static bool AppointPitcherTurn(this LineUpDraft draft, TeamCharacter? one, TeamCharacter? other)
    {
        if (one == null || other == null || one.pitcherTurn == 0 && other.pitcherTurn == 0 || !Pitches(one) || !Pitches(other)) return false;
        if (!draft.IsAvailableBench(one.battingOrder) || !draft.IsAvailableBench(other.battingOrder)) return false;
        if (one.id != 0 && one.id == other.id)
        {
            // A place that has become empty in the meantime is refused.
            if (draft.EditingOrder.Find(cell => cell.battingOrder == one.battingOrder) is not { id: not 0 } held) return false;
            held.pitcherTurn = 0;
            return draft.Settle();
        }
        // An object without a batting order is a free role here, and only its turn matters.
        if (one.battingOrder == 0) return draft.AssignPitcherToEmpty(one.pitcherTurn, other);
        if (other.battingOrder == 0) return draft.AssignPitcherToEmpty(other.pitcherTurn, one);
        // Both have seats, so the girls change places and the roles stay. If A has turn 2 and B
        // has 0, B gets A's place with 2, and A gets B's place with 0.
        if (draft.EditingOrder.Find(cell => cell.battingOrder == one.battingOrder) is not { } a
            || draft.EditingOrder.Find(cell => cell.battingOrder == other.battingOrder) is not { } b) return false;
        (a.id, b.id) = (b.id, a.id);
        return draft.Settle(a, b);
    }

    /// <summary>
    /// Gives a free role to a pitcher who already has a seat. Anyone else is refused, since SeatOf
    /// finds no cell for her.
    /// </summary>
    static bool AssignPitcherToEmpty(this LineUpDraft draft, int turn, TeamCharacter pitcher)
    {
        if (draft.SeatOf(pitcher) is not { id: not 0 } seat) return false;
        // A turn is a set of flags. One that includes the starting role means a move to the
        // pitcher's position, in exchange with whoever is there.
        if (((Position.PitcherTurn)turn).HasFlag(Position.PitcherTurn.Starter))
        {
            if (draft.EditingOrder.Find(cell => cell.Position == Position.Index.Pitcher) is not { } mound) return false;
            (mound.id, seat.id) = (seat.id, mound.id);
        }
        else seat.pitcherTurn = turn;
        // After an exchange, this seat holds the former starter or nobody. In the latter case Tidy
        // clears its turn.
        return draft.Settle(seat);
    }

    /// Puts a girl in a place. Incompatible girls are removed.
    public static bool AppointAsMember(this LineUpDraft draft, TeamCharacter dropCharacter, TeamCharacter otherCharacter)
    {
        if (!draft.Appoint(draft.EditingOrder, dropCharacter, otherCharacter, draft.ReplaceBeforePitcherTurn)) return false;
        // The captain may have been replaced or removed as incompatible, so this has to follow
        // Appoint.
        draft.RenewCaptain();
        (draft.ReplaceBefore, draft.ReplaceAfter) = (null, null);
        draft.NotifyEditingOrderChanged();
        return true;
    }

    /// <summary>
    /// Empties a place, which keeps its position and batting order. Only the batting order is
    /// compared, so an already empty place also counts as a success.
    /// </summary>
    public static bool DismissAsMember(this LineUpDraft draft, TeamCharacter dropCharacter)
    {
        if (draft.EditingOrder.Find(cell => cell.battingOrder == dropCharacter.battingOrder) is not { } seat) return false;
        (seat.id, seat.pitcherTurn) = (0, 0);
        draft.RenewCaptain();
        (draft.ReplaceBefore, draft.ReplaceAfter) = (null, null);
        return draft.Settle();
    }

    /// Applies the same change to any cells, for previews.
    internal static bool Appoint(this LineUpDraft draft, List<TeamCharacter> cells, TeamCharacter one, TeamCharacter other, int turn)
    {
        // Exactly one cell may match, so one argument has to be a place and the other a girl from
        // outside. Batting orders 3 and 0 give one match, but 3 and 5 give two and are refused.
        var involved = cells.FindAll(cell => cell.battingOrder == one.battingOrder || cell.battingOrder == other.battingOrder
            || !cell.IsBenchMember && (cell.position == one.position || cell.position == other.position));
        if (involved is not [var seat] || !draft.IsAvailableBench(seat.battingOrder)) return false;
        var newcomer = seat.id == one.id ? other : one;
        if (!Fits(seat, newcomer) || turn > 0 && newcomer.Character?.IsPitcher() != true) return false;
        // Kept because the loop may set the newcomer's own id to 0, if she is one of these cells.
        ulong id = newcomer.id;
        // Besides incompatible girls, this empties another cell with the same id, so nobody is in
        // the line-up twice. The seat itself is left out because it is overwritten next.
        foreach (var cell in cells.Except([seat]).Intersect([.. GetCannotCoexistCharacters(cells, newcomer), .. cells.Where(cell => cell.id == id)]).ToList())
            (cell.id, cell.pitcherTurn) = (0, 0);
        seat.id = id;
        // With turn 0, the newcomer inherits the role of the seat, unless Tidy finds that she
        // can't pitch.
        if (turn > 0) seat.pitcherTurn = turn;
        Tidy(seat);
        SupplementalAutoFill.RenewPitcherTurns(cells);
        return true;
    }

    static List<TeamCharacter> GetCannotCoexistCharacters(List<TeamCharacter> cells, TeamCharacter newcomer) =>
        newcomer.Character is { } girl ? cells.FindAll(cell => cell.id != newcomer.id && !cell.CanCoexistWith(girl)) : [];

    /// <summary>
    /// Both the batting order and the girl have to match, so an outdated view gets null instead of
    /// somebody else's cell.
    /// </summary>
    static TeamCharacter? SeatOf(this LineUpDraft draft, TeamCharacter shown) =>
        draft.EditingOrder.Find(cell => cell.battingOrder == shown.battingOrder) is { } seat && seat.id == shown.id ? seat : null;

    /// <summary>
    /// The cells may be null despite their types when this returns false, so use them only after
    /// true. Each girl has to fit the other's place.
    /// </summary>
    static bool CheckPositionSwappable(this LineUpDraft draft, TeamCharacter one, TeamCharacter other, out TeamCharacter a, out TeamCharacter b)
    {
        (a, b) = (draft.PlaceOf(one)!, draft.PlaceOf(other)!);
        return one.id != other.id && a?.id == one.id && b?.id == other.id
            && draft.IsAvailableBench(a.battingOrder) && draft.IsAvailableBench(b.battingOrder) && Fits(a, b) && Fits(b, a);
    }

    // An empty place in the field only contains its position.
    static TeamCharacter? PlaceOf(this LineUpDraft draft, TeamCharacter shown) =>
        draft.EditingOrder.Find(cell => cell.battingOrder == shown.battingOrder || !shown.IsBenchMember && cell.position == shown.position);

    /// <summary>
    /// Nobody fits everywhere, so a girl can also be exchanged with an empty place.
    /// </summary>
    static bool Fits(TeamCharacter seat, TeamCharacter newcomer) => newcomer.Character is not { } girl || seat.IsOpenTo(girl);

    /// <summary>
    /// Without a character the answer is true, which lets empty places and free roles take part in
    /// role changes.
    /// </summary>
    static bool Pitches(TeamCharacter shown) => shown.Character?.IsPitcher() != false;

    /// <summary>
    /// The order matters: turns are tidied before the roles are renewed from them, and the views
    /// are notified last, when the line-up is complete.
    /// </summary>
    static bool Settle(this LineUpDraft draft, params ReadOnlySpan<TeamCharacter> changed)
    {
        foreach (var seat in changed) Tidy(seat);
        SupplementalAutoFill.RenewPitcherTurns(draft.EditingOrder);
        draft.NotifyEditingOrderChanged();
        return true;
    }

    static void Tidy(TeamCharacter seat)
    {
        if (seat.id == 0 || !Pitches(seat)) seat.pitcherTurn = 0;
    }
}
