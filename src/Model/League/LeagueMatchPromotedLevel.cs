namespace Quorvin.Model;

/// A level to which the player was promoted.
public sealed class LeagueMatchPromotedLevel
{
    public int leagueMatchLevelId;
    public bool rewardReceived;
}
