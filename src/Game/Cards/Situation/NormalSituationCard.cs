namespace Quorvin.Card;

/// A still picture.
public class NormalSituationCard : BaseSituationCard;
