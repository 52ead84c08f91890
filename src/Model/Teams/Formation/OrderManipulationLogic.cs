using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene.OrderFormation.Logic;

/// The changes that a player can make to her line-up. Each either tells that it refuses and changes nothing, or applies
/// all that follows from it and lets the views know. Its arguments are what the views show: a cell, an empty place, or
/// a candidate from outside with the batting order 0.
public static class OrderManipulationLogic
{
    static List<TeamCharacter> Cells => Context.EditingOrder;

    /// The player's school has this place on the bench.
    public static bool IsAvailableBench(int battingOrder) => LineUpRules.IsOpen(battingOrder, Player.Team.Data?.order?.AvailableBench ?? 0);

    /// A card of the highest rarity that would drive somebody out, besides whoever makes room for her.
    public static bool SameUniqCharacterInOrderExist(TeamCharacter? newcomer, TeamCharacter? leaving = null) =>
        newcomer is { IsUr: true } && GetCannotCoexistCharacters(Cells, newcomer).Exists(cell => cell.id != leaving?.id);

    /// Two starters exchange their positions and keep their places in the batting order.
    public static bool SwapPosition(TeamCharacter one, TeamCharacter other)
    {
        if (!CheckPositionSwappable(one, other, out var a, out var b)) return false;
        (a.position, a.pitcherTurn, b.position, b.pitcherTurn) = (b.position, b.pitcherTurn, a.position, a.pitcherTurn);
        return Settle(a, b);
    }

    /// Two girls exchange their places. All else stays with the places.
    public static bool SwapPositionAndBattingOrder(TeamCharacter one, TeamCharacter other)
    {
        if (!CheckPositionSwappable(one, other, out var a, out var b)) return false;
        (a.id, b.id) = (b.id, a.id);
        return Settle(a, b);
    }

    public static bool SwapBattingOrder(TeamCharacter one, TeamCharacter other)
    {
        if (one.id == other.id || !IsAvailableBench(one.battingOrder) || !IsAvailableBench(other.battingOrder)) return false;
        if (SeatOf(one) is not { } a || SeatOf(other) is not { } b) return false;
        (a.battingOrder, b.battingOrder) = (b.battingOrder, a.battingOrder);
        Context.NotifyEditingOrderChanged();
        return true;
    }

    /// Two pitchers exchange their jobs, or one of them takes an empty one. The starter's place is on the mound.
    public static bool SwapPitcherTurn(TeamCharacter one, TeamCharacter other)
    {
        if ((one.battingOrder == 0 ? one.Clone() : SeatOf(one)) is not { } a || (other.battingOrder == 0 ? other.Clone() : SeatOf(other)) is not { } b) return false;
        if (a.id == 0 && b.id == 0 || !IsAvailableBench(a.battingOrder) || !IsAvailableBench(b.battingOrder) || !Pitches(a) || !Pitches(b)) return false;
        if (a.PitcherPosition != Position.Index.Starting && b.PitcherPosition != Position.Index.Starting)
        {
            (a.pitcherTurn, b.pitcherTurn) = (b.pitcherTurn, a.pitcherTurn);
            return Settle();
        }
        if (Cells.Find(cell => cell.PitcherPosition == Position.Index.Starting) is not { } starter) return false;
        var wanted = a.PitcherPosition == Position.Index.Starting ? b : a;
        if (wanted.battingOrder == 0)
        {
            if (Cells.Find(cell => cell is { IsBenchMember: true, id: 0 }) is not { } free || !IsAvailableBench(free.battingOrder)) return false;
            free.pitcherTurn = wanted.pitcherTurn;
            wanted = free;
        }
        (starter.id, wanted.id) = (wanted.id, starter.id);
        return Settle(starter, wanted);
    }

    /// Between a pitcher's job and the bench: whoever comes takes the job over, and dropped on herself she loses it.
    public static bool AppointPitcherTurn(TeamCharacter? one, TeamCharacter? other)
    {
        if (one == null || other == null || one.pitcherTurn == 0 && other.pitcherTurn == 0 || !Pitches(one) || !Pitches(other)) return false;
        if (!IsAvailableBench(one.battingOrder) || !IsAvailableBench(other.battingOrder)) return false;
        if (one.id != 0 && one.id == other.id)
        {
            if (Cells.Find(cell => cell.battingOrder == one.battingOrder) is not { id: not 0 } held) return false;
            held.pitcherTurn = 0;
            return Settle();
        }
        if (one.battingOrder == 0) return AssignPitcherToEmpty(one.pitcherTurn, other);
        if (other.battingOrder == 0) return AssignPitcherToEmpty(other.pitcherTurn, one);
        if (Cells.Find(cell => cell.battingOrder == one.battingOrder) is not { } a || Cells.Find(cell => cell.battingOrder == other.battingOrder) is not { } b) return false;
        (a.id, b.id) = (b.id, a.id);
        return Settle(a, b);
    }

    static bool AssignPitcherToEmpty(int turn, TeamCharacter pitcher)
    {
        if (SeatOf(pitcher) is not { id: not 0 } seat) return false;
        if (((Position.PitcherTurn)turn).HasFlag(Position.PitcherTurn.Starter))
        {
            if (Cells.Find(cell => cell.Position == Position.Index.Pitcher) is not { } mound) return false;
            (mound.id, seat.id) = (seat.id, mound.id);
        }
        else seat.pitcherTurn = turn;
        return Settle();
    }

    /// Puts somebody into a place. Whoever can't be in a team with her has to go.
    public static bool AppointAsMember(TeamCharacter dropCharacter, TeamCharacter otherCharacter)
    {
        if (!Appoint(Cells, dropCharacter, otherCharacter, Context.ReplaceBeforePitcherTurn)) return false;
        Context.EditingCaptainId = LineUpRules.CaptainOf(Cells, Context.EditingCaptainId);
        (Context.ReplaceBefore, Context.ReplaceAfter) = (null, null);
        Context.NotifyEditingOrderChanged();
        return true;
    }

    public static bool DismissAsMember(TeamCharacter dropCharacter, TeamCharacter? _ = null)
    {
        if (Cells.Find(cell => cell.battingOrder == dropCharacter.battingOrder) is not { } seat) return false;
        (seat.id, seat.pitcherTurn) = (0, 0);
        Context.EditingCaptainId = LineUpRules.CaptainOf(Cells, Context.EditingCaptainId);
        (Context.ReplaceBefore, Context.ReplaceAfter) = (null, null);
        return Settle();
    }

    /// Does the same to any cells, for a look at what would be.
    internal static bool Appoint(List<TeamCharacter> cells, TeamCharacter one, TeamCharacter other, int turn)
    {
        var involved = cells.FindAll(cell => cell.battingOrder == one.battingOrder || cell.battingOrder == other.battingOrder
            || !cell.IsBenchMember && (cell.position == one.position || cell.position == other.position));
        if (involved is not [var seat] || !IsAvailableBench(seat.battingOrder)) return false;
        var newcomer = seat.id == one.id ? other : one;
        if (!Fits(seat, newcomer) || turn > 0 && newcomer.Character?.IsPitcher() != true) return false;
        ulong id = newcomer.id;
        foreach (var cell in cells.Except([seat]).Intersect([.. GetCannotCoexistCharacters(cells, newcomer), .. cells.Where(cell => cell.id == id)]).ToList())
            (cell.id, cell.pitcherTurn) = (0, 0);
        seat.id = id;
        if (turn > 0) seat.pitcherTurn = turn;
        Tidy(seat);
        FillPitcherTurn(cells);
        return true;
    }

    static List<TeamCharacter> GetCannotCoexistCharacters(List<TeamCharacter> cells, TeamCharacter newcomer) =>
        newcomer.Character is { } girl ? cells.FindAll(cell => cell.id != newcomer.id && !cell.CanCoexistWith(girl)) : [];

    static TeamCharacter? SeatOf(TeamCharacter shown) => Cells.Find(cell => cell.battingOrder == shown.battingOrder) is { } seat && seat.id == shown.id ? seat : null;

    static bool CheckPositionSwappable(TeamCharacter one, TeamCharacter other, out TeamCharacter a, out TeamCharacter b)
    {
        (a, b) = (PlaceOf(one)!, PlaceOf(other)!);
        return one.id != other.id && a?.id == one.id && b?.id == other.id
            && IsAvailableBench(a.battingOrder) && IsAvailableBench(b.battingOrder) && Fits(a, b) && Fits(b, a);
    }

    // An empty place of the field knows only its position.
    static TeamCharacter? PlaceOf(TeamCharacter shown) =>
        Cells.Find(cell => cell.battingOrder == shown.battingOrder || !shown.IsBenchMember && cell.position == shown.position);

    static bool Fits(TeamCharacter seat, TeamCharacter newcomer) => newcomer.Character is not { } girl || seat.IsOpenTo(girl);

    static bool Pitches(TeamCharacter shown) => shown.Character?.IsPitcher() != false;

    static bool Settle(params ReadOnlySpan<TeamCharacter> changed)
    {
        foreach (var seat in changed) Tidy(seat);
        FillPitcherTurn(Cells);
        Context.NotifyEditingOrderChanged();
        return true;
    }

    static void Tidy(TeamCharacter seat)
    {
        if (seat.id == 0 || !Pitches(seat)) seat.pitcherTurn = 0;
    }

    // The starting pitcher also does whatever nobody else is there for.
    static void FillPitcherTurn(List<TeamCharacter> cells)
    {
        var starter = With(Position.Index.Starting) ?? cells.Find(cell => cell.Position == Position.Index.Pitcher);
        var (receiver, closer) = (With(Position.Index.Receiver), With(Position.Index.Closer));
        const Position.PitcherTurn all = Position.PitcherTurn.Starter | Position.PitcherTurn.Relief | Position.PitcherTurn.Stopper;
        starter?.pitcherTurn = (int)(receiver != null ? Position.PitcherTurn.Starter : closer != null ? all & ~Position.PitcherTurn.Stopper : all);
        if (receiver is { id: not 0 }) receiver.pitcherTurn = (int)Position.PitcherTurn.Relief;
        if (closer == null) receiver?.pitcherTurn |= (int)Position.PitcherTurn.Stopper;

        TeamCharacter? With(Position.Index job) => cells.Find(cell => cell.PitcherPosition == job);
    }
}
