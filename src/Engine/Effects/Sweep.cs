namespace Quorvin.Engine;

/// Where a soft mask begins to show its picture.
public enum Sweep { Left, Right, Top, Bottom, Middle, Clockwise }
