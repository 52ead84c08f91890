/*
 * Claims the final reward of one tournament and then marks that tournament as rewarded in the
 * player's model, provided the model still holds it.
 */
namespace Quorvin.Network.Competition;

/// Takes the reward for the final place.
public class CompetitionResultRewardTask(int competitionId) : ApiTask(Post, $"/competitions/{competitionId}/rewards/result")
{
    public override bool Available => Player.Competition.CheckResultRewardReceivableCompetitionExist();

    protected override void UpdateModel()
    {
        if (Player.Competition.GetCompetitionById(competitionId) is { } competition) competition.IsReceivedResultReward = true;
    }
}
