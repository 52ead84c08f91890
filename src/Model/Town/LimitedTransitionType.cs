namespace Quorvin.TownMap.Data;

/// What takes one there.
public enum LimitedTransitionType { None, Train }
