namespace Quorvin.Model.Master;

[MasterTable("league_match_vip_top_challenge_order_conditions")]
public class LeagueMatchVipTopChallengeOrderCondition : MasterRecord
{
    public string organizationType = "";
    public int organizationValue1;
    public int organizationValue2;
    public string characterType = "";
    public int characterValue;
}
