namespace Quorvin.Model.Master;

[MasterTable("team_contest_battle_rewards")]
public class TeamContestBattleReward : MasterRecord
{
    public int teamContestBattleId;
    public int giftableId;
    public string giftableType = "";
    public int quantity;
}
