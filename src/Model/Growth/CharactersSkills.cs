namespace Quorvin.Model;

/// A girl whose skill was raised, and the remaining currency.
public sealed class CharactersSkills
{
    public User? user;
    public Character? character;
}
