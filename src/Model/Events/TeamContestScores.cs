namespace Quorvin.Model;

/// The best players of a battle, for each team.
public sealed class TeamContestScores
{
    public List<TeamContestScore> scores = [];
}
