namespace Quorvin.Model;

/// A girl in the hall of fame, and the remaining stack of the item that was used.
public sealed class CharacterHallOfFame
{
    public Character? character;
    public Item? item;
}
