namespace Quorvin.SuccessCardGame;

/// Whether the girl who accompanies a partner is present, too.
public enum TagStatus { Nomal, On, Off }
