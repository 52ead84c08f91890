namespace Quorvin.Model;

/// The levels to which the player was promoted.
public sealed class LeagueMatchPromotions
{
    public List<LeagueMatchPromotedLevel> leagueMatchPromotedLevels = [];
}
