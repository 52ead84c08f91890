namespace Quorvin.Characters;

/// The sets of drawings: a standing person, a small figure, an action seen from close by.
public enum View { Bust, Small, CloseUp }
