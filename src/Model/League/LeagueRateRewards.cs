namespace Quorvin.Model;

/// The rewards, by their rows, that the player's rate has earned.
public sealed class LeagueRateRewards
{
    public List<int> leagueMatchRateRewards = [];
}
