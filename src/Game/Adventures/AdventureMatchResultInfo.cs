namespace Quorvin.Adventure;

/// How a match on the way has ended, and what the company has since.
public sealed record AdventureMatchResultInfo(bool isLose, AdventureInfo? resource);
