namespace Quorvin.Characters;

/// The sets of drawings: a standing person, a small figure, or an action in close-up.
public enum View { Bust, Small, CloseUp }
