namespace Quorvin.Card;

/// A static picture of a card.
public class NormalSituationCard : BaseSituationCard;
