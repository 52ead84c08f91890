namespace Quorvin.Model;

public partial class TeamContestBattle
{
    public int teamContestBattleId;
    public List<TeamContestBattleProgress> totalProgresses = [];
    public ulong progress; // the player's own
    public TeamContestBattleRanking? ranking;
    public ulong startAt;

    public Master.TeamContestBattle? MasterModel => Manager.Master.TeamContestBattle.Get(teamContestBattleId);
}
