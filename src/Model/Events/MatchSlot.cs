namespace Quorvin.Model;

/// The strength of an opponent in a ranking, relative to the others.
public enum MatchSlot { Weak, LittleWeak, Unfair }
