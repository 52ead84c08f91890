namespace Quorvin.Scene;

/// Both sides with their points, and which one is ours.
public sealed class TeamContestTotalProgressDisplay : Component
{
    [Layout] readonly TeamContestProgressBar _progressBar = null!;
    [Layout] readonly Button _rewardViewButton = null!;
    [Layout] readonly SceneObject _redTeamJoinLabel = null!, _whiteTeamJoinLabel = null!, _redTeamWin = null!, _whiteTeamWin = null!;

    Model.TeamContest? contest;

    protected override void OnCreated() => _rewardViewButton.OnOneClick(() => TeamContestRewardDialog.Open(contest!));

    public void Show(Model.TeamContest contest)
    {
        this.contest = contest;
        _progressBar.Show(contest.ProgressEnabled ? contest.totalPoints : []);
        (_redTeamJoinLabel.Active, _whiteTeamJoinLabel.Active) = (contest.RedTeamJoined, !contest.RedTeamJoined);
        (_redTeamWin.Active, _whiteTeamWin.Active) = (contest.isAggregated && contest.CheckRedTeamLead(), contest.isAggregated && !contest.CheckRedTeamLead());
    }
}
