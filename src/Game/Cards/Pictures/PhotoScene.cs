namespace Quorvin.Card;

/// Where a girl's photo was taken, and what she wore.
public sealed record PhotoScene(string Place, string Hour, string Outfit);
