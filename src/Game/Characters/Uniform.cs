namespace Quorvin.Characters;

/// What somebody wears where her school plays.
static class Uniform
{
    const string Home = "home", Rival = "crimson";

    /// Captains of other schools come in their own. Whoever else plays there wears the rival's red.
    /// <returns>Null for her own.</returns>
    public static string? Of(string person, bool isOwn) =>
        isOwn ? Home : CharacterStudio.Game.Kit.Find(person) is { Team: not Home } ? null : Rival;
}
