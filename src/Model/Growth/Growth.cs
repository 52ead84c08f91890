namespace Quorvin.Model;

/// Something that the club can do for a girl at once, and she afterwards.
public sealed record Growth(GrowthStep Step, Character After);
