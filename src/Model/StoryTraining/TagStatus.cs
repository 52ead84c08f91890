namespace Quorvin.SuccessCardGame;

/// Whether the girl with whom a partner comes is there, too.
public enum TagStatus { Nomal, On, Off }
