namespace Quorvin.TownMap.Data;

/// The means of transport.
public enum LimitedTransitionType { None, Train }
