namespace Quorvin.Tutorial;

/// The girls who played in the match of the tutorial, which isn't among the records.
public static class FirstNine
{
    /// Their profiles. Null once the player's first own match is over.
    public static HashSet<int>? Now => Player.Mypage.IsNewcomer
        ? TutorialDedicatedData.Get<PlayerTeam>(TutorialDedicatedData.Type.PlayerOrderA)?.order?.Characters
            .Select(cell => cell.Character?.CharacterProfileId).OfType<int>().ToHashSet() : null;
}
