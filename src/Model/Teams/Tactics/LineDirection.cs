namespace Quorvin.Scene.TacticsTree;

/// Where a line leads from its cell, turning left from the right.
public enum LineDirection { Deg000, Deg060, Deg120, Deg180, Deg240, Deg300 }
