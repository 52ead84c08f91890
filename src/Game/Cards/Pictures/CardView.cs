namespace Quorvin.Card;

/// How much of a card's picture is seen: as a card shows it, nearer for small ones in lists, whose marks lie over the edges,
/// her head in a square, or as wide as the screen.
public enum CardView { Card, Near, Head, Wide }
