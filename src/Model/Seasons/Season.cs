namespace Quorvin.Seasons;

/// In the order of a school year.
public enum Season { Spring, Summer, Autumn, Winter }
