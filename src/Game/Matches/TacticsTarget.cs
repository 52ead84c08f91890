namespace Quorvin.Match.NeoLogic;

/// Whom an order concerns. Each at-bat takes one order for each target.
public enum TacticsTarget { None = -1, Hitter, Runner, Pitcher, Fielder, All }
