using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene.OrderFormation.Logic;

public static class TeamCharacterListExtension
{
    static readonly TeamCharacterCompare Same = new();

    public static List<TeamCharacter> Copies(this List<TeamCharacter> list) => list.ConvertAll(cell => cell.Clone());

    /// A cell for each place, in batting order. Where one is missing or its girl has gone, an empty one stands,
    /// and every starter has a position of her own.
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

    /// How many play where they belong.
    public static int CountAtHome(this List<TeamCharacter> list) => list.Count(cell => cell.Character is { } girl && cell.TargetPosition == girl.MainPosition);

    /// So many can sit on the bench of the school's team.
    public static int SeatsOnBench(this List<TeamCharacter> list) =>
        Math.Max(list.CountOnBench(), LineUpRules.OpenBench(Player.Team.Data?.order?.AvailableBench ?? 0));

    public static int CountOnBench(this List<TeamCharacter> list) => list.Count(cell => cell is { IsBenchMember: true, Character: not null });

    /// Who sits there to pitch.
    public static int CountRelievers(this List<TeamCharacter> list) =>
        list.Count(cell => cell is { IsBenchMember: true, pitcherTurn: > 0, Character: { } girl } && girl.IsPitcher());

    /// The cells that are filled.
    public static List<TeamCharacter> GetValidTeamCharacters(this List<TeamCharacter> list) => list.FindAll(cell => cell.id != 0);

    /// The line-up as it would be with whom the player has chosen, or as it is where she can't go.
    /// <param name="place">Where she comes; without it the one that is to be filled.</param>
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

    /// Empties the cells of those whom a card of the highest rarity drives out.
    public static void ForceFormat(this List<TeamCharacter> list)
    {
        foreach (var cell in MyOrder.GetCannotCoexistCharacters(list)) cell.id = 0;
    }

    /// The same line-up, in whatever order its cells are listed.
    public static bool ValueEquals(this List<TeamCharacter> list, List<TeamCharacter>? compare) => compare?.Count == list.Count
        && list.TrueForAll(cell => Same.Equals(cell, compare.Find(other => other.battingOrder == cell.battingOrder)));
}
