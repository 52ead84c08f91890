namespace Quorvin.Model;

/// The schools that have won the latest tournaments.
public sealed class CompetitionChampionsResponse
{
    public List<CompetitionChampionUser> champions = [];
}
