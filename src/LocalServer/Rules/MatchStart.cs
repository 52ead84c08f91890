using Quorvin.Model;

namespace Quorvin.LocalServer;

/// All that the match scripts need to know before the first pitch.
public sealed class MatchStart
{
    public int seed;
    public bool batFirst; // the player's team
    public int calledInning;
    public int stadiumId;
    public int weather;
    public PolicyNote policyNote = new();
    public MatchSide batFirstTeam = new();
    public MatchSide fieldFirstTeam = new();
}
