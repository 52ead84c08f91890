namespace Quorvin.Model;

/// How strong an opponent of a ranking is beside the others.
public enum MatchSlot { Weak, LittleWeak, Unfair }
