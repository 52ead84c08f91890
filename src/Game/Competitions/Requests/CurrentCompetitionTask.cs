/*
 * Fetches the player's standing in one tournament, when the model allows an update, and stores an
 * answer under the same id.
 */
using Quorvin.Model;

namespace Quorvin.Network.Competition;

/// The player's place in a tournament.
public class CurrentCompetitionTask(int competitionId) : ApiTask<CompetitionStatus>(Get, $"/competitions/{competitionId}")
{
    public override bool Available => Player.Competition.CheckStatueUpdatable(competitionId);

    protected override void UpdateModel()
    {
        if (Answer != null) Player.Competition.UpdateCompetitionStatus(competitionId, Answer);
    }
}
