namespace Quorvin.Adventure;

/// The result of a match on a journey, and the company's state after it.
public sealed record AdventureMatchResultInfo(bool isLose, AdventureInfo? resource);
