/*
 * Loads the tournaments into the model, then sets CacheExpActive, which blocks another load, only
 * if there is a current tournament.
 */
using Quorvin.Model;

namespace Quorvin.Network.Competition;

/// The tournaments.
public class CompetitionTask() : ApiTask<PlayerCompetition>(Get, "/competitions")
{
    public override bool Available => !Player.Competition.CacheExpActive;

    protected override void UpdateModel()
    {
        if (Answer != null) Player.Competition.Update(Answer);
        Player.Competition.CacheExpActive = Player.Competition.CurrentCompetition != null;
    }
}
