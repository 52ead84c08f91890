namespace Quorvin.Model;

/// The team that is met next: that of another school, or a boss.
public sealed class OpponentOrder
{
    public LeagueMatchOpponent? opponent;
    public LeagueMatchBossOpponent? boss;
}
