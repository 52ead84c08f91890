namespace Quorvin.Model.Master;

[MasterTable("team_contest_rewards")]
public class TeamContestReward : MasterRecord
{
    public int teamContestId;
    public int teamId;
    public bool isWin;
    public int giftableId;
    public string giftableType = "";
    public int quantity;
}
