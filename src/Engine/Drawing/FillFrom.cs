namespace Quorvin.Engine;

/// Where the visible share of an image begins.
public enum FillFrom { Left, Right, Top, Bottom, Clockwise, CounterClockwise }
