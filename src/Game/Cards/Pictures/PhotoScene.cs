namespace Quorvin.Card;

/// The place of a girl's photo, and her clothes on it.
public sealed record PhotoScene(string Place, string Hour, string Outfit);
