namespace Quorvin.Card;

/// Which part of a card's picture is visible: the whole card, a closer view for small cards in lists,
/// whose marks cover the edges, her head in a square, or the width of the screen.
public enum CardView { Card, Near, Head, Wide }
