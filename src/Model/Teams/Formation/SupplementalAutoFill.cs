using Quorvin.Model;

namespace Quorvin.Scene.OrderFormation.Logic;

/// Makes sure that every pitching role is filled. The starting pitcher gets the roles that no other girl has.
public static class SupplementalAutoFill
{
    /// Returns a copy of the line-up. Roles are only added.
    public static List<TeamCharacter> FillPitcherTurn(List<TeamCharacter> targetOrder)
    {
        var cells = targetOrder.Copies();
        Fill(cells);
        return cells;
    }

    /// Shares the roles out again after a change: each pitcher keeps only her first one.
    internal static void RenewPitcherTurns(List<TeamCharacter> cells)
    {
        foreach (var cell in cells.Where(cell => cell.pitcherTurn > 0))
            cell.pitcherTurn = (int)Position.GetPitcherTurnFromPosition(cell.PitcherPosition);
        Fill(cells);
    }

    static void Fill(List<TeamCharacter> cells)
    {
        var starter = With(Position.PitcherTurn.Starter) ?? cells.Find(cell => cell.Position == Position.Index.Pitcher);
        var (relief, stopper) = (With(Position.PitcherTurn.Relief), With(Position.PitcherTurn.Stopper));
        Add(starter, Position.PitcherTurn.Starter);
        if (relief == null) Add(starter, Position.PitcherTurn.Relief);
        if (stopper == null) Add(relief ?? starter, Position.PitcherTurn.Stopper);

        TeamCharacter? With(Position.PitcherTurn job) => cells.Find(cell => cell.PitcherTurn.HasFlag(job));
    }

    static void Add(TeamCharacter? cell, Position.PitcherTurn job)
    {
        if (cell != null) cell.pitcherTurn |= (int)job;
    }
}
