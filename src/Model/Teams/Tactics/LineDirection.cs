namespace Quorvin.Scene.TacticsTree;

/// The direction of a line from its cell, counterclockwise from the right.
public enum LineDirection { Deg000, Deg060, Deg120, Deg180, Deg240, Deg300 }
