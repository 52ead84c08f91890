/*
 * Posts the claim for a contest's rewards, then updates Player.TeamContest.
 */
namespace Quorvin.Network;

public class TeamContestRewardTask(int teamContestId) : ApiTask(Post, $"/team_contests/{teamContestId}/rewards")
{
    protected override void UpdateModel() => Player.TeamContest.ReceiveReward();
}
