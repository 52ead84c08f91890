namespace Quorvin.Model;

/// The team that the player has joined.
public sealed class TeamContestEntry
{
    public int teamId;
}
