namespace Quorvin.Model;

/// A girl whose skill has risen, and who paid for it.
public sealed class CharactersSkills
{
    public User? user;
    public Character? character;
}
