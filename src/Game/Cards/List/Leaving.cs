namespace Quorvin.Scene;

/// What goes when cards are sold. Its name begins the keys of the words about it.
public enum Leaving
{
    /// At least one of them has no other card.
    SellPlayers,
    /// All the girls stay, on other cards.
    SellSpares,
    SellThings,
}
