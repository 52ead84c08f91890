namespace Quorvin.Model.Master;

public class TeamContestReward : MasterRecord
{
    public int teamContestId;
    public int teamId;
    public bool isWin;
    public int giftableId;
    public string giftableType = "";
    public int quantity;
}

public class TeamContestRewardContainer : ArrayContainer<TeamContestReward>;
