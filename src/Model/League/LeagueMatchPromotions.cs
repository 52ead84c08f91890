namespace Quorvin.Model;

/// The levels to which the player has risen.
public sealed class LeagueMatchPromotions
{
    public List<LeagueMatchPromotedLevel> leagueMatchPromotedLevels = [];
}
