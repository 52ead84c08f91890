namespace Quorvin.Scene;

/// What kind of cards leave when cards are sold. The names are prefixes of text keys.
public enum Leaving
{
    /// At least one of the girls has no other card.
    SellPlayers,
    /// All girls stay on other cards.
    SellSpares,
    SellThings,
}
