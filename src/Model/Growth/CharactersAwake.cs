namespace Quorvin.Model;

/// The girl after an awakening, and the remaining materials.
public sealed class CharactersAwake
{
    public Character? character;
    public User? user;
    public List<Item>? items;
}
