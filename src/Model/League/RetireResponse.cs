namespace Quorvin.Model;

/// The state after giving up a set.
public sealed class RetireResponse
{
    public LeagueMatchSet? set;
    public ContinuousClearSetBonus? continuousClearSetBonus;
}
