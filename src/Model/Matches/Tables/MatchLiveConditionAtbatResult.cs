namespace Quorvin.Model.Master;

public class MatchLiveConditionAtbatResult : MasterRecord
{
    public int offenceFlag;
    public int atbatResult;
}

public class MatchLiveConditionAtbatResultContainer : ArrayContainer<MatchLiveConditionAtbatResult>;
