namespace Quorvin.Model;

/// A girl of the hall of fame, and the stack from which it was paid.
public sealed class CharacterHallOfFame
{
    public Character? character;
    public Item? item;
}
