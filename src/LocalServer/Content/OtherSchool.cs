namespace Quorvin.LocalServer;

/// A school that the player can meet in all modes.
/// <param name="Id">The same as that of the sister school, if it is one.</param>
/// <param name="Strength">The strength at the beginning, as shown to players.</param>
/// <param name="Roster">The players, independent of the strength.</param>
/// <param name="HasStory">Its captain appears in the stories.</param>
public sealed record OtherSchool(int Id, string Name, int Suffix, int Region, int Strength, Roster Roster, bool HasStory = false)
{
    const double Ambition = 1.05;

    /// All schools get stronger each time the player wins the national title.
    public int StrengthAfter(int titles) => (int)(Strength * Math.Pow(Ambition, titles));
}
