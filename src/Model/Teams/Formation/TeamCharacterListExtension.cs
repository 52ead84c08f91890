using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene.OrderFormation.Logic;

public static class TeamCharacterListExtension
{
    static readonly TeamCharacterCompare Same = new();

    public static List<TeamCharacter> Copies(this List<TeamCharacter> list) => list.ConvertAll(cell => cell.Clone());

    /// One cell for each place, in batting order. Missing cells and girls are replaced by empty ones, and every starter gets a different position.
    public static List<TeamCharacter> Completed(this List<TeamCharacter> list, int places = LineUpDraft.OrderMemberMaxCapacity)
    {
        var cells = Enumerable.Range(1, places)
            .Select(n => list.Find(cell => cell.battingOrder == n) ?? new TeamCharacter { battingOrder = n }).ToList();
        var free = Enumerable.Range((int)Position.Index.Pitcher, MyOrder.StartingMemberOrderMax).ToList();
        var settled = cells.FindAll(cell => cell.battingOrder <= MyOrder.StartingMemberOrderMax ? free.Remove(cell.position) : cell.IsBenchMember);
        return cells.ConvertAll(cell =>
        {
            if (settled.Contains(cell) && (cell.id == 0 || cell.Character != null)) return cell;
            int position = settled.Contains(cell) ? cell.position : cell.battingOrder <= MyOrder.StartingMemberOrderMax ? free[0] : 0;
            free.Remove(position);
            return new()
            {
                battingOrder = cell.battingOrder,
                position = position,
                pitcherTurn = (int)Position.GetPitcherTurnFromPosition((Position.Index)position),
            };
        });
    }

    public static List<TeamCharacter> GetStartingMembers(this List<TeamCharacter> list) => list.FindAll(cell => !cell.IsBenchMember);

    public static List<TeamCharacter> GetBenchMembers(this List<TeamCharacter> list) => list.FindAll(cell => cell.IsBenchMember);

    public static List<TeamCharacter> GetPitcherMembers(this List<TeamCharacter> list) => list.FindAll(cell => cell.Character?.IsPitcher() == true);

    /// The number of girls who play in their own positions.
    public static int CountAtHome(this List<TeamCharacter> list) => list.Count(cell => cell.Character is { } girl && cell.TargetPosition == girl.MainPosition);

    /// The number of available seats on the bench of the school's team.
    public static int SeatsOnBench(this List<TeamCharacter> list) =>
        Math.Max(list.CountOnBench(), LineUpRules.OpenBench(Player.Team.Data?.order?.AvailableBench ?? 0));

    public static int CountOnBench(this List<TeamCharacter> list) => list.Count(cell => cell is { IsBenchMember: true, Character: not null });

    /// The number of relief pitchers on the bench.
    public static int CountRelievers(this List<TeamCharacter> list) =>
        list.Count(cell => cell is { IsBenchMember: true, pitcherTurn: > 0, Character: { } girl } && girl.IsPitcher());

    /// The cells with a girl.
    public static List<TeamCharacter> GetValidTeamCharacters(this List<TeamCharacter> list) => list.FindAll(cell => cell.id != 0);

    /// The line-up with the selected girl, or unchanged if she can't go there.
    /// <param name="place">Her new place; by default, the one to fill.</param>
    public static List<TeamCharacter> GetTemporaryListForReplace(this LineUpDraft draft, TeamCharacter? newcomer, TeamCharacter? place = null)
    {
        var list = draft.EditingOrder;
        if ((place ?? draft.ReplaceBefore) is not { } before || newcomer is not { } after) return list;
        var cells = list.Copies();
        var target = cells.Find(cell => cell.battingOrder == before.battingOrder || !cell.IsBenchMember && cell.position == before.position)
            ?? (before is { id: 0, IsBenchMember: true } ? cells.Find(cell => cell is { IsBenchMember: true, id: 0 }) : null);
        if (target != null && cells.Find(cell => after.battingOrder > 0 && cell.battingOrder == after.battingOrder) is { } seat)
        {
            // Two starters keep their places in the batting order.
            if (target.IsStartingMember && seat.IsStartingMember)
                (target.position, target.pitcherTurn, seat.position, seat.pitcherTurn) = (seat.position, seat.pitcherTurn, target.position, target.pitcherTurn);
            else (target.id, seat.id) = (seat.id, target.id);
            return cells;
        }
        return target != null && draft.Appoint(cells, target.Clone(), after, draft.ReplaceBeforePitcherTurn) ? cells : list;
    }

    /// Clears the cells of girls who are incompatible with a UR card.
    public static void ForceFormat(this List<TeamCharacter> list)
    {
        foreach (var cell in MyOrder.GetCannotCoexistCharacters(list)) cell.id = 0;
    }

    /// Compares line-ups regardless of the order of their cells.
    public static bool ValueEquals(this List<TeamCharacter> list, List<TeamCharacter>? compare) => compare?.Count == list.Count
        && list.TrueForAll(cell => Same.Equals(cell, compare.Find(other => other.battingOrder == cell.battingOrder)));
}
