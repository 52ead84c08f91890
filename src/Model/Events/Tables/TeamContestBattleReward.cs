namespace Quorvin.Model.Master;

public class TeamContestBattleReward : MasterRecord
{
    public int teamContestBattleId;
    public int giftableId;
    public string giftableType = "";
    public int quantity;
}

public class TeamContestBattleRewardContainer : ArrayContainer<TeamContestBattleReward>;
