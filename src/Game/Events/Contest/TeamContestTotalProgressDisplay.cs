/*
 * Shows the state of one team contest, from the points of both sides to the winner once the
 * results are aggregated. Show stores the contest and sets each label from it.
 */
namespace Quorvin.Scene;

/// Both sides with their points, with the player's side marked.
public sealed class TeamContestTotalProgressDisplay : Component
{
    [Layout] readonly TeamContestProgressBar progressBar = null!;
    [Layout] readonly Button rewardViewButton = null!;
    [Layout] readonly SceneObject redTeamJoinLabel = null!, whiteTeamJoinLabel = null!, redTeamWin = null!, whiteTeamWin = null!;

    /// <summary>
    /// The reward button reads this at the click, so Show must have run before then.
    /// </summary>
    Model.TeamContest? contest;

    protected override void OnCreated() => rewardViewButton.OnOneClick(() => TeamContestRewardDialog.Open(contest!));

    public void Show(Model.TeamContest contest)
    {
        this.contest = contest;
        progressBar.Show(contest.ProgressEnabled ? contest.totalPoints : []);
        (redTeamJoinLabel.Active, whiteTeamJoinLabel.Active) = (contest.RedTeamJoined, !contest.RedTeamJoined);
        (redTeamWin.Active, whiteTeamWin.Active) = (contest.isAggregated && contest.CheckRedTeamLead(), contest.isAggregated && !contest.CheckRedTeamLead());
    }
}
