namespace Quorvin.Model.Master;

public class LeagueMatchVipTopChallengeOrderCondition : MasterRecord
{
    public string organizationType = "";
    public int organizationValue1;
    public int organizationValue2;
    public string characterType = "";
    public int characterValue;
}

public class LeagueMatchVipTopChallengeOrderConditionContainer : ArrayContainer<LeagueMatchVipTopChallengeOrderCondition>;
