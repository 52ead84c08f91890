namespace Quorvin.LocalServer;

/// A school that the player meets again and again, whatever is played.
/// <param name="Id">That of the sister school when it is one.</param>
/// <param name="Strength">At first, as players see it.</param>
/// <param name="Roster">Who plays there, however strong it is.</param>
/// <param name="HasStory">Its captain is one of those whom the stories tell of.</param>
public sealed record OtherSchool(int Id, string Name, int Suffix, int Region, int Strength, Roster Roster, bool HasStory = false)
{
    const double Ambition = 1.05;

    /// Whenever the player's school has won the country, all others train harder.
    public int StrengthAfter(int titles) => (int)(Strength * Math.Pow(Ambition, titles));
}
