using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene.OrderFormation.Logic;

public static class TeamCharacterListExtension
{
    static readonly TeamCharacterCompare Same = new();

    public static List<TeamCharacter> Copies(this List<TeamCharacter> list) => list.ConvertAll(cell => cell.Clone());

    public static List<TeamCharacter> GetStartingMembers(this List<TeamCharacter> list) => list.FindAll(cell => !cell.IsBenchMember);

    public static List<TeamCharacter> GetBenchMembers(this List<TeamCharacter> list) => list.FindAll(cell => cell.IsBenchMember);

    public static List<TeamCharacter> GetPitcherMembers(this List<TeamCharacter> list) => list.FindAll(cell => cell.Character?.IsPitcher() == true);

    /// The cells that are filled.
    public static List<TeamCharacter> GetValidTeamCharacters(this List<TeamCharacter> list) => list.FindAll(cell => cell.id != 0);

    /// The line-up as it would be with whom the player has chosen, or the same list where she can't go.
    public static List<TeamCharacter> GetTemporaryListForReplace(this List<TeamCharacter> list)
    {
        if (Context.ReplaceBefore is not { } before || Context.ReplaceAfter is not { } after) return list;
        var target = list.Find(cell => cell.battingOrder == before.battingOrder || !cell.IsBenchMember && cell.position == before.position);
        if (target == null)
        {
            if (before.id != 0 || !before.IsBenchMember) return list;
            target = list.Find(cell => cell is { IsBenchMember: true, id: 0 }) ?? new() { battingOrder = list.Select(cell => cell.battingOrder).DefaultIfEmpty().Max() };
            if (!OrderManipulationLogic.IsAvailableBench(target.battingOrder)) return list;
        }
        var placed = target.Clone();
        placed.id = after.id;
        return list.Contains(target) ? list.ConvertAll(cell => cell == target ? placed : cell.Clone()) : [.. list.Copies(), placed];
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
