namespace Quorvin.Model;

/// The team that somebody has joined.
public sealed class TeamContestEntry
{
    public int teamId;
}
