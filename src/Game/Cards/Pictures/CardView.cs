namespace Quorvin.Card;

/// How much of a card's picture is seen: as a card shows it, her head in a square, or as wide as the screen.
public enum CardView { Card, Head, Wide }
