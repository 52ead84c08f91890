using Quorvin.Model;

namespace Quorvin.Scene.OrderFormation.Logic;

/// Makes sure that every pitching role is filled.
public static class SupplementalAutoFill
{
    /// Returns a copy of the line-up. Roles are only added.
    public static List<TeamCharacter> FillPitcherTurn(List<TeamCharacter> targetOrder)
    {
        var cells = targetOrder.Copies();
        var starter = With(Position.PitcherTurn.Starter) ?? cells.Find(cell => cell.Position == Position.Index.Pitcher);
        var (relief, stopper) = (With(Position.PitcherTurn.Relief), With(Position.PitcherTurn.Stopper));
        Add(starter, Position.PitcherTurn.Starter);
        if (relief == null) Add(starter, Position.PitcherTurn.Relief);
        if (stopper == null) Add(relief ?? starter, Position.PitcherTurn.Stopper);
        return cells;

        TeamCharacter? With(Position.PitcherTurn job) => cells.Find(cell => cell.PitcherTurn.HasFlag(job));
    }

    static void Add(TeamCharacter? cell, Position.PitcherTurn job)
    {
        if (cell != null) cell.pitcherTurn |= (int)job;
    }
}
