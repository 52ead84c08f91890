namespace Quorvin.Model.Master;

public class LeagueMatchVipTopChallengeMatchCondition : MasterRecord
{
    public int groupId;
    public string type = "";
    public int requireCharacterNum;
    public int targetCount;
}

public class LeagueMatchVipTopChallengeMatchConditionContainer : ArrayContainer<LeagueMatchVipTopChallengeMatchCondition>;
