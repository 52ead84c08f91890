using Quorvin.Model;

namespace Quorvin.Network.Competition;

/// The matches that the player has not heard of yet. They count as read then.
public class CompetitionVisitorUnreadTask(int competitionId)
    : ApiTask<VisitorGameConclusion>(Put, $"/competitions/{competitionId}/matches/visitor_histories/check_unread")
{
    public VisitorGameConclusion? VisitorGameConclusion => Answer;

    protected override void UpdateModel()
    {
        if (Player.Competition.GetCompetitionById(competitionId)?.Status is { } status) status.HasUnreadVisitorMatchHistory = false;
    }
}
