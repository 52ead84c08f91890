namespace Quorvin.LocalServer;

/// What happened in a level, and who did most for it: points by the kind of card.
public sealed class LeagueRecord
{
    public int wins, losses, draws;
    public Dictionary<int, int> fielders = [];
    public Dictionary<int, int> pitchers = [];
}
