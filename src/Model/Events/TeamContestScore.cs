namespace Quorvin.Model;

/// The best players of a team in a battle.
public sealed class TeamContestScore
{
    public int teamId;
    public int borderProgress;
    public List<TeamContestScoreLine> rankings = [];
}
