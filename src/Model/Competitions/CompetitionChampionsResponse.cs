namespace Quorvin.Model;

/// The winners of the latest tournaments.
public sealed class CompetitionChampionsResponse
{
    public List<CompetitionChampionUser> champions = [];
}
