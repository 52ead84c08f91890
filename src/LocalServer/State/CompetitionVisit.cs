namespace Quorvin.LocalServer;

/// A match that another school came for.
public sealed class CompetitionVisit
{
    public int school;
    public int runs, theirs;
    public int change; // of our points
    public long playedAt;
}
