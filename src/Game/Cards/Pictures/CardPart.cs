namespace Quorvin.Card;

/// What of a card is drawn. Stories show the girl and her place apart. For her shadow she has nothing about her that would become a part of it;
/// at dawn it begins to have her colours.
public enum CardPart { Whole, Place, Girl, Shadow, Dawn }
