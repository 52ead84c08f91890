using Quorvin.Model;

namespace Quorvin.Network.Competition;

/// The matches that others have played against the player's team.
public class CompetitionVisitorHistoryTask(int competitionId)
    : ApiTask<CompetitionVisitorHistoryTask.Response>(Get, $"/competitions/{competitionId}/matches/visitor_histories")
{
    public sealed class Response
    {
        public List<VisitorHistory> visitorMatchHistories = [];
    }

    public List<VisitorHistory> VisitorHistories => Answer?.visitorMatchHistories ?? [];
}
