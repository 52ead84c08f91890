namespace Quorvin.Model.Master;

public class LeagueMatchVipTopChallenge : MasterRecord
{
    public string title = "";
    public int matchConditionGroupId;
    public int orderConditionId;
    public int rewardMedalNum;
    public int lotteryType;
    public bool isNoCalledGame;
}

public class LeagueMatchVipTopChallengeContainer : ArrayContainer<LeagueMatchVipTopChallenge>;
