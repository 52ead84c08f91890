namespace Quorvin.LocalServer;

/// A school that the player meets again and again, whatever is played.
/// <param name="Id">That of the sister school when it is one.</param>
/// <param name="Strength">At first, as players see it.</param>
/// <param name="Captain">Only she leads it, and she plays nowhere else. Nothing where anybody may.</param>
public sealed record OtherSchool(int Id, string Name, int Suffix, int Region, int Strength, Uniform Uniform, Squad.Member? Captain)
{
    const double Ambition = 1.05;

    /// Whenever the player's school has won the country, all others train harder.
    public int StrengthAfter(int titles) => (int)(Strength * Math.Pow(Ambition, titles));
}
