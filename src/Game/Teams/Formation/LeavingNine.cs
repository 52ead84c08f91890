using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Scene.OrderFormation.UI;

static class LeavingNine
{
    /// Names the girls who are no longer starters. Null when all of them are the same, even with different cards.
    public static string? NamesSince(this List<TeamCharacter> now, List<TeamCharacter> before)
    {
        var nine = GirlsIn(now).ToHashSet();
        string?[] names = [.. GirlsIn(before).Where(girl => !nine.Contains(girl)).Select(girl => Master.CharacterProfile.Get(girl)?.firstName)];
        return names.Length > 0 ? Localize.I.Format("LineUpLeaveNine", Localize.I.List(names)) : null;
    }

    static IEnumerable<int> GirlsIn(List<TeamCharacter> cells) =>
        cells.GetStartingMembers().Select(cell => cell.Character).OfType<Character>().Select(girl => girl.CharacterProfileId).Distinct();
}
