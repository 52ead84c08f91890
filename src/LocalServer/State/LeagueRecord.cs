namespace Quorvin.LocalServer;

/// The results in a level, and the players' contributions: points by card.
public sealed class LeagueRecord
{
    public int wins, losses, draws;
    public Dictionary<int, int> fielders = [];
    public Dictionary<int, int> pitchers = [];
}
