/*
 * Loads the champions and hands them to the caller without touching the player's model.
 */
using Quorvin.Model;

namespace Quorvin.Network.Competition;

public class CompetitionChampionsTask() : ApiTask<CompetitionChampionsTask.CompetitionChampionsResponse>(Get, "/competition/champions")
{
    public sealed class CompetitionChampionsResponse
    {
        public List<CompetitionChampionUser> champions = [];
    }

    /// <summary>
    /// Null means no answer, an empty list no champions.
    /// </summary>
    public List<CompetitionChampionUser>? ChampionUsers => Answer?.champions;
}
