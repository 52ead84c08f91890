using Quorvin.Model;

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

    /// Empties the cells of those whom a card of the highest rarity drives out.
    public static void ForceFormat(this List<TeamCharacter> list)
    {
        foreach (var cell in MyOrder.GetCannotCoexistCharacters(list)) cell.id = 0;
    }

    /// The same line-up, in whatever order its cells are listed.
    public static bool ValueEquals(this List<TeamCharacter> list, List<TeamCharacter>? compare) => compare?.Count == list.Count
        && list.TrueForAll(cell => Same.Equals(cell, compare.Find(other => other.battingOrder == cell.battingOrder)));
}
