namespace Quorvin.Model;

/// The table rows of the rewards that the player's rate has earned.
public sealed class LeagueRateRewards
{
    public List<int> leagueMatchRateRewards = [];
}
