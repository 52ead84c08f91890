namespace Quorvin.Model;

/// What an awakening has made of a girl, and what it has left.
public sealed class CharactersAwake
{
    public Character? character;
    public User? user;
    public List<Item>? items;
}
