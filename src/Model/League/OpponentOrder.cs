namespace Quorvin.Model;

/// The next opponent's team: another school, or a boss.
public sealed class OpponentOrder
{
    public LeagueMatchOpponent? opponent;
    public LeagueMatchBossOpponent? boss;
}
