namespace Quorvin.Model;

/// A level to which the player has risen.
public sealed class LeagueMatchPromotedLevel
{
    public int leagueMatchLevelId;
    public bool rewardReceived;
}
