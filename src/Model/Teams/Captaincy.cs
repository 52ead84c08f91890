namespace Quorvin.Model;

/// Remembers the captain for whom another girl only stands in. She leads again as soon as she is back in the team.
public static class Captaincy
{
    const string AbsentKey = "Team.AbsentCaptain";

    // Whoever has left the school doesn't come back.
    static int Absent => Preferences.GetInt(AbsentKey) is var girl && Player.Character.HasGirl(girl) ? girl : 0;

    /// The members have changed. Who was the captain until then may have had to go.
    public static void Note(ulong captainId, List<TeamCharacter> cells)
    {
        if (Absent == 0 && Player.Character.GetCharacterById(captainId) is { CharacterProfileId: var girl } && CardOf(girl, cells) == null)
            Preferences.SetInt(AbsentKey, girl);
    }

    /// Her card, once she is back.
    public static ulong? Returned(List<TeamCharacter> cells) => Absent == 0 ? null : CardOf(Absent, cells);

    /// The player has chosen one herself.
    public static void Forget() => Preferences.DeleteKey(AbsentKey);

    static ulong? CardOf(int girl, List<TeamCharacter> cells) =>
        cells.FindAll(cell => cell.Character?.CharacterProfileId == girl).MinBy(cell => cell.IsBenchMember)?.id;
}
