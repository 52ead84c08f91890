namespace Quorvin.Model.Master;

[MasterTable("league_match_vip_top_challenges")]
public class LeagueMatchVipTopChallenge : MasterRecord
{
    public string title = "";
    public int matchConditionGroupId;
    public int orderConditionId;
    public int rewardMedalNum;
    public int lotteryType;
    public bool isNoCalledGame;
}
