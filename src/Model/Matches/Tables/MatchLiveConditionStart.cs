namespace Quorvin.Model.Master;

public class MatchLiveConditionStart : MasterRecord
{
    public int promotionFlag;
}

public class MatchLiveConditionStartContainer : ArrayContainer<MatchLiveConditionStart>;
