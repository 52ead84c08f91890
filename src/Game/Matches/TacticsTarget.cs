namespace Quorvin.Match.NeoLogic;

/// Whom an order concerns. An at-bat takes one for each.
public enum TacticsTarget { None = -1, Hitter, Runner, Pitcher, Fielder, All }
