namespace Quorvin.LocalServer;

/// A match against a visiting school.
public sealed class CompetitionVisit
{
    public int school;
    public int runs, theirs;
    public int change; // of the player's points
    public long playedAt;
}
