namespace Quorvin.Model;

/// Remembers the original captain while another girl replaces her. She becomes captain again when she is back in the team.
public static class Captaincy
{
    const string AbsentKey = "Team.AbsentCaptain";

    // A girl who has left the school doesn't come back.
    static int Absent => Preferences.GetInt(AbsentKey) is var girl && Player.Character.HasGirl(girl) ? girl : 0;

    /// Called after a change of the members, which may have removed the captain.
    public static void Note(ulong captainId, List<TeamCharacter> cells)
    {
        if (Absent == 0 && Player.Character.GetCharacterById(captainId) is { CharacterProfileId: var girl } && CardOf(girl, cells) == null)
            Preferences.SetInt(AbsentKey, girl);
    }

    /// Her card, if she is in the team again.
    public static ulong? Returned(List<TeamCharacter> cells) => Absent == 0 ? null : CardOf(Absent, cells);

    /// Called when the player has chosen a captain herself.
    public static void Forget() => Preferences.DeleteKey(AbsentKey);

    static ulong? CardOf(int girl, List<TeamCharacter> cells) =>
        cells.FindAll(cell => cell.Character?.CharacterProfileId == girl).MinBy(cell => cell.IsBenchMember)?.id;
}
