namespace Quorvin.Card;

/// What of a card is drawn. Stories show the girl and her place apart.
public enum CardPart { Whole, Place, Girl }
