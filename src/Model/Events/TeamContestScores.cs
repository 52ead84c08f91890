namespace Quorvin.Model;

/// The best players of a battle, team by team.
public sealed class TeamContestScores
{
    public List<TeamContestScore> scores = [];
}
