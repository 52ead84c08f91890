namespace Quorvin.Model;

/// What follows a set that was given up.
public sealed class RetireResponse
{
    public LeagueMatchSet? set;
    public ContinuousClearSetBonus? continuousClearSetBonus;
}
