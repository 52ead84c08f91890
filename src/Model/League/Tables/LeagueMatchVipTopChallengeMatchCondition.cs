namespace Quorvin.Model.Master;

[MasterTable("league_match_vip_top_challenge_match_conditions")]
public class LeagueMatchVipTopChallengeMatchCondition : MasterRecord
{
    public int groupId;
    public string type = "";
    public int requireCharacterNum;
    public int targetCount;
}
