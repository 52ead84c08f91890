namespace Quorvin.Card;

/// The part of a screen that a card's picture is laid out for.
public enum SituationCardViewType { Mypage, Detail, VSViewPlayer, VSViewRival, HeroineView, StrongStyle, NonCorrectionPosition }
