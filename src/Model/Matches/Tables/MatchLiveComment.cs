namespace Quorvin.Model.Master;

public class MatchLiveComment : MasterRecord
{
    public int conditionId;
    public string conditionType = "";
    public string comment = "";
}

public class MatchLiveCommentContainer : ArrayContainer<MatchLiveComment>;
